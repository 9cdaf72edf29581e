// A cover that is rubbed away: it is gone where the mask's alpha is 0. The cover may be a part of its texture, the mask is always whole.
uniform sampler2D _RendTex;
uniform vec4 _Part = vec4(0, 0, 1, 1);

vec4 shade()
{
    return texture(_MainTex, v_uv) * tint() * texture(_RendTex, (v_uv - _Part.xy) / (_Part.zw - _Part.xy)).a;
}
