#version 330 core
// All colours have premultiplied alpha, in textures and in the framebuffer.
in vec4 v_color;
in vec2 v_uv, v_uv2, v_uv3;
out vec4 o_color;
uniform sampler2D _MainTex;
uniform vec4 _Color = vec4(1);

// 1 for effects that the player has chosen to see faintly.
uniform float _AlphaOpen;

// Pixels with a lower alpha are left out.
uniform float u_cutoff;

// Game time in seconds.
uniform float u_time;

// Pixels of the window per unit of a canvas.
uniform float u_pixelsPerUnit;

// Width and height of the target in pixels.
uniform vec2 u_pixels;

// Premultiplies the alpha.
vec4 multiplied(vec4 color)
{
    return vec4(color.rgb * color.a, color.a);
}

vec4 tint()
{
    return v_color * multiplied(_Color);
}

vec4 faint(vec4 color)
{
    return color * (1 - 0.65 * _AlphaOpen);
}

vec4 grey(vec4 color, float amount)
{
    return vec4(mix(color.rgb, vec3(dot(color.rgb, vec3(0.299, 0.587, 0.114))), amount), color.a);
}

// A number from 0 to 1 that looks random and is always the same for a place.
float random(vec2 place)
{
    return fract(sin(dot(place, vec2(12.9898, 78.233))) * 43758.5453);
}

// A smooth pattern of random numbers, one for each whole place.
float noise(vec2 place)
{
    vec2 cell = floor(place), part = smoothstep(0, 1, fract(place));
    return mix(
        mix(random(cell), random(cell + vec2(1, 0)), part.x),
        mix(random(cell + vec2(0, 1)), random(cell + vec2(1, 1)), part.x), part.y);
}

// Each shader file defines this function, which returns the colour of a pixel.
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
