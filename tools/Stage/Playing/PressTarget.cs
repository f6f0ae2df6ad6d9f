using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Engine.Touch;

namespace Stage;

/// <summary>
/// Finds the point where a finger has to go down to press something, as a player would who sees it: by its name, or by the text
/// or the icon on it.
/// </summary>
static class PressTarget
{
    internal static Vector2 Find(string name)
    {
        var target = FindObject(name);
        return FindHindrance(target) is { } hindrance ? throw new ScriptException(hindrance) : Picking.PointOf(target);
    }

    internal static bool IsReachable(SceneObject target) => ReceiverOf(target) is not null && FindHindrance(target) is null;

    /// <summary>Why a finger cannot press the target now; null if it can.</summary>
    static string? FindHindrance(SceneObject target)
    {
        var receiver = ReceiverOf(target);
        if (!InterfaceSwitch.IsOn)
            return "input is locked.";
        if (receiver is Control { IsUsable: false })
            return "it is disabled.";

        var point = Picking.PointOf(target);
        if (Picking.At(point) is not { } hit)
            return $"it lies outside the screen, or nothing there catches touches ({point}).";

        return ReceiverOf(hit) == receiver ? null : $"it is covered by '{PathOf(hit)}'.";
    }

    /// <summary>The visible one of that name which answers to a press, itself or by what it lies on.</summary>
    static SceneObject FindObject(string name)
    {
        var found = Scenes.FindAll<RectTransform>().Select(rect => rect.Owner)
            .Where(thing => IsCalled(thing, name) && thing.FindInParents<Canvas>() is not ({ Enabled: false } or { Root.Enabled: false })).ToList();
        if (found.Count == 0)
        {
            var others = Scenes.FindAll<Control>().Select(Describe).Distinct().DefaultIfEmpty("none");
            throw new ScriptException($"it isn't there. There are: {string.Join(", ", others)}.");
        }

        return found.Where(thing => ReceiverOf(thing) is not null).DistinctBy(ReceiverOf).ToList() switch
        {
            [var one] => one,
            [] => throw new ScriptException("nothing there answers to a press."),
            var several => throw new ScriptException($"there are several: {string.Join(", ", several.Select(PathOf))}."),
        };
    }

    static IPressReceiver? ReceiverOf(SceneObject thing) => thing.FindInParents<IPressReceiver>();

    static bool IsCalled(SceneObject thing, string name) =>
        thing.Name == name || thing.Find<Label>()?.Text == name
        || name.Contains('/') && PathOf(thing).EndsWith("/" + name, StringComparison.Ordinal);

    /// <summary>The name of a control, and in brackets what is on it.</summary>
    static string Describe(Control control)
    {
        var content = control.Transform.Children.Select(child => child.Owner.Find<Label>()?.Text ?? child.Owner.Name).ToList();
        return content.Count == 0 ? control.Owner.Name : $"{control.Owner.Name} ({string.Join(", ", content)})";
    }

    internal static string PathOf(SceneObject thing) =>
        thing.Transform.Parent is { } parent ? $"{PathOf(parent.Owner)}/{thing.Name}" : $"{thing.Scene.Name}/{thing.Name}";
}
