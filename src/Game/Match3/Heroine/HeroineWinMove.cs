using System.Numerics;
using Engine.Tweens;

namespace Quenlith.Match3;

/// <summary>At the win the heroine ducks and steps to the middle, from where <see cref="Match3Paralax"/> raises her behind the popup.</summary>
public class HeroineWinMove : WinListener
{
    const float Seconds = 0.55f;

    public Vector2 offset;

    protected override void OnWin() => Transform.LocalMoveTo(new Vector3(offset, 0), Seconds).Relative().Ease(Ease.InOutSine);
}
