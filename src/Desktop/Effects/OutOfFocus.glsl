// A cheap one-pass blur from a ring of mip-level samples. The picture needs a texture of its own.
uniform float _Radius; // = 0.011

const int Samples = 8;
const float Turn = 6.2831853;
const float MipBias = 3.4;

// The radius is a fraction of the width of a picture shaped like the screen.
const vec2 Shape = vec2(1.0, 1080.0 / 1920.0);

void main()
{
    vec4 sum = texture2D(picture, texel, MipBias);
    for (int i = 0; i < Samples; i++)
    {
        float angle = Turn * float(i) / float(Samples);
        sum += texture2D(picture, texel + vec2(cos(angle), sin(angle)) * _Radius * Shape, MipBias);
    }
    gl_FragColor = sum / float(Samples + 1) * color;
}
