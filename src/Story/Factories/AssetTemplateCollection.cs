namespace Modules.Story;

/// <summary>Templates that the collection holds itself. Not used by the game.</summary>
public class AssetTemplateCollection<T> : FactoryTemplateCollection<T> where T : class
{
    public Dictionary<string, FactoryProduct<T>> templates = [];

    public List<FactoryProduct<T>> Templates => [.. templates.Values];

    public override FactoryProduct<T> GetTemplate(string name) => templates[name];

    public void AddProductTemplate(FactoryProduct<T> product) => templates[product.Type] = product;
}
