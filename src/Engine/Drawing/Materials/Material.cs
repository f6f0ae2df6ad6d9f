namespace Engine.Drawing;

/// <summary>
/// How something is drawn: an effect and values for it. A value is taken from the renderer that has set it, else from its
/// material, else from the global ones, else the effect's own default holds.
/// Materials are shared; <see cref="Copies.Copy"/> makes one of your own.
/// </summary>
public sealed class Material : Asset
{
    static readonly Static<MaterialValues> globals = new(() => new MaterialValues());

    [Stored] string effect = "Plain";
    [Stored] MaterialValues values = new();

    public Material() { }

    public Material(string effect) => this.effect = effect;

    /// <summary>Values for every effect that doesn't get its own.</summary>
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
