namespace Q9Game;

/// <summary>Which star map the player has looked at last.</summary>
public sealed class StarMapSaveData : BaseClientData
{
    [SaveKey("StarMap_SelectStarMapId")] public int SelectStarMapId;
}
