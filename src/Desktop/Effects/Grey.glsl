// Desaturates a picture.
uniform float _Greyness; // = 1

void main()
{
    vec4 result = texture2D(picture, texel) * color;
    float brightness = dot(result.rgb, vec3(0.299, 0.587, 0.114));
    gl_FragColor = vec4(mix(result.rgb, vec3(brightness), _Greyness), result.a);
}
