namespace BattleCore.Physics2D;

public struct Transform(TSVector2 p, Rot q)
{
    public TSVector2 p = p;
    public Rot q = q;
}
