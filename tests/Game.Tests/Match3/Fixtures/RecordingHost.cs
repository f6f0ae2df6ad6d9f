using Engine;
using Modules.Match3;
using Quenlith.Match3;

namespace Quenlith.Tests.Match3;

/// <summary>The game's host, which also writes down what the board tells it during a turn.</summary>
sealed class RecordingHost : TarvoMatch3ExternalManager
{
    public List<string> Calls { get; } = [];

    /// <summary>Takes the place of the game's host; call it before a level is opened.</summary>
    public static RecordingHost Install()
    {
        var host = Match3LevelsManager.Instance.Add<RecordingHost>();
        Match3LevelsManager.Instance.match3ExternalManager = host;
        return host;
    }

    public override void ProcessMatch()
    {
        Calls.Add(nameof(ProcessMatch));
        base.ProcessMatch();
    }

    public override void TurnStartProcessing()
    {
        Calls.Add(nameof(TurnStartProcessing));
        base.TurnStartProcessing();
    }

    public override void FallEndProcessing(bool isNothingMatcing)
    {
        Calls.Add(nameof(FallEndProcessing));
        base.FallEndProcessing(isNothingMatcing);
    }

    public override void TurnEndProcessing()
    {
        Calls.Add(nameof(TurnEndProcessing));
        base.TurnEndProcessing();
    }

    public override void InputEnable(Component sender)
    {
        // Only what the module asks for; the host also switches input itself.
        if (sender != this)
            Calls.Add(nameof(InputEnable));
        base.InputEnable(sender);
    }

    public override void InputDisable(Component sender)
    {
        Calls.Add(nameof(InputDisable));
        base.InputDisable(sender);
    }
}
