vec4 shade()
{
    return faint(texture(_MainTex, v_uv) * tint());
}
