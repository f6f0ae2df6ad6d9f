using Engine.Sound;
using Modules.Match3.Sounds;

namespace Modules.Match3;

/// <summary>Runs the object's logic when it is hit: a booster's blast, a special object's effect. Enabled only with a logic.</summary>
public sealed class UseModule : ObjectModule
{
    SoundClip? sound;

    /// <summary>Raised before the logic fires.</summary>
    public event Action? PreUse;

    /// <summary>The module's own clone of the logic.</summary>
    public BoardObjectLogic? ExternalLogic { get; private set; }

    /// <summary>Whether a colour ball has chosen the object.</summary>
    public bool IsColorBallTarget { get; set; }

    public BoosterType Booster { get; set; }

    static Match3ExternalManager Host => Match3LevelsManager.Host;

    /// <summary>Takes a clone of the logic. With <see cref="BoosterType.None"/> the booster kind follows from the object's kind.</summary>
    public void Init(BoardObjectLogic logic, BoosterType boosterType)
    {
        var isMerged = boosterType != BoosterType.None;
        ExternalLogic = logic.Clone();
        Booster = isMerged ? boosterType : BoosterOf(Owner.ObjectType);
        sound = Host.GetAudioClip(isMerged ? boosterType : Owner.ObjectType, SoundsLibrary.ActionType.Activation);
    }

    /// <summary>Fires the logic at the object's cell, with a copy of the damage. An object without a cell does nothing.</summary>
    public void Use(Board board, DamageInfo? damageSource)
    {
        if (Owner.Cell is not { } cell)
            return;

        PreUse?.Invoke();
        Owner.DestroyingType = DestroyingType.StepDestroying;
        var damage = damageSource?.Clone();
        if (damage is not null)
            TurnLineRocket(damage);

        Host.PlayAudioClip(sound, false);
        ExternalLogic?.Execute(board, cell.X, cell.Y, damage, ProtectionManager.IsCellOrContentProtectedWith(cell, ProtectionType.Carpet));
    }

    /// <summary>Adopts the logic of the object's current rules, or disables the module when they have none.</summary>
    internal void Follow(BoardObjectLogic? logic)
    {
        Enabled = logic is not null;
        if (logic is null)
            ExternalLogic = null;
        else
            Init(logic, BoosterType.None);

        if (Booster == BoosterType.None)
            IsColorBallTarget = false;
    }

    static BoosterType BoosterOf(ObjectType type) => type switch
    {
        ObjectType.Bomb or ObjectType.DoubleBomb => BoosterType.Bomb,
        ObjectType.VerticalCracker => BoosterType.VerticalRocket,
        ObjectType.HorizontalCracker => BoosterType.HorizontalRocket,
        ObjectType.RocketBooster => BoosterType.Target,
        ObjectType.ColorBall => BoosterType.Rainbow,
        _ => BoosterType.None,
    };

    /// <summary>The axis along which a rocket's or a toy rocket's damage runs; None for any other damage.</summary>
    static Direction RocketAxisOf(DamageInfo damage) => damage switch
    {
        { isCrackerExecutable: true } => damage.direction,
        { type: ObjectType.ToyRocket, direction: Direction.Left or Direction.Right } => Direction.Horizontal,
        { type: ObjectType.ToyRocket, direction: Direction.Up or Direction.Down } => Direction.Vertical,
        _ => Direction.None,
    };

    /// <summary>A line rocket that is hit along its own axis fires across it.</summary>
    void TurnLineRocket(DamageInfo damage)
    {
        var axis = RocketAxisOf(damage);
        damage.isCrackerExecutable = false;
        if (Owner.ObjectType == ObjectType.HorizontalCracker && axis == Direction.Horizontal)
            Owner.Init(ObjectType.VerticalCracker, Owner.Color, appearAnimation: true);
        else if (Owner.ObjectType == ObjectType.VerticalCracker && axis == Direction.Vertical)
            Owner.Init(ObjectType.HorizontalCracker, Owner.Color, appearAnimation: true);
    }
}
