using System.Numerics;
using Engine;
using Engine.Drawing;

namespace Modules.Match3;

/// <summary>The gauge in a toy rocket's body: a sprite whose width follows the fill.</summary>
public sealed class ToyRocketProgressBar : Component
{
    public SpriteRenderer sprite = null!;

    /// <summary>The fill that counts as empty.</summary>
    public float minFill;

    /// <summary>The fill that counts as full.</summary>
    public float maxFill = 1;

    public Dictionary<ObjectColor, Color> colorMap = [];

    float fillAmount;
    float width;
    bool hasInited;
    Vector3 originalLocalPos;
    float originalLocalAngle;

    public float ActualFill => (fillAmount - minFill) / (maxFill - minFill);

    /// <summary>In a rocket that points down or right the bar is turned round, so that it fills the same way on the screen.</summary>
    public void Initialize(ObjectColor color, Direction direction)
    {
        if (!hasInited)
        {
            hasInited = true;
            originalLocalPos = Transform.LocalPosition;
            originalLocalAngle = Transform.LocalAngle;
            width = sprite.Size.X;
        }

        var isTurned = direction is Direction.Down or Direction.Right;
        Transform.LocalPosition = isTurned ? originalLocalPos with { X = -originalLocalPos.X } : originalLocalPos;
        Transform.LocalAngle = originalLocalAngle + (isTurned ? 180 : 0);
        sprite.Color = colorMap.GetValueOrDefault(color, Color.Black);
        ShowFill();
    }

    public void SetFillAmount(float factor)
    {
        fillAmount = Math.Clamp(factor, 0, 1);
        ShowFill();
    }

    public void SetMaxFillAmount() => SetFillAmount(maxFill);

    void ShowFill() => sprite.Size = sprite.Size with { X = width * fillAmount };
}
