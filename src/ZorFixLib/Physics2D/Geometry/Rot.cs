namespace BattleCore.Physics2D;

/// <summary>A rotation as the sine and cosine of its angle.</summary>
public struct Rot(FP s, FP c)
{
    public FP s = s;
    public FP c = c;

    /// <summary>The rotation from the x axis to a unit direction.</summary>
    public Rot(in TSVector2 forward)
        : this(forward.y, forward.x)
    {
    }

    public void Set(FP angle) => this = new Rot(FP.Sin(angle), FP.Cos(angle));

    public void Set(in TSVector2 forward) => this = new Rot(forward);
}
