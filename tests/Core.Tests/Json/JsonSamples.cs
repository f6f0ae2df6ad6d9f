using System.Numerics;

namespace Core.Tests.Json;

public enum Kind
{
    None,
    First,
    Second,
}

public class BaseRecord
{
    public bool isBase;
}

/// <summary>A record with one field of each sort that the game stores.</summary>
public class Sample : BaseRecord
{
    public int level = 7;
    public string? title = "untitled";
    public float progress = 0.5f;
    public Kind kind;
    public List<int>? ids;
    public Vector2 pos;

    public int NotAField { get; set; } = 3;

    public static Sample Written =>
        new() { level = 12, title = null, progress = 0.1f, kind = Kind.Second, ids = [1, 2], pos = new(1.5f, -2) };
}

/// <summary>Kinds of fields that texts can't fill.</summary>
public class Unreadable
{
    public short small = 1;
    public char letter = 'a';
    public decimal exact = 1;
    public HashSet<int>? set;
    public Engine.Animation.Keyframe keyframe;
}
