using Engine;
using Engine.Tweens;

namespace Modules.Match3;

/// <summary>The glow of a cookie that has steps to make.</summary>
sealed class CookieShine(BoardObject cookie)
{
    const float ParticleScaleDuration = 1;
    const float ParticleDestroyScale = 0.1f;

    SceneObject? particle;
    Tween? particleDestroySequence;

    public void Show()
    {
        if (particleDestroySequence is not null)
            Remove();
        particle ??= Visuals.Library[FxType.CookieShine, cookie.Transform, cookie.Transform.Position];
    }

    /// <summary>Shrinks the glow away.</summary>
    public void Fade()
    {
        if (particle is not null)
            particleDestroySequence ??=
                cookie.Registered(new Sequence().Append(particle.Transform.ScaleTo(ParticleDestroyScale, ParticleScaleDuration)).Call(Remove));
    }

    public void Remove()
    {
        particleDestroySequence?.Kill();
        particleDestroySequence = null;
        particle?.Destroy();
        particle = null;
    }
}
