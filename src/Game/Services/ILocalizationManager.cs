namespace Quenlith.Services;

/// <summary>Finds texts for dialogs of the platform's own.</summary>
public interface ILocalizationManager
{
    /// <summary>The text of a term, or the term itself.</summary>
    string LocalizedStringOrSource(string source);
}
