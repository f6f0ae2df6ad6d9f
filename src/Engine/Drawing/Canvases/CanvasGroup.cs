namespace Engine.Drawing;

/// <summary>Fades everything below it in a canvas together, and opens or closes it to touches.</summary>
[Single]
public sealed class CanvasGroup : Component
{
    /// <summary>The next group further up.</summary>
    internal CanvasGroup? outer;

    /// <summary>Multiplies the alpha of all graphics on and below the object.</summary>
    [field: Stored]
    public float Alpha { get; set; } = 1;

    /// <summary>Graphics on and below the object catch touches.</summary>
    [field: Stored]
    public bool BlocksTouches { get; set; } = true;

    /// <summary>Buttons and other controls on and below the object answer.</summary>
    [field: Stored]
    public bool IsInteractable { get; set; } = true;

    /// <summary>What it and all groups around it leave of a graphic's alpha.</summary>
    internal float EffectiveAlpha => (Enabled ? Alpha : 1) * (outer?.EffectiveAlpha ?? 1);

    internal bool EffectiveBlocksTouches => (BlocksTouches || !Enabled) && (outer?.EffectiveBlocksTouches ?? true);

    private protected override void OnSwitched() => Canvases.Change();
}
