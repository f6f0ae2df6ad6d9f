// A separable Gaussian blur: run it once horizontally and once vertically.
uniform vec2 pictureSize;
uniform float _Blur; // = 8
uniform vec2 _BlurDirection; // = 1 0

const int Reach = 12;

void main()
{
    vec2 stride = _BlurDirection * _Blur * 2.5 / float(Reach) / pictureSize;
    vec4 sum = texture2D(picture, texel);
    float totalWeight = 1.0;
    for (int i = 1; i <= Reach; i++)
    {
        float distance = float(i) * 2.5 / float(Reach);
        float weight = exp(-0.5 * distance * distance);
        sum += weight * (texture2D(picture, texel + stride * float(i)) + texture2D(picture, texel - stride * float(i)));
        totalWeight += 2.0 * weight;
    }
    gl_FragColor = sum / totalWeight * color;
}
