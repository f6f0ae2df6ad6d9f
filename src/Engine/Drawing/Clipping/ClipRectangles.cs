/*
 * Chains the active clip rectangles on and above a visual, innermost first. Around caches the
 * start of the chain on the visual and searches again only when the hierarchy version or the local
 * version has changed. Switch keeps that version and the count, so it must run whenever a clip
 * rectangle goes on or off.
 */
namespace Engine.Drawing;

/// <summary>Finds the clip rectangles that apply to a visual.</summary>
static class ClipRectangles
{
    static readonly Static<int> count = new(() => 0);
    static int version;

    internal static void Switch(bool isOn)
    {
        version++;
        count.Value += isOn ? 1 : -1;
    }

    /// <summary>The innermost clip rectangle, which links to the outer ones; null if there is none.</summary>
    internal static ClipRectangle? Around(Visual visual)
    {
        if (count.Value == 0)
            return null;

        var stamp = (Transform.HierarchyVersion, version);
        if (visual.clipStamp != stamp)
        {
            visual.clipStamp = stamp;
            visual.clip = Find(visual.Transform);
        }

        return visual.clip;
    }

    static ClipRectangle? Find(Transform from)
    {
        ClipRectangle? nearest = null;
        ClipRectangle? last = null;
        for (var node = from; node is not null; node = node.Parent)
            foreach (var component in node.Owner.ComponentList)
            {
                if (component is not ClipRectangle { IsActive: true } clip)
                    continue;

                if (last is null)
                    nearest = clip;
                else
                    last.outer = clip;
                last = clip;
                // Ends the chain here until the walk finds another, and drops a link left by an
                // earlier search.
                clip.outer = null;
            }

        return nearest;
    }
}
