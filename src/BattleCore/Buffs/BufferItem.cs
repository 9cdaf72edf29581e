namespace BattleCore;

/// <summary>One buff on an actor.</summary>
public sealed record BufferItem(int BuffID, int BuffStackNum);
