// What was drawn behind, out of focus. The copy is small already; a few samples hide its pixels.
uniform sampler2D _PictureTex;

vec4 shade()
{
    vec2 pixel = 1.0 / vec2(textureSize(_PictureTex, 0));
    vec2 place = gl_FragCoord.xy / u_pixels;
    vec4 sum = vec4(0);
    float weights = 0;
    for (int x = -2; x <= 2; x++)
    {
        for (int y = -2; y <= 2; y++)
        {
            float weight = exp(-0.3 * float(x * x + y * y));
            sum += weight * texture(_PictureTex, place + vec2(x, y) * pixel);
            weights += weight;
        }
    }

    return vec4(sum.rgb / weights, 1) * v_color;
}
