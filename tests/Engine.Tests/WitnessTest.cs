namespace Engine.Tests;

/// <summary>Notes what each <see cref="Witness"/> reports, and whatever else should happen in an order.</summary>
public abstract class WitnessTest : GameTest
{
    protected readonly List<string> notes = [];

    protected WitnessTest() => Witness.Note = notes.Add;

    public override void Dispose()
    {
        Witness.Note = null;
        base.Dispose();
    }

    /// <summary>The notes since the last call, on one line.</summary>
    protected string Notes()
    {
        var text = string.Join(" ", notes);
        notes.Clear();
        return text;
    }
}
