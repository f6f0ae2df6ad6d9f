using Engine;
using Modules.Singletons;

namespace Quenlith;

/// <summary>
/// What becomes of the picture behind a popup: the end values while it is open, the start values when it goes.
/// </summary>
public class DynamicSettings : ScriptableSingleton<DynamicSettings>
{
    [Stored] float startBlurValue;
    [Stored] float endBlurValue;
    [Stored] Color startBlurAditiveColor;
    [Stored] Color endBlurAditiveColor;
    [Stored] Color startBlurMultiplayerColor;
    [Stored] Color endBlurMultiplayerColor;

    /// <summary>Width of the blur.</summary>
    public float StarBlurValue { get => startBlurValue; init => startBlurValue = value; }

    public float EndBlurValue { get => endBlurValue; init => endBlurValue = value; }

    public Color StartBlurAditiveColor { get => startBlurAditiveColor; init => startBlurAditiveColor = value; }

    public Color EndBlurAditiveColor { get => endBlurAditiveColor; init => endBlurAditiveColor = value; }

    public Color StartBlurMultiplayerColor { get => startBlurMultiplayerColor; init => startBlurMultiplayerColor = value; }

    public Color EndBlurMultiplayerColor { get => endBlurMultiplayerColor; init => endBlurMultiplayerColor = value; }
}
