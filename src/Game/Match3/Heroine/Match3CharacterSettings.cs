using Engine;
using Engine.Animation;
using Modules.Story;
using static Quenlith.Match3.Match3CharacterAnimationType;

namespace Quenlith.Match3;

/// <summary>For each gender: the figure beside the board, its reactions, and its looks for a player who has dressed nobody yet.</summary>
public sealed class Match3CharacterSettings : Engine.Asset
{
    const string AssetName = "Match3CharacterSettings";

    public SkeletonData? girlSkeletonDataAsset;
    public List<CharacterAnimationData> girlAnimationData = [];
    public List<CharacterData> girlData = [];
    public SkeletonData? manSkeletonDataAsset;
    public List<CharacterAnimationData> menAnimationData = [];
    public List<CharacterData> manData = [];

    public static Match3CharacterSettings match3CharacterSettings => Resources.Load<Match3CharacterSettings>(AssetName)!;

    /// <summary>Both figures have animations of the same names.</summary>
    static List<CharacterAnimationData> Reactions =>
    [
        new(FirstMatch, ["Level/FirstMatch"]),
        new(Match3CharacterAnimationType.Match3, ["Level/Match"]),
        new(Match5, ["Level/Cascade"]),
        new(BoosterActivation, ["Level/Booster"]),
        new(TargetsUpdate, ["Level/Match"]),
        new(FiveMovesLeft, ["Level/FewMoves"]),
        new(TargetDone, ["Level/TargetDone"]),
        new(Lose, ["Level/Lose"]),
        new(Win, ["Level/Win"]),
        new(IdleDefault, ["Level/Idle"]),
        new(FiveMovesLeftIdle, ["Level/FewMovesIdle"]),
        new(WinIdle, ["Level/WinIdle"]),
        new(LoseIdle, ["Level/LoseIdle"]),
    ];

    public SkeletonData? getSkeletonDataAssetByGender(CharacterGender gender) =>
        gender == CharacterGender.Female ? girlSkeletonDataAsset : manSkeletonDataAsset;

    public List<CharacterAnimationData> GetAnimationsByGender(CharacterGender gender) =>
        gender == CharacterGender.Female ? girlAnimationData : menAnimationData;

    public List<CharacterData> GetSkinDataByGender(CharacterGender gender) => gender == CharacterGender.Female ? girlData : manData;

    [ResourceBuilder(AssetName)]
    internal static Match3CharacterSettings Build() => new()
    {
        girlSkeletonDataAsset = Resources.Load<SkeletonData>(CharacterFigure.SkeletonPath(CharacterGender.Female)),
        girlAnimationData = Reactions,
        girlData = [CharactersSkinSettingsCollection.Instance.GetCharacterData("Mara")!],
        manSkeletonDataAsset = Resources.Load<SkeletonData>(CharacterFigure.SkeletonPath(CharacterGender.Male)),
        menAnimationData = Reactions,
        manData = [CharactersSkinSettingsCollection.Instance.GetCharacterData("Marco")!],
    };
}
