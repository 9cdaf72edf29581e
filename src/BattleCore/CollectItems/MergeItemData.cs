namespace BattleCore;

/// <summary>The item that replaces several merged ones.</summary>
public sealed class MergeItemData
{
    public required uint id { get; init; }

    /// <summary>Sum of the merged items' values.</summary>
    public uint num { get; set; }

    public required TSVector pos { get; init; }

    public required ActorEntity? toAtkActor { get; init; }
}
