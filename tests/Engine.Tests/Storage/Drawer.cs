using System.Numerics;
using Engine.Storage;

namespace Engine.Tests.Storage;

public enum Wood : ushort
{
    Oak = 3,
    Pine = 700,
}

public class Furniture
{
    public Wood wood = Wood.Pine;

    [Stored] int drawers = 2;

    int opened;

    public int Drawers => drawers;

    public void Open() => opened++;

    public bool WasOpened => opened > 0;
}

/// <summary>A record with a field of each sort that stored data may hold.</summary>
public class Drawer : Furniture
{
    public float width = 1;
    public DateTime bought = new(2024, 5, 17, 8, 30, 0, DateTimeKind.Utc);
    public Vector2Int place = new(3, -1);
    public Vector3 size = new(1, 0.5f, 2);
    public Color? paint;
    public string? label = "2024-05-17T08:30:00Z";
    public int[,]? grid = { { 1, 2, 3 }, { 4, 5, 6 } };
    public Dictionary<Wood, byte> knobs = new() { [Wood.Oak] = 4 };
    public List<Thing> things = [new Book { pages = 12 }, new Cup()];
    public Drawer? inner;
}

[StoredKinds("Attic", typeof(Book), typeof(Cup))]
public abstract class Thing
{
    public string name = "";
}

public class Book : Thing
{
    public long pages;
}

public class Cup : Thing;
