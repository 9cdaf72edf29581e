namespace BattleCore;

/// <summary>A box in the map grid: an actor's body or an obstacle.</summary>
public sealed class LevelMapGrid2dObj
{
    public required ulong Uid { get; init; }

    public required TSVector2 HalfSize { get; init; }

    public required int Layer { get; init; }

    public required int Tag { get; init; }

    /// <summary>Null for obstacles.</summary>
    public required ActorEntity? BindEntity { get; init; }

    public TSVector2 Center { get; internal set; }

    public GridRange Range { get; internal set; }

    public bool IsMatchLayer(int mask) => (mask & (1 << Layer)) != 0;
}
