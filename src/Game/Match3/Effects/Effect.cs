using Engine;
using Engine.Drawing;
using Engine.Particles;
using Engine.Sound;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>
/// Builds the template of an effect from layers of particles, the last in front. A copy removes itself when its first layer has
/// stopped and all its particles are dead. <see cref="EffectLayers"/> has the usual layers.
/// </summary>
sealed class Effect(string name, string sortingLayer = TarvoSortingLayerNames.FxObjectProtectionsUpper)
{
    /// <summary>Seconds in which a layer that does not loop emits.</summary>
    const float BurstSeconds = 0.05f;

    readonly SceneObject root = new(name);
    ParticleSystem? last;

    public static implicit operator SceneObject(Effect effect) => effect.root;

    /// <summary>Adds a layer of particles that show a picture of the folder "Particles" and stand still unless told otherwise.</summary>
    internal Effect Layer(string picture, Color color, Action<ParticleSystem> configure)
    {
        var isFirst = last is null;
        last = (isFirst ? root : root.AddChild(picture)).Add<ParticleSystem>();
        last.SortingLayerName = sortingLayer;
        last.SortingOrder = root.Transform.Children.Count;
        last.sprites = [Sprite.Named($"Particles/{picture}")];
        last.colors = [color];
        last.duration = BurstSeconds;
        last.speed = 0;
        if (isFirst)
            root.Add<FxHandler>(handler => handler.isUseVfxPool = false).GameReset();
        return With(configure);
    }

    /// <summary>Draws the last layer behind the objects of the board, so that it does not hide them.</summary>
    internal Effect UnderObjects() => With(layer => layer.SortingLayerName = TarvoSortingLayerNames.FxObjectsUnder);

    /// <summary>Delays the bursts of the last layer. They must come while the first layer lives, or the effect is gone by then.</summary>
    internal Effect Delayed(float seconds) => With(layer =>
    {
        layer.duration += seconds;
        layer.bursts = [.. layer.bursts.Select(burst => burst with { Time = burst.Time + seconds })];
    });

    /// <summary>Adds a soft band along the way that the effect has moved in the last seconds, coloured from head to tail.</summary>
    internal Effect Ribbon(Gradient colors, float width, float seconds)
    {
        var trail = root.AddChild("Ribbon").Add<Trail>();
        trail.SortingLayerName = sortingLayer;
        trail.SortingOrder = root.Transform.Children.Count;
        trail.colorOverLength = colors;
        trail.width = width;
        trail.time = seconds;
        return this;
    }

    /// <summary>Plays a clip of the folder "Sounds" when the effect appears.</summary>
    internal Effect WithSound(string clip)
    {
        root.Add<EffectSound>().clip = Resources.Load<SoundClip>($"Sounds/{clip}");
        return this;
    }

    /// <summary>Adjusts the layer that was added last.</summary>
    internal Effect With(Action<ParticleSystem> configure)
    {
        configure(last ?? throw new InvalidOperationException($"The effect '{name}' has no layer to adjust yet."));
        return this;
    }
}
