// A picture in its colour.
void main()
{
    gl_FragColor = texture2D(picture, texel) * color;
}
