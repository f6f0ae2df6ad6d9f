using System.Globalization;
using Engine;
using Engine.Storage;
using Quenlith;

namespace Desktop.Services;

/// <summary>The local store's products, from content/platform/store.json.</summary>
sealed class StoreCatalogue
{
    const string ResourcePath = "platform/store";

    public string currency = "";
    public string symbol = "";
    public List<Product> products = [];

    internal static StoreCatalogue Load() =>
        Resources.Load<TextAsset>(ResourcePath) is { } file ? StoredText.Read<StoreCatalogue>(file.Text) : new StoreCatalogue();

    internal Product? Find(string fullID) => products.Find(product => ShopManager.PrefixInAppPurchaseID + product.id == fullID);

    internal sealed class Product
    {
        /// <summary>Without the application's prefix.</summary>
        public string id = "";
        public double price = 0;
        public string title = "";
        public string description = "";

        internal string PriceText => price.ToString("F2", CultureInfo.InvariantCulture);
    }
}
