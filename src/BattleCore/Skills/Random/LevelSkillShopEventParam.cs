namespace BattleCore;

/// <summary>Skills that a player may buy.</summary>
public sealed class LevelSkillShopEventParam
{
    public ulong RoleId;
    public uint GID; // of the offer
    public List<LevelSkillShopParam> SkillList = [];
    public int skillCount;
}

public sealed class LevelSkillShopParam
{
    public int SkillId; // library id
    public bool IsBuy;
    public int Price;
}
