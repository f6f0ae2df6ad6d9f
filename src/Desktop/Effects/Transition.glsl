// A cover that opens and closes in a pattern. Each progress runs from 0, open, to 1, covered; one moves, the others stay 1.
uniform float _FadeProgress; // = 1
uniform float _RadialProgress; // = 1
uniform vec2 _LinearProgress; // = 1 1
uniform float _FocusProgress; // = 1
uniform float _Direction; // = 1
uniform vec2 _Center; // = 0.5 0.5
uniform float _Gradient; // = 0.02

// The coverage of a point at a fraction of the wipe, with a soft edge running ahead of the progress.
float covered(float way, float progress)
{
    return clamp((progress * (1.0 + _Gradient) - way) / max(_Gradient, 0.0001), 0.0, 1.0);
}

void main()
{
    vec2 point = vec2(texel.x, 1.0 - texel.y);
    vec2 size = 1.0 / max(vec2(length(dFdx(texel)), length(dFdy(texel))), vec2(0.000001));
    vec2 arm = (point - _Center) * size / size.y;
    vec2 corner = max(_Center, 1.0 - _Center) * size / size.y;

    float turn = fract(atan(arm.x * _Direction, arm.y) / 6.2831853);
    vec2 way = _Direction > 0.0 ? point : 1.0 - point;
    float cover = _FadeProgress
        * covered(turn, _RadialProgress)
        * covered(way.x, _LinearProgress.x)
        * covered(1.0 - way.y, _LinearProgress.y)
        * covered(1.0 - length(arm) / length(corner), _FocusProgress);
    gl_FragColor = texture2D(picture, texel) * color * cover;
}
