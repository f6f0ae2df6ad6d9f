namespace Quenlith.Match3.Fading;

/// <summary>The look of the spotlight's holes. The last one given holds for all holes.</summary>
public sealed class FadePolygonSettings
{
    public float padding = 3;
    public float smoothAreaRadius = 15;

    public FadePolygonSettings Clone() => (FadePolygonSettings)MemberwiseClone();
}
