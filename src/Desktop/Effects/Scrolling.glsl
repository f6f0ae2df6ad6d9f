// A picture that runs through its place for ever. It needs a texture of its own that repeats.
uniform vec2 _ScrollVelocity;
uniform float _Time;

void main()
{
    gl_FragColor = texture2D(picture, texel + fract(_ScrollVelocity * _Time)) * color;
}
