namespace BattleCore.Physics2D;

/// <summary>Kind of a body. It has no effect, because bodies aren't simulated.</summary>
public enum BodyType
{
    Static,
    Dynamic,
}
