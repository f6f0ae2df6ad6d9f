using Engine.Localization;

namespace Engine.Text;

/// <summary>
/// Writes the text of a term into the label beside it: when it is enabled, whenever the term is set, and in each language that is
/// chosen meanwhile.
/// </summary>
[Single]
[Requires(typeof(Label))]
public sealed class LocalizedLabel : Component
{
    static readonly Static<HashSet<string>> missing = new(() => []);

    [Stored] string term = "";

    /// <summary>The label has just got the text, which listeners may complete: "%" becomes a number.</summary>
    public event Action? Written;

    /// <summary>Setting it writes the text at once, also when it is the same as before.</summary>
    public string Term
    {
        get => term;
        set
        {
            term = value;
            Write();
        }
    }

    protected override void OnEnabled()
    {
        Texts.Changed += Write;
        Write();
    }

    protected override void OnDisabled() => Texts.Changed -= Write;

    void Write()
    {
        if (term.Length == 0)
            return;

        var text = Texts.Find(term);
        if (text is null && missing.Value.Add(term))
            Log.Warning($"There is no text for '{term}'.", this);
        Get<Label>().Text = text ?? term;
        Listeners.Call(Written, this, static listener => listener());
    }
}
