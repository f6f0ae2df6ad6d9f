using Engine.Drawing;
using Engine.Text;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>What tells that something is loading, at the lower edge of a picture.</summary>
static class LoadingPlate
{
    /// <summary>Gives the label to type into. Its word stays where it is while dots appear behind it.</summary>
    internal static Label Add(Image picture)
    {
        var plate = picture.AddFrame("Interface/plate", 420, 116).HungAt(0.5f, 0).At(0, 210);
        return plate.AddWhiteText("", 52).Aligned(TextAlignment.Left).Sized(300, 80).At(8, 4);
    }
}
