// Multiplies colours by alpha, once, when a texture is taken in.
void main()
{
    vec4 result = texture2D(picture, texel);
    gl_FragColor = vec4(result.rgb * result.a, result.a);
}
