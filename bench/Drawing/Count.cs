using Engine;
using Engine.Text;

namespace Bench.Drawing;

/// <summary>Changes its label's number every frame.</summary>
sealed class Count : Component
{
    Label label = null!;

    protected override void OnCreated() => label = Get<Label>();

    protected override void OnFrame(float deltaTime) => label.SetNumber(100 + (Time.Frame + Id) % 900);
}
