// A sprite of the map that shows only where its mask sprite covers it. Both give their lower left corner and size.
uniform vec4 _SpriteUVAndWH = vec4(0, 0, 1, 1);
uniform vec4 _MaskUVAndWH = vec4(0, 0, 1, 1);
uniform sampler2D _MaskTex;

vec4 shade()
{
    vec2 place = (v_uv - _SpriteUVAndWH.xy) / _SpriteUVAndWH.zw;
    return texture(_MainTex, v_uv) * tint() * texture(_MaskTex, _MaskUVAndWH.xy + place * _MaskUVAndWH.zw).a;
}
