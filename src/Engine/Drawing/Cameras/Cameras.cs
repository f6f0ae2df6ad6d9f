namespace Engine.Drawing;

/// <summary>All enabled cameras.</summary>
public static class Cameras
{
    static readonly Static<List<Camera>> all = new(() => []);

    /// <summary>In the order in which they draw.</summary>
    public static IReadOnlyList<Camera> All
    {
        get
        {
            all.Value.Sort(static (a, b) => a.order != b.order ? a.order.CompareTo(b.order) : a.Id.CompareTo(b.Id));
            return all.Value;
        }
    }

    /// <summary>Whether any of them draws what is on a render layer.</summary>
    public static bool See(int layer)
    {
        foreach (var camera in all.Value)
            if (camera.Sees(layer))
                return true;

        return false;
    }

    internal static void Switch(Camera camera, bool isOn)
    {
        if (isOn)
            all.Value.Add(camera);
        else
            all.Value.Remove(camera);
    }
}
