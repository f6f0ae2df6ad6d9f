namespace Engine;

/// <summary>A colour gradient from 0 to 1, interpolated linearly between its stops.</summary>
public sealed class Gradient
{
    /// <summary>The colour stops, in order of position.</summary>
    public List<(float Position, Color Color)> colors = [];

    public Gradient() { }

    public Gradient(params ReadOnlySpan<(float Position, Color Color)> colors) => this.colors.AddRange(colors);

    /// <summary>The colour at a position; white if there are no stops.</summary>
    public Color At(float position)
    {
        var index = 0;
        while (index < colors.Count && colors[index].Position <= position)
            index++;
        if (index == colors.Count)
            return index == 0 ? Color.White : colors[^1].Color;
        if (index == 0)
            return colors[0].Color;

        var from = colors[index - 1];
        var to = colors[index];
        return Color.Lerp(from.Color, to.Color, (position - from.Position) / (to.Position - from.Position));
    }
}
