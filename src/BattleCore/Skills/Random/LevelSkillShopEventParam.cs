namespace BattleCore;

/// <summary>Skills that a player can buy.</summary>
public sealed class LevelSkillShopEventParam
{
    public ulong RoleId;
    public uint GID; // id of the offer
    public List<LevelSkillShopParam> SkillList = [];
    public int skillCount;
}

public sealed class LevelSkillShopParam
{
    public int SkillId; // ID of RandomSkillLibraryConfig
    public bool IsBuy;
    public int Price; // nothing reads it: the shop window calculates its prices itself
}
