using System.Numerics;
using Modules.Match3;

namespace Quenlith.Tutorial;

/// <summary>Teaches a move at a candle, with the hint to its right.</summary>
public sealed class CandleTutorial : NarrowHintTutorial
{
    protected override Vector2 OffsetFor(Vector2 hintSize) => new Vector2(hintSize.X + Cell.Size, Cell.Size) / 2;
}
