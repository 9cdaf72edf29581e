#pragma outline
uniform float _GrayPhase;
uniform float _HightLightOpen;
uniform vec4 _HighlightColor = vec4(1);
uniform float _HighlightVal;

vec4 shade()
{
    vec4 color = faint(grey(texture(_MainTex, v_uv) * tint(), _GrayPhase));
    float light = clamp(_HighlightVal * _HightLightOpen, 0, 1);
    return vec4(mix(color.rgb, _HighlightColor.rgb * color.a, light), color.a);
}
