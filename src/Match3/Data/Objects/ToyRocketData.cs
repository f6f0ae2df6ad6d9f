namespace Modules.Match3.Data;

/// <summary>What fills a toy rocket and where it flies.</summary>
public class ToyRocketData : ExternalBoardObjectData, IEquatable<ToyRocketData>
{
    /// <summary>The colour of the destroyed objects that fill it.</summary>
    public ObjectColor Color;

    /// <summary>Whether a destroyed object goes to a random one of the rockets that could take it, instead of the first.</summary>
    public bool Random;

    /// <summary>Rockets fill in rising order.</summary>
    public int OrderNumber;

    /// <summary>The direction in which it lies and fires.</summary>
    public Direction RocketDirection;

    /// <summary>The destroyed objects that fill it.</summary>
    public int ObjectsCount;

    public ToyRocketData() { }

    public ToyRocketData(ObjectColor color, Direction direction) : this(color, random: true, destroyCount: 20, orderNumber: 1, direction) { }

    public ToyRocketData(ObjectColor color, bool random, int destroyCount, int orderNumber, Direction direction)
    {
        Color = color;
        Random = random;
        ObjectsCount = destroyCount;
        OrderNumber = orderNumber;
        RocketDirection = direction;
    }

    public override ToyRocketData Clone() => new(Color, Random, ObjectsCount, OrderNumber, RocketDirection);

    public bool Equals(ToyRocketData? that) =>
        that is not null
            && Color == that.Color
            && Random == that.Random
            && OrderNumber == that.OrderNumber
            && RocketDirection == that.RocketDirection
            && ObjectsCount == that.ObjectsCount;
}
