// Draws a band as a flash of lightning: strokes of the brush from side to side, with a light core. It changes 14 times a second.
// The texture coordinates are those of the shader Stroke.

// A random number from 0 to 1 for a corner of the flash. The seed tells several numbers of one corner apart.
float randomAt(float corner, float seed)
{
    return random(vec2(corner, floor(u_time * 14) + seed));
}

// Where a corner is across the band, whose sides are at -1 and 1.
float sideOf(float corner)
{
    return randomAt(corner, 0) * 1.3 - 0.65;
}

vec4 shade()
{
    float halfWidth = max(v_uv2.y, 0.00001);
    float across = v_uv2.x / halfWidth;

    // The corners are where this is a whole number.
    float along = v_uv3.x / halfWidth * 1.3;
    float corner = floor(along);
    float part = fract(along);

    // 0 at the ends of the band, 1 from a short distance on.
    float fromEnds = clamp(min(v_uv3.x, v_uv3.y) / halfWidth * 0.4, 0, 1);

    float fibres = (noise(vec2(along * 11, across * 9)) - 0.5) * 0.035;
    float fromLine = abs(across - mix(sideOf(corner), sideOf(corner + 1), part) * fromEnds + fibres);

    // From each corner a stroke swells quickly, and then thins out.
    float pressure = (0.7 + 0.9 * randomAt(corner, 5)) * mix(0.35, 1.25, smoothstep(0, 0.16, part)) * (1 - 0.72 * part);
    float width = mix(0.045, 0.19, fromEnds) * pressure + 0.012;
    float pixel = max(length(vec2(dFdx(v_uv2.x), dFdy(v_uv2.x))), 0.00001) / halfWidth * 1.5;
    float stroke = 1 - smoothstep(width, width + pixel, fromLine);
    float core = 1 - smoothstep(width * 0.12, width * 0.3 + pixel * 0.5, fromLine);
    float glow = 0.3 * fromEnds * pow(clamp(1 - fromLine, 0, 1), 3) * (1 - smoothstep(0.7, 1, abs(across)));

    vec4 ink = tint();
    vec4 light = vec4(1, 0.97, 0.9, 1) * ink.a;
    return faint(mix(mix(mix(ink, light, 0.55) * glow, ink, stroke), light, core));
}
