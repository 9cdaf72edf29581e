// A translucent group, where it was drawn.
uniform sampler2D _OverlayTex;

vec4 shade()
{
    return texture(_OverlayTex, gl_FragCoord.xy / u_pixels) * v_color;
}
