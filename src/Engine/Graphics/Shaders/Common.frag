#version 330 core
// Colours are multiplied by their alpha throughout: textures hold them so, and so does the picture.
in vec4 v_color;
in vec2 v_uv, v_uv2, v_uv3;
in vec3 v_world;
out vec4 o_color;
uniform sampler2D _MainTex;
uniform vec4 _Color = vec4(1);
uniform float u_cutoff;
uniform float u_time;
uniform vec2 u_pixels;

vec4 tint()
{
    return v_color * vec4(_Color.rgb * _Color.a, _Color.a);
}

vec4 grey(vec4 color, float amount)
{
    return vec4(mix(color.rgb, vec3(dot(color.rgb, vec3(0.299, 0.587, 0.114))), amount), color.a);
}

vec4 shade();

void main()
{
    o_color = shade();
    if (o_color.a < u_cutoff)
    {
        discard;
    }
}
#line 1
