namespace Q9Game;

/// <summary>The hero's pieces that the player has taken out of the salvage selection. Only he puts them back.</summary>
public sealed class SalvageSaveData : BaseClientData, IRoleSaveData
{
    /// <summary>The ids of the pieces, which no later piece gets.</summary>
    [SaveKey] public List<int> SparedPieces = [];
}
