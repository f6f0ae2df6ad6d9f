using Engine;
using Engine.Drawing;
using Modules.Polygons;

namespace Quenlith.Match3.Fading;

/// <summary>The parts and the default look of a screen's spotlight, as <see cref="SpotlightLayout"/> builds them.</summary>
public struct FadeManagerSettings
{
    public Canvas canvas;
    public MeshGraphic fadeImageRenderer;
    public SmoothPolygonConjugateMesh smoothPolygonMesh;
    public Color fadeColor;

    /// <summary>The alpha of the shown overlay.</summary>
    public float fadeTransparency;

    public float fadeIn;
    public float fadeOut;

    /// <summary>Null draws the plain colour.</summary>
    public Material? material;

    public FadePolygonSettings defaultFadePolygonSettings;
}
