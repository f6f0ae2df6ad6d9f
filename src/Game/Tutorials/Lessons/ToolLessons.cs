using Engine;
using Modules.Match3;

using static Quenlith.Tutorial.Lesson;

namespace Quenlith.Tutorial;

/// <summary>The lessons of the tools, each on the level that unlocks it.</summary>
static class ToolLessons
{
    const int Trowel = TrowelInLevelBooster.ParentTutorialId;

    [ResourceRegistration]
    internal static void Register()
    {
        Add<InLevelBoosterTutorial>(Trowel, level: 7, "trowel", lesson => lesson.Using(InLevelBoosterType.Trowel, cell: (7, 0)));
        Add<TrowelInLevelBooster>(Trowel + 1, level: 7, "trowelAgain", lesson => lesson.Using(InLevelBoosterType.Trowel, cell: (7, 0)));
        Add<InLevelBoosterTutorial>(1301, level: 13, "hammer", lesson => lesson.Using(InLevelBoosterType.Hammer, cell: (4, 0)));
        Add<InLevelBoosterTutorial>(2101, level: 21, "rollers", lesson => lesson.Using(InLevelBoosterType.Rollers, cell: (4, 4)));
    }
}
