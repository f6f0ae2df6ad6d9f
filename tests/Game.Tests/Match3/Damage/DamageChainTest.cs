using Modules.Match3;
using Modules.Match3.Blueprints;
using Modules.Match3.Data;
using MatchType = Modules.Match3.MatchType;

namespace Quenlith.Tests.Match3;

public sealed class DamageChainTest : DamageTest
{
    [Fact]
    public void ACellTakesADamageOnceUnlessItComesFromATool()
    {
        Play(Level("Pillow3 Pillow3"));
        var blast = new DamageInfo();
        var tool = new DamageInfo { inLevelBoosterType = InLevelBoosterType.Trowel };

        for (var i = 0; i < 2; i++)
        {
            Strike(0, 0, blast);
            Strike(1, 0, tool);
        }

        AssertCells("Pillow2 Pillow");
    }

    [Fact]
    public void ACellBesideTwoMembersOfAMatchIsHitOnce()
    {
        Play(Level("""
            Pillow3 R Pillow3
            R       R Pillow3
            """));
        BoardObject[] corner = [ObjectAt(0, 0), ObjectAt(1, 0), ObjectAt(1, 1)];

        Board.DamageManager.ApplyMatchDamage(-1, corner, MatchType.HorizontalLine3, MatchInitiator.Automatic, null);
        Settle();

        AssertCells("""
            Pillow2 . Pillow2
            .       . Pillow2
            """);
    }

    [Theory]
    [InlineData(BoosterType.Rainbow, "Pillow2")]
    [InlineData(BoosterType.Bomb, "Pillow3")]
    public void OnlyAColourBallWearsDownWhatStandsBesideItsTarget(BoosterType booster, string neighbor)
    {
        Play(Level("R Pillow3"));
        List<DamageType> offered = [];
        Board.DamageManager.DamageApplying += (_, damage) => offered.Add(damage.damageType);

        Board.DamageManager.ApplyUsualDamage(Board[0, 0], new DamageInfo { boosterType = booster }, null, allowDamageNeighbor: true);

        Assert.Equal(neighbor, Describe(1, 0));
        Assert.Equal(2, offered.Count);
    }

    [Fact]
    public void LocksAndSpawnDefenceKeepHitsOff()
    {
        Play(Level("Pillow3 R"));
        var holder = ObjectAt(1, 0);

        Board[0, 0].LockBonus(holder);
        Strike(0, 0);
        Assert.Equal("Pillow3", Describe(0, 0));
        Strike(0, 0, locker: holder);
        Assert.Equal("Pillow2", Describe(0, 0));

        holder.ActivateSpawnDefense();
        Assert.False(holder.IsHittingAvailable(null, DamageType.UsualDestroy));
        Assert.True(holder.IsHittingAvailable(null, DamageType.Match));
        WaitUntil(() => holder.IsHittingAvailable(null, DamageType.UsualDestroy));
    }

    [Fact]
    public void APieceFadesThenLeavesItsCellThenGoesToThePool()
    {
        Play(Level("R"));
        var piece = ObjectAt(0, 0);
        List<string> events = [];
        Board[0, 0].ContentChanged += _ => events.Add("left");
        BoardObject.PreKill += dying => events.Add($"dying {dying.Color}");
        Board.ObjectsPool.BoardObjectKilled += _ => events.Add("killed");

        Strike(0, 0);
        piece.Hit(Board, null);
        Step();
        Assert.Empty(events);
        Assert.True(Board[0, 0].DenyContentMatching);

        Pass(1);
        Assert.Equal(["left", "dying Red", "killed"], events);
        Assert.False(piece.Owner.IsActiveSelf);
    }

