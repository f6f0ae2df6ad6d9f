using Engine;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>Passes the normal map of the view on the same object to the shader whenever that view changes.</summary>
sealed class NormalMapBinder : Component
{
    protected override void OnCreated()
    {
        var view = Get<VisualComponent>();
        view.Updated += view.InitShineEffect;
    }
}
