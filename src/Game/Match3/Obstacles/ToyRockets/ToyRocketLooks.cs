using System.Numerics;
using Engine;
using Engine.Drawing;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>The toy rocket, drawn pointing up, with the gauge in its body. It twitches at everything that fills it.</summary>
static class ToyRocketLooks
{
    const float GaugePaleness = 0.25f;

    static readonly Vector2 gaugeSize = new(92, 42);
    static readonly Vector3 gaugeCenter = new(0, -27, 0);

    [ResourceRegistration]
    internal static void Register() => Looks.Register(ObjectType.ToyRocket, () => new VisualSettings
    {
        sprites = Looks.ByColor(PictureOf),
        targetIcon = Sprite.Named(PictureOf(ObjectColor.Red)),
        customObjectTemplate = Template(),
        specialSortingOrder = SpecialLooks.Order,
        tapTweener = CurvePlacement.ObjectTap,
        tapVfx = [new Effect("ToyRocketFill").Sparks(Palette.Gold.Lighter(), count: 2, reach: 130)],
        damageVfx = [new Effect("ToyRocketLaunch").Flash(Palette.Gold, size: 380).Puff(Palette.Cream, count: 9, size: 150)],
    });

    internal static string PictureOf(ObjectColor color) => $"Specials/toyRocket{color}";

    static SceneObject Template()
    {
        var root = ObjectTemplate.Build();
        var bar = root.Get<BoardObject>().VisualComponent.VisualRoot.Owner.AddChild("ProgressBar").Add<ToyRocketProgressBar>();
        bar.Transform.LocalPosition = gaugeCenter;
        bar.Transform.LocalAngle = 90;
        bar.colorMap = Looks.Colors.ToDictionary(color => color, color => Color.Lerp(Palette.Of(color), Color.White, GaugePaleness));

        bar.sprite = bar.Owner.AddChild("Fill").Add<SpriteRenderer>();
        bar.sprite.Transform.LocalPosition = -Vector3.UnitX * gaugeSize.X / 2;
        bar.sprite.Sprite = SpecialLooks.Picture("toyRocketGauge");
        bar.sprite.DrawMode = DrawMode.Tiled;
        bar.sprite.Size = gaugeSize;
        bar.sprite.SortingLayerName = SortingLayerNames.Objects;
        bar.sprite.SortingOrder = SpecialLooks.Order + 1;
        return root;
    }
}
