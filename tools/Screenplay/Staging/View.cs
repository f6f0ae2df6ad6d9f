using System.Numerics;
using Engine.Drawing;
using Modules.Story;

namespace Screenplay;

/// <summary>What the camera shows in one state.</summary>
sealed record View(Vector2 Center, float Zoom, float Blur, float FieldOfView)
{
    const float EyeHeight = 1545;

    /// <summary>How much lower the eyes of somebody who sits are.</summary>
    const float SeatDrop = 262;

    /// <summary>Where the eyes are on the screen, from its middle, when the camera is on people.</summary>
    const float EyesOnScreen = 460;

    const float PersonWidth = 490;
    const float MediumZoom = 1.5f;
    const float CloseZoom = 2.2f;
    const float FullShotHeight = -90;
    const float BlurPerZoom = 6;

    /// <summary>The fraction of the distance to the speaker that the camera moves in a shot of several people.</summary>
    const float Lean = 0.05f;

    /// <param name="speaker">Who has spoken last, if anybody.</param>
    internal static View Of(Stage stage, Shot shot, string? speaker)
    {
        var people = stage.Actors.Values.Where(actor => actor.X is not null).OrderBy(actor => actor.X).ToList();
        var subject = people.Find(actor => actor.Role.Name == (shot.Subject ?? speaker));
        var (center, zoom) = people.Count == 0 ? (Vector2.Zero, 1) : Frame(shot.Framing, people, subject);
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

    /// <param name="people">Those on the stage, from left to right.</param>
    static (Vector2 Center, float Zoom) Frame(Framing framing, List<Actor> people, Actor? subject)
    {
        var left = people[0].X!.Value;
        var right = people[^1].X!.Value;
        var middle = (left + right) / 2;
        return (framing, subject ?? (people.Count == 1 ? people[0] : null)) switch
        {
            (Framing.Wide, _) => (Vector2.Zero, 1),
            (Framing.Full, { X: { } x }) => (new Vector2(x, FullShotHeight), Lens.SmallestZoom),
            (Framing.Medium, { X: { } x } person) => OnEyes(x, EyesOf(person), MediumZoom),
            (Framing.Close, { X: { } x } person) => OnEyes(x, EyesOf(person), CloseZoom),
            _ => OnEyes(
                float.Lerp(middle, subject?.X ?? middle, people.Count == 2 ? Lean : Lean / 3),
                people.Max(EyesOf),
                Math.Clamp(Screen.Width / (right - left + PersonWidth), Lens.SmallestZoom, MediumZoom)),
        };
    }

    static float EyesOf(Actor actor)
    {
        var height = EyeHeight * actor.Role.Height - (actor.Stance == CharacterPoses.Seated ? SeatDrop : 0);
        return Lens.Floor + actor.Bearing.Raised + height * actor.Bearing.Scale;
    }

    static (Vector2 Center, float Zoom) OnEyes(float x, float eyes, float zoom) => (new Vector2(x, eyes - EyesOnScreen / Math.Max(zoom, 1)), zoom);
}
