using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Reflection;
using Engine.Storage;

namespace Engine;

/// <summary>Copies the stored fields of one class from one instance to another, by code compiled once.</summary>
static class FieldCopier
{
    internal delegate void Copy(object source, object target, CopyContext context);

    static readonly ConcurrentDictionary<Type, Copy> known = new();
    static readonly ConcurrentDictionary<Type, bool> plain = new();

    internal static Copy Of(Type type) => known.GetOrAdd(type, Compile);

    /// <summary>Values that hold no reference which a copy would have to follow.</summary>
    internal static bool IsPlain(Type type) => plain.GetOrAdd(type, static type =>
        type.IsPrimitive || type.IsEnum || type == typeof(string) || type.IsAssignableTo(typeof(Asset))
        || type.IsValueType && AllFields(type).All(field => IsPlain(field.FieldType)));

    static Copy Compile(Type type)
    {
        var source = Expression.Parameter(typeof(object));
        var target = Expression.Parameter(typeof(object));
        var context = Expression.Parameter(typeof(CopyContext));
        var from = Expression.Variable(type);
        var to = Expression.Variable(type);
        var steps = new List<Expression>
        {
            Expression.Assign(from, Expression.Convert(source, type)),
            Expression.Assign(to, Expression.Convert(target, type)),
        };
        foreach (var field in StoredFields.Of(type).Where(field => !IsDelegate(field.FieldType)))
            steps.Add(Expression.Assign(Expression.Field(to, field), Value(Expression.Field(from, field), context)));

        return Expression.Lambda<Copy>(Expression.Block([from, to], steps), source, target, context).Compile();
    }

    static Expression Value(MemberExpression value, Expression context)
    {
        if (IsPlain(value.Type) || value.Member.IsDefined(typeof(SharedAttribute)))
            return value;

        var copy = typeof(ValueCopier).GetMethod(nameof(ValueCopier.CopyField), BindingFlags.Static | BindingFlags.NonPublic)!;
        var field = Expression.Constant(value.Member, typeof(FieldInfo));
        return Expression.Convert(Expression.Call(copy, Expression.Convert(value, typeof(object)), context, field), value.Type);
    }

    /// <summary>Subscriptions and other callbacks are not copied.</summary>
    internal static bool IsDelegate(Type type) => type.IsAssignableTo(typeof(Delegate));

    static FieldInfo[] AllFields(Type type) =>
        type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic);
}
