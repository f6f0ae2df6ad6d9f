// Brightens or darkens a picture without changing its alpha.
uniform float _AdditiveValue; // = 1

void main()
{
    vec4 result = texture2D(picture, texel) * color;
    gl_FragColor = vec4(min(result.rgb * _AdditiveValue, max(vec3(result.a), result.rgb)), result.a);
}
