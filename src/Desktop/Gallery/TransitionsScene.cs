using System.Numerics;
using Engine;
using Engine.Drawing;
using Quenlith.Kit;

namespace Desktop.Gallery;

/// <summary>The patterns that cover the screen between scenes, each over a picture and at its own progress.</summary>
static class TransitionsScene
{
    [GallerySubject("Transitions", "Interface/iconSkip")]
    internal static void Build()
    {
        var canvas = GalleryKit.AddCanvas(GalleryKit.AddCamera());
        string[] patterns = ["_FadeProgress", "_RadialProgress", "_LinearProgress", "_LinearProgress", "_FocusProgress", "_RadialProgress"];
        for (var i = 0; i < patterns.Length; i++)
        {
            var x = (i % 2 - 0.5f) * 480;
            var y = (1 - i / 2) * 600;
            canvas.AddPicture("Backgrounds/menu").Sized(324, 576).At(x, y);
            var cover = canvas.AddArea("cover", Color.Black).Sized(324, 576).At(x, y);
            cover.Material = new Material("Transition");
            if (i == 5)
                cover.Material.Values.Set("_Direction", -1f);
            cover.Owner.Add<Progress>(progress =>
            {
                progress.pattern = patterns[i];
                progress.isHorizontal = i == 2;
            });
        }
    }

    /// <summary>Opens and closes a cover.</summary>
    sealed class Progress : Component
    {
        public string pattern = "";
        public bool isHorizontal;

        float time;

        protected override void OnFrame(float deltaTime)
        {
            time += deltaTime;
            var amount = 0.5f - 0.5f * MathF.Cos(MathF.Tau * time / 4);
            var values = Get<Image>().Material!.Values;
            if (pattern == "_LinearProgress")
                values.Set(pattern, isHorizontal ? new Vector2(amount, 1) : new Vector2(1, amount));
            else
                values.Set(pattern, amount);
        }
    }
}
