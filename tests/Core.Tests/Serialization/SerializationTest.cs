/*
 * Checks how typed values and field differences survive being written as text. SerializedValue
 * carries plain kinds, JSONSerializedValue carries a value together with its type name, and
 * SerializeUtility lists the fields in which two objects differ so that they can be applied to a
 * third. Coat and Gown are the sample objects: two fields are marked Stored, one is private, and
 * owner is unmarked. Drawer holds a value inside a component so that copying can be checked too.
 */
using Engine;
using Engine.Storage;
using Serialization;

namespace Core.Tests.Serialization;

public class SerializationTest : GameTest
{
    public class Coat
    {
        [Stored] public List<string> buttons = ["brass"];
        [Stored] int length = 3;
        public string owner = "";

        public int Length
        {
            get => length;
            set => length = value;
        }
    }

    /// <summary>
    /// Adds nothing, so a difference between gowns is found only if the search reaches the base
    /// class and its private length.
    /// </summary>
    public class Gown : Coat;

    [Theory]
    [InlineData(3, SerializedType.Integer)]
    [InlineData(2.5f, SerializedType.Float)]
    [InlineData(true, SerializedType.Boolean)]
    [InlineData("silk", SerializedType.String)]
    public void AValueKnowsItsKind(object value, SerializedType kind)
    {
        var stored = StoredText.Read<SerializedValue>(StoredText.Write(new SerializedValue(value, "cloth")));
        Assert.Equal((value, kind, "cloth"), (stored.Value, stored.parameterType, stored.parameterName));
    }

    [Fact]
    public void ValuesOfAnyOwnTypeComeBackWithTheirLastChanges()
    {
        var list = new JSONSerializedValue { Value = new List<int> { 1, 2 } };
        ((List<int>)list.Value).Add(3);
        Assert.Equal(new List<int> { 1, 2, 3 }, StoredText.Read<JSONSerializedValue>(StoredText.Write(list)).Value);

        var coat = new JSONSerializedValue { Value = new Coat { owner = "Ida" } };
        // The public owner comes back although it lacks the Stored mark, which matters to
        // DiffFields below.
        Assert.Equal("Ida", Assert.IsType<Coat>(StoredText.Read<JSONSerializedValue>(StoredText.Write(coat)).Value).owner);
    }

    /// <summary>
    /// The type name comes from the text, so it is checked before anything is made: a framework
    /// class, one named with its assembly, and one hidden as the argument of a permitted-looking
    /// list are all refused.
    /// </summary>
    [Theory]
    [InlineData("System.IO.FileInfo")]
    [InlineData("System.Diagnostics.Process, System.Diagnostics.Process")]
    [InlineData("System.Collections.Generic.List`1[[System.IO.FileInfo, System.Private.CoreLib]]")]
    public void NothingElseIsMadeBecauseAFileNamesIt(string type) => Assert.ThrowsAny<InvalidDataException>(() =>
        StoredText.Read<JSONSerializedValue>($$"""{"json":"{}","type":"{{type}}"}"""));

    [Fact]
    public void ChangedFieldsAreCarriedToAnotherObject()
    {
        var changed = new Gown { buttons = ["pearl", "pearl"], Length = 5, owner = "Ida" };
        var fields = SerializeUtility.DiffFields(new Gown(), changed, typeof(StoredAttribute));
        // Owner differs as well but isn't marked Stored, so it is neither listed nor applied
        // later.
        Assert.Equal(["buttons", "length"], fields.Select(field => field.field));
        // Each gown has its own list, so lists are compared by content and not by reference.
        Assert.Empty(SerializeUtility.DiffFields(new Gown(), new Gown(), typeof(StoredAttribute)));

        var third = new Gown();
        fields.ForEach(field => field.ApplyValue(third));
        // Text that doesn't fit an int is dropped without an exception, and the length stays 5.
        new SerializedField { field = "length", jsonValue = "\"long\"" }.ApplyValue(third);
        Assert.Equal(["pearl", "pearl"], third.buttons);
        Assert.Equal((5, ""), (third.Length, third.owner));
    }

    public class Drawer : Component
    {
        public JSONSerializedValue content = new();
    }

    [Fact]
    public void PlainValuesComeBackFromTextAndFromACopyOfTheirHolder()
    {
        // The exact type must return with the number: a boxed uint doesn't equal a boxed long, and
        // ulong.MaxValue has more digits than a double can hold.
        foreach (var value in new object[] { uint.MaxValue, ulong.MaxValue, sbyte.MinValue, Guid.NewGuid() })
        {
            var drawer = new SceneObject("drawer").Add<Drawer>();
            drawer.content.Value = value;
            Assert.Equal(value, StoredText.Read<JSONSerializedValue>(StoredText.Write(drawer.content)).Value);
            // Copying the component must carry the content along, not only its text form.
            Assert.Equal(value, drawer.Instantiate().content.Value);
        }
    }
}
