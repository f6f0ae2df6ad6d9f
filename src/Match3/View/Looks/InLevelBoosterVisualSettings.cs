using Engine;
using Engine.Drawing;

namespace Modules.Match3;

/// <summary>The look of a tool that the player uses during a level.</summary>
/// <param name="Sprite">The icon on its button.</param>
/// <param name="BoosterAnimation">The template of what is shown over the target cell.</param>
/// <param name="ShakeSettings">The camera shake when it hits, if any.</param>
/// <param name="IdleEffects">The effects that its animation spawns when it hits.</param>
public readonly record struct InLevelBoosterVisualSettings(
    Sprite? Sprite,
    IBoosterAnimation? BoosterAnimation = null,
    ShakeSettings? ShakeSettings = null,
    List<SceneObject>? IdleEffects = null,
    List<SceneObject>? UseEffects = null);
