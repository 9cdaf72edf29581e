// Grey and round pictures. The second texture coordinates run from 0 to 1 across the sprite.
uniform float GRAY_ON;
uniform float _IsCircle;

vec4 shade()
{
    vec4 color = grey(texture(_MainTex, v_uv) * tint(), GRAY_ON);
    float distance = length(v_uv2 - 0.5);
    return color * mix(1, 1 - smoothstep(0.5 - fwidth(distance), 0.5, distance), _IsCircle);
}
