// Characters from distance fields: 0.5 on the outline, more inside. A label draws soft shadows, outlines and faces as
// layers of their own, one over the other, and each corner's normal says how:
//   x  how far beyond the outline the layer reaches, in field values
//   y  how soft its edge is, in field values; 0 is as sharp as the screen
//   z  1 for an outline, which stays open below the face: a fading label doesn't show it through
void main()
{
    float field = texture2D(picture, texel).a;
    float pixel = max(fwidth(field), 0.0001);
    float blur = max(normal.y, pixel);
    float edge = 0.5 - normal.x;
    float cover = smoothstep(edge - blur * 0.5, edge + blur * 0.5, field);
    float face = smoothstep(0.5 + pixel * 0.5, 0.5 + pixel * 1.5, field);
    gl_FragColor = color * cover * (1.0 - normal.z * face);
}
