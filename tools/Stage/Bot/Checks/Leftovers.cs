using System.Reflection;
using Engine;
using Engine.Sound;
using Engine.Tweens;
using Modules.Match3;
using Modules.Scheduling;
using Modules.Singletons;
using Quenlith.Tutorial;

namespace Stage.Bot;

/// <summary>Finds what a closed level has leaked: objects, tweens, delayed calls and subscribers.</summary>
static class Leftovers
{
    static readonly FieldInfo[] staticEvents = FindStaticEvents();

    /// <summary>A snapshot of all loaded objects, to find additions later.</summary>
    internal static HashSet<SceneObject> TakeCensus() => [.. AllObjects()];

    /// <summary>The first leftover, or null.</summary>
    internal static string? Find(HashSet<SceneObject> objectsBefore) =>
        FindObject(objectsBefore) ?? FindTween() ?? FindDelayedCall() ?? FindSubscriber();

    static IEnumerable<SceneObject> AllObjects() => Scenes.FindAll<Transform>(withInactive: true).Select(transform => transform.Owner);

    static string? FindObject(HashSet<SceneObject> objectsBefore) =>
        AllObjects().FirstOrDefault(added => !objectsBefore.Contains(added) && !IsMeantToStay(added)) is { } leftover
            ? $"the object {leftover} in {leftover.Scene}"
            : null;

    /// <summary>Managers, the object that holds them, and sound sources are made on first use.</summary>
    static bool IsMeantToStay(SceneObject added) =>
        added.FindInChildren<ISingletonComponent>() is not null || added.Find<SoundSource>() is not null || added.Find<Tutorial>() is not null;

    static string? FindTween() =>
        Tween.Running.FirstOrDefault(DeadReferences.AreHeldBy) is { } tween ? $"{tween} that still runs" : null;

    static string? FindDelayedCall() =>
        Scheduler.InstanceIfExist?.PendingTasks.Find(DeadReferences.AreHeldBy) is { } task ? $"a delayed call of {NameOf(task.Method!)}" : null;

    /// <summary>A handler that belongs to something destroyed, or one that is subscribed twice, as happens when each level adds it again.</summary>
    static string? FindSubscriber()
    {
        foreach (var handlers in AllEvents().Select(subscribers => subscribers.GetInvocationList()))
            if (Array.Find(handlers, handler => DeadReferences.AreHeldBy(handler) || handlers.Count(handler.Equals) > 1) is { } leftover)
                return $"the subscriber {NameOf(leftover)}";
        return null;
    }

    static IEnumerable<Delegate> AllEvents()
    {
        var staticValues = staticEvents.Select(field => field.FieldType.GetField(nameof(Static<>.Value))!.GetValue(field.GetValue(null)));
        return staticValues.OfType<Delegate>().Concat(ComponentEvents());
    }

    static IEnumerable<Delegate> ComponentEvents()
    {
        foreach (var component in Scenes.FindAll<Component>(withInactive: true))
            foreach (var field in DeadReferences.FieldsOf(component.GetType()))
                if (field.FieldType.IsAssignableTo(typeof(Delegate)) && field.GetValue(component) is Delegate handlers)
                    yield return handlers;
    }

    static FieldInfo[] FindStaticEvents() =>
    [
        .. from assembly in new[] { typeof(Scenes), typeof(Scheduler), typeof(Board), typeof(Quenlith.Game) }.Select(type => type.Assembly)
           from type in assembly.GetTypes()
           where !type.ContainsGenericParameters
           from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
           where field.FieldType is { IsGenericType: true } holder
               && holder.GetGenericTypeDefinition() == typeof(Static<>) && holder.GenericTypeArguments[0].IsAssignableTo(typeof(Delegate))
           select field,
    ];

    static string NameOf(Delegate handler) => $"{handler.Method.DeclaringType?.FullName}.{handler.Method.Name}";
}
