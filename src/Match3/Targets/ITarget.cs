using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>Something that can count for a goal: a board object, a layer, a part of a big object, a thing hidden under tiles.</summary>
public interface ITarget
{
    /// <summary>What flies this thing to its goal slot; null for no flight.</summary>
    ITargetCollectible? GetTargetCollectible();

    bool IsTarget(TargetData? baseTargetData);

    /// <summary>Starts the effect of the thing leaving the board.</summary>
    void CreateTargetFlyEffect();

    /// <summary>Draws the thing above the board while it flies.</summary>
    void ChangeSortingLayerToUpper();
}
