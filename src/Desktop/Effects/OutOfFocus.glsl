// Blurs a picture that has a texture of its own in one cheap pass: a ring of samples from its smaller copies.
uniform float _Radius; // = 0.011

const int Samples = 8;
const float Turn = 6.2831853;
const float SmallerBy = 3.4;

// The radius is a fraction of the width of a picture shaped like the screen.
const vec2 Shape = vec2(1.0, 1080.0 / 1920.0);

void main()
{
    vec4 sum = texture2D(picture, texel, SmallerBy);
    for (int i = 0; i < Samples; i++)
    {
        float angle = Turn * float(i) / float(Samples);
        sum += texture2D(picture, texel + vec2(cos(angle), sin(angle)) * _Radius * Shape, SmallerBy);
    }
    gl_FragColor = sum / float(Samples + 1) * color;
}
