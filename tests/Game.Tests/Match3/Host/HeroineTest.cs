using Engine;
using Engine.Drawing;
using Engine.Storage;
using Modules.Match3;
using Modules.Match3.Data;
using Modules.Story;
using Quenlith.Match3;
using Quenlith.Story;

namespace Quenlith.Tests.Match3;

public class HeroineTest : BoardTest
{
    const float ReactionSeconds = 2.5f;

    static Match3Character Heroine => Scenes.FindFirst<Match3CharacterManager>()!.Character;

    static string Animation => Heroine.CharacterSkeletonAnimation.AnimationName;

    static Canvas TopPopup => UiManager.Instance.ActivePopups[^1].Get<Canvas>();

    static TextLevel Level => new TextLevel(LevelScreenTest.OneRedMatch).Spawning("YGBV");

    [Theory]
    [InlineData(null, "Mara")]
    [InlineData("Zadie", "Zadie")]
    [InlineData("Finn", "Mara")]
    public void SheWearsTheLookOfHerStoryIfThatIsAWomans(string? saved, string expected)
    {
        var cast = CharactersSkinSettingsCollection.Instance;
        Pass(StartTime);
        SaveManager.Instance.Data.MainCharacterData = saved is null ? null : cast.GetCharacterData(saved);

        Play(Level);

        var look = cast.GetCharacterData(expected)!;
        Assert.Equal(look.SkinParts.Select(part => part.characterSkinPart).Order(), Heroine.SkinParts.Values.Order());
        Assert.Equal(StoredText.Write(look.hairColorData), StoredText.Write(Heroine.HairColors));
    }

    [Theory]
    [InlineData(9, 300, "Level/FirstMatch", "Level/Idle")]
    [InlineData(6, 300, "Level/FewMoves", "Level/FewMovesIdle")]
    [InlineData(4, 300, "Level/FirstMatch", "Level/FewMovesIdle")]
    [InlineData(9, 3, "Level/TargetDone", "Level/WinIdle")]
    public void SheReactsToAMoveAndThenIdles(ushort moves, ushort redGoal, string reaction, string idle)
    {
        Play(Level.Moves(moves).Goal(ObjectColor.Red, redGoal).Goal(ObjectColor.Blue, 300));
        Assert.Equal("Level/Idle", Animation);

        Swipe(2, 0, Direction.Right);
        WaitUntil(() => Animation == reaction);
        Settle();
        Pass(ReactionSeconds);

        Assert.Equal(idle, Animation);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AfterANarrowWinSheIsHappyBesideHerStarAndBehindTheNextPopup(bool isGrassTheGoal)
    {
        var level = Level.Moves(6);
        level.CellAt(0, 0).TryAddProtection(new ProtectionData { ProtectionType = ProtectionType.Grass, Health = 1 });
        Play(isGrassTheGoal ? level.Goal(ProtectionType.Grass, 1) : level.Goal(ObjectColor.Red, 3));
        Swipe(2, 0, Direction.Right);
        WaitUntil(() => Animation == "Level/TargetDone");

        var seen = new HashSet<string>();
        WaitUntil(() =>
        {
            seen.Add(Animation);
            return UiManager.Instance.ActivePopups is [.., Match3WinPopup { IsAnimating: false }];
        });
        Assert.DoesNotContain(seen, animation => animation.Contains("FewMoves", StringComparison.Ordinal));
        Assert.True(Heroine.Renderer.SortingOrder > TopPopup.SortingOrder);

        Pass(ReactionSeconds);
        Session.SendObjectTaken(Board[0, 0].Content!);
        Assert.Equal("Level/WinIdle", Animation);

        NextLevel.OfferOrLeave(SceneShowType.Additive, opener: null);
        WaitUntil(() => UiManager.Instance.ActivePopups is [.., StartMatch3Popup]);
        Step();
        Assert.True(Heroine.Renderer.SortingOrder < TopPopup.SortingOrder);
    }
}
