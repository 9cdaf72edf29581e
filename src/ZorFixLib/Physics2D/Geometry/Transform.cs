namespace BattleCore.Physics2D;

/// <summary>Position and rotation of a body.</summary>
public struct Transform(TSVector2 p, Rot q)
{
    public TSVector2 p = p;
    public Rot q = q;
}
