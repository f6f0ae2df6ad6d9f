using Engine;
using Modules.Saving;

namespace Modules.Story;

/// <summary>The size of story texts that the reader has chosen.</summary>
public static class TextScaleManager
{
    public const string TextSizeScalePref = "text_size_scale";

    static readonly Static<Action?> textScaled = new(() => null);

    public static event Action TextScaled
    {
        add => textScaled.Value += value;
        remove => textScaled.Value -= value;
    }

    public static float TextSizeScale
    {
        get => CustomPlayerPrefs.GetFloat(TextSizeScalePref, 1);
        set => CustomPlayerPrefs.SetFloat(TextSizeScalePref, value, isSaveImmediately: true);
    }

    public static void SetTextScale(float scale)
    {
        TextSizeScale = scale;
        textScaled.Value?.Invoke();
    }
}
