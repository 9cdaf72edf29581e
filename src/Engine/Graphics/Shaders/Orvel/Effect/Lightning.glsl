// A band as lightning: it leaps from side to side, white inside, and is another one every moment. The coordinates are those of strokes.
float sideAt(float corner)
{
    return random(vec2(corner, floor(u_time * 14))) * 1.3 - 0.65;
}

vec4 shade()
{
    float most = max(v_uv2.y, 0.00001), leap = v_uv3.x / most * 1.3, place = v_uv2.x / most;
    float ends = clamp(min(v_uv3.x, v_uv3.y) / most * 0.4, 0, 1);
    float off = abs(place - mix(sideAt(floor(leap)), sideAt(floor(leap) + 1), fract(leap)) * ends);
    float width = mix(0.05, 0.16, ends) * (0.7 + 0.6 * noise(vec2(leap, 3)));
    float pixel = max(length(vec2(dFdx(v_uv2.x), dFdy(v_uv2.x))), 0.00001) / most * 1.5;
    float bolt = 1 - smoothstep(width, width + pixel, off), core = 1 - smoothstep(width * 0.4, width * 0.4 + pixel, off);
    float gleam = 0.4 * ends * pow(clamp(1 - off, 0, 1), 2) * (1 - smoothstep(0.7, 1, abs(place)));
    vec4 color = tint();
    return faint(mix(color * max(bolt, gleam), vec4(color.a), core));
}
