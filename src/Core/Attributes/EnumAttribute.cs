using System.Globalization;
using System.Reflection;

namespace Modules.Attributes;

/// <summary>An editing tool offers a list of texts for the field: given ones, a type's constants, or what a method returns.</summary>
public sealed class EnumAttribute : FieldDrawerAttribute
{
    const BindingFlags PublicStatic = BindingFlags.Public | BindingFlags.Static;

    readonly Type? listSourceClass;
    readonly string? listSourceMethod;
    string?[]? listForEnum;

    public EnumAttribute() { }

    public EnumAttribute(Type? sourceClassConstFields)
    {
        listSourceClass = sourceClassConstFields;
        Refresh();
    }

    /// <param name="sourceMethodList">A public static method without parameters that returns an array of objects.</param>
    public EnumAttribute(Type? sourceClassList, string? sourceMethodList)
    {
        listSourceClass = sourceClassList;
        if (sourceClassList is null || string.IsNullOrEmpty(sourceMethodList))
            return;

        listSourceMethod = sourceMethodList;
        Refresh();
    }

    public EnumAttribute(params object?[] list) => Take(list);

    public EnumAttribute(params string?[] list) => Take(list);

    /// <summary>The texts to offer, read anew from the source type if there is one; null if there is no list.</summary>
    public IReadOnlyList<string?>? ListForEnum
    {
        get
        {
            Refresh();
            return listForEnum;
        }
    }

    static string? TextOf(object? item) => item is null ? null : Convert.ToString(item, CultureInfo.InvariantCulture);

    static IEnumerable<object> ConstantsOf(Type type) => type.GetFields(PublicStatic)
        .Where(field => field.IsLiteral).OrderBy(field => field.MetadataToken).Select(field => field.GetValue(null)).OfType<object>();

    static object?[] ResultOf(Type type, string methodName)
    {
        var method = type.GetMethod(methodName, PublicStatic, Type.EmptyTypes) ?? throw new MissingMethodException(type.Name, methodName);
        return method.Invoke(null, null) as object?[]
            ?? throw new InvalidOperationException($"{type.Name}.{methodName} must return an array of objects.");
    }

    void Refresh()
    {
        if (listSourceClass is null)
            return;

        if (listSourceMethod is null)
            listForEnum = [.. ConstantsOf(listSourceClass).Select(TextOf)];
        else
            Take(ResultOf(listSourceClass, listSourceMethod));
    }

    void Take(object?[] items)
    {
        if (items.Length > 0)
            listForEnum = [.. items.Select(TextOf)];
    }
}
