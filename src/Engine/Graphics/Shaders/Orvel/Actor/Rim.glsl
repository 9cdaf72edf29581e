uniform float _Strength = 0.45;

// Who is washed off the paper loses his rim first.
uniform float _Wash;

vec4 shade()
{
    return rim(_Strength) * max(1 - (_Wash * 4), 0);
}
