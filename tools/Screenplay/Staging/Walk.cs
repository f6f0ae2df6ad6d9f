using Engine.Tweens;

namespace Screenplay;

/// <summary>A person's walk across the stage.</summary>
sealed record Walk(float From, float To, float Seconds, Ease Ease, bool IsBackwards)
{
    internal bool FacesRight => To > From != IsBackwards;
}
