using System.Numerics;
using Engine;
using Engine.Particles;

namespace Modules.Match3;

/// <summary>
/// Keeps a board's finished particle effects for their next use, as matches and blasts show the same few by the hundred.
/// Only effects that nobody holds on to come here; see <see cref="Visuals.Play(FxType, Transform?, Vector3)"/>.
/// </summary>
[Single]
public sealed class EffectsPool : Component
{
    /// <summary>The finished copies of each template; null for a template whose copies cannot be used twice.</summary>
    readonly Dictionary<SceneObject, Stack<FxHandler>?> idleCopies = [];

    /// <summary>A copy of the template that plays from its start at a world position; null for a template that is not reusable.</summary>
    public SceneObject? Take(SceneObject template, Transform? root, Vector3 position)
    {
        if (!idleCopies.TryGetValue(template, out var idle))
            idleCopies[template] = idle = IsReusable(template) ? [] : null;
        if (idle is null)
            return null;

        return idle.TryPop(out var effect) ? Restart(effect, root, position) : Create(template, root, position, idle);
    }

    /// <summary>Particle systems restart whenever they are enabled; other components might not.</summary>
    static bool IsReusable(SceneObject template) =>
        template.Find<FxHandler>() is not null
        && template.FindAllInChildren<Component>(withInactive: true)
            .TrueForAll(part => part is Engine.Transform or FxHandler or ParticleCallbackListener or ParticleSystem { playsWhenEnabled: true });

    static SceneObject Restart(FxHandler effect, Transform? root, Vector3 position)
    {
        effect.Transform.SetParent(root, keepWorldPlacement: false);
        effect.Transform.Position = position;
        effect.Owner.SetActive(true);
        return effect.Owner;
    }

    SceneObject Create(SceneObject template, Transform? root, Vector3 position, Stack<FxHandler> idle)
    {
        var copy = template.Instantiate(root, position);
        copy.Get<FxHandler>().Recycle = finished => PutAway(finished, idle);
        return copy;
    }

    void PutAway(FxHandler effect, Stack<FxHandler> idle)
    {
        if (effect.Owner.IsMarked())
            return;

        effect.Owner.SetActive(false);
        effect.Transform.SetParent(Transform, keepWorldPlacement: false);
        idle.Push(effect);
    }
}
