using Modules.Logging;
using Modules.Match3.Data;
using static Modules.Match3.Sounds.SoundsLibrary;

namespace Modules.Match3;

/// <summary>A mail box sends letters into pieces when a hit opens it, and closes again once they are all out.</summary>
public sealed class MailBoxLogic : GeneratorLogic
{
    /// <summary>The hit that it takes at this health opens it.</summary>
    const int ClosedHealth = 2;

    /// <summary>Just long enough for the hit to have lowered the health.</summary>
    const float LaunchDelay = 0.0001f;

    BoardObject box = null!;

    public MailBoxLogic() : base(new MailBoxGeneratorDataCreator()) { }

    MailBoxLogic(MailBoxLogic that) : base(that) { }

    public override void Execute(Board board, int x, int y, DamageInfo? damageInfo, bool isCarpetNeeded)
    {
        box = ExtractDataAndCell(board, x, y);
        if (box.Health != ClosedHealth || manager.GetLaunchRequest(data) is not { } request)
            return;

        var id = box.Id;
        CallWithDelay(board, LaunchDelay, () =>
        {
            if (box.Id == id && box.Cell is not null)
                manager.TryBeginLaunch(request, box, this);
            else
                manager.WithdrawIntention(request, shouldRollBackPreparedCount: true);
        });
    }

    public override BoardObjectLogic Clone() => new MailBoxLogic(this);

    public override List<Cell> GetSuitableCells() => GetReplacableCells(manager.Board);

    public override void LaunchStarted() => Host.PlayAudioClip(SfxType.MailsSpreading);

    public override void GenerateItem(Cell cell, BoardObjectData boardObjectData) => SendItem(
        cell, boardObjectData, FxType.MailBoxOpenTrail, CurvePlacement.MailBoxTrailStart, CurvePlacement.MailBoxTrailFinish, FxType.MailBoxTransform);

    public override void LaunchFinished()
    {
        box.Health = Blueprints.Library.MaxHealthOf(box.ObjectType);
        box.UpdateView();
        box.VisualComponent.AddObjectAnimation(AnimationType.Idle, isLoop: true);
    }

    public override void RequestPartiallyRejected(LaunchRequest request) => CustomDebug.LogError("RequestPartiallyRejected in MailBoxLogic");

    public override bool IsTargetOf(TargetData target) => target is ObjectTargetData { ObjectType: ObjectType.Mail };
}
