using System.Numerics;
using Engine.Drawing;
using Modules.Story;

namespace Screenplay;

/// <summary>What the camera shows in one state.</summary>
sealed record View(Vector2 Center, float Zoom, float Blur, float FieldOfView)
{
    const float EyeHeight = Lens.Floor + 1545;

    /// <summary>Where the eyes are on the screen, from its middle, when the camera is on people.</summary>
    const float EyesOnScreen = 430;

    const float PersonWidth = 490;
    const float MediumZoom = 1.5f;
    const float CloseZoom = 2.2f;
    const float FullShotHeight = -90;
    const float BlurPerZoom = 6;

    /// <summary>How much of the way to the speaker the camera leans in a shot of several people.</summary>
    const float Lean = 0.08f;

    /// <param name="speaker">Who has spoken last, if anybody.</param>
    internal static View Of(Stage stage, Shot shot, string? speaker)
    {
        var places = stage.Actors.Values.Select(actor => actor.X).OfType<float>().Order().ToList();
        var subject = stage.Actors.GetValueOrDefault(shot.Subject ?? speaker ?? "")?.X;
        var (center, zoom) = places.Count == 0 ? (Vector2.Zero, 1) : Frame(shot.Framing, places, subject);
        center = shot.Center ?? center;
        zoom = shot.Zoom ?? zoom;
        if (stage.Props.GetValueOrDefault(Prop.PlaceId) is { } place)
            center = Lens.KeepInside(place, center, zoom, shot.FieldOfView);
        return new View(Vector2.Round(center), zoom, shot.Blur ?? Math.Abs(zoom - 1) * BlurPerZoom, shot.FieldOfView);
    }

    /// <summary>How far right of the screen's middle a point of the stage is seen.</summary>
    internal float OnScreen(float x) => (x - Center.X) * Zoom;

    internal StateCameraData ToRecord() => new()
    {
        position = new Vector3(Center, -MathF.Round(Lens.DistanceFor(Zoom, FieldOfView))),
        fieldOfView = FieldOfView,
        depthOfField = Blur,
    };

    static (Vector2 Center, float Zoom) Frame(Framing framing, List<float> places, float? subject)
    {
        var middle = (places[0] + places[^1]) / 2;
        return (framing, subject ?? (places.Count == 1 ? middle : null)) switch
        {
            (Framing.Wide, _) => (Vector2.Zero, 1),
            (Framing.Full, { } x) => (new Vector2(x, FullShotHeight), Lens.SmallestZoom),
            (Framing.Medium, { } x) => OnEyes(x, MediumZoom),
            (Framing.Close, { } x) => OnEyes(x, CloseZoom),
            _ => OnEyes(
                float.Lerp(middle, subject ?? middle, places.Count == 2 ? Lean : Lean / 3),
                Math.Clamp(Screen.Width / (places[^1] - places[0] + PersonWidth), Lens.SmallestZoom, MediumZoom)),
        };
    }

    static (Vector2 Center, float Zoom) OnEyes(float x, float zoom) => (new Vector2(x, EyeHeight - EyesOnScreen / Math.Max(zoom, 1)), zoom);
}
