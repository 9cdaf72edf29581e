namespace BattleCore.Physics2D;

/// <summary>Has no effect, because bodies aren't simulated.</summary>
public enum BodyType
{
    Static,
    Dynamic,
}
