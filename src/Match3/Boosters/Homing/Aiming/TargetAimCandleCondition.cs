namespace Modules.Match3;

/// <summary>Candles regain health, so rockets finish the weak ones before they start on a strong one.</summary>
public sealed class TargetAimCandleCondition : TargetAimCondition
{
    public override bool IsAppliableTo(BoardObject boardObject) => boardObject.ObjectType == ObjectType.Candle;

    public override bool IsSuitable(BoardObject boardObject, Board board) =>
        IsAppliableTo(boardObject) && (IsWeakCandle(boardObject) || !board.Cells().Any(static cell => cell.IsActive && IsWeakCandle(cell.Content)));

    static bool IsWeakCandle(BoardObject? content) => content is { ObjectType: ObjectType.Candle, Health: <= 1 };
}
