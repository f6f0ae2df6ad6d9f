namespace Engine.Drawing;

/// <summary>Finds the clip rectangles that hold for something drawn.</summary>
static class ClipRectangles
{
    static readonly Static<int> count = new(() => 0);
    static int version;

    internal static void Switch(bool isOn)
    {
        version++;
        count.Value += isOn ? 1 : -1;
    }

    /// <summary>The nearest one, from which the others follow.</summary>
    internal static ClipRectangle? Around(Visual visual)
    {
        if (count.Value == 0)
            return null;

        var now = (Transform.HierarchyVersion, version);
        if (visual.clipStamp != now)
        {
            visual.clipStamp = now;
            visual.clip = Find(visual.Transform);
        }

        return visual.clip;
    }

    static ClipRectangle? Find(Transform from)
    {
        ClipRectangle? nearest = null;
        ClipRectangle? last = null;
        for (var place = from; place is not null; place = place.Parent)
            foreach (var component in place.Owner.ComponentList)
            {
                if (component is not ClipRectangle { IsActive: true } clip)
                    continue;

                if (last is null)
                    nearest = clip;
                else
                    last.outer = clip;
                last = clip;
                clip.outer = null;
            }

        return nearest;
    }
}
