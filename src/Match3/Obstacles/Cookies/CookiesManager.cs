using System.Numerics;
using Engine;
using Modules.Logging;
using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>
/// The cookies of a level: links each to its way and its hamster, starts their moves at the end of a turn, keeps two from
/// stopping in one cell, and plays their arrivals one after another.
/// </summary>
[Single]
public sealed class CookiesManager : BoardManager
{
    static readonly Static<Action?> initialized = new(() => null);

    readonly List<CookieMainModule> cookiesMainModules = [];
    readonly List<CookieMainModule> completingCookiesQueue = [];
    readonly List<IntersectedPointsInfo> intersectedPointsInfo = [];

    /// <summary>Raised when a manager has set its cookies up.</summary>
    public static event Action Initialized
    {
        add => initialized.Value += value;
        remove => initialized.Value -= value;
    }

    /// <summary>One controller for each cookie with a way, in the order of the board.</summary>
    public IReadOnlyList<CookieMainModule> CookiesMainModules => cookiesMainModules;

    public bool AreCookiesMoving => cookiesMainModules.Exists(static cookie => cookie.IsMoving);

    public bool AreCookiesNeedToMove => cookiesMainModules.Exists(static cookie => cookie is { AccumulatedDamage: > 0, CanMove: true });

    public bool IsAnyCookieCompleting => completingCookiesQueue.Count > 0;

    /// <summary>Takes the working copy of the goal, whose ways it uses up. A cookie on which no way starts never moves.</summary>
    public void Init(HeartsTargetData targetData)
    {
        var ways = targetData.HeartsList?.FindAll(IsUsable) ?? [];
        foreach (var cell in board.Cells())
            if (cell.Content is { ObjectType: ObjectType.Cookie } cookie
                && ways.Find(way => board[way.heartWayCoordinats![0]] == cell) is { } way)
            {
                ways.Remove(way);
                Link(cookie, way);
            }

        FindCrossings();
        initialized.Value?.Invoke();
    }

    public void UpdateCookiesVisual() => cookiesMainModules.ForEach(cookie => cookie.UpdateVisual());

    public CookieMainModule? GetCookieMainModuleByObject(BoardObject? obj) => cookiesMainModules.Find(cookie => cookie.CookieObject == obj);

    /// <summary>Lets every standing cookie walk the steps that it has earned.</summary>
    public void ProcessCookies()
    {
        PreventCrossing();
        foreach (var cookie in cookiesMainModules.ToList())
            if (!cookie.IsMarked())
                cookie.BuildMoveDynamic(cookie.AccumulatedDamage);
    }

    /// <summary>Where two cookies would stop in one cell, the first that has yet to start and has steps to spare stays behind.</summary>
    public void PreventCrossing()
    {
        while (intersectedPointsInfo.Select(crossing => crossing.FindYielding()).FirstOrDefault(cookie => cookie is not null) is { } yielding)
            yielding.ReduceDamage();
    }

    protected override void OnEnabled() => BoardObject.PreKill += OnPreKill;

    protected override void OnDisabled() => BoardObject.PreKill -= OnPreKill;

    bool IsUsable(HeartsInfo way)
    {
        if (way.heartWayCoordinats is { Count: >= 2 } corners && corners.TrueForAll(corner => board.IsCorrectCellId(corner.x, corner.y)))
            return true;

        CustomDebug.LogError("A cookie's way is skipped: it needs at least two cells, all on the board.");
        return false;
    }

    void Link(BoardObject cookie, HeartsInfo way)
    {
        var corners = way.heartWayCoordinats!;
        corners.RemoveAt(0);
        var hamster = board[corners[^1]].Content is { ObjectType: ObjectType.Hamster } content ? content : null;
        if (!CreateAndInitializeCookieControl(cookie, hamster, way).TryInitialize())
            CustomDebug.LogError($"The cookie in {cookie.Cell} cannot walk: its way has a stretch that is not straight.");
    }

