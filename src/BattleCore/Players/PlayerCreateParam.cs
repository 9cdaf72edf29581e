namespace BattleCore;

/// <summary>
/// A player's parameters for a battle. The host fills them in; the battle doesn't change them and uses some of them only for the
/// player's appearance.
/// </summary>
public sealed class PlayerCreateParam
{
    public ulong roleId;
    public string roleName = "";
    public int playerLv;
    public int bodyType; // 2: female
    public uint clothID, weaponID, ModelID, equipSuitStar; // ids, but for the star of the set of equipment
    public int playerFightValue, WorldID, Head;
    public byte HeadSex;
    public string HeadURL = "";
    public int HeadFrame;
    public readonly PlayerHorseData horse = new();
    public readonly PlayerWingData wingData = new();
    public readonly ActorAttrData m_baseAttrData = new();
    public int AutoReliveNum; // revivals that need no request
    public int Shield; // damage that it takes instead of the health
    public int NoDeathCount, InvincibleDeathNum; // deaths that two kinds of buffs will still prevent
    public int TotalInvincibleDeathNum; // what InvincibleDeathNum started with
    public int HP; // 0: enters dead
    public FP MP;
    public readonly List<uint> SelectSkillList = []; // ids of RandomSkillLibraryConfig
    public readonly List<LevelBoxSkillData> WorldBossSelectSkillList = [];
    public readonly List<int> EquipBuffList = []; // empty so far: no equipment brings buffs
    public readonly ZhaoShiEntry[] m_zhaoShiList = [new(), new()]; // the two equipped special moves
    public readonly List<PetCreateParam> m_petList = [];
    public readonly List<ZhaoShiEntry> m_allZhaoShiList = []; // all learned special moves
    public readonly List<FaBaoEntry> m_fabaoList = [];
    public readonly List<BianShenEntry> m_allBianShenList = [];
    public readonly List<ShenJiEntry> m_allShenJiList = [];
    public readonly List<MenKeEntry> m_allMenKeList = [];
    public readonly List<uint> m_learnBianShenSkillIdList = []; // learned earlier, by transformations
    public readonly List<int> SkillGroupList = []; // rows of GroupSkillBankConfig: skills unlocked for the random choice
    public readonly GodTreePlayerData GodTreeData = new();
    public int TotalUseZhaoShiNum; // special moves that count towards the next transformation
    public readonly PlayerScreenData ScreenData = new();
    public uint TitleID;
    public readonly List<uint> m_activeFiveElemSkillIdList = []; // ids of RandomSkillLibraryConfig

    public BianShenEntry? GetBianShenEntry(uint bianShenType) => m_allBianShenList.Find(entry => entry.m_bianShenType == bianShenType);

    /// <summary>The transformations that are equipped for this battle.</summary>
    public List<BianShenEntry> GetFightingBianShenData() => m_allBianShenList.FindAll(entry => entry.m_isFighting);

    public ShenJiEntry? GetShenJiEntity(uint shenJiId) => m_allShenJiList.Find(entry => entry.ShenJiID == shenJiId);

    public MenKeEntry? GetMenKeEntity(int menKeId) => m_allMenKeList.Find(entry => entry.m_menKeID == menKeId);
}
