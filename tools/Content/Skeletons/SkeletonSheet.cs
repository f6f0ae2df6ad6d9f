using System.Numerics;
using Content.Building;
using Content.Pictures;
using Engine.Animation;
using Engine.Formats;
using SkiaSharp;

namespace Content.Skeletons;

/// <summary>A contact sheet of a skeleton in all its skins: one row per animation, at several moments of it.</summary>
sealed class SkeletonSheet
{
    const int Moments = 6;
    const float Margin = 10;

    /// <summary>An image and its transform within a cell of the sheet, y up.</summary>
    sealed record Layer(SKImage Image, Matrix3x2 Placement);

    readonly SkeletonRecord record;
    readonly Dictionary<string, (SKImage Image, Matrix3x2 Placement)> sprites;

    public SkeletonSheet(SourceTree sources, string file)
    {
        var path = Path.GetDirectoryName(sources.ResourcePath("art", file))!.Replace('\\', '/');
        var pictures = sources.Files("art", "*.svg").ToDictionary(picture => sources.ResourcePath("art", picture));
        record = SkeletonPacker.Read(file, path, pictures.Keys.ToHashSet());
        sprites = record.skins.SelectMany(skin => skin.attachments).Select(part => part.sprite).Distinct()
            .ToDictionary(sprite => sprite, sprite => Draw(PicturePacker.ReadPicture(pictures[sprite])));
    }

    public byte[] ToPng(float scale)
    {
        var data = new SkeletonData(record);
        var rows = data.Animations
            .Select(animation => Enumerable.Range(0, Moments).Select(i => Pose(data, animation, animation.Duration * i / Moments)).ToList())
            .ToList();
        var bounds = rows.SelectMany(row => row).SelectMany(layers => layers)
            .Select(layer => ToSkia(layer.Placement).MapRect(SKRect.Create(layer.Image.Width, layer.Image.Height))).Aggregate(SKRect.Union);
        bounds.Inflate(Margin, Margin);

        using var surface = SKSurface.Create(new SKImageInfo((int)(bounds.Width * scale * Moments), (int)(bounds.Height * scale * rows.Count)));
        surface.Canvas.Clear(SKColors.White);
        for (var row = 0; row < rows.Count; row++)
            for (var i = 0; i < Moments; i++)
                foreach (var layer in rows[row][i])
                {
                    var x = i * bounds.Width - bounds.Left;
                    var y = row * bounds.Height + bounds.Bottom;
                    var view = new Matrix3x2(scale, 0, 0, -scale, x * scale, y * scale);
                    surface.Canvas.SetMatrix(ToSkia(layer.Placement * view));
                    surface.Canvas.DrawImage(layer.Image, 0, 0, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
                }
        using var image = surface.Snapshot();
        return image.Encode(SKEncodedImageFormat.Png, 100).ToArray();
    }

    /// <summary>The visible parts from back to front.</summary>
    List<Layer> Pose(SkeletonData data, SkeletonAnimation animation, float time)
    {
        var skeleton = new Skeleton(data);
        animation.AddTo(skeleton.pose, time, 1);
        skeleton.UpdateBones();

        var layers = new List<Layer>();
        foreach (var slot in skeleton.pose.order ?? Enumerable.Range(0, record.slots.Count))
        {
            var name = record.slots[slot].name;
            var part = record.skins.SelectMany(skin => skin.attachments)
                .LastOrDefault(part => part.slot == name && part.name == skeleton.pose.attachments[slot]);
            if (part is null)
                continue;

            var (image, placement) = sprites[part.sprite];
            var onBone = Placements.Of(new Vector2(part.x, part.y), part.rotation, new Vector2(part.scaleX, part.scaleY));
            layers.Add(new Layer(image, placement * onBone * skeleton.PlacementOf(data.slotBones[slot])));
        }
        return layers;
    }

    /// <summary>An image and the transform from its texels to its pivot's space.</summary>
    static (SKImage Image, Matrix3x2 Placement) Draw(Picture picture)
    {
        var (pixels, sprite) = picture.Draw();
        var texel = 1 / picture.Density;
        return (SKImage.FromEncodedData(pixels.ToPng()), new Matrix3x2(
            texel, 0, 0, -texel, sprite.left - sprite.pivotX * sprite.fullWidth, (1 - sprite.pivotY) * sprite.fullHeight - sprite.top));
    }

    static SKMatrix ToSkia(Matrix3x2 matrix) => new(matrix.M11, matrix.M21, matrix.M31, matrix.M12, matrix.M22, matrix.M32, 0, 0, 1);
}
