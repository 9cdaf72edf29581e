// A band as a stroke of the brush: its sides waver a little, round where it begins and ends, and dry towards its end.
// The second texture coordinates are the distance from the centre line and half the width there; the third are the distances from both ends.
uniform float _Dry = 0.8;

vec4 shade()
{
    float most = max(v_uv2.y, 0.00001), part = v_uv3.x / max(v_uv3.x + v_uv3.y, 0.00001);
    float pixel = max(length(vec2(dFdx(v_uv2.x), dFdy(v_uv2.x))), 0.00001);
    float nib = clamp(min(v_uv3.x, v_uv3.y) / most * 0.5, 0, 1);
    float waver = 0.45 * noise(vec2(v_uv3.x * 2.5, v_uv2.x < 0 ? 3 : 8));
    float inside = most * (sqrt(nib * (2 - nib)) - waver) - abs(v_uv2.x);
    float hairs = noise(vec2(part * 4, v_uv2.x / most * 5 + 20));
    float ink = 1 - _Dry * smoothstep(0, 0.3, hairs - 0.85 + part) * smoothstep(3, 9, most / pixel);
    return faint(texture(_MainTex, v_uv) * tint()) * ink * clamp(inside / pixel * 0.7, 0, 1);
}
