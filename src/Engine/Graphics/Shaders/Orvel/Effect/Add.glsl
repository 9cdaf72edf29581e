// Additive blending.
vec4 shade()
{
    return vec4(faint(texture(_MainTex, v_uv) * tint()).rgb, 0);
}
