using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Reflection;
using Engine.Drawing;
using Engine.Interface;

namespace Engine.Animation;

/// <summary>Resolves the property names of animation curves to setters.</summary>
static class ClipProperty
{
    /// <summary>The built-in property names. Members of components are written like "CanvasGroup.Alpha" instead.</summary>
    internal static readonly string[] names =
    [
        "position.x", "position.y", "position.z", "rotation", "scale.x", "scale.y", "active",
        "anchoredPosition.x", "anchoredPosition.y", "size.x", "size.y", "color.r", "color.g", "color.b", "color.a",
    ];

    static readonly ConcurrentDictionary<(Type, string), Action<Component, float>?> members = new();

    /// <summary>Returns a setter for the property, or null if there is no such property.</summary>
    internal static Action<float>? Find(SceneObject target, string property)
    {
        var transform = target.Transform;
        return property switch
        {
            "position.x" => value => transform.LocalPosition = transform.LocalPosition with { X = value },
            "position.y" => value => transform.LocalPosition = transform.LocalPosition with { Y = value },
            "position.z" => value => transform.LocalPosition = transform.LocalPosition with { Z = value },
            "rotation" => value => transform.LocalAngle = value,
            "scale.x" => value => transform.LocalScale = transform.LocalScale with { X = value },
            "scale.y" => value => transform.LocalScale = transform.LocalScale with { Y = value },
            "active" => value => target.SetActive(value > 0.5f),
            _ => OfRect(target.Find<RectTransform>(), property) ?? OfVisual(target.Find<Visual>(), property)
                ?? Member(target, property),
        };
    }

    static Action<float>? OfRect(RectTransform? rect, string property) => rect is null ? null : property switch
    {
        "anchoredPosition.x" => value => rect.AnchoredPosition = rect.AnchoredPosition with { X = value },
        "anchoredPosition.y" => value => rect.AnchoredPosition = rect.AnchoredPosition with { Y = value },
        "size.x" => value => rect.Size = rect.Size with { X = value },
        "size.y" => value => rect.Size = rect.Size with { Y = value },
        _ => null,
    };

    static Action<float>? OfVisual(Visual? visual, string property) => visual is null ? null : property switch
    {
        "color.r" => value => visual.Color = visual.Color with { r = value },
        "color.g" => value => visual.Color = visual.Color with { g = value },
        "color.b" => value => visual.Color = visual.Color with { b = value },
        "color.a" => value => visual.Alpha = value,
        _ => null,
    };

    /// <summary>A setter for a public numeric or bool member of a component, such as "CanvasGroup.Alpha".</summary>
    static Action<float>? Member(SceneObject target, string property)
    {
        if (property.Split('.') is not [var type, var member])
            return null;

        var component = target.Components.FirstOrDefault(component => component.GetType().Name == type);
        var set = component is null ? null : members.GetOrAdd((component.GetType(), member), Compile);
        return set is null ? null : value => set(component!, value);
    }

    static Action<Component, float>? Compile((Type Type, string Member) key)
    {
        if (key.Type.GetMember(key.Member, MemberTypes.Field | MemberTypes.Property, BindingFlags.Instance | BindingFlags.Public)
            is not [var member])
            return null;

        var component = Expression.Parameter(typeof(Component));
        var value = Expression.Parameter(typeof(float));
        var access = Expression.MakeMemberAccess(Expression.Convert(component, key.Type), member);
        Expression converted = access.Type == typeof(bool)
            ? Expression.GreaterThan(value, Expression.Constant(0.5f))
            : Expression.Convert(value, access.Type);
        return Expression.Lambda<Action<Component, float>>(Expression.Assign(access, converted), component, value).Compile();
    }
}
