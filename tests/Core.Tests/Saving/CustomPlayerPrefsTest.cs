/*
 * Stores values of several types as preferences and checks that they come back the same, whatever
 * the language of the process, and that they reach the disk when they should. WriteAll and ReadAll
 * are a pair over the same keys; the language test runs them here and in a second process on the
 * same file. Values are first held in memory, so tests of the file read it through a new
 * Preferences object. The last argument of a setter decides whether it saves at once.
 */
using System.Globalization;
using Engine.Platform;
using static Modules.Saving.CustomPlayerPrefs;

namespace Core.Tests.Saving;

public class CustomPlayerPrefsTest : GameTest
{
    /// <summary>One field of each sort whose text depends on the language where it is done wrong.</summary>
    public class Stored
    {
        public int number = -1234567;
        public float share = -0.25f;
        /// <summary>
        /// A third has no finite decimal form, so it comes back equal only if enough digits are
        /// written.
        /// </summary>
        public double exact = -1 / 3d;
        public string text = "é, \"ı\"";
        /// <summary>
        /// Whole seconds, because the JSON text of a date has no fractions.
        /// </summary>
        public DateTime when = new(2024, 5, 1, 9, 30, 0, DateTimeKind.Utc);
        public Dictionary<int, string> names = new() { [-1] = "a" };
    }

    /// <summary>
    /// The milliseconds are there on purpose: a moment stored by itself has to keep them.
    /// </summary>
    static readonly DateTime moment = new(2024, 5, 1, 9, 30, 15, 123, DateTimeKind.Utc);

    static void WriteAll()
    {
        SetBool("bool", true, false);
        SetInt("int", -1234567, false);
        SetFloat("float", -0.1f, false);
        SetDouble("double", -1234567 / 3d, false);
        SetDateTime("date", moment, false);
        SetDateTime("local date", moment.ToLocalTime(), false);
        SetString("string", "1,5", false);
        SetObjectValue("object", new Stored(), false);
        // The earlier calls leave saving for later, and this last one writes everything to the
        // file.
        SetObjectValue<Stored>("none", null, true);
    }

    /// <summary>
    /// Numbers are turned into text invariantly or compared on the spot, so the report itself
    /// doesn't depend on the language of the process that makes it.
    /// </summary>
    static string ReadAll() => string.Join("|",
        GetBool("bool"), GetInt("int").ToString(CultureInfo.InvariantCulture), GetFloat("float") == -0.1f,
            GetDouble("double") == -1234567 / 3d,
        GetDateTime("date") == moment, GetDateTime("date").Kind,
            GetDateTime("local date") == moment.ToLocalTime(), GetDateTime("local date").Kind,
        GetString("string"), IsAsWritten(GetObjectValue<Stored>("object")!), GetObjectValue<Stored>("none") is null);

    static bool IsAsWritten(Stored read)
    {
        var written = new Stored();
        // The date was written in UTC and is read as local time. Comparing dates ignores their
        // kind, so the written one has to be converted first.
        return read.number == written.number && read.share == written.share && read.exact == written.exact
            && read.text == written.text && read.names[-1] == "a" && read.when == written.when.ToLocalTime();
    }

    /// <summary>Commas for points, words for signs: everything that a language may do to numbers and times.</summary>
    static CultureInfo StrangeLanguage()
    {
        // The invariant culture is read-only, but its clone can be changed.
        var language = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        language.NumberFormat.NumberDecimalSeparator = ",";
        language.NumberFormat.NumberGroupSeparator = ".";
        language.NumberFormat.NegativeSign = "minus";
        language.DateTimeFormat.TimeSeparator = "h";
        language.DateTimeFormat.DateSeparator = "/";
        return language;
    }

    static void ReadInAnotherLanguage(string folder)
    {
        // Language and folder are set before the first preference is touched. Reading comes before
        // writing, since otherwise the process would see its own values and not those of its
        // parent.
        CultureInfo.CurrentCulture = StrangeLanguage();
        Application.UserFolder = folder;
        var read = ReadAll();
        WriteAll();
        Console.Write(read);
    }

    [Fact]
    public void AProcessInAnotherLanguageReadsAndWritesTheSame()
    {
        const string Expected = "True|-1234567|True|True|True|Utc|True|Local|1,5|True|True";
        WriteAll();
        var path = Path.Combine(folder, "preferences");
        var written = File.ReadAllText(path);
        // One value is changed and put back with a save each time, so the comparison of the files
        // also covers an entry that was overwritten.
        SetInt("int", 0, true);
        SetInt("int", -1234567, true);

        using var reader = StartupHook.Start(ReadInAnotherLanguage, folder);
        // The output is read before waiting for the exit; a process blocked on a full pipe would
        // never end.
        Assert.Equal(Expected, reader.StandardOutput.ReadToEnd());
        reader.WaitForExit();

        Assert.Equal(written, File.ReadAllText(path));
        // The values in memory are replaced by what the other process left in the file.
        Preferences.Current = new Preferences(path);
        Assert.Equal(Expected, ReadAll());
    }

    [Fact]
    public void AnEnumValueIsStoredByNameAndAnUnknownNameGivesTheDefault()
    {
        SetEnumValue("day", DayOfWeek.Friday, false);
        Assert.Equal(("Friday", DayOfWeek.Friday), (GetString("day"), GetEnumValue<DayOfWeek>("day")));

        SetString("day", "Someday", false);
        // "Someday" is no day of the week, so the given default is returned.
        Assert.Equal(DayOfWeek.Monday, GetEnumValue("day", DayOfWeek.Monday));
    }

    [Fact]
    public void AbsentAndStrangeValuesGiveTheDefaults()
    {
        SetInt("two", 2, false);
        SetString("text", "abc", false);
        // A number, but too large for a date.
        SetString("huge", long.MaxValue.ToString(CultureInfo.InvariantCulture), false);
        SetString("comma", "0,1", false);

        Assert.False(GetBool("two"));
        Assert.True(GetBool("absent", true));
        Assert.Equal((3, 1.5f, "", "x"),
            (GetInt("absent", 3), GetFloat("absent", 1.5f), GetString("absent"), GetString("absent", "x")));
        // A decimal comma is not accepted, so "0,1" gives the default 2.5 and neither 0.1 nor 1.
        Assert.Equal((2.5, 2.5, 0), (GetDouble("text", 2.5), GetDouble("comma", 2.5), GetDouble("absent")));
        Assert.Equal((moment, moment), (GetDateTime("text", moment), GetDateTime("huge", moment)));
        Assert.Equal(DateTime.MinValue, GetDateTime("absent"));
        Assert.Null(GetObjectValue<Stored>("absent"));
    }

    [Fact]
    public void SavingWaitsUntilItIsAskedFor()
    {
        SetInt("first", 1, false);
        SetInt("second", 2, false);
        Assert.Equal(0, Saved("first"));

        // Deleting saves even if the key doesn't exist, and takes the waiting values along.
        DeleteKey("absent");
        Assert.Equal(1, Saved("first"));

        SetInt("first", 3, true);
        Assert.Equal(3, Saved("first"));
        // This saves by itself, so the second value is gone from the file too.
        DeleteAll();
        Assert.False(HasKey("second"));
        Assert.Equal(0, Saved("second"));
    }

    /// <summary>
    /// A new object reads the file and not the values in memory; a missing key gives 0.
    /// </summary>
    int Saved(string key) => new Preferences(Path.Combine(folder, "preferences")).GetInt(key);
}
