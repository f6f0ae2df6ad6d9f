/*
 * Sets shader values at three levels. The pieces share one material, single sprites override it
 * through their own values or take another material, and the sweeping light is steered by globals.
 * OnCreated sets what stays the same, and OnFrame moves the light along.
 */
using System.Numerics;
using Engine;
using Engine.Drawing;

namespace Desktop.Gallery;

/// <summary>
/// Pieces from dark to bright and one in grey; below, a light that sweeps over them; at the bottom the veil that leaves one part
/// of a level free.
/// </summary>
sealed class EffectsScene : Component
{
    readonly Material piece = new("Piece");

    [GallerySubject("Effects", "Boosters/lamp")]
    internal static void Build()
    {
        GalleryKit.AddCamera();
        new SceneObject("Board").Add<EffectsScene>();
    }

    protected override void OnCreated()
    {
        string[] kinds = ["star", "clover", "heart", "drop", "flower"];
        for (var i = 0; i < kinds.Length; i++)
        {
            // Goes into the sprite's own values, as the material is shared with the other rows.
            // The five get 0.4, 0.7, 1.0, 1.3 and 1.6.
            AddPiece(kinds[i], i, 750).Values.Set("_AdditiveValue", 0.4f + 0.3f * i);
            AddPiece(kinds[i], i, 550).Material = new Material("Grey");
            AddPiece(kinds[i], i, 250);
            AddPiece(kinds[i], i, 80);
        }

        Material.Globals.Set("_IsBoardShine", 1f);
        Material.Globals.Set("_ShineRect", new Vector4(40, 900, 1040, 1400));
        Material.Globals.Set("_ShineIncline", 0.3f);
        Material.Globals.Set("_ShinePower", 0.8f);

        var veil = GalleryKit.AddSprite("Backgrounds/levelBalcony", 0, -1200, 5);
        veil.Material = new Material("PartMask");
        veil.Material.Values.Set("_Clip", new Vector4(0.2f, 0.1f, 0.8f, 0.28f));
        veil.Material.Values.Set("_ShadeLength", new Vector2(0.1f, 0.05f));
    }

    /// <summary>
    /// Runs from 0 to 1 every two seconds and starts over: at 3 seconds, 1.5 % 1 gives 0.5.
    /// </summary>
    protected override void OnFrame(float deltaTime) =>
        Material.Globals.Set("_ShineLocation", (float)(Time.Now / 2 % 1));

    /// <summary>
    /// Column 2 is the middle, so columns 0 to 4 lie at -400 to 400.
    /// </summary>
    SpriteRenderer AddPiece(string kind, int column, float y)
    {
        var sprite = GalleryKit.AddSprite($"Pieces/{kind}", (column - 2) * 200, y);
        sprite.Transform.LocalScale *= 1.3f;
        sprite.Material = piece;
        return sprite;
    }
}
