// A faint silhouette in one colour; many of them behind a figure make its outline.
uniform vec4 _OutlineColor = vec4(1);
uniform float _Wash;

const float Breath = 0.075;

vec4 shade()
{
    return multiplied(_OutlineColor) * texture(_MainTex, v_uv).a * v_color.a * _Color.a * (1 - _Wash) * Breath;
}
