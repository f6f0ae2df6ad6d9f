using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>The sorting layers that the game has beside those of the board.</summary>
public class TarvoSortingLayerNames : SortingLayerNames
{
    public const string Background = "Background";
    public const string Plane = "Plane";
    public const string Character = "Character";
    public const string FxObjectsUnder = "FXObjectsUnder";
    public const string FxObjectsUpper = "FXObjectsUpper";
    public const string FxObjectProtectionsUnder = "FXObjectProtectionsUnder";
    public const string FxObjectProtectionsUpper = "FXObjectProtectionsUpper";
    public const string FxProtectionsUnder = "FXProtectionsUnder";
    public const string FxProtectionsUpper = "FXProtectionsUpper";
    public const string BoardMaskUpper = "BoardMaskUpper";
    public const string Ui = "UI";
}
