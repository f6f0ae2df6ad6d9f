using System.Numerics;
using Engine;
using Engine.Interface;

namespace Quenlith.Tutorial;

/// <summary>Points at a button that it has been given, with the hint at the button's parent. Not used by the game.</summary>
public sealed class StartLevelTutorial : UiTutorial
{
    public const string Key = nameof(StartLevelTutorial);

    public Button? targetButton;

    public override string ToString() => Key;

    protected override Vector3 HintPosition => Target!.Transform.Parent!.Position;

    protected override Component? InitializeTutorialTarget() => targetButton.IsAlive() ? targetButton : null;
}
