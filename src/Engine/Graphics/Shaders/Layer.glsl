// The picture of a translucent group, where it was drawn.
uniform sampler2D _LayerTex;

vec4 shade()
{
    return texture(_LayerTex, gl_FragCoord.xy / u_pixels) * v_color;
}
