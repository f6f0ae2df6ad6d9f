using Engine;
using Engine.Drawing;
using Engine.Interface;
using Quenlith.Tutorial;

namespace Quenlith.Story;

/// <summary>
/// The top and bottom bar of the story screen. They hide a few seconds after use, and a tap where they were brings them back.
/// </summary>
public class StoryHud : Component
{
    public Canvas topBarCanvas = null!;
    public UiControl hudControl = null!;
    public BottomBar bottomBar = null!;
    public Button hudButton = null!;
    public Button bottomBarButton = null!;

    /// <summary>Marks <see cref="hudButton"/>, once that does something.</summary>
    public SceneObject hudSign = null!;

    public float hideHudDelay = 5;

    Timer hiddendHudTimer = null!;

    /// <summary>Whether a choice is open, so the bars must stay.</summary>
    bool isHideHudManual;

    /// <summary>True from the start of a show to the end of a hide.</summary>
    public bool IsShowHud { get; private set; }

    static bool AreBarsUnlocked => UiTutorialManager.Instance.IsTutorialComplete(TutorialKeys.StoryTutorialKey);

    public void Initialize(BottomBarSettings barSettings)
    {
        hiddendHudTimer = new Timer(hideHudDelay, isLoop: false);
        SetShown(false);
        hudControl.Initialize(null, new()
        {
            beforeShowCallback = _ => SetShown(true),
            afterShowCallback = _ => HideHud(isImmediately: false),
            afterHideCallback = _ => SetShown(false),
        });
        bottomBar.Initialize(barSettings, default);
        ShowBars();
    }

    /// <summary>Shows the bars; if they are there already, their countdown starts anew.</summary>
    public void ShowHud()
    {
        if (IsShowHud)
        {
            HideHud(isImmediately: false);
            return;
        }

        hiddendHudTimer.Stop();
        hudControl.Show();
        bottomBar.Show();
    }

    /// <summary>Shows the bars for a reader who has had the story tutorial.</summary>
    public void ShowBars()
    {
        if (AreBarsUnlocked)
            ShowHud();
    }

    /// <summary>Hides the bars, at once or after the countdown, unless they are held.</summary>
    public void HideHud(bool isImmediately)
    {
        if (!IsShowHud || isHideHudManual)
            return;

        hiddendHudTimer.Stop();
        if (isImmediately)
            HideBars();
        else
            hiddendHudTimer.Start(_ => HideHud(isImmediately: true));
    }

    /// <summary>Shows the bars and keeps them until <see cref="Release"/>.</summary>
    public void Hold()
    {
        isHideHudManual = true;
        ShowHud();
    }

    public void Release()
    {
        isHideHudManual = false;
        HideHud(isImmediately: false);
    }

    protected override void OnCreated()
    {
        hudButton.Clicked += ShowBars;
        bottomBarButton.Clicked += ShowBars;
    }

    protected override void OnFrame(float deltaTime)
    {
        hiddendHudTimer?.Update(deltaTime);

        // A choice may have come while the bars were on their way out.
        if (isHideHudManual && !IsShowHud)
            ShowHud();
    }

    void HideBars()
    {
        hudControl.Hide();
        bottomBar.Hide();
    }

    void SetShown(bool isShown)
    {
        IsShowHud = isShown;
        topBarCanvas.Enabled = isShown;
        hudButton.Owner.SetActive(!isShown);
        hudSign.SetActive(AreBarsUnlocked);
        bottomBarButton.Owner.SetActive(!isShown);
    }
}
