using Engine;
using Modules.Match3;
using Quenlith.Story;

namespace Stage.Journeys;

/// <summary>Fails when a minute passes without a move, a line of a story, a won level or a change of hearts or gems.</summary>
sealed class ProgressWatch
{
    const float Patience = 60;
    const float StallSeconds = 12;

    Position position;
    float secondsStill;

    internal bool IsStalling => secondsStill > StallSeconds;

    /// <summary>Call it once a frame.</summary>
    internal void Check()
    {
        secondsStill += GameLoop.StepSeconds;
        if (Progress.HasGameStarted && !GameLoop.IsQuitting && ReadPosition() is var present && present != position)
        {
            position = present;
            secondsStill = 0;
        }

        if (secondsStill > Patience)
            throw new ScriptException($"no way forward for {Patience} seconds.");
    }

    /// <summary>The last line stays while no story is open, so that leaving a story and coming back is no progress.</summary>
    Position ReadPosition() => new(
        Progress.LevelsWon, Match3Manager.Instance.MovesMake, Progress.Hearts, Progress.Gems,
        StoriesManager.Instance.CurrentBaseStory?.gameplayController.CurrentState?.Name ?? position.Line);

    readonly record struct Position(int LevelsWon, int Moves, int Hearts, int Gems, string? Line);
}
