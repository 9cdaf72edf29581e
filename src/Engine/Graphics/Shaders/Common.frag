#version 330 core
// All colours have premultiplied alpha, in textures and in the framebuffer.
in vec4 v_color;
in vec2 v_uv, v_uv2, v_uv3;
in vec3 v_world;
out vec4 o_color;
uniform sampler2D _MainTex;
uniform vec4 _Color = vec4(1);
uniform float _AlphaOpen;
uniform float u_cutoff;
uniform float u_time;
uniform float u_pixelsPerUnit;
uniform vec2 u_pixels;

vec4 multiplied(vec4 color)
{
    return vec4(color.rgb * color.a, color.a);
}

vec4 tint()
{
    return v_color * multiplied(_Color);
}

// Effects of players are drawn faintly when the player has chosen so.
vec4 faint(vec4 color)
{
    return color * (1 - 0.65 * _AlphaOpen);
}

vec4 grey(vec4 color, float amount)
{
    return vec4(mix(color.rgb, vec3(dot(color.rgb, vec3(0.299, 0.587, 0.114))), amount), color.a);
}

float random(vec2 place)
{
    return fract(sin(dot(place, vec2(12.9898, 78.233))) * 43758.5453);
}

float noise(vec2 place)
{
    vec2 cell = floor(place), part = smoothstep(0, 1, fract(place));
    return mix(
        mix(random(cell), random(cell + vec2(1, 0)), part.x),
        mix(random(cell + vec2(0, 1)), random(cell + vec2(1, 1)), part.x), part.y);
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
