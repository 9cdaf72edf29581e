// The glyph's quad was widened for the outline; the second and third texture coordinates are the corners of the glyph's
// own place in the atlas, beyond which its neighbours begin.
uniform vec4 _OutlineColor = vec4(0, 0, 0, 1);
uniform float _OutlineWidth = 1;

float cover(vec2 uv)
{
    vec2 inside = step(v_uv2, uv) * step(uv, v_uv3);
    return texture(_MainTex, uv).a * inside.x * inside.y;
}

vec4 shade()
{
    vec2 reach = _OutlineWidth * u_pixelsPerUnit / vec2(textureSize(_MainTex, 0));
    float around = 0;
    for (int i = 0; i < 16; i++)
    {
        float angle = float(i) * 0.392699;
        around = max(around, cover(v_uv + reach * vec2(cos(angle), sin(angle))));
    }

    vec4 text = tint() * cover(v_uv);
    return text + multiplied(_OutlineColor) * around * v_color.a * (1 - text.a);
}
