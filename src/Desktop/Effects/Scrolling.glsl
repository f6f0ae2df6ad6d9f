// Scrolls a picture endlessly. It needs a repeating texture of its own.
uniform vec2 _ScrollVelocity;
uniform float _Time;

void main()
{
    gl_FragColor = texture2D(picture, texel + fract(_ScrollVelocity * _Time)) * color;
}
