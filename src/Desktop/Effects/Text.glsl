// Characters from distance fields: 0.5 on the outline, more inside. A label draws soft shadows, outlines and faces as
// layers of their own, one over the other, and each vertex normal says how:
//   x  how far beyond the outline the layer reaches, in field values
//   y  how soft its edge is, in field values; 0 is as sharp as the screen
//   z  0 for a whole layer. An outline is open below the face, so that a fading label doesn't show it through: 1 and how far
//      the face reaches

// The layer's coverage of a point, given the width of a pixel in field values.
float covered(vec2 point, float pixel)
{
    float field = texture2D(picture, point, -1.0).a - 0.5;
    float soft = max(normal.y, pixel) * 0.5;
    float face = clamp((field + normal.z - 1.0) / pixel - 0.5, 0.0, 1.0);
    return smoothstep(-soft, soft, field + normal.x) * (1.0 - step(0.5, normal.z) * face);
}

void main()
{
    // Four samples per pixel, since small characters have strokes thinner than a pixel.
    vec2 right = dFdx(texel) * 0.25;
    vec2 down = dFdy(texel) * 0.25;
    float pixel = max(fwidth(texture2D(picture, texel, -1.0).a) * 0.7, 0.0001);
    gl_FragColor = color * 0.25 * (covered(texel + right + down, pixel) + covered(texel + right - down, pixel)
        + covered(texel - right + down, pixel) + covered(texel - right - down, pixel));
}
