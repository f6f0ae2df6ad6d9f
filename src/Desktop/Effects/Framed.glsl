// A picture that is only seen inside a rectangle of the screen, with soft edges.
uniform vec4 _Clip; // = 0 0 1 1
uniform vec2 _ShadeLength; // = 0.001 0.001
uniform float _GlobalAlphaMultiplier; // = 1

void main()
{
    vec2 point = vec2(place.x, 1.0 - place.y);
    vec2 inner = min(point - _Clip.xy, _Clip.zw - point) / max(_ShadeLength, vec2(0.0001));
    float cover = clamp(min(inner.x, inner.y), 0.0, 1.0) * clamp(_GlobalAlphaMultiplier, 0.0, 1.0);
    gl_FragColor = texture2D(picture, texel) * color * cover;
}
