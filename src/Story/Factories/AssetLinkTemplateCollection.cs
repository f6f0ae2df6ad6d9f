using Engine;
using Modules.Assets;

namespace Modules.Story;

/// <summary>Templates that are loaded from the resources when they are first asked for.</summary>
public class AssetLinkTemplateCollection<T> : FactoryTemplateCollection<T> where T : class
{
    public Dictionary<string, AssetLinkWrapper> templates = [];

    public List<string> Templates => [.. templates.Keys];

    public override FactoryProduct<T>? GetTemplate(string name) => Resources.Find<FactoryProduct<T>>(templates[name].link!.ResourcePath);

    /// <summary>Links every template of the product type below a folder of the resources, replacing the current ones.</summary>
    public void CollectTemplates(string folder)
    {
        templates.Clear();
        foreach (var path in Resources.PathsIn(folder))
            if (Resources.Find<FactoryProduct<T>>(path) is { } template)
                templates[template.Type] = new AssetLinkWrapper { link = AssetLink.ToResource(path) };
    }
}
