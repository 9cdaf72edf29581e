// Blurs what was drawn behind: scales up a small copy of it with bicubic filtering. Four bilinear samples replace the
// sixteen pixels around a point.
uniform sampler2D _PictureTex;

vec4 shade()
{
    vec2 size = vec2(textureSize(_PictureTex, 0));
    vec2 place = gl_FragCoord.xy / u_pixels * size - 0.5;
    vec2 part = fract(place), rest = 1 - part;
    vec2 first = rest * rest * rest / 6, last = part * part * part / 6;
    vec2 second = 2.0 / 3.0 - part * part * (2 - part) / 2;
    vec2 low = first + second, high = 1 - low;
    vec2 from = (place - part - 0.5 + second / low) / size, to = (place - part + 1.5 + last / high) / size;
    vec3 lower = mix(texture(_PictureTex, to).rgb, texture(_PictureTex, vec2(from.x, to.y)).rgb, low.x);
    vec3 upper = mix(texture(_PictureTex, vec2(to.x, from.y)).rgb, texture(_PictureTex, from).rgb, low.x);
    return vec4(mix(lower, upper, low.y), 1) * v_color;
}
