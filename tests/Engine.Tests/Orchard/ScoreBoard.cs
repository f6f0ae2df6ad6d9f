using Engine.Platform;

namespace Engine.Tests.Orchard;

/// <summary>Shows the last score and keeps the best.</summary>
sealed class ScoreBoard : Component
{
    static readonly Static<int> last = new(() => 0);

    internal static int Last
    {
        get => last.Value;
        set => last.Value = value;
    }

    protected override void OnStarted()
    {
        var best = Math.Max(Last, Preferences.Current.GetInt("best"));
        Preferences.Current.SetInt("best", best);
        Gardener.Report($"{Last} apples, at best {best}");
    }
}
