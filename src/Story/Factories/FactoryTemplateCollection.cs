using Engine;

namespace Modules.Story;

/// <summary>The templates that a factory creates its products from, by name.</summary>
public abstract class FactoryTemplateCollection<T> : Asset where T : class
{
    /// <summary>The collection that is registered under the full name of its type, or null.</summary>
    public static TCollection? GetInstance<TCollection>() where TCollection : FactoryTemplateCollection<T> =>
        Resources.Find<TCollection>(typeof(TCollection).FullName!);

    public virtual FactoryProduct<T>? GetTemplate(string name) => null;
}
