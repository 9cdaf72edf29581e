#pragma outline
uniform float _GrayPhase;
uniform float _HightLightOpen;
uniform vec4 _HighlightColor = vec4(1);
uniform float _HighlightVal;

vec4 shade()
{
    vec4 color = faint(grey(texture(_MainTex, v_uv) * tint(), _GrayPhase));
    float light = clamp(_HighlightVal * _HightLightOpen, 0, 1);

    // A flash lights up what is bright. Hair and the lines of the brush stay dark, or who is hit would look like glass.
    float bright = smoothstep(0.02, 0.5, dot(color.rgb, vec3(0.299, 0.587, 0.114)) / max(color.a, 0.001));
    return vec4(mix(color.rgb, _HighlightColor.rgb * color.a, light * bright), color.a);
}
