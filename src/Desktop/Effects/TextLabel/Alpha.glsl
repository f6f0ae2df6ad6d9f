// Glyphs of a mesh text label, from distance fields. A vertex normal holds its direction from the centre of its quad (xy) and
// the quad's slot (z). With one of the two switches on, _AlphaColor lets the characters appear one after the other.
uniform float _AlphaColor; // = 1
uniform float _SlotsPerLayer; // = 1
uniform float ALPHASCALEFX;
uniform float ALPHAARISESCALEFX;

const float CharactersUnderWay = 6.0;

// A glyph moves within its quad, so these must stay inside the margin of its field.
const float ScaleOfScaling = 0.3;
const float ScaleOfRising = 0.08;
const float Rise = 0.24;

float progress()
{
    if (ALPHASCALEFX + ALPHAARISESCALEFX < 0.5)
        return _AlphaColor;

    float character = floor(mod(normal.z + 0.5, _SlotsPerLayer));
    return clamp((_AlphaColor * (_SlotsPerLayer + CharactersUnderWay) - character) / CharactersUnderWay, 0.0, 1.0);
}

void main()
{
    float shown = progress();
    float away = (1.0 - shown) * (1.0 - shown);
    float scale = 1.0 + away * (ALPHASCALEFX * ScaleOfScaling + ALPHAARISESCALEFX * ScaleOfRising);
    vec2 source = (normal.xy + vec2(0.0, away * ALPHAARISESCALEFX * Rise)) / scale;
    vec2 texelsPerUnit = vec2(1.0, -1.0) * fwidth(texel) / max(fwidth(normal.xy), 0.000001);

    float field = texture2D(picture, texel + (source - normal.xy) * texelsPerUnit, -1.0).a;
    float edge = max(fwidth(field) * 0.6, 0.0001);
    gl_FragColor = color * shown * smoothstep(0.5 - edge, 0.5 + edge, field);
}
