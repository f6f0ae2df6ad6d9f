using System.Numerics;
using Engine;
using Engine.Animation;
using Modules.Match3;
using MatchType = Modules.Match3.MatchType;

namespace Quenlith.Tutorial;

/// <summary>Builder methods for the level tutorials. The tutorials of a level are tried in the order of their ids.</summary>
static class Lesson
{
    const float ReadingSeconds = 0.6f;
    const float FingerPause = 0.3f;

    /// <summary>Registers a tutorial with a hint and a spotlight. Its text is "tutorial." followed by the name.</summary>
    internal static void Add<T>(int id, int level, string name, Action<T> describe) where T : Tutorial, new() =>
        Resources.Register(PathOf(level, id), () =>
        {
            var tutorial = new SceneObject(name).Add<T>();
            tutorial.id = id;
            tutorial.levelNumber = level;
            tutorial.tutorialText = $"tutorial.{name}";
            tutorial.tutorialHintTemplate = Hints.With();
            tutorial.runType = Tutorial.TutorialRunType.EndTurn;
            tutorial.isNeedFade = true;
            tutorial.blockTouchTime = ReadingSeconds;
            (tutorial as CriticalTutorial)?.SetUpMove();
            (tutorial as WithoutActionTutorial)?.SetUpInformation();
            (tutorial as ToolButtonTutorial)?.SetUpTool();
            describe(tutorial);
            return tutorial.Owner;
        });

    /// <summary>The level has this seed in every attempt.</summary>
    internal static T Seeded<T>(this T tutorial, int seed) where T : Tutorial
    {
        tutorial.fixedLevelSeed = seed;
        return tutorial;
    }

    /// <summary>Puts up to three pictures into the hint.</summary>
    internal static T Picturing<T>(this T tutorial, params string[] sprites) where T : Tutorial
    {
        tutorial.tutorialHintTemplate = Hints.With(sprites);
        return tutorial;
    }

    internal static T Highlighting<T>(this T tutorial, params BaseHighliter[] highlighters) where T : Tutorial
    {
        tutorial.highlighter.highlighters.AddRange(highlighters);
        return tutorial;
    }

    internal static T WithHintMoved<T>(this T tutorial, float x, float y) where T : Tutorial
    {
        tutorial.constOffset = new Vector3(x, y, 0);
        return tutorial;
    }

    /// <summary>Chains the tutorial with the next id to it, which then comes in no other way.</summary>
    internal static T FollowedByNext<T>(this T tutorial) where T : Tutorial
    {
        tutorial.nextTutorial = Resources.Load<Tutorial>(PathOf(tutorial.levelNumber, tutorial.id + 1))!;
        tutorial.nextTutorial.isRequired = true;
        tutorial.nextTutorial.isAutoRunable = false;
        return tutorial;
    }

    internal static T Swapping<T>(this T tutorial, (int X, int Y) from, (int X, int Y) to) where T : ExactMatchTutorial
    {
        (tutorial.matchObjectXCord, tutorial.matchObjectYCord) = from;
        (tutorial.replacingObjectXCord, tutorial.replacingObjectYCord) = to;
        return tutorial;
    }

    internal static T Making<T>(this T tutorial, params MatchType[] shapes) where T : CriticalTutorial
    {
        tutorial.tutorialMatchTypes = [.. shapes];
        return tutorial;
    }

    internal static T Joining<T>(this T tutorial, ObjectType first, ObjectType second) where T : BoosterTutorial
    {
        tutorial.firstObjectTypes = [first];
        tutorial.secondObjectTypes = [second];
        return tutorial;
    }

    internal static BoosterFollowTutorial Firing(this BoosterFollowTutorial tutorial, ObjectColor color, params ObjectType[] boosters)
    {
        tutorial.matchColor = color;
        tutorial.targetObjectTypes = [.. boosters];
        return tutorial;
    }

    internal static T Using<T>(this T tutorial, InLevelBoosterType tool, (int X, int Y) cell) where T : ToolButtonTutorial
    {
        tutorial.type = tool;
        tutorial.targetPosition = ToCell(cell);
        return tutorial.Picturing($"Tools/{tool.ToString().ToLowerInvariant()}");
    }

    internal static BaseHighliter Objects(params ObjectType[] types) => new BoardObjectHighlighter { objectTypesForHighlite = [.. types] };

    internal static BaseHighliter Objects(ObjectType type, (int X, int Y) from, (int X, int Y) to) =>
        new BoardObjectInRangeHighlighter { objectTypesForHighlite = [type], startCellInRangeIndex = ToCell(from), endCellInRangeIndex = ToCell(to) };

    internal static BaseHighliter Layers(ProtectionType type) => new ProtectionHighlighter { protectionTypesForHighlite = [type] };

    internal static BaseHighliter Layers(ProtectionType type, (int X, int Y) from, (int X, int Y) to) => new ProtectionInRangeHighlighter
    {
        protectionTypesForHighlite = [type],
        startCellInRangeIndex = ToCell(from),
        endCellInRangeIndex = ToCell(to),
    };

    internal static BaseHighliter Range((int X, int Y) from, (int X, int Y) to, float overhang = 0) =>
        new CellRangeHighlighter { lowerLeft = ToCell(from), upperRight = ToCell(to), overhang = overhang };

    static Vector2Int ToCell((int X, int Y) place) => new(place.X, place.Y);

    static string PathOf(int level, int id) => $"{Match3TutorialManager.MainTutorialsPath}/{level:000}-{id:00000}";

    static void SetUpMove(this CriticalTutorial tutorial)
    {
        var thereAndBack = AnimationCurve.Smooth((0, 0), (0.5f, 1), (1, 0));
        tutorial.tutorialFingerTemplate = Pointers.SwipeFinger;
        tutorial.dynamicSettings = new() { activityInterval = 0.57f, positionCurve = thereAndBack, angleShift = 6, angleCurve = thereAndBack };
        tutorial.isBlockInput = true;
        tutorial.Making(Enum.GetValues<MatchType>()).Highlighting(new MatchHighlighter());
    }

    static void SetUpInformation(this WithoutActionTutorial tutorial)
    {
        tutorial.tutorialArrowTemplate = Pointers.Arrow;
        tutorial.isSkipByFadeClick = true;
        tutorial.isSkipByHintButton = true;
    }

    static void SetUpTool(this ToolButtonTutorial tutorial)
    {
        tutorial.tutorialFingerTemplate = Pointers.TapFinger;
        tutorial.notifierActivityInterval = FingerPause;
        tutorial.isBlockInput = true;
        tutorial.blockTouchTime = 0;
    }
}
