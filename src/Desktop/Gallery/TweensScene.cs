using System.Numerics;
using Engine;
using Engine.Tweens;

namespace Desktop.Gallery;

/// <summary>Pieces that race to the right, each with another ease; below a path, a punch and a shake.</summary>
static class TweensScene
{
    static readonly string[] pieces = ["star", "clover", "heart", "drop", "flower"];

    static readonly Ease[] eases =
    [
        Ease.Linear, Ease.InSine, Ease.OutSine, Ease.InOutCubic, Ease.OutExpo, Ease.OutBack, Ease.OutElastic, Ease.OutBounce,
        Ease.InOutFlash,
    ];

    [GallerySubject("Tweens", "Pieces/star")]
    internal static void Build()
    {
        GalleryKit.AddCamera();
        for (var i = 0; i < eases.Length; i++)
        {
            var racer = Add(i, -400, 840 - i * 120);
            new Sequence().Append(racer.MoveXTo(400, 1.5f).Ease(eases[i])).Wait(0.5f).Looped(kind: LoopKind.Yoyo);
        }

        Vector3[] loop = [new(0, -300, 0), new(400, -400, 0), new(0, -500, 0), new(-400, -400, 0)];
        Add(0, -400, -400).Follow(loop, 3, isSmooth: true).Turning(angle: -90).Looped();
        new Sequence().Append(Add(2, -200, -760).PunchScale(new Vector3(0.4f, 0.4f, 0), 0.8f)).Wait(0.4f).Looped();
        new Sequence().Append(Add(3, 200, -760).ShakePosition(0.8f, new Vector3(40, 40, 0))).Wait(0.4f).Looped();
    }

    static Transform Add(int piece, float x, float y) => GalleryKit.AddSprite($"Pieces/{pieces[piece % pieces.Length]}", x, y).Transform;
}
