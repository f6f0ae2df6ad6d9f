using System.Numerics;
using Engine;
using Engine.Drawing;
using Modules.Logging;
using Modules.Match3.Blueprints;

namespace Modules.Match3;

/// <summary>The visuals library: effect templates, curve sets, blast waves and sorting layers. One asset, shared by all boards.</summary>
public sealed class Visuals : Asset
{
    public const string AssetName = "VisualsLibrary";

    /// <summary>Effects stand this far in front of the position that they are asked for.</summary>
    public const float DefaultVfxShiftZ = -10;

    static readonly Static<Visuals?> instance = new(() => null);

    public Dictionary<HardInitialBoosterType, VisualSettings> hardBoostersVisualSettings = [];
    public Dictionary<InLevelBoosterType, InLevelBoosterVisualSettings> inLevelVisualSettings = [];
    public Dictionary<CurvePlacement, AnimationData> curves = [];
    public Dictionary<FxType, SceneObject> fxs = [];
    public Dictionary<ColoredFxType, Dictionary<ObjectColor, SceneObject>> coloredFxs = [];
    public Dictionary<ObjectType, BlastWaveSettings> boostersWaves = [];
    public Dictionary<BoosterType, BlastWaveSettings> boostersComboWaves = [];
    public Dictionary<InLevelBoosterType, BlastWaveSettings> inGameBoostersWaves = [];
    public bool showMissedVfxWarnings = true;

    /// <summary>The bounce of a landing by the number of cells fallen.</summary>
    public Dictionary<int, CurvePlacement> fallCurveByCombo = [];

    /// <summary>Without one, a cookie makes its whole move at once.</summary>
    public CookieDynamicModuleBase? cookieDynamicModule;

    public PolaroidPhotoVisualSettings? polaroidPhotoVisualSettings;
    public UnderTileObjectVisualSettings undertileVisualSettings = new();
    public List<SortingLayersSettings> sortingLayersSettings = [];

    Dictionary<string, SortingLayersSettings>? sortingLayersData;

    /// <summary>The library, loaded on first use. While the asset is missing, every call retries and throws.</summary>
    public static Visuals Library =>
        instance.Value ??= Resources.Load<Visuals>(AssetName) ?? throw new InvalidOperationException($"There is no {AssetName}.");

    public CookieDynamicModuleBase? CookieDynamicModule => cookieDynamicModule;

    public PolaroidPhotoVisualSettings? PolaroidPhotoVisualSettings => polaroidPhotoVisualSettings;

    public UnderTileObjectVisualSettings UnderTileObjectVisualSettings => undertileVisualSettings;

    /// <summary>The sorting layers by name, rebuilt whenever the list has another length.</summary>
    public IReadOnlyDictionary<string, SortingLayersSettings> SortingLayersData =>
        sortingLayersData?.Count == sortingLayersSettings.Count ? sortingLayersData : sortingLayersData = IndexSortingLayers();

    /// <summary>A new effect in front of a world position, which belongs to the caller; null for a kind without a template.</summary>
    public SceneObject? this[FxType fx, Transform? root, Vector3 position] => Straighten(TemplateOf(fx)?.Instantiate(root, InFrontOf(position)));

    /// <summary>The same for an effect that exists once for each colour.</summary>
    public SceneObject? this[ColoredFxType fx, ObjectColor color, Transform? root, Vector3 position] =>
        Straighten(TemplateOf(fx, color)?.Instantiate(root, InFrontOf(position)));

    /// <summary>The curve set of a motion; without one, a default set or null.</summary>
    public AnimationData? this[CurvePlacement placement, bool useDefault] => useDefault ? Curves(placement) : curves.GetValueOrDefault(placement);

    public InLevelBoosterVisualSettings this[InLevelBoosterType objectType] => inLevelVisualSettings.GetValueOrDefault(objectType);

    public VisualSettings this[HardInitialBoosterType hardInitialBoosterType] =>
        hardBoostersVisualSettings.GetValueOrDefault(hardInitialBoosterType) ?? new VisualSettings();

    /// <summary>A coroutine that loads the library in the background.</summary>
    public static IEnumerator<Wait> PreloadAsync()
    {
        if (instance.Value is not null)
            yield break;

        var load = Resources.LoadInBackground<Visuals>(AssetName);
        while (!load.IsDone)
            yield return Wait.ForFrame;
        instance.Value = load.Asset;
    }

    /// <summary>Shows an effect that nobody needs to hold, move or stop. The board reuses it once it has finished.</summary>
    public void Play(FxType fx, Transform? root, Vector3 position) => Play(TemplateOf(fx), root, position);

