// A cover that is rubbed away: it is gone where the mask's alpha is 0.
uniform sampler2D _RendTex;

vec4 shade()
{
    return texture(_MainTex, v_uv) * tint() * texture(_RendTex, v_uv).a;
}
