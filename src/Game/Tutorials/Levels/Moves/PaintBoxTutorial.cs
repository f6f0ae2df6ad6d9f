using System.Numerics;
using Modules.Match3;

namespace Quenlith.Tutorial;

/// <summary>Teaches a move at a box of paints, with the hint to its upper left.</summary>
public sealed class PaintBoxTutorial : NarrowHintTutorial
{
    protected override Vector2 OffsetFor(Vector2 hintSize) => new Vector2(Cell.Size - hintSize.X, Cell.Size + hintSize.Y) / 2;
}
