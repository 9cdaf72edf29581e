namespace Q9Game;

/// <summary>The hero's pieces that the player has taken out of the salvage selection. Only he puts them back.</summary>
public sealed class SalvageSaveData : BaseClientData, IRoleSaveData
{
    /// <summary>Server ids of the pieces. The server never gives an id to another piece.</summary>
    [SaveKey] public List<int> SparedPieces = [];
}
