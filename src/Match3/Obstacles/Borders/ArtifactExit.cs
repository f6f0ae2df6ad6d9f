using System.Numerics;
using Engine;
using Modules.Match3.Blueprints;

namespace Modules.Match3;

/// <summary>Marks the edge through which artifacts leave the board: the one towards which things fall in its cell.</summary>
public sealed class ArtifactExit : DrawnBorderObject
{
    public static readonly Vector3 DefaultOffset = new(0, 0, -10);

    /// <summary>Puts an exit on the gravity side of a cell. Its picture is drawn for the bottom edge.</summary>
    public static ArtifactExit? Create(Cell cell, Transform parentTransform)
    {
        var side = cell.GravitationDirection;
        if (EdgeFor<ArtifactExit>(cell, side) is not { } edge)
            return null;

        var rotation = Rotations.About(AngleTowards(side) - AngleTowards(Direction.Down));
        var exit = edge.CreateBorderObject<ArtifactExit>(TemplateKind.ArtifactExit, parentTransform, MiddleOfEdge(cell, side), rotation);
        exit.Transform.LocalPosition += DefaultOffset;
        exit.DependentCell = cell;
        exit.Direction = side;
        exit.InitVisualComponent();
        return exit;
    }

    void InitVisualComponent()
    {
        Blueprint = Library.Blueprints?.ArtifactExit ?? throw new InvalidOperationException("The objects library has no artifact exit.");
        visualComponent.Init(this, Blueprint.Visual, true);

        // The view resets its world rotation when it is initialised, but this one must rotate with the exit.
        visualComponent.Transform.LocalRotation = Quaternion.Identity;
        Visuals.Library.SetSortingLayers(null, Blueprint.Visual.SpecialSortingLayerName, Blueprint.Visual.SpecialSortingOrder, visualComponent);
    }
}
