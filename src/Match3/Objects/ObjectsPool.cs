using System.Numerics;
using Engine;
using Modules.Match3.Blueprints;
using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>Creates board objects and takes them back. Objects of the generic template are reused, oldest first.</summary>
[Single]
public sealed class ObjectsPool : BoardManager
{
    /// <summary>The offset from a cell to an object that is spawned over it without becoming its content.</summary>
    static readonly Vector3 aboveCell = new(0, 0, -10);

    Queue<BoardObject> dead = [];
    int currentObjectId;
    bool isLevelLoaded;

    /// <summary>Raised when an object has left the board for good.</summary>
    public event Action<BoardObject>? BoardObjectKilled;

    /// <summary>A new, uninitialised object from the kind's own template or the generic one.</summary>
    public static BoardObject Create(Transform parent, ObjectType objectType) =>
        TemplateOf(objectType)?.Instantiate(parent).Get<BoardObject>()
        ?? Settings.Match3.Instantiate<BoardObject>(TemplateKind.Object, parent)
        ?? throw new InvalidOperationException($"Cannot create a {objectType}: the match-3 settings have no object template.");

    /// <summary>Empties the pool and restarts the ids, for a board with the given number of cells.</summary>
    public void Init(int count)
    {
        dead = new Queue<BoardObject>(count);
        currentObjectId = 0;
        isLevelLoaded = false;
    }

    public BoardObject SpawnOn(
        Cell cell, SpawnObject spawnObject, ObjectColor? overrideColor, bool appearAnimation, bool applyAsCellContent = true) =>
        SpawnOn(cell, spawnObject.ObjectData!, overrideColor, appearAnimation, applyAsCellContent);

    /// <summary>Spawns the object of a level's record with its layers.</summary>
    public BoardObject SpawnOn(Cell cell, BoardObjectData data, ObjectColor? overrideColor, bool appearAnimation, bool applyAsCellContent = true)
    {
        var spawned = SpawnOn(
            cell, data.Type, overrideColor ?? data.Color, data.Health, appearAnimation, data.bigObjectParts, data.externalData, applyAsCellContent);
        if (data.Protections is { } layers)
            foreach (var layer in layers)
                board.ProtectionManager.CreateProtectionOn(spawned, layer);
        return spawned;
    }

    /// <summary>Spawns an object in a cell or over it; a health of 0 means full health.</summary>
    public BoardObject SpawnOn(Cell cell, ObjectType type, ObjectColor? color, int hp, bool appearAnimation,
        List<ObjectColor>? partColors = null, ExternalBoardObjectData? externalData = null, bool applyAsCellContent = true)
    {
        var spawned = dead.Count > 0 && TemplateOf(type) is null ? Reuse(cell) : Create(cell.Transform, type);
        Place(spawned, cell, applyAsCellContent);
        spawned.RemoveAllParticles();
        spawned.ExternalData = externalData;
        spawned.BigObjectWithPartsInfo = partColors?.ToList();
        spawned.Init(type, StartHealth(type, hp), color ?? ObjectColor.None, appearAnimation);
        spawned.Id = ++currentObjectId;
        spawned.VisualComponent.Sprite.Color = Color.White;
        spawned.VisualComponent.BackSprite?.Color = Color.White;
        spawned.VisualComponent.ShadowSprite?.Color = Color.White;
        spawned.Owner.SetActive(true);
        PlayCreationSound(type);
        return spawned;
    }

    /// <summary>Takes a dying object back and lets the board settle. False for one that was recharged and stays.</summary>
    public bool TryKillBoardObject(BoardObject boardObject)
    {
        var isLeaving = !boardObject.IsRechargable;
        if (isLeaving)
            TakeBack(boardObject);
        else
            Recharge(boardObject);

        board.ProcessTurn();
        if (isLeaving)
            BoardObjectKilled?.Invoke(boardObject);
        return isLeaving;
    }

    /// <summary>Takes back a purely visual object, such as a teleport's copy: neither it nor its layers count as destroyed.</summary>
    public void Discard(BoardObject copy)
    {
        while (copy.Protections is [.., var layer])
            copy.DestroyProtection(layer);
        copy.VisualComponent.DeleteIdleEffects();
        copy.BigObjectComponent?.Clear();
        copy.TryClearMyCell();
        TakeBack(copy);
    }

    public void PlayCreationSound(ObjectType objectType) => EntitySounds.PlayCreation(objectType, isLevelLoaded);

    protected override void OnCreated()
    {
        base.OnCreated();
        Match3Manager.Instance.LevelLoaded += OnLevelLoaded;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Match3Manager.InstanceIfExist?.LevelLoaded -= OnLevelLoaded;
    }

    static SceneObject? TemplateOf(ObjectType type) => Library.Blueprints?[type]?.Visual.ObjectTemplate;

    static int StartHealth(ObjectType type, int hp) =>
        hp <= 0 || Library.Blueprints?[type] is { ShouldInitializeWithMaximumHp: true } ? Library.MaxHealthOf(type) : hp;

    static void Place(BoardObject spawned, Cell cell, bool applyAsCellContent)
    {
        if (applyAsCellContent)
        {
            cell.Content = spawned;
            spawned.Transform.LocalPosition = spawned.ObjectShift;
        }
        else
        {
            spawned.Transform.Position = cell.Transform.Position + aboveCell;
        }

        spawned.Transform.LocalScale = BoardObject.DefaultScale;
    }

    /// <summary>Takes the oldest pooled object and resets what its last use left behind.</summary>
    BoardObject Reuse(Cell cell)
    {
        var reused = dead.Dequeue();
        reused.FallModule.ResetState();
        reused.MoveModule.ResetState();
        reused.IsAllowedToRecharge = true;
        reused.CustomCreateCustomFlyParticle = null;
        reused.Transform.LocalRotation = Quaternion.Identity;
        if (reused.Owner.Layer != cell.Owner.Layer)
            reused.Owner.SetLayerWithChildren(cell.Owner.Layer);
        return reused;
    }

    void TakeBack(BoardObject boardObject)
    {
        if (TemplateOf(boardObject.ObjectType) is not null)
        {
            boardObject.Owner.Destroy();
            return;
        }

        boardObject.Owner.SetActive(false);
        boardObject.Transform.SetParent(Transform, keepWorldPlacement: true);
        dead.Enqueue(boardObject);
    }

    void Recharge(BoardObject boardObject)
    {
        boardObject.Health = Library.MaxHealthOf(boardObject.ObjectType);
        boardObject.Id = currentObjectId++;
        boardObject.UpdateProperties();
    }

    void OnLevelLoaded(LevelData level) => isLevelLoaded = true;
}
