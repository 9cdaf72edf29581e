// The shape alone, in one colour and faint: many of them lie over each other behind a figure.
uniform vec4 _OutlineColor = vec4(1);

const float Breath = 0.075;

vec4 shade()
{
    return multiplied(_OutlineColor) * texture(_MainTex, v_uv).a * v_color.a * _Color.a * Breath;
}
