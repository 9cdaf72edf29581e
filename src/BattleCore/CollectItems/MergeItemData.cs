namespace BattleCore;

/// <summary>What several items of a kind become when they are merged.</summary>
public sealed class MergeItemData
{
    public required uint id { get; init; }

    /// <summary>The sum of what the items were worth.</summary>
    public uint num { get; set; }

    public required TSVector pos { get; init; }

    public required ActorEntity? toAtkActor { get; init; }
}
