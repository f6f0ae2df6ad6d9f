/*
 * Keeps the list of switched-on renderers, which each renderer joins or leaves through Switch as
 * its state changes.
 */
namespace Engine.Drawing;

/// <summary>All enabled renderers.</summary>
static class Renderers
{
    static readonly Static<List<Renderer>> all = new(() => []);

    internal static List<Renderer> All => all.Value;

    internal static void Switch(Renderer renderer, bool isOn)
    {
        if (isOn)
            all.Value.Add(renderer);
        else
            all.Value.Remove(renderer);
    }
}
