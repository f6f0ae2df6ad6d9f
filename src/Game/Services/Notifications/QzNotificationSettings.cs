using Engine;
using Modules.Singletons;

namespace Quenlith.Services;

/// <summary>How local notifications look. Of the pictures only the names are passed on.</summary>
public sealed class QzNotificationSettings : ScriptableSingleton<QzNotificationSettings>
{
    public Engine.Asset? NotificationIconTexture { get; init; }

    public Engine.Asset? ViewIconTexture { get; init; }

    public Engine.Asset? ViewBackgroundTexture { get; init; }

    public Color32 TitleColor { get; init; } = new(0, 0, 0);

    public Color32 DescriptionColor { get; init; } = new(0, 0, 0);
}
