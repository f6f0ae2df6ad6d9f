using Engine;
using Modules.Logging;
using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>
/// Distributes the destroyed objects among the toy rockets of their colour: the lowest order number first, in turn or at random.
/// </summary>
[Single]
public sealed class ToyRocketsManager : BoardManager
{
    /// <summary>The rockets that are still filling, in the order of their cells.</summary>
    readonly List<ToyRocket> toysRockets = [];

    /// <summary>The rockets whose turn it is, in order.</summary>
    readonly List<ToyRocket> nextTimeRocket = [];

    public void Init()
    {
        foreach (var cell in board.Cells())
            if (cell is { IsActive: true, IsSlaveCell: false, Content: { ObjectType: ObjectType.ToyRocket } rocket })
                Register(rocket);
    }

    /// <summary>Whether a destroyed object of the colour would fill a rocket now.</summary>
    public bool IsCollecting(ObjectColor color) => AvailableIn(toysRockets, color).Count > 0;

    /// <summary>Gives one destroyed object to a rocket; it is lost when none can take it.</summary>
    public void UpdateToyRocketProgressBar(ObjectColor objectColor)
    {
        if (objectColor != ObjectColor.None)
            (TakeNextInTurn(objectColor) ?? ChooseRocket(objectColor))?.UpdateProgress();
    }

    protected override void OnEnabled()
    {
        BoardObject.PreKill += OnPreKill;
        board.LevelScrollStarted += OnLevelScrollStarted;
    }

    protected override void OnDisabled()
    {
        BoardObject.PreKill -= OnPreKill;
        board.LevelScrollStarted -= OnLevelScrollStarted;
    }

    /// <summary>The rockets of the colour that can fill, if they have the lowest order number of the whole list.</summary>
    static List<ToyRocket> AvailableIn(List<ToyRocket> rockets, ObjectColor color)
    {
        var priority = rockets.Min(rocket => (int?)rocket.Priority);
        return rockets.FindAll(rocket => rocket.Color == color && rocket.Priority == priority && rocket.CanCollectObjects());
    }

    void Register(BoardObject rocketObject)
    {
        if (rocketObject.ExternalData is not ToyRocketData { RocketDirection: Direction.Left or Direction.Up or Direction.Right or Direction.Down } data)
        {
            CustomDebug.LogError($"{rocketObject} will never fire: its level gives it no direction.");
            return;
        }

        var rocket = new ToyRocket(board, rocketObject, data);
        toysRockets.Add(rocket);
        rocket.Initialize();
        rocket.ToyRocketTargetsDone += fired => Forget(fired.BoardObject);
    }

    ToyRocket? TakeNextInTurn(ObjectColor color)
    {
        if (AvailableIn(nextTimeRocket, color) is not [var next, ..])
            return null;

        nextTimeRocket.Remove(next);
        return next;
    }

    /// <summary>
    /// The last candidate's setting decides whether the rocket is chosen at random, or the first is taken and the others queue up.
    /// </summary>
    ToyRocket? ChooseRocket(ObjectColor color)
    {
        var candidates = AvailableIn(toysRockets, color);
        if (candidates.Count == 0)
            return null;
        if (candidates[^1].Random)
            return candidates[Match3LevelsManager.Instance.RandomRange(0, candidates.Count)];

        nextTimeRocket.AddRange(candidates.Skip(1));
        return candidates[0];
    }

    void Forget(BoardObject rocketObject)
    {
        toysRockets.RemoveAll(rocket => rocket.BoardObject == rocketObject);
        nextTimeRocket.RemoveAll(rocket => rocket.BoardObject == rocketObject);
    }

    /// <summary>A rocket that play has left behind never fills, and would hold back all later ones.</summary>
    void OnLevelScrollStarted(bool isMoving)
    {
        if (isMoving)
            return;
        foreach (var rocket in toysRockets.FindAll(rocket => !board.Parts.AreStillPlayed(rocket.BoardObject.BigObjectComponent!.BigObjectCells)))
            Forget(rocket.BoardObject);
    }

    void OnPreKill(BoardObject killed)
    {
        if (killed.ObjectType == ObjectType.ToyRocket)
            Forget(killed);
        UpdateToyRocketProgressBar(killed.Color);
    }
}
