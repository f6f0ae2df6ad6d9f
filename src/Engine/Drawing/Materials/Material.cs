namespace Engine.Drawing;

/// <summary>
/// An effect (shader) and its parameter values. A value is looked up in the renderer, then the material, then the globals, then the
/// effect's defaults. Materials are shared; <see cref="Copies.Copy"/> makes a private one.
/// </summary>
public sealed class Material : Asset
{
    static readonly Static<MaterialValues> globals = new(() => new MaterialValues());

    [Stored] string effect = "Plain";
    [Stored] MaterialValues values = new();

    public Material() { }

    public Material(string effect) => this.effect = effect;

    /// <summary>The global values, used where neither renderer nor material sets one.</summary>
    public static MaterialValues Globals => globals.Value;

    /// <summary>The name of the effect's file, without extension.</summary>
    public string Effect
    {
        get => effect;
        set => effect = value;
    }

    public MaterialValues Values => values;

    /// <summary>The values that a renderer falls back on for that name: the material's, the global ones or the effect's defaults.</summary>
    internal MaterialValues? HolderOf(string name) =>
        values.Has(name) ? values : Globals.Has(name) ? Globals : Screen.Painter?.DefaultsOf(effect);
}
