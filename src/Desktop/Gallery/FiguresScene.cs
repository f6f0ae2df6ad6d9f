using System.Numerics;
using Engine;
using Engine.Animation;

namespace Desktop.Gallery;

/// <summary>
/// A figure in each of its animations, bare on top and dressed in all its skins below. The dressed ones go from one animation
/// to the next, mixing them, the right one mirrored, and carry a star in their paw.
/// </summary>
static class FiguresScene
{
    [GallerySubject("Figures", "Skeletons/mouse/head")]
    internal static void Build()
    {
        GalleryKit.AddCamera();
        var data = Resources.Load<SkeletonData>("Skeletons/mouse")!;
        for (var i = 0; i < data.Animations.Count; i++)
            AddFigure(data, i * 500 - 250, 300).startAnimation = data.Animations[i].Name;

        AddDancer(AddFigure(data, -250, -500), scale: 1);
        AddDancer(AddFigure(data, 250, -500), scale: -1);
    }

    static SkeletonAnimator AddFigure(SkeletonData data, float x, float y)
    {
        var figure = new SceneObject(data.Name).Add<SkeletonAnimator>();
        figure.Data = data;
        figure.Transform.LocalPosition = new Vector3(x, y, 0);
        return figure;
    }

    static void AddDancer(SkeletonAnimator figure, float scale)
    {
        figure.Owner.Add<Dancer>().scale = scale;
        var star = GalleryKit.AddSprite("Pieces/star", 0, 0, -1, figure.Transform);
        star.Owner.Add<BoneFollower>(follower =>
        {
            follower.skeleton = figure;
            follower.bone = "pawLeft";
        });
    }

    /// <summary>Plays one animation after the other.</summary>
    sealed class Dancer : Component
    {
        public float scale;

        int next;

        protected override void OnCreated()
        {
            var figure = Get<SkeletonAnimator>();
            figure.Skeleton.ScaleX = scale;
            figure.Skeleton.Skin = new Skin("all");
            foreach (var skin in figure.Skeleton.Data.Skins)
                figure.Skeleton.Skin.Add(skin);
            figure.Completed += _ => Play(figure);
            Play(figure);
        }

        void Play(SkeletonAnimator figure)
        {
            var animations = figure.Skeleton.Data.Animations;
            figure.Tracks.Play(0, animations[next++ % animations.Count].Name, loops: false).MixDuration = 0.25f;
        }
    }
}
