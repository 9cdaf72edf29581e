#pragma outline
uniform float _GrayPhase;
uniform float _HightLightOpen;
uniform vec4 _HighlightColor = vec4(1);
uniform float _HighlightVal;

// How much of the figure's ink is washed off the paper; at 1 nothing is left.
uniform float _Wash;

// The ink first pales and then goes. All parts go at the same places of the screen, so that none shows through another.
// Thin ink is a grey that draws no eye, neither on paper nor on the ground of a night.
vec4 washed(vec4 color)
{
    const vec3 Thin = vec3(0.55, 0.53, 0.5);
    vec2 place = gl_FragCoord.xy / u_pixels.y;
    float paper = noise(place * 70) * 0.6 + noise(place * 190) * 0.4;
    float left = 1 - smoothstep(paper, paper + 0.35, _Wash * 1.6 - 0.25);
    return vec4(mix(color.rgb, Thin * color.a, min(_Wash * 3, 0.75)), color.a) * left;
}

vec4 shade()
{
    vec4 color = faint(grey(texture(_MainTex, v_uv) * tint(), _GrayPhase));
    float light = clamp(_HighlightVal * _HightLightOpen, 0, 1);

    // A flash lights up what is bright. Hair and the lines of the brush stay dark, or who is hit would look like glass.
    float bright = smoothstep(0.02, 0.5, dot(color.rgb, vec3(0.299, 0.587, 0.114)) / max(color.a, 0.001));
    color.rgb = mix(color.rgb, _HighlightColor.rgb * color.a, light * bright);
    return _Wash > 0 ? washed(color) : color;
}
