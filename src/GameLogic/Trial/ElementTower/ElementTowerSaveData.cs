namespace Q9Game;

/// <summary>What the element towers remember on this device.</summary>
public sealed class ElementTowerSaveData : BaseClientData
{
    /// <summary>Server seconds when the player last asked not to be asked again for the day.</summary>
    [SaveKey("ElementTowerClickTime")] public int LastClickTime;
}
