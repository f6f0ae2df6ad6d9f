// The vertex shader of all effects.
attribute vec4 vs_v0;
attribute vec4 vs_v1;
attribute vec4 vs_v2;
attribute vec4 vs_v3;
uniform vec4 vs_uniforms_vec4[4];
uniform vec4 posFixup;
varying vec4 color;
varying vec2 texel;
varying vec3 normal;
varying vec2 screenUv;

void main()
{
    vec4 point = vec4(vs_v0.xyz, 1.0);
    gl_Position = vec4(
        dot(point, vs_uniforms_vec4[0]),
        dot(point, vs_uniforms_vec4[1]),
        dot(point, vs_uniforms_vec4[2]),
        dot(point, vs_uniforms_vec4[3]));
    color = vs_v1;
    texel = vs_v2.xy;
    normal = vs_v3.xyz;
    screenUv = vec2(0.5 + 0.5 * gl_Position.x / gl_Position.w, 0.5 - 0.5 * gl_Position.y / gl_Position.w);

    gl_Position.y *= posFixup.y;
    gl_Position.xy += posFixup.zw * gl_Position.ww;
    gl_Position.z = gl_Position.z * 2.0 - gl_Position.w;
}
