// A silhouette of bare paper; some of them round a figure make its rim. What is soft, such as its light, has none.
const vec3 Paper = vec3(0.957, 0.925, 0.847);

// Who is washed off the paper loses his rim first.
uniform float _Wash;

vec4 shade()
{
    return vec4(Paper, 1) * smoothstep(0.6, 1, texture(_MainTex, v_uv).a * v_color.a * _Color.a) * 0.45 * max(1 - (_Wash * 4), 0);
}
