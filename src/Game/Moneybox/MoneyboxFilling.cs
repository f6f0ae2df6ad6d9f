using System.Numerics;
using Engine;
using Engine.Text;
using Engine.Tweens;
using Modules.Match3;
using Quenlith.Match3.Fading;

namespace Quenlith;

/// <summary>
/// The moneybox during the finale. The gems are in it since the win was saved: here they are only seen to drop in, one by one, out of
/// the boosters that fire next.
/// </summary>
public class MoneyboxFilling : Component
{
    const float LongestPause = 0.3f;
    const float FlightSeconds = 0.45f;
    const float WobbleSeconds = 0.3f;

    public Transform box = null!;
    public Label valueLabel = null!;

    /// <summary>An inactive gem.</summary>
    public Transform gemTemplate = null!;

    int gemsToDrop;
    int shownValue;
    float pause;

    /// <summary>Shows what the box holds, for a finale that ends or is skipped.</summary>
    public void Finish()
    {
        gemsToDrop = 0;
        Show(MoneyboxManager.MoneyboxValue);
    }

    protected override void OnCreated()
    {
        gemsToDrop = MoneyboxManager.Instance.LastReward;
        Show(MoneyboxManager.MoneyboxValue - gemsToDrop);
        Owner.SetActive(gemsToDrop > 0);
    }

    protected override void OnFrame(float deltaTime)
    {
        pause -= deltaTime;
        if (gemsToDrop == 0 || pause > 0 || Match3Manager.Instance.Board is not { ExplosionManager.IsActive: true } board)
            return;

        // Evenly, so that the last gem comes with the last booster.
        var boosters = board.CellsReversed(isLevelPart: true).ToList().FindAll(cell => cell.Content is { IsBooster: true });
        pause = Math.Min(boosters.Count * board.ExplosionManager.delayBetweenBoosters / gemsToDrop, LongestPause);
        gemsToDrop--;
        Drop(boosters is [var next, ..] ? next.Transform : board.Transform);
    }

    void Drop(Transform source)
    {
        var gem = gemTemplate.Instantiate(Transform);
        gem.Position = BoardSpace.ToInterface(source.Position);
        gem.Owner.SetActive(true);
        new Sequence()
            .Append(gem.MoveXTo(box.Position.X, FlightSeconds).Ease(Ease.InOutSine))
            .Join(gem.MoveYTo(box.Position.Y, FlightSeconds).Ease(Ease.InBack))
            .Call(() => Land(gem))
            .WithTarget(gem);
    }

    void Land(Transform gem)
    {
        gem.Owner.Destroy();
        AudioManager.PlayIfNamed("GemDropped");
        Show(Math.Min(shownValue + 1, MoneyboxManager.MoneyboxValue));
        Tween.KillByTarget(box);
        box.LocalScale = Vector3.One;
        box.PunchScale(new Vector3(0.14f, -0.12f, 0), WobbleSeconds, swings: 2);
    }

    void Show(int value)
    {
        shownValue = value;
        valueLabel.SetNumber(value);
    }
}
