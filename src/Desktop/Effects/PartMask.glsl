// The background, drawn again in front of the board. It veils everything outside a screen rectangle, the level part being played, and
// covers the whole board as the multiplier rises to 1.
uniform vec4 _Clip; // = 0 0 1 1
uniform vec2 _ShadeLength; // = 0.001 0.001
uniform float _GlobalAlphaMultiplier;

// The other parts shimmer through, so that the player sees that the level goes on. Further up and down they vanish, or they
// would lie over the heroine.
const float Veil = 0.86;

void main()
{
    vec2 point = vec2(screenUv.x, 1.0 - screenUv.y);
    vec2 beyond = max(max(_Clip.xy - point, point - _Clip.zw), 0.0) / max(_ShadeLength, vec2(0.0001));
    float veil = mix(Veil * smoothstep(0.0, 1.0, length(beyond)), 1.0, smoothstep(1.2, 2.6, beyond.y));
    float cover = mix(veil, 1.0, clamp(_GlobalAlphaMultiplier, 0.0, 1.0));
    gl_FragColor = texture2D(picture, texel) * color * cover;
}
