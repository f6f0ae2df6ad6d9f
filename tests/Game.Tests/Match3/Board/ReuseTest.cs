using Engine.Particles;
using Modules.Match3;

namespace Quenlith.Tests.Match3;

/// <summary>Pieces and effects that the board uses a second time keep nothing of their first.</summary>
public sealed class ReuseTest : BoardTest
{
    const string Field = """
        S S S S
        ? ? ? ?
        ? ? ? ?
        ? ? ? ?
        ? ? ? ?
        """;

    [Fact]
    public void APieceThatDiedPinnedFallsInItsNextLife()
    {
        Play(Field);
        var piece = Board[0, 0].Content!;
        piece.FallModule.IsContinuedFallDenied = true;

        piece.Kill(Board);
        Settle();

        Assert.Same(piece, Board[0, 3].Content);
    }

    [Fact]
    public void AnObjectDropsItsNormalMapWhenItBecomesAnotherKind()
    {
        Play(Field);
        var piece = Board[0, 0].Content!;
        var values = piece.VisualComponent.Sprite.Values;

        piece.Init(ObjectType.Artifact, appearAnimation: false);
        Assert.NotNull(values.GetTexture("_NormalMapTex"));

        piece.Init(ObjectType.Object, ObjectColor.Red, appearAnimation: false);
        Assert.False(values.Has("_NormalMapTex") || values.Has("_ObjectRect"));
    }

    [Fact]
    public void AFinishedEffectPlaysAgainAtItsNewPlace()
    {
        Play(Field);
        Visuals.Library.Play(FxType.BoosterCreationHide, Board[0, 0].Transform, Board[0, 0].Transform.Position);
        var effect = Board[0, 0].Owner.FindInChildren<FxHandler>()!;
        WaitUntil(() => !effect.IsActive);

        Visuals.Library.Play(FxType.BoosterCreationHide, null, Board[3, 3].Transform.Position);
        Step(2);

        Assert.All(effect.Owner.FindAllInChildren<ParticleSystem>(withInactive: true), layer => Assert.True(layer.LiveCount > 0));
        Assert.Equal(ScreenPointOf(3, 3).X, Match3Camera.WorldToScreenPoint(effect.Transform.Position).X, tolerance: 0.1f);
        WaitUntil(() => !effect.IsActive);
    }
}
