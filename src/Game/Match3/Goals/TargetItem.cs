using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Text;
using Engine.Tweens;
using Modules.Match3;
using Modules.Match3.Blueprints;
using Modules.Match3.Data;

namespace Quenlith.Match3;

/// <summary>The slot of one goal: its icon, how much is left of it, and a tick when it is done.</summary>
public class TargetItem : Component
{
    /// <summary>At this health the hamster is shown waiting for its cookie.</summary>
    const int HungryHamsterHealth = 2;

    const float BumpScale = 1.25f;
    const float BumpSeconds = 0.22f;
    const float TickSeconds = 0.35f;

    public Image blockSprite = null!;
    public Image doneIcon = null!;
    public Label textLabel = null!;

    public Image BlockSprite => blockSprite;

    public Image DoneIcon => doneIcon;

    public Label TextLabel => textLabel;

    /// <summary>What is left, or what a growing goal has reached.</summary>
    public int Count { get; set; }

    /// <summary>What a growing goal must reach; 0 for all others.</summary>
    public int TargetCount { get; set; }

    public TargetData BaseTargetData { get; private set; } = null!;

    public void Init(TargetData baseTargetData, int initCount, Transform parentTransform)
    {
        Transform.SetParent(parentTransform, false);
        BaseTargetData = baseTargetData;
        blockSprite.Sprite = IconOf(baseTargetData);
        blockSprite.Enabled = blockSprite.Sprite is not null;
        Count = initCount;
        TargetCount = baseTargetData is ProtectionTargetData { IsIncreasable: true } growing ? growing.TargetMaxCount : 0;
        WriteCount();
    }

    public void WriteCount() => textLabel.SetNumber(TargetCount <= 0 ? Count : TargetCount - Count);

    /// <summary>Writes "collected/needed" instead of the count, and adds the tick to a goal that is done.</summary>
    public void WriteProgress()
    {
        var needed = TargetCount > 0 ? TargetCount : BaseTargetData.InitialCount;
        textLabel.Text = $"{(TargetCount > 0 ? Count : needed - Count)}/{needed}";
        doneIcon.Owner.SetActive(BaseTargetData.IsTargetDone);
    }

    /// <summary>Replaces the count with a tick that springs up.</summary>
    public void ShowDone()
    {
        if (doneIcon.Owner.IsActiveSelf)
            return;

        textLabel.Owner.SetActive(false);
        doneIcon.Owner.SetActive(true);
        doneIcon.Transform.ScaleTo(1, TickSeconds).From(Vector3.Zero).Ease(Ease.OutBack);
        AudioManager.InstanceIfExist?.PlaySfx("GoalDone");
    }

    /// <summary>The icon swells for a moment, as something arrives.</summary>
    public void Bump()
    {
        Tween.KillByTarget(blockSprite.Transform);
        blockSprite.Transform.ScaleTo(1, BumpSeconds).From(new Vector3(BumpScale)).Ease(Ease.OutQuad);
    }

    static Sprite? IconOf(TargetData goal) => goal switch
    {
        ObjectTargetData objects => Library.TargetIconFor(objects.ObjectType, objects.Color ?? ObjectColor.None),
        ArtifactTargetData artifacts => Library.TargetIconFor(artifacts.ObjectType, ObjectColor.None),
#pragma warning disable CS0618 // Old levels still hold it.
        MailTargetData => Library.TargetIconFor(ObjectType.Mail, ObjectColor.None),
#pragma warning restore CS0618
        ProtectionTargetData layers => Library.TargetIconFor(layers.ProtectionType, ObjectColor.None),
        UnderTileTargetData => Visuals.Library.UnderTileObjectVisualSettings.TargetIcon,
        HeartsTargetData => Library.Blueprints?[ObjectType.Hamster]?.Visual.GetSprite(ObjectColor.None, HungryHamsterHealth),
        _ => null,
    };
}
