using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Text;
using Engine.Touch;
using Quenlith.Kit;
using Quenlith.Match3;

namespace Quenlith.Tutorial;

/// <summary>Builds the templates of the hint bubble.</summary>
static class Hints
{
    const string Folder = "Hints/";
    const float Width = 940;

    /// <summary>From the root's edge, which includes the bubble's shadow, to what stands in the bubble.</summary>
    const float Margin = 68;

    const float PictureSize = 112;
    const float PictureStep = 136;
    const float SkipHeight = 120;

    /// <summary>The bubble with up to three pictures above its text.</summary>
    internal static TutorialHint With(params string[] sprites)
    {
        var path = $"{Folder}Bubble({string.Join(',', sprites)})";
        if (Resources.Find<TutorialHint>(path) is null)
            Resources.Register(path, () => Build(sprites).Owner);
        return Resources.Load<TutorialHint>(path)!;
    }

    static TutorialHint Build(string[] sprites)
    {
        var root = new SceneObject("hint");
        root.AddLiftingCanvas(ScreenOrder.TutorialHint);
        root.Add<TouchRaycaster>();
        var hint = root.Add<TutorialHint>().Sized(Width, 0).IgnoringLayout();
        var bubble = hint.AddFrame("Interface/bubble", Width, 0).Stretched();
        hint.body = bubble.Transform;
        bubble.AddPicture("Interface/ornamentFlowers").Anchored(Anchor.TopLeft).At(40, -24).Transform.LocalScale = new Vector3(0.6f);

        var label = bubble.AddText("", TextSize.Body).CatchingTouches();
        hint.localize = label.Add<LocalizedLabel>();
        hint.textLabel = label.Add<ClickableText>();
        hint.textMargins = new Border(Margin, Margin, Margin, sprites.Length > 0 ? Margin + PictureSize : Margin);

        hint.skipButton = bubble.AddButton(ButtonColor.Green, "tutorial.skip", 300, SkipHeight).Anchored(Anchor.Bottom).At(0, SkipHeight - 8);
        hint.skipButtonRoom = SkipHeight + 8;
        if (sprites.Length > 0)
            AddPictures(bubble, sprites);
        return hint;
    }

    static void AddPictures(Component bubble, string[] sprites)
    {
        var content = bubble.AddGroup("pictures").Anchored(Anchor.Top).At(0, -PictureSize + 4).Owner.Add<TutorialHintContent>();
        var images = sprites.Select((sprite, index) => AddPicture(content, sprite).At((index - (sprites.Length - 1) / 2f) * PictureStep, 0)).ToList();
        content.image1 = images[0];
        content.image2 = images.ElementAtOrDefault(1);
        content.image3 = images.ElementAtOrDefault(2);
    }

    static Image AddPicture(Component row, string sprite)
    {
        var image = row.AddPicture(sprite).Pivoted(Anchor.Center);
        var size = image.RectTransform.Size;
        image.RectTransform.Size = size * MathF.Min(1, PictureSize / MathF.Max(size.X, size.Y));
        return image;
    }
}
