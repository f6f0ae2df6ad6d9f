// A thing on the board: made brighter or darker, and lit by a band of light that sweeps over the board or over one kind of
// sprite. The band runs along its rectangle as its place goes from 0 to 1; at 0 there is none.
uniform float _AdditiveValue; // = 1
uniform float _ObjectInBoardShine; // = 1
uniform float _IsBoardShine;
uniform float _ShineLocation;
uniform float _ShineWidth; // = 0.1
uniform float _ShinePower; // = 0.5
uniform float _ShineIncline;

// In units of the screen from its lower left, or of one kind's sprite in fractions of the texture from its upper left.
uniform vec4 _ShineRect; // = 0 0 1 1

const vec2 Screen = vec2(1080.0, 1920.0);

float shine()
{
    bool isOnBoard = _IsBoardShine > 0.5;
    vec2 point = isOnBoard ? vec2(place.x, 1.0 - place.y) * Screen : texel;
    vec2 part = (point - _ShineRect.xy) / (_ShineRect.zw - _ShineRect.xy);
    if (_ShineLocation <= 0.0 || isOnBoard && _ObjectInBoardShine < 0.5 || part != clamp(part, 0.0, 1.0))
        return 0.0;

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
