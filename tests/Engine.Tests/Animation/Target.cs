/*
 * Gives clips methods and a level to reach by name; Hit and Say report to the static Note, which
 * all instances share, so the listener set last hears them.
 */
namespace Engine.Tests.Animation;

/// <summary>Notes what clips and states report.</summary>
public sealed class Target : Component
{
    public static Action<string>? Note;

    public float Level { get; set; }

    public void Hit() => Note?.Invoke($"hit{Transform.LocalPosition.X:0}");

    public void Say(string text) => Note?.Invoke(text);

    public void Leave() => Owner.Destroy();

    public void Hide() => Owner.SetActive(false);
}
