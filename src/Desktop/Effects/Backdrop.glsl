// Frosted glass: shows a blurred copy of what was drawn beneath, masked by the picture's alpha.
uniform sampler2D backdrop;
uniform float _Size; // = 12
uniform vec4 _AdditiveColor;
uniform vec4 _MultiplyColor; // = 1 1 1 1

void main()
{
    // A small blur fades in over the sharp picture beneath, so that it can grow from nothing.
    float cover = texture2D(picture, texel).a * color.a * clamp(_Size / 3.0, 0.0, 1.0);
    vec3 glass = texture2D(backdrop, screenUv).rgb * _MultiplyColor.rgb + _AdditiveColor.rgb;
    gl_FragColor = vec4(glass * cover, cover);
}
