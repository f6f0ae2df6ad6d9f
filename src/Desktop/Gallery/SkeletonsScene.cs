using System.Numerics;
using Engine;
using Engine.Animation;

namespace Desktop.Gallery;

/// <summary>All skeletons of the game but its people, in each of their animations and skins.</summary>
sealed class SkeletonsScene : Component
{
    const string Bare = "bare";
    const string AllSkins = "all skins";
    static readonly Vector2 previewSize = new(940, 1000);

    readonly Dictionary<string, SkeletonData> all = [];
    SkeletonAnimator figure = null!;
    Choices animations = null!;
    Choices skins = null!;

    [GallerySubject("Skeletons", "Interface/iconHanger")]
    internal static void Build() => new SceneObject("Skeletons").Add<SkeletonsScene>();

    protected override void OnCreated()
    {
        var canvas = GalleryKit.AddCanvas(GalleryKit.AddCamera());
        figure = new SceneObject("Figure").Add<SkeletonAnimator>();
        foreach (var data in Resources.LoadAll<SkeletonData>("Skeletons"))
            all.Add(data.Name[(data.Name.LastIndexOf('/') + 1)..], data);

        var names = Choices.Add(canvas, 850);
        skins = Choices.Add(canvas, -600);
        animations = Choices.Add(canvas, -740);
        skins.Chosen += Dress;
        animations.Chosen += name => figure.Tracks.Play(0, name, loops: true);
        names.Chosen += name => Show(all[name]);
        names.Offer(all.Keys);
    }

    void Show(SkeletonData data)
    {
        figure.Data = data;
        skins.Offer(data.Skins.Select(skin => skin.Name).Prepend(Bare).Prepend(AllSkins));
        animations.Offer(data.Animations.Select(animation => animation.Name));
        Fit();
    }

    void Dress(string name)
    {
        var skin = new Skin(name);
        foreach (var part in figure.Skeleton.Data.Skins)
            if (name == AllSkins || name == part.Name)
                skin.Add(part);
        figure.Skeleton.Skin = skin;
    }

    /// <summary>Centres the figure and scales it to fit, at most threefold.</summary>
    void Fit()
    {
        figure.Transform.LocalScale = Vector3.One;
        figure.Transform.LocalPosition = Vector3.Zero;
        figure.Apply();
        var body = figure.Get<SkeletonRenderer>().Bounds;
        var ratio = previewSize / body.Size;
        var scale = MathF.Min(3, MathF.Min(ratio.X, ratio.Y));
        figure.Transform.LocalScale = new Vector3(scale, scale, 1);
        figure.Transform.LocalPosition = new Vector3(-body.Center * scale + new Vector2(0, 120), 0);
    }
}
