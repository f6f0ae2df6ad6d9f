using Engine;
using Engine.Drawing;
using Engine.Tweens;
using Modules.Saving;

namespace Quenlith;

/// <summary>A quiet sign in the corner for as long as the player's progress can't be saved. Saving is tried again without her help.</summary>
public class UnsavedSign : Component
{
    /// <summary>Slow enough not to draw the eye from a story or a board.</summary>
    const float FadeSeconds = 0.8f;

    public Canvas canvas = null!;
    public CanvasGroup plate = null!;

    public bool IsShown { get; private set; }

    protected override void OnCreated() => canvas.Camera = UiManager.Instance.UiCamera;

    protected override void OnFrame(float deltaTime)
    {
        if (CustomPlayerPrefs.IsSaveFailing == IsShown)
            return;

        IsShown = !IsShown;
        Tween.KillByTarget(plate);
        plate.FadeTo(IsShown ? 1 : 0, FadeSeconds).Unscaled();
    }
}
