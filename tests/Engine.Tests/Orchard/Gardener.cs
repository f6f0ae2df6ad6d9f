using Engine.Touch;

namespace Engine.Tests.Orchard;

/// <summary>Leads from scene to scene.</summary>
sealed class Gardener : Component
{
    protected override void OnCreated()
    {
        Scenes.WhenLoaded += scene => Report($"{scene.Name} opens");
        Scenes.WhenUnloaded += scene => Report($"{scene.Name} closes");
        StartRoutine(Work());
    }

    static IEnumerator<Wait> Work()
    {
        while (true)
        {
            var gate = Scenes.Load(OrchardScenes.Gate);
            yield return Wait.Until(() => gate.IsDone);
            var isOpen = false;
            gate.Scene!.FindOnRoots<TapGesture>()!.Tapped += _ => isOpen = true;
            yield return Wait.Until(() => isOpen);

            Scenes.Unload(gate.Scene);
            var garden = Scenes.Load(OrchardScenes.Garden);
            yield return Wait.Until(() => garden.IsDone);
            yield return Wait.For(9);
            Scenes.Unload(garden.Scene!);
            var score = Scenes.Load(OrchardScenes.Score);
            yield return Wait.Until(() => score.IsDone);
            yield return Wait.ForReal(2);
            Scenes.Unload(score.Scene!);
        }
    }

    internal static void Report(string news) => Log.Info($"{Time.Now:0.000} {news}");
}
