// A board object, brightened or darkened, and lit by a band of light that sweeps over the board or over one sprite. The band crosses
// its rectangle as _ShineLocation goes from 0 to 1; at 0 it is off.
uniform float _AdditiveValue; // = 1
uniform float _ObjectInBoardShine; // = 1
uniform float _IsBoardShine;
uniform float _ShineLocation;
uniform float _ShineWidth; // = 0.1
uniform float _ShinePower; // = 0.5
uniform float _ShineIncline;

// For the board, in screen units from the lower left; for one sprite, in texture coordinates from the upper left.
uniform vec4 _ShineRect; // = 0 0 1 1

// The texture in which that sprite lies, and the one that is being drawn.
uniform float _ShinePictureId;
uniform float pictureId;

// The sprite's normal map, which bends the band, and the sprite's rectangle in its texture. An empty rectangle means no normal map.
uniform sampler2D _NormalMapTex;
uniform vec4 _ObjectRect;

const vec2 Screen = vec2(1080.0, 1920.0);
const float CellSize = 128.0;
const float BendPerSlope = 0.16;
const float SmallestNormalZ = 0.3;

// How far the relief displaces the light, in fractions of the sprite, y downwards.
vec2 bend()
{
    vec2 size = _ObjectRect.zw - _ObjectRect.xy;
    if (size.x <= 0.0)
        return vec2(0.0);

    vec3 facing = texture2D(_NormalMapTex, (texel - _ObjectRect.xy) / size).rgb * 2.0 - 1.0;
    return BendPerSlope * facing.xy / max(facing.z, SmallestNormalZ);
}

float shine()
{
    bool isOnBoard = _IsBoardShine > 0.5;
    bool takesPart = isOnBoard ? _ObjectInBoardShine > 0.5 : pictureId == _ShinePictureId;
    if (_ShineLocation <= 0.0 || !takesPart)
        return 0.0;

    vec2 size = _ShineRect.zw - _ShineRect.xy;
    vec2 point = isOnBoard ? vec2(screenUv.x, 1.0 - screenUv.y) * Screen : texel;
    vec2 part = (point - _ShineRect.xy) / size;
    vec2 displacement = bend();
    if (part != clamp(part, 0.0, 1.0))
        return 0.0;

    part += isOnBoard ? displacement * vec2(CellSize, -CellSize) / size : displacement;
    float reach = _ShineWidth + abs(_ShineIncline) * 0.5;
    float center = mix(-reach, 1.0 + reach, _ShineLocation);
    float distance = abs(part.x + (part.y - 0.5) * _ShineIncline - center);
    return _ShinePower * smoothstep(_ShineWidth, 0.0, distance);
}

void main()
{
    vec4 result = texture2D(picture, texel) * color;
    vec3 bright = min(result.rgb * _AdditiveValue, max(vec3(result.a), result.rgb));

    // A pure colour cannot get any brighter, so what is brightened also pales a little.
    float paleness = clamp(_AdditiveValue - 1.0, 0.0, 0.2);
    gl_FragColor = vec4(mix(bright, vec3(result.a), max(shine(), paleness)), result.a);
}
