// Who is washed off the paper loses his rim first.
uniform float _Wash;

vec4 shade()
{
    return rim(0.45) * max(1 - (_Wash * 4), 0);
}
