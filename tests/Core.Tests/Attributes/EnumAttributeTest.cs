/*
 * Checks where the attribute takes its texts from: the constants of a type, a method named by the
 * caller, or the items themselves.
 */
using Modules.Attributes;

namespace Core.Tests.Attributes;

public class EnumAttributeTest
{
    [Fact]
    public void TheListComesFromConstantsFromAMethodOrFromItems()
    {
        // Constants come in declaration order; the null constant and the readonly field are left
        // out.
        Assert.Equal(["second", "1"], new EnumAttribute(typeof(Source)).ListForEnum);
        Assert.Equal(["7", null], new EnumAttribute(typeof(Source), nameof(Source.Items)).ListForEnum);
        Assert.Equal(["1", "b"], new EnumAttribute(1, "b").ListForEnum);
        // Unlike a null item, an empty list makes the whole result null.
        Assert.Null(new EnumAttribute(Array.Empty<string>()).ListForEnum);
        Assert.Throws<MissingMethodException>(() => new EnumAttribute(typeof(Source), "Missing"));
    }

    static class Source
    {
        public const string B = "second";
        public const int A = 1;
        public const string? Nothing = null;
        public static readonly string notConstant = "no";

        public static object?[] Items() => [7, null];
    }
}
