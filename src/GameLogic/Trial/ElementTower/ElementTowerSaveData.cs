namespace Q9Game;

/// <summary>What the element towers remember on this device.</summary>
public sealed class ElementTowerSaveData : BaseClientData
{
    /// <summary>Server seconds when the player last asked not to be asked again for the day.</summary>
    [SaveKey("ElementTowerClickTime")] public int LastClickTime;

    [SaveKey("ElementTowerSkillList")] public string SkillText = "";

    /// <summary>Those of the last battle.</summary>
    public IEnumerable<uint> SkillList
    {
        get => (SkillText ?? "").Split(',').Select(static piece => uint.TryParse(piece, out var id) ? id : 0).Where(static id => id != 0);
        set => SkillText = string.Join(',', value);
    }
}
