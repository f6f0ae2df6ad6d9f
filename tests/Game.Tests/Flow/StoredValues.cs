using System.Collections;
using System.Reflection;
using Engine;

namespace Quenlith.Tests.Flow;

/// <summary>Tells what a component was given when it was built, with the parts of it that are the game's own.</summary>
static class StoredValues
{
    internal static string Of(Component component) => Tell(component, component.Transform);

    static string Tell(object? value, Transform root) => value switch
    {
        null => "none",
        Component part when part.GetType().Assembly == typeof(GameLoop).Assembly => PlaceOf(part, root),
        Component { Transform.Parent: null } template when template.Transform != root => template.Owner.Name,
        Component part => $"{PlaceOf(part, root)} {{ {string.Join(", ", FieldsOf(part).Select(field => $"{field.Name}: {Tell(field.GetValue(part), root)}"))} }}",
        Engine.Asset asset => $"{asset.GetType().Name} '{asset.Name}'",
        IEnumerable list and not string => $"[{string.Join(", ", list.Cast<object?>().Select(item => Tell(item, root)))}]",
        _ => value.ToString()!,
    };

    static string PlaceOf(Component part, Transform root)
    {
        var path = part.GetType().Name;
        for (var place = part.Transform; place != root; place = place.Parent!)
            path = $"{place.Owner.Name}/{path}";
        return path;
    }

    static IEnumerable<FieldInfo> FieldsOf(Component part) =>
        part.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(field => field.IsPublic || field.IsDefined(typeof(StoredAttribute)));
}
