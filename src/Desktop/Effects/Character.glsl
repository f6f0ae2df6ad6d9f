// A person. Each part names its colour zone in normal.x (see ColorZone) and the page that it is cut from in normal.y.
// Skin and lips are drawn in one tone, the "substruction", which is divided out and replaced; hair, lashes and eye shadow are
// drawn in greys. The contact sheets of the content tool run everything above the pages, too.
uniform vec4 _SkinColor; // = 1 1 1 1
uniform vec4 _SkinSubstruction; // = 1 1 1 1
uniform vec4 _SkinSpecularColor;
uniform float _SkinSpecularValue;
uniform float _SkinSpecularPower; // = 1
uniform vec4 _SkinShadowColor;
uniform float _SkinShadowValue;
uniform float _SkinShadowPower; // = 1
uniform float _SkinShadowHighValue; // = 1
uniform float _SkinShadowLowValue;

uniform vec4 _HeadSkinColor; // = 1 1 1 1
uniform vec4 _HeadSkinSubstruction; // = 1 1 1 1
uniform vec4 _HeadSkinSpecularColor;
uniform float _HeadSkinSpecularValue;
uniform float _HeadSkinSpecularPower; // = 1
uniform vec4 _HeadSkinShadowColor;
uniform float _HeadSkinShadowValue;
uniform float _HeadSkinShadowPower; // = 1
uniform float _HeadSkinShadowHighValue; // = 1
uniform float _HeadSkinShadowLowValue;

uniform vec4 _LipsSkinColor; // = 1 1 1 1
uniform vec4 _LipsSkinSubstruction; // = 1 1 1 1
uniform vec4 _LipsSkinSpecularColor;
uniform float _LipsSkinSpecularValue;
uniform float _LipsSkinSpecularPower; // = 1
uniform vec4 _LipsSkinShadowColor;
uniform float _LipsSkinShadowValue;
uniform float _LipsSkinShadowPower; // = 1
uniform float _LipsSkinShadowHighValue; // = 1
uniform float _LipsSkinShadowLowValue;

uniform vec4 _HairLightColor; // = 1 1 1 1
uniform vec4 _HairDarkColor;
uniform vec4 _HairMiddleColor; // = 0.5 0.5 0.5 1
uniform float _HairLowInterpolationValue;
uniform float _HairHighInterpolationValue; // = 1
uniform float _HairMiddleValue; // = 0.5

uniform vec4 _HairRootLightColor; // = 1 1 1 1
uniform vec4 _HairRootDarkColor;
uniform vec4 _HairRootMiddleColor; // = 0.5 0.5 0.5 1
uniform float _HairRootLowInterpolationValue;
uniform float _HairRootHighInterpolationValue; // = 1
uniform float _HairRootMiddleValue; // = 0.5
uniform float _HairToRootLowInterpolationValue;
uniform float _HairToRootHighInterpolationValue;

uniform vec4 _LashesColor;
uniform float _LashesHighValue; // = 1
uniform float _LashesLowValue;
uniform vec4 _LipsColor;
uniform float _LipsHighValue; // = 1
uniform float _LipsLowValue;
uniform vec4 _ShadesColor;
uniform float _ShadesHighValue; // = 1
uniform float _ShadesLowValue;

float brightness(vec3 drawn)
{
    return dot(drawn, vec3(0.3, 0.59, 0.11));
}

// From 0 at low to 1 at high.
float share(float low, float high, float value)
{
    return clamp((value - low) / max(high - low, 0.0001), 0.0, 1.0);
}

// Gloss holds strength and exponent of the highlight; shadow its strength, exponent, low and high brightness.
vec3 skin(vec3 drawn, vec3 tone, vec3 drawnTone, vec3 glossColor, vec2 gloss, vec3 shadowColor, vec4 shadow)
{
    vec3 relative = drawn / max(drawnTone, 0.01);
    float level = brightness(drawnTone);
    float light = share(level, 1.0, brightness(drawn));
    float dark = 1.0 - share(shadow.z, shadow.w, brightness(relative));
    vec3 shaded = mix(tone * relative, shadowColor, shadow.x * pow(dark + 0.0001, shadow.y));
    return min(mix(shaded, glossColor, gloss.x * pow(light + 0.0001, gloss.y)), 1.0);
}

