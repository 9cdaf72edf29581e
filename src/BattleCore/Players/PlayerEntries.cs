namespace BattleCore;

// Parts of a player's parameters for a battle.

public sealed class PlayerHorseData
{
    public uint HorseID; // 0: no mount
    public byte FashionStar;
}

public sealed class PlayerWingData
{
    public uint WingID;
    public byte FashionStar;
}

public sealed class PlayerScreenData
{
    public int m_screenWidth, m_screenHeight; // pixels
}

public sealed class ZhaoShiEntry
{
    public int m_id, m_level;
    public uint m_skillID;
}

public sealed class FaBaoEntry
{
    public uint FaBaoID, Star, Quality;
    public uint ResonanceID, ResonanceStar; // another treasure, whose effects at this star this one also has; 0: none
}

public sealed class ShenJiEntry
{
    public uint ShenJiID;
    public uint StrongLv; // level; the battle doesn't read it
    public uint StageLv; // star
    public uint RefitID, RefitStarLv; // the refit that it wears; 0: none
}

public sealed class MenKeEntry
{
    public int m_qualitySuitID; // level of the set bonus for the quality of all deployed retainers
    public int m_slotID; // the place where he is deployed
    public int m_menKeID, m_level;
    public int m_slotEquipSuitLevel; // level of the set bonus for the place's equipment
}

public sealed class GodTreePlayerData
{
    public int TeamIndex; // 0: the captain
    public readonly List<LevelBoxSkillData> SkillList = [];
    public readonly List<ShenJiEntry> ShenJiList = [];
}
