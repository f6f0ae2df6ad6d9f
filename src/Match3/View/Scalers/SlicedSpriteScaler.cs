using Engine;
using Engine.Drawing;
using Engine.Interface;

namespace Modules.Match3;

/// <summary>Draws the sprite on the same object sliced, at the size of its rectangle. Not used by the game.</summary>
[Requires(typeof(RectTransform), typeof(SpriteRenderer))]
public sealed class SlicedSpriteScaler : Component
{
    protected override void OnCreated()
    {
        Get<SpriteRenderer>().DrawMode = DrawMode.Sliced;
        Get<RectTransform>().SizeChanged += Refresh;
        Refresh();
    }

    void Refresh() => Find<SpriteRenderer>()?.Size = Get<RectTransform>().Size;
}
