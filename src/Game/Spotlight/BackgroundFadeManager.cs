using System.Numerics;
using Engine;
using Modules.Singletons;

namespace Quenlith.Match3.Fading;

/// <summary>Darkens the room behind the board's cells, where it shows through a hole of the spotlight. It lives with the match-3 scene.</summary>
public sealed class BackgroundFadeManager : SingletonComponent<BackgroundFadeManager>
{
    public FadeManagerSettings fadeSettings;

    BackgroundFader fader = null!;

    public void CutHole(IEnumerable<Vector3> positions, float halfSize,
        FadePolygonSettings? fadePolygonSettings = null, bool isNeedTranslatePosition = false, bool isNeedToResetGeometry = false) =>
        CutHole(positions.Select(position => new PolygonPartInitialInfo(Vector2Int.Zero, position)), halfSize,
            fadePolygonSettings, isNeedTranslatePosition, isNeedToResetGeometry);

    public void CutHole(IEnumerable<PolygonPartInitialInfo> positions, float halfSize,
        FadePolygonSettings? fadePolygonSettings = null, bool isNeedTranslatePosition = false, bool isNeedToResetGeometry = false) =>
        fader.CutHole(positions, halfSize, fadePolygonSettings, isNeedTranslatePosition, isNeedToResetGeometry);

    public void FadeIn(Action? callback = null, FadeColorSettings? settings = null) => fader.FadeIn(callback, settings);

    public void FadeOut(bool isRemoveAllObjectsImmune, bool isImmediately, Action? callback = null, FadeColorSettings? settings = null) =>
        fader.FadeOut(isRemoveAllObjectsImmune, isImmediately, callback, settings);

    public void UpdateFadeColorSettings(FadeColorSettings settings) => fader.UpdateFadeColorSettings(settings);

    public void CompleteDynamic() => fader.CompleteDynamic();

    public void ResetGeometry() => fader.ResetGeometry();

    public void DrawChanges(Vector3[] polygonVertices) => fader.DrawChanges(polygonVertices);

    protected override void OnCreated()
    {
        base.OnCreated();
        fader = new BackgroundFader(fadeSettings);
        fader.Launch();
    }

    protected override void OnDestroyed()
    {
        fader.Shutdown();
        base.OnDestroyed();
    }
}
