using System.Numerics;
using Content.Pen;
using Engine.Formats;

namespace Content.People;

/// <summary>The bones of a figure. Sources use drawing coordinates, y down; records are measured from the floor, y up.</summary>
sealed class Rig
{
    readonly Dictionary<string, Vector2> positions = [];
    readonly Dictionary<string, int> steps = [];
    Vector2 floor;

    public List<BoneRecord> Bones { get; } = [];

    /// <summary>Reads "bone NAME [PARENT] x,y [steps=N]". The first bone stands on the floor and is the figure's origin.</summary>
    public void Add(Statement statement)
    {
        var name = statement.Argument(0);
        if (Bones.Count == 0)
            floor = statement.Point();
        var parent = Bones.Count == 0 ? null : Known(statement.Argument(1), statement);
        if (!positions.TryAdd(name, ToSkeleton(statement.Point())))
            throw statement.Mistake($"a unique name instead of '{name}'");

        steps[name] = (int)statement.Option("steps", 1f);
        var offset = positions[name] - (parent is null ? Vector2.Zero : positions[parent]);
        foreach (var (bone, _) in StepsOf(name))
            Bones.Add(new BoneRecord { name = bone, parent = parent, x = offset.X, y = offset.Y });
    }

    /// <summary>
    /// A bone, preceded by helper bones that rotate by a fraction of its angle. Blending through them keeps an elbow round, where
    /// blending two bones directly would pinch it.
    /// </summary>
    public IEnumerable<(string Bone, float Share)> StepsOf(string bone) =>
        Enumerable.Range(1, steps[bone]).Select(i => (i == steps[bone] ? bone : $"{bone}.{i}", (float)i / steps[bone]));

    public string Known(string bone, Statement statement) =>
        positions.ContainsKey(bone) ? bone : throw statement.Mistake($"a bone instead of '{bone}'");

    public Vector2 ToSkeleton(Vector2 drawn) => new(drawn.X - floor.X, floor.Y - drawn.Y);
}
