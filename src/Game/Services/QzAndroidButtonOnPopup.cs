namespace Quenlith.Services;

/// <summary>A button of a dialog of the platform's own.</summary>
public struct QzAndroidButtonOnPopup
{
    public string label;
    public Action? clickCallback;
    public ButtonIndex index;

    public enum ButtonIndex
    {
        Positive = 0,
        Negative = 1,
        Neutral = 2,
    }
}
