using System.Numerics;
using Engine;

namespace Modules.Story;

/// <summary>A picture in a state.</summary>
public class StateSpriteObjectData : StateObjectData
{
    /// <summary>Widths and heights of the picture per second.</summary>
    public Vector2 scrollVelocity;

    public Color32 color = Color.White;

    /// <summary>Where a colour tween ends. A fade takes its alpha undivided: 0 is out, 1 is in.</summary>
    public Color32 targetColor = Color.White;

    public StateSpriteObjectData() { }

    public StateSpriteObjectData(StateSpriteObjectData other) : base(other)
    {
        scrollVelocity = other.scrollVelocity;
        color = other.color;
        targetColor = other.targetColor;
    }

    public override bool IsDefault => base.IsDefault && color == (Color32)Color.White && scrollVelocity == Vector2.Zero;

    public override void CopyParameters(StateObjectData source)
    {
        base.CopyParameters(source);
        var other = (StateSpriteObjectData)source;
        color = other.color;
    }
}
