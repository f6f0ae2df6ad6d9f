/*
 * Offers five rows of choices under a figure: outfit, mood, gesture, activity and shot. A choice
 * is stored in a field, or builds a new figure in the case of an outfit, and then the whole view
 * is applied again from the fields. So the choices can be made in any order, and a new figure
 * takes over the current mood and shot.
 */
using System.Numerics;
using Engine;
using Engine.Animation;
using Modules.Story;

namespace Desktop.Gallery;

/// <summary>The cast in a room: every outfit, mood and gesture, silent, talking or walking, from near and far.</summary>
sealed class PeopleScene : Component
{
    const float RowHeight = 112;

    /// <summary>The height of the floor on the screen, and the figure's scale.</summary>
    static readonly OrderedDictionary<string, (float Floor, float Scale)> shots = new()
    {
        ["Waist"] = (-1900, 1.55f),
        ["Whole"] = (-400, 0.7f),
        ["Face"] = (-4330, 3),
    };

    /// <summary>
    /// Null until an outfit has been chosen.
    /// </summary>
    BaseCharacter? figure;
    string shot = "Waist";
    string mood = "Neutral";
    string gesture = "Def";
    string activity = "Silent";

    [GallerySubject("People", "Covers/velvetPromise")]
    internal static void Build()
    {
        var camera = GalleryKit.AddCamera();
        GalleryKit.AddSprite("SpriteObjects/sewingRoom", 0, 0, z: 1);
        var scene = GalleryKit.AddCanvas(camera, "UI").Owner.Add<PeopleScene>();
        scene.Offer(4, Cast.All.SelectMany(person => person.Outfits.Keys.Select(outfit => $"{person.Name} {outfit}")), scene.Dress);
        scene.Offer(3, CharacterPoses.Moods, name => scene.mood = name);
        scene.Offer(2, CharacterPoses.Gestures, name => scene.gesture = name);
        scene.Offer(1, ["Silent", "Talk", "Walk"], name => scene.activity = name);
        scene.Offer(0, shots.Keys, name => scene.shot = name);
    }

    void Offer(int row, IEnumerable<string> names, Action<string> choose)
    {
        // Rows go upwards from -890: row 4 lies at -890 + 4 * 112 = -442.
        var choices = Choices.Add(this, -890 + row * RowHeight);
        // Subscribes before the names are offered, so a choice made during the offer is heard too.
        choices.Chosen += name =>
        {
            choose(name);
            Show();
        };
        choices.Offer(names);
    }

    void Dress(string name)
    {
        // Expects "Name outfit" with one space; a name or outfit that itself contained a space
        // would be cut.
        var words = name.Split(' ');
        var look = Cast.All.First(person => person.Name == words[0]).Look(words[1]);
        // Only one figure stands in the room at a time, so the old one goes first.
        figure?.Owner.Destroy();
        var owner = new SceneObject(words[0]);
        CharacterFigure.AddTo(owner, look.gender);
        figure = owner.Add<BaseCharacter>();
        figure.Dress(look);
    }

    void Show()
    {
        if (figure is null)
            return;

        figure.Transform.LocalPosition = new Vector3(40, shots[shot].Floor, 0);
        figure.Transform.LocalScale = new Vector3(shots[shot].Scale);
        // Walking depends on the mood alone; the gesture counts only when the figure stands,
        // silent or talking.
        var animation = activity == "Walk" ? CharacterPoses.Walk(mood) : CharacterPoses.Idle(mood, gesture, talks: activity == "Talk");
        figure.Get<SkeletonAnimator>().Tracks.Play(0, animation, loops: true).MixDuration = CharacterFigure.MixDuration;
    }
}
