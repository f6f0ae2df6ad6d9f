using Engine;
using Engine.Drawing;
using Engine.Touch;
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

    protected override void Prepare()
    {
        base.Prepare();
        foreach (var name in new[] { "A", "B" })
            Scenes.Register(name, () => Build<Popup>(name));
        foreach (var name in new[] { "Hall", "Garden" })
            Scenes.Register(name, () => Build<BaseScreen>(name));
        Scenes.Register("Empty", () => new SceneObject("nothing"));
        Scenes.Register("Faulty", () => Build<FaultyPopup>("Faulty"));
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
        Assert.False(Ui.ActivePopups[0].IsShown);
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
}
