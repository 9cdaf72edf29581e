// For a character that the player doesn't know yet: a dark silhouette with a light moving across.
uniform float Cucoloris_ON;

vec4 shade()
{
    vec4 color = texture(_MainTex, v_uv) * tint();
    vec2 light = 0.5 + 0.35 * vec2(sin(u_time * 0.7), cos(u_time * 0.5));
    float lit = smoothstep(0.5, 0.0, length(v_uv2 - light));
    vec4 hidden = vec4(grey(color, 0.8).rgb * mix(0.08, 0.45, lit), color.a);
    return mix(color, hidden, Cucoloris_ON);
}
