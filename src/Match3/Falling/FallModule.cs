using System.Numerics;
using Engine.Tweens;

namespace Modules.Match3;

/// <summary>
/// Plays an object's fall: a short delay, one step a cell that gets quicker over the first cells, and a bounce on landing.
/// Where the object falls is decided by <see cref="FallManager"/>, which also drives the module's time.
/// </summary>
public class FallModule : ObjectModule
{
    /// <summary>A step with at most this much time left counts as finished, so that rounding does not cost a frame.</summary>
    const float ZeroTime = 0.002f;

    readonly Action<Cell> onTargetContentChanged;
    readonly List<Cell> slideSources = [];
    bool isDiagonalFall;
    bool isContinuedFallDenied;
    float time;
    float delay;
    Vector3 prevPos;
    Tween? endFallSequence;
    Cell? targetCell;

    public FallModule() => onTargetContentChanged = TargetCell_OnContentChanged;

    /// <summary>Raised when a new fall starts, but not for its further steps.</summary>
    public event Action<FallModule>? StartedFall;

    /// <summary>Raised when the object has landed. <see cref="Combo"/> still holds how far it fell.</summary>
    public event Action<FallModule>? FinishedFall;

    /// <summary>Whether the object is in a step, or has finished one and not yet landed.</summary>
    public new bool IsActive { get; set; }

    /// <summary>Whether the object waits out the delay before a fall.</summary>
    public bool IsDelayed { get; set; }

    /// <summary>Whether the current step has reached its cell.</summary>
    public bool IsFinished { get; set; }

    /// <summary>The steps of the current fall so far. They shorten the next step and size the landing bounce.</summary>
    public int Combo { get; set; }

    /// <summary>From its spawner until it first lands, the object's layers do not hold it; it would block the spawner for good.</summary>
    public bool IsFreshlyDropped { get; set; }

    public bool IsFalling => IsActive || IsDelayed;

    /// <summary>Whether a new fall would have to wait first.</summary>
    public bool IsWaitForDelay => delay >= 0;

    /// <summary>Pins the object where it is. Setting it lands the object at once.</summary>
    public bool IsContinuedFallDenied
    {
        get => isContinuedFallDenied;
        set
        {
            if (value && Owner.Cell is { } cell)
                EndFall(cell.GravitationDirection);
            isContinuedFallDenied = value;
        }
    }

    float FallingTime => isDiagonalFall ? Settings.Match3.DiagonalFallingDuration : Settings.Match3.StraightFallingDuration;

    int FallingAccelerationCombo => Math.Clamp(Combo, 0, Settings.Match3.CellsForMaxFallingSpeed);

    float StepDuration => FallingTime - Settings.Match3.FallingAccelerationPerCell * FallingAccelerationCombo;

    /// <summary>An object that is stopped in mid-fall, as by a spreading web, lands at once: no later fall pass would land it.</summary>
    public void SetCanFall(bool canFall)
    {
        if (!canFall && IsFalling && Owner.Cell is { } cell)
            EndFall(cell.GravitationDirection);
        Enabled = canFall;
    }

    /// <summary>Starts a step from where the object stands to its resting place below its parent.</summary>
    public void Fall(bool continued, bool diagonal)
    {
        if (!continued)
            StartedFall?.Invoke(this);

        // A bounce that is still running would hold the object at its old position.
        endFallSequence?.Kill();
        endFallSequence = null;

        IsFinished = false;
        IsActive = true;
        IsDelayed = false;
        isDiagonalFall = diagonal;
        time = StepDuration;
        prevPos = Transform.LocalPosition;
    }

    /// <summary>An object that comes back to a cell from which it has slid is moving in a cycle.</summary>
    public bool HasSlidFrom(Cell cell) => slideSources.Contains(cell);

    public void NoteSlideFrom(Cell cell) => slideSources.Add(cell);

    public void ForgetSlides() => slideSources.Clear();

    /// <summary>Advances the delay or the step.</summary>
    public void CustomUpdate(float deltaTime)
    {
        if (IsDelayed)
        {
            delay -= deltaTime;
            IsDelayed = delay > 0;
        }
        else if (IsActive)
        {
            time -= deltaTime;
            IsFinished = time <= ZeroTime;
            Transform.LocalPosition = IsFinished
                ? Owner.ObjectShift
                : Vector3.Lerp(prevPos, Owner.ObjectShift, Math.Clamp(1 - time / StepDuration, 0, 1));
        }
    }

    /// <summary>Lands the object in a cell whose gravity has the given direction.</summary>
    public void EndFall(Direction direction)
    {
        Combo++;
        Transform.LocalPosition = Owner.ObjectShift;
        IsActive = false;
        IsDelayed = false;
        ResetDelay();
        if (IsFreshlyDropped && Owner.Cell is { Spawner: null })
        {
            IsFreshlyDropped = false;
            Owner.SetDirty();
        }

        endFallSequence?.Kill(complete: true);
        endFallSequence = Match3LevelsManager.Host.ObjectFallBounceTween?
            .GetFallPositionTween(Transform, Transform.LocalPosition, direction, Combo);
        Match3TweenManager.AddTween(endFallSequence, Transform.Owner.Scene);

        FinishedFall?.Invoke(this);
        Combo = 0;
    }

    /// <summary>Starts or continues the wait before a fall into the cell. It starts over when another object takes that cell.</summary>
    public void Delay(Cell target)
    {
        IsDelayed = true;
        ListenForCellContentChanging(target);
    }

    public void ResetDelay() => delay = Settings.Match3.DelayBetweenYFalling;

    /// <summary>Resets the fall and the pin without landing, for an object that the pool reuses.</summary>
    public void ResetState()
    {
        IsActive = false;
        IsDelayed = false;
        IsFinished = false;
        IsFreshlyDropped = false;
        isContinuedFallDenied = false;
        Combo = 0;
        ForgetSlides();
        ResetDelay();
        ListenForCellContentChanging(null);
        endFallSequence?.Kill();
        endFallSequence = null;
    }

    protected override void OnEnabled()
    {
        ResetDelay();
        Combo = 0;
    }

    void ListenForCellContentChanging(Cell? cell)
    {
        if (cell == targetCell)
            return;

        targetCell?.ContentChanged -= onTargetContentChanged;
        targetCell = cell;
        targetCell?.ContentChanged += onTargetContentChanged;
    }

    void TargetCell_OnContentChanged(Cell cell)
    {
        ListenForCellContentChanging(null);
        ResetDelay();
    }
}
