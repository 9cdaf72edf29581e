namespace Q9Game;

/// <summary>Saves which star map was shown last, for all heroes together.</summary>
public sealed class StarMapSaveData : BaseClientData
{
    [SaveKey("StarMap_SelectStarMapId")] public int SelectStarMapId;
}
