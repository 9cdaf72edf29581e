// A band as lightning: one flick of the brush after the other, from side to side, with the bare paper's light inside.
// It is another one every moment. The coordinates are those of strokes.
float chance(float corner, float of)
{
    return random(vec2(corner, floor(u_time * 14) + of));
}

float sideAt(float corner)
{
    return chance(corner, 0) * 1.3 - 0.65;
}

vec4 shade()
{
    float most = max(v_uv2.y, 0.00001), leap = v_uv3.x / most * 1.3, place = v_uv2.x / most;
    float ends = clamp(min(v_uv3.x, v_uv3.y) / most * 0.4, 0, 1), corner = floor(leap), part = fract(leap);
    float fibres = (noise(vec2(leap * 11, place * 9)) - 0.5) * 0.035;
    float off = abs(place - mix(sideAt(corner), sideAt(corner + 1), part) * ends + fibres);
    float flick = (0.7 + 0.9 * chance(corner, 5)) * mix(0.35, 1.25, smoothstep(0, 0.16, part)) * (1 - 0.72 * part);
    float width = mix(0.045, 0.19, ends) * flick + 0.012;
    float pixel = max(length(vec2(dFdx(v_uv2.x), dFdy(v_uv2.x))), 0.00001) / most * 1.5;
    float bolt = 1 - smoothstep(width, width + pixel, off), core = 1 - smoothstep(width * 0.12, width * 0.3 + pixel * 0.5, off);
    float gleam = 0.3 * ends * pow(clamp(1 - off, 0, 1), 3) * (1 - smoothstep(0.7, 1, abs(place)));
    vec4 ink = tint(), light = vec4(1, 0.97, 0.9, 1) * ink.a;
    return faint(mix(mix(mix(ink, light, 0.55) * gleam, ink, bolt), light, core));
}
