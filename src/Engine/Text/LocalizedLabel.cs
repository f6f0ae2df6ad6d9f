using Engine.Localization;

namespace Engine.Text;

/// <summary>
/// Shows a term's localized text in its sibling label, and updates it when it is enabled, the term is set or the language changes.
/// </summary>
[Single]
[Requires(typeof(Label))]
public sealed class LocalizedLabel : Component
{
    static readonly Static<HashSet<string>> missing = new(() => []);

    [Stored] string term = "";

    /// <summary>Raised after the text was written, so that handlers can fill in placeholders such as "%".</summary>
    public event Action? Written;

    /// <summary>The localization key. Setting it rewrites the text immediately, even if it is unchanged.</summary>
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
            Log.Error($"There is no text for '{term}'.", this);
        Get<Label>().Text = text ?? term;
        Listeners.Call(Written, this, static listener => listener());
    }
}
