using Engine.Drawing;

namespace Engine.Interface;

/// <summary>Catches touches over its rectangle and shows nothing.</summary>
public sealed class TouchArea : Graphic
{
    protected override void Build(Mesh mesh) { }
}
