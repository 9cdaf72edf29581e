namespace Q9Game;

/// <summary>The player's last choices in the element towers, saved on this device.</summary>
public sealed class ElementTowerSaveData : BaseClientData
{
    /// <summary>Server time at which the player last turned off the warning for the rest of the day.</summary>
    [SaveKey("ElementTowerClickTime")] public int LastClickTime;

    [SaveKey("ElementTowerSkillList")] public string SkillText = "";

    /// <summary>Ids of the skills chosen for the last battle.</summary>
    public IEnumerable<uint> SkillList
    {
        get => (SkillText ?? "").Split(',').Select(static piece => uint.TryParse(piece, out var id) ? id : 0).Where(static id => id != 0);
        set => SkillText = string.Join(',', value);
    }
}
