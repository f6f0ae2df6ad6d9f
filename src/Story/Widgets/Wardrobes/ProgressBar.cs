using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Tweens;

namespace Modules.Story;

/// <summary>The wardrobe's bar, which fills with the outfit's price and lights a star for each whole one.</summary>
public class ProgressBar : Component
{
    const float FillSeconds = 0.15f;

    readonly List<WardrobeStar> wardrobeStars = [];

    public Image targetImage = null!;

    /// <summary>The row of the stars, with its pivot at the left end.</summary>
    public RectTransform starsTransfrom = null!;

    public WardrobeStar wardrobeStarTemplate = null!;

    MinMax<int> prices;
    int hundredths;
    Tween? filling;

    /// <summary>Raised when the number of lit stars has changed: the index of the last lit one, or -1.</summary>
    public event Action<int>? OnIndexChange;

    /// <summary>The summed price, which may lie beyond the bar's range.</summary>
    public float FillAmmount => (float)hundredths / WardrobePrice.HundredthsPerStar;

    float SharePerStar => 1f / Math.Max(prices.maxValue, 1);

    public void Initialize(MinMax<int> prices)
    {
        this.prices = prices;
        hundredths = 0;
        filling?.Kill();
        targetImage.FillAmount = 0;
        wardrobeStars.ForEach(star => star.Owner.Destroy());
        wardrobeStars.Clear();
        for (var price = 1; price <= prices.maxValue; price++)
        {
            var star = wardrobeStarTemplate.Instantiate(starsTransfrom.Transform);
            star.Transform.LocalPosition = new Vector3(starsTransfrom.Size.X * SharePerStar * price, 0, 0);
            wardrobeStars.Add(star);
        }
    }

    public void AddFillAmmount(float fillValue)
    {
        hundredths += (int)MathF.Round(fillValue * WardrobePrice.HundredthsPerStar);
        var shown = Math.Clamp(FillAmmount, prices.minValue, prices.maxValue);
        filling?.Kill();
        filling = targetImage.FillTo(shown * SharePerStar, FillSeconds).WhenDone(() => Light((int)shown));
    }

    protected override void OnDestroyed() => filling?.Kill();

    void Light(int count)
    {
        if (count == wardrobeStars.Count(star => star.IsShow))
            return;

        wardrobeStars[..count].ForEach(star => star.Show());
        wardrobeStars[count..].ForEach(star => star.Hide());
        OnIndexChange?.Invoke(count - 1);
    }
}
