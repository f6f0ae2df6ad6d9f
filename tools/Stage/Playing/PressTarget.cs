using System.Numerics;
using Engine;
using Engine.Interface;
using Engine.Touch;

namespace Stage;

/// <summary>Finds the point where a finger has to go down to press something by its name, as a player would who sees it.</summary>
static class PressTarget
{
    internal static Vector2 Find(string name)
    {
        var target = FindObject(name);
        if (!InterfaceSwitch.IsOn)
            throw new ScriptException("input is locked.");
        if (target.FindInParents<IPressReceiver>() is not Component receiver)
            throw new ScriptException("nothing there answers to a press.");
        if (receiver is Control { IsUsable: false })
            throw new ScriptException("it is disabled.");

        var point = Picking.PointOf(target);
        var hit = Picking.At(point) ?? throw new ScriptException($"it lies outside the screen, or nothing there catches touches ({point}).");
        if (hit.FindInParents<IPressReceiver>() != receiver)
            throw new ScriptException($"it is covered by '{PathOf(hit)}'.");

        return point;
    }

    /// <summary>The visible one of that name. Of several the one that answers itself is meant, not its caption.</summary>
    static SceneObject FindObject(string name)
    {
        var found = Scenes.FindAll<RectTransform>().Select(rect => rect.Owner).Where(thing => IsCalled(thing, name)).ToList();
        if (found.Count > 1 && found.FindAll(thing => thing.Find<IPressReceiver>() is not null) is { Count: > 0 } receivers)
            found = receivers;

        return found switch
        {
            [var one] => one,
            [] => throw new ScriptException($"it isn't there. There are: {string.Join(", ", NamesToPress())}."),
            _ => throw new ScriptException($"there are several: {string.Join(", ", found.Select(PathOf))}."),
        };
    }

    static bool IsCalled(SceneObject thing, string name) =>
        thing.Name == name || name.Contains('/') && PathOf(thing).EndsWith("/" + name, StringComparison.Ordinal);

    static IEnumerable<string> NamesToPress() => Scenes.FindAll<Control>().Select(control => control.Owner.Name).Distinct().DefaultIfEmpty("none");

    static string PathOf(SceneObject thing) =>
        thing.Transform.Parent is { } parent ? $"{PathOf(parent.Owner)}/{thing.Name}" : $"{thing.Scene.Name}/{thing.Name}";
}
