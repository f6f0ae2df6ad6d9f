/*
 * Keeps the list alive and loads one subject beside it at a time. The field subject carries the
 * state: a click on a card sets it, which blocks further clicks, and GoBack clears it after
 * unloading the scene. The list and the way back swap places when loading is done, so the list
 * stays in view until then.
 */
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Touch;
using Quenlith.Kit;

namespace Desktop.Gallery;

/// <summary>Lists the gallery's subjects and opens them. A button or the back key returns to the list.</summary>
sealed class BrowserScene : Component
{
    /// <summary>The camera, the list and its frame; inactive while a subject is open.</summary>
    SceneObject list = null!;
    Canvas backButtonCanvas = null!;
    /// <summary>
    /// Null while nothing is open or loading; its Scene is null until there is something to unload.
    /// </summary>
    SceneLoad? subject;

    internal static void Build() => new SceneObject("Browser").Add<BrowserScene>();

    protected override void OnCreated()
    {
        list = new SceneObject("List");
        var camera = GalleryKit.AddCamera();
        camera.Transform.SetParent(list.Transform);
        var canvas = GalleryKit.AddCanvas(camera);
        canvas.Transform.SetParent(list.Transform);
        canvas.AddPicture("Backgrounds/menu");
        AddCards(canvas.AddRaised("Interface/panel", 1000, 1560).At(0, -100).CatchingTouches());
        canvas.AddFrame("Interface/ribbon", 760, 176).At(0, 720).AddWhiteText("", 72).Sized(560, 100).At(0, 8).Text = "Gallery";

        // Has no camera and stays outside the list object, so it can show while the list is
        // inactive.
        backButtonCanvas = GalleryKit.AddCanvas(null);
        backButtonCanvas.AddRoundButton(ButtonColor.Cream, "iconBack").Anchored(Anchor.BottomLeft).At(84, 84).Clicked += GoBack;
        backButtonCanvas.Owner.Name = "Way back";
        backButtonCanvas.Owner.SetActive(false);
    }

    /// <summary>
    /// Escape may also be pressed in the list, where GoBack finds no scene and does nothing.
    /// </summary>
    protected override void OnFrame(float deltaTime)
    {
        if (Keys.WentDown(Key.Escape))
            GoBack();
    }

    void AddCards(Image panel)
    {
        var view = GalleryKit.AddScrollView(panel, -14, -40, 900, 1380);
        // Two cells of 442 and the gap of 4 take 888 of the view's 900.
        var grid = view.content!.Add<Grid>();
        grid.CellSize = new(442, 212);
        grid.Spacing = new(4, 0);
        grid.Columns = 2;
        grid.FitsHeight = true;
        foreach (var entry in GalleryScenes.Subjects)
            AddCard(grid, entry);
    }

    void AddCard(Grid grid, GallerySubjectAttribute entry)
    {
        var card = grid.AddButton(ButtonColor.Cream, "", 394, 164);
        card.Owner.Name = entry.Name;
        card.Clicked += () => Open(entry);
        card.AddPicture(entry.Picture).Sized(112, 112).At(-120, 6).KeepsAspect = true;
        card.AddText("", 40).ShrinkToFit(28).Sized(220, 130).At(62, 6).Text = entry.Name;
    }

    void Open(GallerySubjectAttribute chosen)
    {
        // A second click during loading would replace subject, and GoBack could no longer unload
        // the first scene.
        if (subject is not null)
            return;

        subject = Scenes.Load(chosen.Name);
        subject.WhenDone += () =>
        {
            list.SetActive(false);
            backButtonCanvas.Owner.SetActive(true);
        };
    }

    void GoBack()
    {
        if (subject?.Scene is not { } scene)
            return;

        Scenes.Unload(scene);
        subject = null;
        // A subject may have changed the speed of time, as the debug panel does, and the list must
        // not inherit it.
        Time.Scale = 1;
        backButtonCanvas.Owner.SetActive(false);
        list.SetActive(true);
    }
}
