using System.Numerics;
using Engine;
using Engine.Interface;

namespace Quenlith.Match3.Fading;

/// <summary>Covers the overlay, except its touch holes, with invisible elements, and reports a press on any of them.</summary>
public sealed class FadeTouchCatcher(RectTransform fadeRectTransform)
{
    readonly List<FadeTouchCatchElement> fadeTouchCatchActiveElements = [];
    readonly Queue<FadeTouchCatchElement> fadeTouchCatchDisactiveElements = [];
    FadeCatcherBuilder? fadeCatcherBuilder;

    public event Action? OnTouched;

    FadeCatcherBuilder Zones => fadeCatcherBuilder ??= new FadeCatcherBuilder(new Rect(fadeRectTransform.Min, fadeRectTransform.Max));

    public void AddHoles(IEnumerable<Vector3> positions, float halfSize)
    {
        foreach (var position in positions)
            Zones.AddHole(Rect.Around(position.AsVector2(), new Vector2(2 * halfSize)));
    }

    public void AddHole(IEnumerable<PolygonPartInitialInfo> positions, float halfSize) => AddHoles(positions.Select(part => part.position), halfSize);

    /// <param name="polygon">A rectangle, clockwise from the lower left.</param>
    public void AddHole(IReadOnlyList<Vector3> polygon) => Zones.AddHole(new Rect(polygon[0].AsVector2(), polygon[2].AsVector2()));

    public void StartCatch()
    {
        ReleaseElements();
        if (!fadeRectTransform.IsAlive())
            return;

        foreach (var zone in Zones.FetchZones())
        {
            var element = fadeTouchCatchDisactiveElements.TryDequeue(out var idle) ? idle : CreateFadeTouchElement();
            fadeTouchCatchActiveElements.Add(element);
            element.ActivAtPosition(zone.Center, zone.Size);
        }
    }

    /// <summary>Stops catching touches and clears the holes.</summary>
    public void StopCatch()
    {
        fadeCatcherBuilder = null;
        ReleaseElements();
    }

    void ReleaseElements()
    {
        foreach (var element in fadeTouchCatchActiveElements)
        {
            element.Disactive();
            fadeTouchCatchDisactiveElements.Enqueue(element);
        }

        fadeTouchCatchActiveElements.Clear();
    }

    FadeTouchCatchElement CreateFadeTouchElement()
    {
        var element = fadeRectTransform.Owner.AddChild("TouchCatcher").Add<FadeTouchCatchElement>();
        element.OnTouched += () => OnTouched?.Invoke();
        return element;
    }
}
