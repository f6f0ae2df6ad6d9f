/*
 * Writes the tool, end-of-level and movement settings into the manager it is given, replacing the
 * lists held there.
 */
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>The game's settings of a board's boosters: where tools may strike, and what the moves left at a win become.</summary>
static class BoosterRules
{
    internal static void Configure(BoostersManager boosters)
    {
        boosters.inLvlBoosters =
        [
            Tool(InLevelBoosterType.Trowel, ObjectType.Void, ObjectType.Artifact, ObjectType.BigArtifact, ObjectType.Hamster, ObjectType.ToyRocket),
            Tool(InLevelBoosterType.Hammer, ObjectType.Void),
            Tool(InLevelBoosterType.Rollers, ObjectType.Void),
        ];
        // The chances add up to 1: 84% for rockets, split evenly between the two directions, and
        // 16% for bombs. Changing one means adjusting the others to keep that sum.
        boosters.endLevelBoosters =
        [
            new() { boosterType = ObjectType.HorizontalCracker, chance = 0.42f },
            new() { boosterType = ObjectType.VerticalCracker, chance = 0.42f },
            new() { boosterType = ObjectType.Bomb, chance = 0.16f },
        ];
        boosters.boostersMovementCurve = Curves.Slopes(start: 0.8f, end: 1.6f);
    }

    /// <summary>
    /// Lists what a tool may not strike, so an object type left out is not forbidden here.
    /// </summary>
    static InLevelBoostersInfo Tool(InLevelBoosterType type, params List<ObjectType> forbidden) =>
        new() { type = type, forbiddenObjectTypes = forbidden };
}
