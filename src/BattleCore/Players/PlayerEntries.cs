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
    public uint FaBaoID, Star, Quality, ResonanceID, ResonanceStar;
}

public sealed class ShenJiEntry
{
    public uint ShenJiID, StrongLv, StageLv, RefitID, RefitStarLv;
}

public sealed class MenKeEntry
{
    public int m_qualitySuitID, m_slotID, m_menKeID, m_level, m_slotEquipSuitLevel;
}

public sealed class GodTreePlayerData
{
    public int TeamIndex; // 0: the captain
    public readonly List<LevelBoxSkillData> SkillList = [];
    public readonly List<ShenJiEntry> ShenJiList = [];
}
