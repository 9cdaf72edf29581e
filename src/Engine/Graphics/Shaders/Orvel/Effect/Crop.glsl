// A ring that closes clockwise from the top while the fraction goes from 0 to 1.
uniform float _CropAngle = 1;

vec4 shade()
{
    vec2 place = v_uv2 - 0.5;
    float part = fract(atan(place.x, place.y) / 6.2831853);
    return faint(texture(_MainTex, v_uv) * tint()) * step(part, _CropAngle) * step(0.0001, _CropAngle);
}
