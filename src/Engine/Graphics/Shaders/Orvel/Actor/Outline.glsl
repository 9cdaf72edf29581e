// The shape alone, in one colour: drawn around a figure before the figure itself.
uniform vec4 _OutlineColor = vec4(1);

vec4 shade()
{
    return multiplied(_OutlineColor) * texture(_MainTex, v_uv).a * v_color.a * _Color.a;
}
