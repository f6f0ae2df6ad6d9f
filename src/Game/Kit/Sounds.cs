/*
 * Shares one spelling of each sound name among callers, since a mistyped string would still
 * compile.
 */
namespace Quenlith.Kit;

/// <summary>The names of the interface's sounds.</summary>
public static class Sounds
{
    public const string Click = "ButtonClik1";
    public const string Switch = "ButtonClik2";
    public const string Open = "PopupOpen";
    public const string Close = "PopupClose";
    public const string Purchase = "Purchase";
}