    CookieMainModule CreateAndInitializeCookieControl(BoardObject cookieObject, BoardObject? cookieTargetObject, HeartsInfo cookiesInfo)
    {
        var cookie = cookieObject.Add<CookieMainModule>();
        cookie.Initialize(cookieTargetObject, cookieObject, board, cookiesInfo);
        cookie.CompleteCookie += CompleteCookie;
        cookie.AddDamageForCookie += AddDamageFromCookie;
        cookie.ReduceDamageForCookiesIfNeeded += ReduceDamageForCookiesIfNeeded;
        cookie.ControlDestroy += Remove;
        cookiesMainModules.Add(cookie);
        return cookie;
    }

    void FindCrossings()
    {
        foreach (var (index, first) in cookiesMainModules.Index())
            foreach (var second in cookiesMainModules.Skip(index + 1))
                foreach (var point in first.Directions.Intersect(second.Directions))
                    intersectedPointsInfo.Add(new IntersectedPointsInfo(point, first, second));
    }

    void ReduceDamageForCookiesIfNeeded(CookieMainModule cookie)
    {
        while (cookie.AccumulatedDamage > 0 && intersectedPointsInfo.Exists(crossing => crossing.Involves(cookie) && crossing.IsInConflict))
            cookie.ReduceDamage();
    }

    /// <summary>A standing cookie is pushed one cell along its own way, at once.</summary>
    void AddDamageFromCookie(CookieMainModule source, Cell targetCell)
    {
        if (GetCookieMainModuleByObject(targetCell.Content) is not { IsMoving: false, CanMove: true } pushed)
            return;

        pushed.AcceptDamage(source.CookieObject.Id, 1, InLevelBoosterType.None, outOfOrder: true);
        ProcessCookies();
    }

    void CompleteCookie(CookieMainModule cookie)
    {
        foreach (var other in cookiesMainModules)
            if (other != cookie && other.CookieTargetObject == cookie.CookieTargetObject)
                other.CookieTargetObject = null;

        completingCookiesQueue.Add(cookie);
        cookie.AppendFinishCallback(() => LeaveQueue(cookie));
        if (completingCookiesQueue.Count == 1)
            cookie.PrepareToDestroyCookieTarget();
    }

    void LeaveQueue(CookieMainModule cookie)
    {
        var wasPlaying = completingCookiesQueue[0] == cookie;
        completingCookiesQueue.Remove(cookie);
        if (wasPlaying && completingCookiesQueue is [var next, ..])
            next.PrepareToDestroyCookieTarget();
    }

    void Remove(CookieMainModule cookie)
    {
        cookiesMainModules.Remove(cookie);
        intersectedPointsInfo.RemoveAll(crossing => crossing.Involves(cookie));
        cookie.Destroy();
    }

    /// <summary>The pool reuses objects, so no controller may keep a cookie or a hamster that has left the board.</summary>
    void OnPreKill(BoardObject killed)
    {
        if (killed.ObjectType == ObjectType.Cookie)
            GetCookieMainModuleByObject(killed)?.PrepareToDestroy();
        if (killed.ObjectType != ObjectType.Hamster)
            return;

        killed.VisualComponent.VisualRoot.LocalPosition = Vector3.Zero;
        foreach (var cookie in cookiesMainModules.Where(cookie => cookie.CookieTargetObject == killed))
            cookie.CookieTargetObject = null;
    }

    /// <summary>A cell that the ways of two cookies share.</summary>
    sealed record IntersectedPointsInfo(Vector2Int Point, CookieMainModule First, CookieMainModule Second)
    {
        public bool IsInConflict => First.SuitableActualFinishPosition == Point && Second.SuitableActualFinishPosition == Point;

        public bool Involves(CookieMainModule cookie) => cookie == First || cookie == Second;

        /// <summary>The cookie that has to give up a step; null without a conflict, or when neither can.</summary>
        public CookieMainModule? FindYielding() => !IsInConflict ? null : CanYield(First) ? First : CanYield(Second) ? Second : null;

        static bool CanYield(CookieMainModule cookie) => cookie is { IsMoving: false, AccumulatedDamage: > 0 };
    }
}