// The stops are the greys that become the dark, the middle and the light colour.
vec3 ramp(float grey, vec3 dark, vec3 middle, vec3 light, vec3 stops)
{
    return mix(mix(dark, middle, share(stops.x, stops.y, grey)), light, share(stops.y, stops.z, grey));
}

// Greys up to low become the tint, as far as its alpha says; towards high the drawing keeps its own colour.
vec3 tint(vec3 drawn, vec4 dye, float low, float high)
{
    return mix(drawn, dye.rgb, dye.a * (1.0 - share(low, high, brightness(drawn))));
}

vec3 hair(float grey)
{
    vec3 lengths = ramp(grey, _HairDarkColor.rgb, _HairMiddleColor.rgb, _HairLightColor.rgb,
        vec3(_HairLowInterpolationValue, _HairMiddleValue, _HairHighInterpolationValue));
    vec3 roots = ramp(grey, _HairRootDarkColor.rgb, _HairRootMiddleColor.rgb, _HairRootLightColor.rgb,
        vec3(_HairRootLowInterpolationValue, _HairRootMiddleValue, _HairRootHighInterpolationValue));
    return mix(roots, lengths, share(_HairToRootLowInterpolationValue, _HairToRootHighInterpolationValue, grey));
}

vec3 recolor(vec3 drawn, float zone)
{
    if (zone < 0.5)
        return drawn;
    if (zone < 1.5)
        return skin(drawn, _SkinColor.rgb, _SkinSubstruction.rgb, _SkinSpecularColor.rgb, vec2(_SkinSpecularValue, _SkinSpecularPower),
            _SkinShadowColor.rgb, vec4(_SkinShadowValue, _SkinShadowPower, _SkinShadowLowValue, _SkinShadowHighValue));
    if (zone < 2.5)
        return skin(drawn, _HeadSkinColor.rgb, _HeadSkinSubstruction.rgb,
            _HeadSkinSpecularColor.rgb, vec2(_HeadSkinSpecularValue, _HeadSkinSpecularPower), _HeadSkinShadowColor.rgb,
            vec4(_HeadSkinShadowValue, _HeadSkinShadowPower, _HeadSkinShadowLowValue, _HeadSkinShadowHighValue));
    if (zone < 3.5)
        return skin(drawn, mix(_LipsSkinColor.rgb, _LipsColor.rgb, _LipsColor.a * (1.0 - share(_LipsLowValue, _LipsHighValue, brightness(drawn)))),
            _LipsSkinSubstruction.rgb, _LipsSkinSpecularColor.rgb, vec2(_LipsSkinSpecularValue, _LipsSkinSpecularPower),
            _LipsSkinShadowColor.rgb, vec4(_LipsSkinShadowValue, _LipsSkinShadowPower, _LipsSkinShadowLowValue, _LipsSkinShadowHighValue));
    if (zone < 4.5)
        return hair(drawn.g);
    if (zone < 5.5)
        return ramp(drawn.g, _HairRootDarkColor.rgb, _HairRootMiddleColor.rgb, _HairRootLightColor.rgb,
            vec3(_HairRootLowInterpolationValue, _HairRootMiddleValue, _HairRootHighInterpolationValue));
    if (zone < 6.5)
        return tint(drawn, _LashesColor, _LashesLowValue, _LashesHighValue);
    return tint(drawn, _ShadesColor, _ShadesLowValue, _ShadesHighValue);
}

// The pages.
uniform sampler2D page1;
uniform sampler2D page2;
uniform sampler2D page3;
uniform sampler2D page4;
uniform sampler2D page5;

vec4 look(float page)
{
    if (page < 0.5)
        return texture2D(picture, texel);
    if (page < 1.5)
        return texture2D(page1, texel);
    if (page < 2.5)
        return texture2D(page2, texel);
    if (page < 3.5)
        return texture2D(page3, texel);
    if (page < 4.5)
        return texture2D(page4, texel);
    return texture2D(page5, texel);
}

void main()
{
    vec4 drawn = look(normal.y);
    gl_FragColor = vec4(recolor(drawn.rgb / max(drawn.a, 0.001), normal.x) * drawn.a, drawn.a) * color;
}
