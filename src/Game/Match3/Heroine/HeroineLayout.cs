using System.Numerics;
using Engine;
using Modules.Story;

namespace Quenlith.Match3;

/// <summary>Builds the heroine's place in the room: on the left, tall enough to look over the largest board.</summary>
static class HeroineLayout
{
    /// <summary>Returns what the win moves.</summary>
    internal static Transform AddTo(SceneObject room)
    {
        var manager = room.AddChild("Heroine").Add<Match3CharacterManager>();

        // Of two with the same order the nearer is in front: the win popup may get hers.
        manager.Transform.LocalPosition = -Vector3.UnitZ;

        var figure = manager.Owner.AddChild("Figure");
        figure.SetActive(false);
        CharacterFigure.AddTo(figure, CharacterGender.Female);
        manager.characterTemplate = figure.Add<Match3Character>();
        manager.characterTemplate.xBoundRelativePosition = 1;
        manager.characterTemplate.yBoundRelativePosition = 0.675f;
        manager.characterTemplate.xRelativePosition = 0.28f;
        manager.characterTemplate.yRelativePosition = 0.19f;
        return manager.Transform;
    }
}
