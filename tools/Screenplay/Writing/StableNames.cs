using System.Security.Cryptography;
using System.Text;

namespace Screenplay;

/// <summary>
/// Names derived from a line's content instead of its position, so that saves and remote prices survive edits of the story.
/// </summary>
static class StableNames
{
    const int WordsInName = 4;
    const int HashBytes = 2;

    /// <summary>
    /// A name such as "shop.the-show-is-tonight-3fa2": the scene, the first words, and a hash of what makes the state unique.
    /// </summary>
    internal static string OfState(string scene, string text, string identity)
    {
        var letters = string.Concat(text.ToLowerInvariant().Where(letter => char.IsAsciiLetterOrDigit(letter) || letter == ' '));
        var words = letters.Split(' ', StringSplitOptions.RemoveEmptyEntries).Take(WordsInName);
        return $"{scene}.{string.Join('-', words.Append(Convert.ToHexStringLower(Hash($"{identity}\n{text}")[..HashBytes])))}";
    }

    internal static string GuidOf(string identity) => new Guid(Hash(identity)[..16]).ToString();

    static byte[] Hash(string text) => SHA256.HashData(Encoding.UTF8.GetBytes(text));
}
