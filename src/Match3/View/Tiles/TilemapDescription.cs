using Engine;
using Engine.Animation;
using Engine.Drawing;

namespace Modules.Match3;

/// <summary>The look of a layer that is drawn as one continuous surface, from a sheet of 8 x 8 quarter tiles.</summary>
public sealed class TilemapDescription : Asset
{
    /// <summary>The resource path of the surface under the board's cells.</summary>
    public const string BoardPath = "Visuals/BoardSurface";

    /// <summary>With <see cref="tileCreationAnimation"/>, animates the creation of a cell of the layer.</summary>
    public SkeletonData? tileSkeletonData;

    public string tileCreationAnimation = "";

    /// <summary>The parts of the sheet that it has, row by row from the upper left.</summary>
    public Sprite[] sprites = [];

    /// <summary>Whether the sheet has the sides of the ring around its cells.</summary>
    public bool hasOuter;

    /// <summary>Whether the sheet has the four quarters of its hole.</summary>
    public bool hasInner;

    /// <summary>Whether the sheet has the corners of the ring around its cells.</summary>
    public bool hasCorners;

    public Material? material;

    /// <summary>Multiplies the colour of every tile.</summary>
    public Color meshBaseColor = Color.White;

    public string sortingLayerName = SortingLayerNames.Default;
    public int sortingOrder;

    /// <summary>Whether cells that touch only at a corner are joined.</summary>
    public bool useDiagonalBridge;

    /// <summary>A second surface over this one, on the cells where a protection has more than one health.</summary>
    public TilemapDescription? thickSurface;

    public float levelEditorOpacity = 1;

    /// <summary>Whether the level editor draws <see cref="singleSprite"/> once for each cell instead of the surface.</summary>
    public bool useSingleSpriteInEditor;

    public Sprite? singleSprite;
    public TileNeighbors.Position singleSpriteSelector;

    /// <summary>The surface under the board's cells; one without sprites when the game has registered none.</summary>
    public static TilemapDescription Board => Resources.Find<TilemapDescription>(BoardPath) ?? new();
}
