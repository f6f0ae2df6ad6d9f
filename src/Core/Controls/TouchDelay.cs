using Engine;
using Engine.Drawing;
using Engine.Touch;

namespace Quenlith;

/// <summary>
/// Lets touches through to its object only once that has been seen for half a second. A player who taps quickly would otherwise choose
/// something that has just come up under her finger, and pay for it.
/// </summary>
[Requires(typeof(CanvasGroup))]
public class TouchDelay : Component
{
    const float Seconds = 0.5f;

    float secondsSeen;

    /// <summary>Whether touches pass.</summary>
    public bool IsLive => Group.BlocksTouches;

    protected CanvasGroup Group => Get<CanvasGroup>();

    protected virtual bool IsSeen => true;

    /// <summary>Begins the half second anew.</summary>
    public void WaitAgain()
    {
        secondsSeen = 0;
        Group.BlocksTouches = false;
    }

    protected override void OnEnabled() => WaitAgain();

    /// <summary>It also waits after a popup has closed: the popup's last touch may be repeated, and would hit what appears below.</summary>
    protected override void OnFrame(float deltaTime)
    {
        if (!IsSeen || !InterfaceSwitch.IsOn)
        {
            WaitAgain();
            return;
        }

        secondsSeen += Time.RealDelta;
        Group.BlocksTouches = secondsSeen >= Seconds;
    }
}