    [Fact]
    public void APieceThatIsReplacedWhileFadingStaysOnTheBoard()
    {
        Play(Level("R"));
        Strike(0, 0);
        WaitUntil(() => ObjectAt(0, 0).Transform.LocalScale.X < 0.9f);

        Board.DamageManager.ReplaceContentWithNew(Board[0, 0], new BoardObjectData(ObjectType.Object, ObjectColor.Blue), false, null, null);
        Pass(1);

        Assert.Equal("B", Describe(0, 0));
        Assert.Equal(BoardObject.DefaultScale, ObjectAt(0, 0).Transform.LocalScale);
    }

    [Fact]
    public void ARechargeableObjectSurvivesItsDeath()
    {
        Library.Blueprints!.objects[ObjectType.Pillow] = new ObjectBlueprint { IsRechargable = true, properties = [new(), new()] };
        Play(Level("Pillow"));
        var kills = 0;
        BoardObject.PreKill += _ => kills++;

        Strike(0, 0);
        Settle();

        Assert.Equal("Pillow2", Describe(0, 0));
        Assert.Equal(0, kills);
        Assert.True(ObjectAt(0, 0).IsHittingAvailable(null, DamageType.UsualDestroy));
    }

    [Theory]
    [InlineData(DamageType.Match, Direction.Everywhere, "HorizontalCracker reuses the damage")]
    [InlineData(DamageType.UsualDestroy, Direction.Vertical, "HorizontalCracker needs its own")]
    [InlineData(DamageType.UsualDestroy, Direction.Horizontal, "VerticalCracker needs its own")]
    public void AHitFiresTheLogicAndTurnsARocketThatItRunsAlong(DamageType type, Direction axis, string expected)
    {
        List<string> fired = [];
        foreach (var kind in new[] { ObjectType.HorizontalCracker, ObjectType.VerticalCracker })
            Library.Blueprints![kind]![1].ExternalLogic = new RecordingLogic(kind, fired);
        Play(Level("HorizontalCracker/R"));
        var damage = new DamageInfo { damageType = type, direction = axis, isCrackerExecutable = true };

        Strike(0, 0, damage);
        Settle();

        Assert.Equal([expected], fired);
        Assert.Equal(type, damage.damageType);
        Assert.Equal(".", Describe(0, 0));
    }

    [Fact]
    public void AMailBoxCountsAMatchButNotTheBlastOfItsRocket()
    {
        Play(Level("HorizontalCracker/R"));
        var filter = new MailBoxDamageComponent();
        var match = new DamageInfo { damageType = DamageType.NeighborMatch, color = ObjectColor.Red, matches = [ObjectAt(0, 0)] };

        Assert.False(Takes(match, health: 1));
        Assert.True(Takes(match));
        filter.OnDamageApplied(DamageType.AnyDamage, match);

        Assert.False(Takes(match));
        Assert.False(Takes(new() { id = match.id, color = ObjectColor.Red, boosterType = BoosterType.HorizontalRocket }));
        Assert.True(Takes(new() { id = match.id, color = ObjectColor.Blue, boosterType = BoosterType.HorizontalRocket }));
        Assert.False(Takes(new() { damageType = DamageType.NeighborDestroy, boosterType = BoosterType.VerticalRocket }));

        bool Takes(DamageInfo damage, int health = 2) => filter.IsDamageApplicable(health, ObjectType.MailBox, DamageType.AnyDamage, damage);
    }

    [Fact]
    public void NoTwoKindsOrHealthsShareTheirRules()
    {
        var rules = Library.Blueprints!.objects.Values.SelectMany(kind => kind.properties).ToList();

        Assert.Equal(rules.Count, rules.Distinct().Count());
    }

    sealed class RecordingLogic(ObjectType kind, List<string> fired) : BoardObjectLogic
    {
        public override void Execute(Board board, int x, int y, DamageInfo? damageInfo, bool isCarpetNeeded)
        {
            base.Execute(board, x, y, damageInfo, isCarpetNeeded);
            fired.Add($"{kind} {(isDamageInfoReinitNeeded ? "needs its own" : "reuses the damage")}");
        }

        public override BoardObjectLogic Clone() => new RecordingLogic(kind, fired);
    }
}
