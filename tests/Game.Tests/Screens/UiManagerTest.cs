using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Touch;
using Modules.Story;
using Quenlith.Kit;

namespace Quenlith.Tests.Screens;

/// <summary>Popups and screens that come in 0.35 seconds and go in 0.2. What is told is noted, and when the interface closes or opens.</summary>
public class UiManagerTest : StartedGameTest
{
    readonly List<string> notes = [];

    sealed class Popup : BasePopup, IClosable
    {
        public void Close(bool immediately) => Quit(immediately);
    }

    sealed class FaultyPopup : BasePopup
    {
        public override void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo)
        {
            base.Initialize(settings, uiControlCallbacksInfo);
            throw new InvalidOperationException("There is nothing to show.");
        }
    }

    sealed class PopupThatFailsToShow : BasePopup
    {
        public override void Show(bool immediately, float delay) => throw new InvalidOperationException("There is nothing to show.");
    }

    sealed class PopupThatHidesAtOnce : BasePopup
    {
        public override void Show(bool immediately, float delay)
        {
            base.Show(immediately, delay);
            HideImmediately();
        }
    }

    protected override void Prepare()
    {
        base.Prepare();
        foreach (var name in new[] { "A", "B" })
            Scenes.Register(name, () => Build<Popup>(name));
        foreach (var name in new[] { "Hall", "Garden" })
            Scenes.Register(name, () => Build<BaseScreen>(name));
        Scenes.Register("Empty", () => new SceneObject("nothing"));
        Scenes.Register("Faulty", () => Build<FaultyPopup>("Faulty"));
        Scenes.Register("Unshowable", () => Build<PopupThatFailsToShow>("Unshowable"));
        Scenes.Register("Shy", () => Build<PopupThatHidesAtOnce>("Shy"));
        Pass(StartTime);
    }

    static void Build<T>(string name) where T : UiControl, new()
    {
        var control = Roots.Add<T>(name);
        control.AddArea("body", Color.White).Popping(control);
    }

    /// <summary>Tells about a control, with a star while the interface is closed.</summary>
    UiControlCallbacksInfo Notes(string name) => new()
    {
        beforeShowCallback = _ => Note($"+{name}"),
        afterShowCallback = _ => Note($"{name} shown"),
        beforeHideCallback = _ => Note($"-{name}"),
        afterHideCallback = _ => Note($"{name} hidden"),
    };

    void Note(string text) => notes.Add(Ui.IsEnableInput ? text : text + "*");

    void Open(string popup, SceneShowType type = SceneShowType.Additive) => Ui.ShowPopup(popup, type, uiControlCallbacksInfo: Notes(popup));

    string Told(float seconds = 1)
    {
        Pass(seconds);
        var text = string.Join(", ", notes);
        notes.Clear();
        return text;
    }

    static string Orders() => string.Join(", ",
        Ui.ActiveScreens.Concat<UiControl>(Ui.ActivePopups).Select(control => control.Get<Canvas>())
            .Select(canvas => $"{canvas.Owner.Scene.Name} {canvas.SortingLayerName} {canvas.SortingOrder}{(canvas.Enabled ? "" : " unseen")}"));

    [Fact]
    public void PopupsLieOverEachOtherAndTheBackKeyClosesTheTopOne()
    {
        Open("A");
        Assert.False(Ui.IsEnableInput);
        Assert.Equal("+A*, A shown*", Told());
        Open("B");
        Open("B");
        Assert.Equal("+B*, B shown*", Told());
        Assert.Equal("MenuScreenScene Default 1, A UI 51 unseen, B UI 52", Orders());

        Input.Press(Key.Escape);
        Assert.Equal("-B", Told(0.05f));
        Input.Press(Key.Escape);
        Assert.Equal("B hidden*", Told(0.3f));
        Assert.Equal("MenuScreenScene Default 1, A UI 51", Orders());
        Assert.False(Ui.ActivePopups[0].IsAnimating);
        Input.Press(Key.Escape);
        Assert.Equal("-A, A hidden*", Told());
        Assert.Equal("", Unrest("MenuScreenScene"));
    }

    [Fact]
    public void ASinglePopupReplacesTheOthersAtOnce()
    {
        Open("A");
        Told();
        Open("B");
        Told();

        Open("A", SceneShowType.Single);

        Assert.Equal("-B*, B hidden*, -A*, A hidden*, +A*, A shown*", Told());
        Assert.Equal("MenuScreenScene Default 1, A UI 51", Orders());
        Assert.Equal("", Unrest("MenuScreenScene", "A"));
    }

    [Fact]
    public void ScreensCloseAllPopupsAndASingleOneTheOtherScreensToo()
    {
        Open("A");
        Told();
        Ui.ShowScreen("Hall", SceneShowType.Additive, uiControlCallbacksInfo: Notes("Hall"));
        Assert.Equal("-A, A hidden*, +Hall, Hall shown", Told());
        Assert.Equal("MenuScreenScene Default 1, Hall Default 2", Orders());

        Ui.ShowScreen("Garden", uiControlCallbacksInfo: Notes("Garden"), transitionType: UiTransitionType.FadeBlack);
        Assert.Equal("", Told(0.9f));
        Assert.Equal("-Hall, Hall hidden*, +Garden, Garden shown", Told());
        Assert.Equal("Garden Default 1", Orders());
        Ui.HideTransition(UiTransitionType.FadeBlack);
        Pass(1.1f);

        var isGone = false;
        Ui.HideScreen("Garden", () => isGone = !Scenes.IsLoaded("Garden"));
        Assert.Equal("-Garden, Garden hidden*", Told());
        Assert.True(isGone);
        Ui.HideScreen("Garden", () => isGone = false);
        Assert.False(isGone);
        Assert.Equal("", Unrest());
    }

    [Fact]
    public void PopupsComeAndGoWhileTheGameStandsStill()
    {
        GameManager.Instance.PauseGame(true, this);
        Open("A");
        Assert.Equal("+A*, A shown*", Told());
        Input.Press(Key.Escape);
        Assert.Equal("-A, A hidden*", Told());
        GameManager.Instance.PauseGame(false, this);
        Assert.Equal("", Unrest("MenuScreenScene"));
    }

    [Theory]
    [InlineData("popup closed while it comes", "+A*, -A*, A hidden*")]
    [InlineData("popup replaced while it comes", "+A*, -A*, A hidden*, +B*, B shown*")]
    [InlineData("popup replaced while it goes", "+A*, A shown*, -A, A hidden*, +B*, B shown*")]
    public void WhateverInterruptsAPopupTheInterfaceOpensAgain(string road, string told)
    {
        Open("A");
        Pass(road.EndsWith("goes", StringComparison.Ordinal) ? 1 : 0.15f);
        if (road.EndsWith("goes", StringComparison.Ordinal))
        {
            Ui.ActivePopups[0].Hide();
            Pass(0.1f);
        }

        if (road.StartsWith("popup replaced", StringComparison.Ordinal))
            Open("B", SceneShowType.Single);
        else
            Ui.HideAllScene();

        Assert.Equal(told, Told());
        Assert.True(Ui.IsEnableInput);
    }

    [Theory]
    [InlineData("Nowhere")]
    [InlineData("Empty")]
    [InlineData("Faulty")]
    [InlineData("Unshowable")]
    public void ASceneThatCantBeShownLeavesNothingBehind(string scene)
    {
        Open("A");
        Pass(1);
        Open(scene);
        Open(scene);
        Pass(1);
        Assert.Equal("", Unrest("MenuScreenScene", "A"));
        Assert.Equal("MenuScreenScene Default 1, A UI 51", Orders());

        Ui.ShowScreen(scene, SceneShowType.Additive);
        Pass(1);
        Assert.Equal("", Unrest("MenuScreenScene"));
        Assert.Equal(["MenuScreenScene"], Ui.ActiveScreens.Select(screen => screen.Owner.Scene.Name));
        Assert.Equal(2, log.Texts(LogLevel.Error).Count(text => text.StartsWith($"Scene '{scene}' can't be shown", StringComparison.Ordinal)));
    }

    [Fact]
    public void TheInterfaceIsClosedAsLongAsAnybodyWantsItGesturesAsTheLastOneSays()
    {
        object one = new(), other = new();
        Ui.SetInput(false, one, InputType.EngineInput);
        Ui.SetInput(false, other, InputType.Any);
        Ui.SetInput(false, other, InputType.EngineInput);
        Ui.SetInput(true, other, InputType.EngineInput);
        Assert.Equal((false, false, false), (Ui.IsEnableInput, InterfaceSwitch.IsOn, GestureSwitch.IsOn));

        Ui.SetInput(true, one, InputType.Any);
        Ui.SetInput(true, one, InputType.EngineInput);
        Assert.Equal((true, true, true), (Ui.IsEnableInput, InterfaceSwitch.IsOn, GestureSwitch.IsOn));
    }

    [Theory]
    [InlineData("before", "popup", "MenuScreenScene B")]
    [InlineData("after", "popup", "MenuScreenScene B")]
    [InlineData("before", "screen", "Hall")]
    [InlineData("after", "screen", "Hall")]
    [InlineData("before", "no screen", "")]
    [InlineData("after", "no screen", "")]
    public void AHideCallbackMayOpenAndCloseAnything(string moment, string next, string scenes)
    {
        var calls = 0;
        void GoOn(UiControl control)
        {
            calls++;
            if (next == "popup")
                Open("B", SceneShowType.Single);
            else if (next == "screen")
                Ui.ShowScreen("Hall");
            else
                Ui.HideScreen("MenuScreenScene");
        }

        Ui.ShowPopup("A", uiControlCallbacksInfo: moment == "before" ? new() { beforeHideCallback = GoOn } : new() { afterHideCallback = GoOn });
        Pass(1);
        Ui.ActivePopups[0].Hide();
        Pass(2);

        Assert.Equal(1, calls);
        Assert.Equal("", Unrest(scenes.Split(' ', StringSplitOptions.RemoveEmptyEntries)));
        Assert.Empty(log.Texts(LogLevel.Error));
    }

    [Fact]
    public void EveryCallerOfHideScreenIsToldWhenItsScreenHasGone()
    {
        foreach (var round in new[] { "a", "b" })
        {
            Ui.ShowScreen("Hall");
            Told();
            Ui.HideScreen("Hall", () => Note(round + 1));
            Ui.HideScreen("Hall", () => Note(round + 2));
            Assert.Equal($"{round}1, {round}2", Told());
        }
    }

    [Fact]
    public void APopupThatHidesInsideItsShowLeavesTheBackKeyWorking()
    {
        Open("A");
        Told();
        Open("Shy");
        Told();
        Input.Press(Key.Escape);
        Assert.Equal("-A, A hidden*", Told());
        Assert.Equal("", Unrest("MenuScreenScene"));
    }

    /// <summary>The interface opens again a frame before the popup's scene has gone. Each round taps a frame later than the last one.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AClosedPopupTakesNoMoreTouches(bool immediately)
    {
        Ui.ShowScreen("Hall");
        Pass(1);
        var clicks = 0;
        for (var frame = 0; frame <= 20; frame++)
        {
            Open("A");
            Pass(1);
            var popup = Ui.ActivePopups[0];
            var button = popup.AddArea("button", Color.White).CatchingTouches().Owner.Add<Button>();
            button.Clicked += () =>
            {
                clicks++;
                popup.Quit(immediately);
            };

            foreach (var wait in new[] { frame * GameLoop.StepSeconds, 1 })
            {
                Input.Press(new(Screen.Width / 2, Screen.Height / 2));
                Input.Lift();
                Pass(GameLoop.StepSeconds + wait);
            }

            Assert.Equal((frame + 1, ""), (clicks, Unrest("Hall")));
        }
    }

    [Fact]
    public void ABackdropKeepsTouchesFromTheScreenBehindIt()
    {
        Ui.ShowPopup(ScenesNames.UiPopups.AboutPopupScene);
        Pass(1);
        foreach (var point in new System.Numerics.Vector2[] { new(5, 5), new(1075, 1915), new(5, 960) })
            Assert.Equal(Ui.ActivePopups[0].blurImage!.Owner, Picking.At(point));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(100)]
    public void AnInterruptedTransitionEndsInTheStateThatWasAskedForLast(float timeScale)
    {
        var fade = (FadeBlackTransition)Ui.fadeTransition;
        var loading = (LoadingTransition)Ui.loadingTransition;
        foreach (var cover in new UiTransition[] { fade, loading })
        {
            cover.Show(null, null);
            Pass(1.5f);
            cover.Hide(null, null);
            Pass(0.3f);
            cover.Show(new TransitionSettings { type = TransitionType.Clock }, null);
            Assert.True(cover.InProgress);
        }

        Pass(1.5f);
        Assert.Equal(1, fade.fadeImage.Material!.Values.GetFloat("_FadeProgress"));
        Assert.True(loading.canvasGroup.BlocksTouches);

        loading.Hide(null, null);
        Pass(1.5f);
        loading.Show(null, () => Note("covered"));
        Pass(0.3f);
        Time.Scale = timeScale;
        loading.Hide(null, () => Note("open"));
        Assert.Equal("covered, open", Told(1.5f));
        Assert.Equal(0, loading.canvasGroup.Alpha);
    }
}
