// Appears in flakes while the power goes from 0 to 1.
uniform float _DissPower = 1;

vec4 shade()
{
    vec4 color = faint(texture(_MainTex, v_uv) * tint());
    float threshold = noise(v_uv2 * 12) * 0.6 + noise(v_uv2 * 31) * 0.4;
    return color * smoothstep(threshold * 0.9, threshold * 0.9 + 0.1, _DissPower);
}
