vec4 shade()
{
    return texture(_MainTex, v_uv) * tint();
}
