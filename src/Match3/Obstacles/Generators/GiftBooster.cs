using Modules.Match3.Data;
using static Modules.Match3.Sounds.SoundsLibrary;

namespace Modules.Match3;

/// <summary>A gift opens at its last hit and turns pieces all over the board into the boosters that it holds.</summary>
public sealed class GiftBooster : GeneratorLogic
{
    /// <summary>The skeleton event that shows the opening effect.</summary>
    public const string SpecialOpenEffect = "fx_open";

    /// <summary>The skeleton event that starts the launch.</summary>
    public const string SpecialStartEffect = "fx_trail";

    BoardObject gift = null!;
    DamageInfo? damageInfo;
    bool isCarpetNeeded;
    LaunchRequest? request;

    public GiftBooster() : base(new GiftGeneratorDataCreator()) { }

    GiftBooster(GiftBooster that) : base(that) { }

    public override void Execute(Board board, int x, int y, DamageInfo? damageInfo, bool isCarpetNeeded)
    {
        if (board[x, y].Content is not { Health: 1, ExternalData: GeneratorData })
            return;

        gift = ExtractDataAndCell(board, x, y);
        if (!manager.TryMarkBusy(gift))
            return;

        this.damageInfo = damageInfo;
        this.isCarpetNeeded = isCarpetNeeded;
        request = manager.GetLaunchRequest(data);
        if (damageInfo?.type is ObjectType.ToyRocket or ObjectType.Hamster || gift.VisualComponent.CurrentVisualType != VisualType.Animation)
        {
            CreateStartParticle();
            TryBeginLaunch();
            return;
        }

        gift.VisualComponent.SpecialEventTriggered += OnSkeletonEvent;
        manager.GeneratorDying += OnGeneratorDying;
    }

    public override BoardObjectLogic Clone() => new GiftBooster(this);

    /// <summary>Its own cell too, unless someone has claimed that, as a cookie does that walks into the gift.</summary>
    public override List<Cell> GetSuitableCells()
    {
        var cells = GetReplacableCells(manager.Board);
        if (!StartCell.IsBonusLocked(this))
            cells.Add(StartCell);
        return cells;
    }

    public override void GenerateItem(Cell cell, BoardObjectData boardObjectData)
    {
        Host.PlayAudioClip(SfxType.GiftSpawn);
        SendItem(cell, boardObjectData, FxType.GiftOpenTrail, CurvePlacement.GiftTrailStart, CurvePlacement.GiftTrailFinish, FxType.GiftTransform);
    }

    /// <summary>Each item without a cell becomes a homing rocket.</summary>
    public override void RequestPartiallyRejected(LaunchRequest request)
    {
        for (var i = 0; i < request.Count; i++)
            new OneTargetBooster().Execute(manager.Board, StartCell.X, StartCell.Y, damageInfo?.Clone(), isCarpetNeeded);
    }

    public override bool IsTargetOf(TargetData target) => false;

    void TryBeginLaunch()
    {
        gift.VisualComponent.SpecialEventTriggered -= OnSkeletonEvent;
        manager.GeneratorDying -= OnGeneratorDying;
        if (request is not null)
            manager.TryBeginLaunch(request, gift, this);
    }

    void CreateStartParticle() => Visuals.Library.Play(FxType.GiftOpen, null, gift.Transform.Position);

    void OnSkeletonEvent(string name)
    {
        if (name == SpecialOpenEffect)
            CreateStartParticle();
        else if (name == SpecialStartEffect)
            TryBeginLaunch();
    }

    /// <summary>A gift that is killed while it opens still gives what it holds.</summary>
    void OnGeneratorDying(BoardObject killed)
    {
        if (killed == gift)
            TryBeginLaunch();
    }
}
