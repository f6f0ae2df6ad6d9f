using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine.Drawing;

/// <summary>Effect parameters by name, such as "_AdditiveValue". Holds only those that were set.</summary>
public sealed class MaterialValues
{
    struct Entry
    {
        internal string name;
        internal Vector4 number;
        internal Texture? texture;
    }

    [Stored] List<Entry> entries = [];

    public bool Has(string name) => IndexOf(name) >= 0;

    /// <summary>The number, or 0 when it was never set.</summary>
    public float GetFloat(string name) => GetVector(name).X;

    public Vector4 GetVector(string name) => IndexOf(name) is >= 0 and var index ? entries[index].number : default;

    public Color GetColor(string name)
    {
        var value = GetVector(name);
        return new Color(value.X, value.Y, value.Z, value.W);
    }

    public Texture? GetTexture(string name) => IndexOf(name) is >= 0 and var index ? entries[index].texture : null;

    public void Set(string name, float value) => Set(name, new Vector4(value, 0, 0, 0));

    public void Set(string name, Vector2 value) => Set(name, new Vector4(value, 0, 0));

    public void Set(string name, Color value) => Set(name, new Vector4(value.r, value.g, value.b, value.a));

    public void Set(string name, Vector4 value) => Set(new Entry { name = name, number = value });

    public void Set(string name, Texture? value) => Set(new Entry { name = name, texture = value });

    /// <summary>Removes a value, so that the look-up falls back to the material, the globals or the default.</summary>
    public void Remove(string name)
    {
        if (IndexOf(name) is >= 0 and var index)
            entries.RemoveAt(index);
    }

    public void Clear() => entries.Clear();

    /// <summary>Whether both hold the same values.</summary>
    internal static bool AreSame(MaterialValues? one, MaterialValues? other) => AreEquivalent(one, other, null);

    /// <summary>Whether both draw the same with a material. A value that equals its fallback counts as not set.</summary>
    internal static bool AreEquivalent(MaterialValues? one, MaterialValues? other, Material? material) =>
        one == other || AreMatched(one, other, material) && AreMatched(other, one, material);

    static bool AreMatched(MaterialValues? values, MaterialValues? others, Material? material)
    {
        if (values is null)
            return true;

        foreach (ref readonly var entry in CollectionsMarshal.AsSpan(values.entries))
        {
            var holder = others?.Has(entry.name) == true ? others : material?.HolderOf(entry.name);
            var index = holder?.IndexOf(entry.name) ?? -1;
            if (index < 0 || holder!.entries[index] is var other && (other.number != entry.number || other.texture != entry.texture))
                return false;
        }

        return true;
    }

    void Set(Entry entry)
    {
        var index = IndexOf(entry.name);
        if (index < 0)
            entries.Add(entry);
        else
            entries[index] = entry;
    }

    int IndexOf(string name)
    {
        for (var i = 0; i < entries.Count; i++)
            if (entries[i].name == name)
                return i;

        return -1;
    }
}
