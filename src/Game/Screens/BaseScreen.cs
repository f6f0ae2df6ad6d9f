namespace Quenlith;

/// <summary>Base of the full screens. Each is a scene of its own.</summary>
public class BaseScreen : UiControl
{
    public UiScreenType screenType;

    public UiScreenType ScreenType => screenType;
}
