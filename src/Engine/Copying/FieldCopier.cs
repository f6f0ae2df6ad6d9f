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
        foreach (var field in StoredFields.Of(type).Where(field => !IsCall(field.FieldType)))
            steps.Add(Expression.Assign(Expression.Field(to, field), Value(Expression.Field(from, field), context)));

        return Expression.Lambda<Copy>(Expression.Block([from, to], steps), source, target, context).Compile();
    }

    static Expression Value(Expression value, Expression context)
    {
        if (IsPlain(value.Type))
            return value;
        if (value.Type.IsValueType)
            return Struct(value, context);

        var copy = typeof(ValueCopier).GetMethod(nameof(ValueCopier.Copy), BindingFlags.Static | BindingFlags.NonPublic)!;
        return Expression.Convert(Expression.Call(copy, value, context), value.Type);
    }

    /// <summary>Takes the whole value and then puts copies into its fields that hold references.</summary>
    static BlockExpression Struct(Expression value, Expression context)
    {
        var copy = Expression.Variable(value.Type);
        var steps = new List<Expression> { Expression.Assign(copy, value) };
        foreach (var field in StoredFields.Of(value.Type))
            if (IsCall(field.FieldType))
                steps.Add(Expression.Assign(Expression.Field(copy, field), Expression.Default(field.FieldType)));
            else if (!IsPlain(field.FieldType))
                steps.Add(Expression.Assign(Expression.Field(copy, field), Value(Expression.Field(copy, field), context)));
        steps.Add(copy);
        return Expression.Block(value.Type, [copy], steps);
    }

    /// <summary>Who is to be called is never copied.</summary>
    static bool IsCall(Type type) => type.IsAssignableTo(typeof(Delegate));

    static FieldInfo[] AllFields(Type type) =>
        type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic);
}
