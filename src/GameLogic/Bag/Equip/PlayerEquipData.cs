namespace Q9Game;

/// <summary>What a player has in the bag.</summary>
public sealed class PlayerEquipData
{
    /// <summary>Pieces by item.</summary>
    public readonly Dictionary<uint, uint> m_itemNums = [];

    public uint GetItemNum(uint itemId) => m_itemNums.GetValueOrDefault(itemId);
}
