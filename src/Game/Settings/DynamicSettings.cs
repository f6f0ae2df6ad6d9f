using Engine;
using Modules.Singletons;

namespace Quenlith;

/// <summary>
/// The blur of a popup's backdrop: it has the end values while the popup is open and returns to the start values when it hides.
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
