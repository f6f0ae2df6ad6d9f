using Engine;
using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>Hides the masks that a goal asks for in colourless crates at the start of a level, in empty crates first.</summary>
[Single]
public sealed class HiddenTargetsManager : BoardManager
{
    public void Initialize(ObjectTargetData data) => TryGenerateHiddenTargets(data.TargetCount);

    /// <summary>Masks that the level placed itself count; those for which no crate is left are not placed.</summary>
    void TryGenerateHiddenTargets(int count)
    {
        var crated = board.Cells().ToList().Select(cell => cell.Content).OfType<BoardObject>().Where(IsInColorlessCrate).ToList();
        var emptyCrates = crated.FindAll(content => content.ObjectType == ObjectType.Void);
        var filledCrates = crated.FindAll(content => content.ObjectType is not (ObjectType.Void or ObjectType.HiddenMask));
        var preGeneratedHiddenObjectsCount = crated.Count(content => content.ObjectType == ObjectType.HiddenMask);

        for (var i = preGeneratedHiddenObjectsCount; i < count; i++)
        {
            var crates = emptyCrates.Count > 0 ? emptyCrates : filledCrates;
            if (Match3LevelsManager.Instance.GetRandomObjectFrom(crates) is not { } content)
                return;
            crates.Remove(content);
            content.Init(ObjectType.HiddenMask, appearAnimation: true);
        }
    }

    static bool IsInColorlessCrate(BoardObject content) =>
        content.Protections.Any(protection => protection is { ProtectionType: ProtectionType.Crate, Color: ObjectColor.None });
}
