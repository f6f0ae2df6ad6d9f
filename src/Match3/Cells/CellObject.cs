using System.Numerics;
using Engine;

namespace Modules.Match3;

/// <summary>One edge between two cells, or at the rim of the board: a slot for a wall, a teleport or an artifact exit.</summary>
public sealed class CellObject(int id)
{
    public int Id => id;

    /// <summary>What stands on the edge; null from the moment that it is destroyed.</summary>
    public BorderObject? BorderObject
    {
        get => field.IsMarked() ? field = null : field;
        set;
    }

    public Teleport? Teleport => BorderObject as Teleport;

    public Wall? Wall => BorderObject as Wall;

    public ArtifactExit? ArtifactExit => BorderObject as ArtifactExit;

    public void Clear()
    {
        BorderObject?.Owner.Destroy();
        BorderObject = null;
    }

    /// <summary>The slot's object if it is a T already; otherwise a new one from the template, placed in the world, which replaces it.</summary>
    public T CreateBorderObject<T>(TemplateKind type, Transform parent, Vector3 position, Quaternion rotation) where T : BorderObject
    {
        if (BorderObject is T present)
            return present;

        Clear();
        var created = Settings.Match3.Instantiate<T>(type, parent)
            ?? throw new InvalidOperationException($"Cannot create a {typeof(T).Name}: the match-3 settings have no {type} template.");
        created.Transform.Position = position;
        created.Transform.Rotation = rotation;
        created.Transform.LocalScale = Vector3.One;
        BorderObject = created;
        return created;
    }
}
