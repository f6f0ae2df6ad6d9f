namespace Engine;

/// <summary>Colours along a way from 0 to 1, blended between those that are given.</summary>
public sealed class Gradient
{
    /// <summary>In order of their places.</summary>
    public List<(float Place, Color Color)> colors = [];

    public Gradient() { }

    public Gradient(params ReadOnlySpan<(float Place, Color Color)> colors) => this.colors.AddRange(colors);

    /// <summary>The colour at a place; white if none was given.</summary>
    public Color At(float place)
    {
        var index = 0;
        while (index < colors.Count && colors[index].Place <= place)
            index++;
        if (index == colors.Count)
            return index == 0 ? Color.White : colors[^1].Color;
        if (index == 0)
            return colors[0].Color;

        var from = colors[index - 1];
        var to = colors[index];
        return Color.Lerp(from.Color, to.Color, (place - from.Place) / (to.Place - from.Place));
    }
}
