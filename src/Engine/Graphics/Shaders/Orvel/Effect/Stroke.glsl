// Draws a band as a stroke of the brush: its sides waver a little, its ends are round, and it dries towards its end.
// The second texture coordinates are the distance from the centre line and half the width there; the third are the distances from both ends.

// How much of the ink is gone at the end of the stroke, from 0 to 1.
uniform float _Dry = 0.8;

vec4 shade()
{
    float halfWidth = max(v_uv2.y, 0.00001);
    float part = v_uv3.x / max(v_uv3.x + v_uv3.y, 0.00001);
    float pixel = max(length(vec2(dFdx(v_uv2.x), dFdy(v_uv2.x))), 0.00001);

    // 0 at the ends of the band, 1 from a short distance on.
    float fromEnds = clamp(min(v_uv3.x, v_uv3.y) / halfWidth * 0.5, 0, 1);
    float waver = 0.45 * noise(vec2(v_uv3.x * 2.5, v_uv2.x < 0 ? 3 : 8));
    float fromEdge = halfWidth * (sqrt(fromEnds * (2 - fromEnds)) - waver) - abs(v_uv2.x);

    // Strokes of a few pixels don't dry, because single hairs of the brush can't be seen in them.
    float hairs = noise(vec2(part * 4, v_uv2.x / halfWidth * 5 + 20));
    float ink = 1 - _Dry * smoothstep(0, 0.3, hairs - 0.85 + part) * smoothstep(3, 9, halfWidth / pixel);
    return faint(texture(_MainTex, v_uv) * tint()) * ink * clamp(fromEdge / pixel * 0.7, 0, 1);
}
