/*
 * Turns the rest of a score line into field values by reflection, so that a class offers its
 * public fields as settings without a parser of its own. Read alternates between a name and its
 * value until the line is used up, and Value lets the field's type decide how to read it. Fields
 * not named keep their defaults.
 */
using System.Reflection;
using Content.Sound.Instruments;

namespace Content.Sound.Notation;

/// <summary>Sets the public fields of a record by their names: "level -3 pan 0.2".</summary>
public static class Fields
{
    public static T Read<T>(ScoreLine line, T record) where T : notnull
    {
        var fields = record.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance);
        var names = string.Join(", ", fields.Select(field => field.Name));
        while (!line.IsRead)
        {
            var name = line.Word($"one of {names}");
            var field = fields.FirstOrDefault(field => field.Name == name) ?? throw line.Mistake($"one of {names}");
            field.SetValue(record, Value(line, field));
        }
        return record;
    }

    static object Value(ScoreLine line, FieldInfo field)
    {
        if (field.FieldType == typeof(Sweep))
            return line.Sweep($"a number above 0 for {field.Name}, or two as in 800>2000");
        if (field.FieldType == typeof(Mode[]))
            return Modes(line);
        // Other types end up here, so such a field has to accept a boxed double.
        return line.Number($"a number for {field.Name}");
    }

    static Mode[] Modes(ScoreLine line)
    {
        const string Expected = "modes as in 3.98:-16:0.25 (times the pitch, decibels, seconds)";
        // A word that begins with a digit or '-' is a further mode; a field name ends the list.
        var modes = new List<Mode>();
        do
        {
            var numbers = line.Numbers(':', Expected);
            modes.Add(numbers.Length == 3 ? new Mode(numbers[0], numbers[1], numbers[2]) : throw line.Mistake(Expected));
        }
        while (line.NumberFollows);
        return [.. modes];
    }
}
