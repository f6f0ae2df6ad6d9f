// The default effect: the texture times the vertex colour.
void main()
{
    gl_FragColor = texture2D(picture, texel) * color;
}