    /// <inheritdoc cref="Play(FxType, Transform?, Vector3)"/>
    public void Play(ColoredFxType fx, ObjectColor color, Transform? root, Vector3 position) => Play(TemplateOf(fx, color), root, position);

    /// <summary>The curve set of a motion, or a default one.</summary>
    public AnimationData Curves(CurvePlacement placement) => curves.GetValueOrDefault(placement) ?? new AnimationData();

    public BlastWaveSettings GetWaveSettings(ObjectType type) => boostersWaves.GetValueOrDefault(type);

    public BlastWaveSettings GetWaveSettings(BoosterType type) => boostersComboWaves.GetValueOrDefault(type);

    public BlastWaveSettings GetWaveSettings(InLevelBoosterType type) => inGameBoostersWaves.GetValueOrDefault(type);

    public CurvePlacement GetFallDataByCombo(int combo) => fallCurveByCombo.GetValueOrDefault(combo, CurvePlacement.FallBounce);

    public SortingLayersSettings? GetSortingLayersSettings(string layerName)
    {
        if (SortingLayersData.TryGetValue(layerName, out var settings))
            return settings;
        CustomDebug.LogWarning("can't find layerName: " + layerName);
        return null;
    }

    public int GetSortingLayerId(string layerName) => GetSortingLayersSettings(layerName)?.sortingLayerId ?? 0;

    /// <summary>The layer's rank in the drawing order.</summary>
    public int GetSortingLayerValue(string layerName) => GetSortingLayersSettings(layerName)?.SortingLayerValue ?? 0;

    /// <summary>Puts an entity on the named layer, or without a name on the usual layer of objects or of such protections.</summary>
    /// <param name="protectionOrder">What a protection lies on; null for a board object.</param>
    public void SetSortingLayers(AppliableFor? protectionOrder, string? sortingLayerName, int? sortingOrder, VisualComponent visual)
    {
        var isUsualLayer = string.IsNullOrEmpty(sortingLayerName);
        var layerName = isUsualLayer ? UsualLayerOf(protectionOrder) : sortingLayerName!;
        var isBackAmongObjects = isUsualLayer && protectionOrder == AppliableFor.BoardObjects;

        visual.ChangeSortingLayer(layerName, sortingOrder);
        Sort(visual.BackSprite, isBackAmongObjects ? SortingLayerNames.Objects : layerName, sortingOrder);
        Sort(visual.ShadowSprite, layerName, sortingOrder - 1);
    }

    /// <summary>Moves a renderer, if there is one, to a layer, and to an order if one is given.</summary>
    internal void Sort(Renderer? renderer, string layerName, int? order)
    {
        if (renderer is null)
            return;
        renderer.SortingLayer = GetSortingLayerId(layerName);
        renderer.SortingOrder = order ?? renderer.SortingOrder;
    }

    static string UsualLayerOf(AppliableFor? protectionOrder) => protectionOrder switch
    {
        null => SortingLayerNames.Objects,
        AppliableFor.Cells => SortingLayerNames.Protections,
        AppliableFor.BoardObjects => SortingLayerNames.ObjectProtections,
        _ => SortingLayerNames.Default,
    };

    static void Play(SceneObject? template, Transform? root, Vector3 position)
    {
        if (template is null)
            return;

        var pool = Match3Manager.InstanceIfExist?.Board?.EffectsPool;
        Straighten(pool?.Take(template, root, InFrontOf(position)) ?? template.Instantiate(root, InFrontOf(position)));
    }

    static Vector3 InFrontOf(Vector3 position) => position + new Vector3(0, 0, DefaultVfxShiftZ);

    static SceneObject? Straighten(SceneObject? effect)
    {
        effect?.Transform.LocalScale = Vector3.One;
        effect?.Transform.LocalRotation = Quaternion.Identity;
        return effect;
    }

    SceneObject? TemplateOf(FxType fx)
    {
        if (!fxs.TryGetValue(fx, out var template) && showMissedVfxWarnings)
            Log.Warning($"VFX {fx} doesn't exist!");
        return template;
    }

    SceneObject? TemplateOf(ColoredFxType fx, ObjectColor color)
    {
        var template = coloredFxs.GetValueOrDefault(fx)?.GetValueOrDefault(color);
        if (template is null && showMissedVfxWarnings)
            Log.Warning($"VFX {fx}({color}) doesn't exist!");
        return template;
    }

    Dictionary<string, SortingLayersSettings> IndexSortingLayers()
    {
        var layers = sortingLayersSettings.ToDictionary(layer => layer.sortingLayersName);
        foreach (var name in SortingLayers.Names.Where(name => !layers.ContainsKey(name)))
            CustomDebug.LogError("Visuals doesn't contain layerSettings for: " + name);
        return layers;
    }
}
