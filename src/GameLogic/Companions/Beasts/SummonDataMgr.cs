using net;
using ResDef;

namespace Q9Game;

/// <summary>Tabs in the window of the summons.</summary>
public enum EnumSummonUITabType
{
    TYPE_BASE_INFO = 1,
    TYPE_WAKE_UP,
    TYPE_SKILL,
    TYPE_FAIRT_FURNACE,
}

/// <summary>Stores the player's spirit beasts (summons), the fight slots and the furnace.</summary>
public sealed class SummonDataMgr : Singleton<SummonDataMgr>
{
    private readonly Dictionary<uint, CSSummonEntry> m_entries = [];

    /// <summary>Fight value of all summons together.</summary>
    public int FightVal { get; private set; }

    /// <summary>Ids of the summons by fight slot; 0 for an empty one.</summary>
    public List<uint> SummonFightList { get; private set; } = [];

    public CSNotifySummonStoveData SummonStoveData { get; private set; } = new();

    /// <summary>All summons, owned or not, in the order of the table.</summary>
    public List<SummonInfo> All => Cfg.GetSummonBaseConfigList().ConvertAll(cfg => new SummonInfo(cfg, m_entries.GetValueOrDefault(cfg.SummonID)));

    public SummonStoveConfig? Stove => Cfg.GetSummonStoveConfig(SummonStoveData.Level);

    public SummonStoveConfig? NextStove => Cfg.GetSummonStoveConfig(SummonStoveData.Level + 1);

    private static SummonCfgMgr Cfg => SummonCfgMgr.Instance;

    private static ISummonUI UI => GameEvent.Get<ISummonUI>();

    public static bool IsOpen(SummonFightConfig slot) => DataCenterSys.Instance.m_curPlayerData?.Level >= slot.PlayerLevel;

    public void Clear()
    {
        m_entries.Clear();
        FightVal = 0;
        SummonFightList = [];
        SummonStoveData = new();
    }

    /// <param name="data">A copy of the received record, as parts of it are kept.</param>
    public void UpdateSummonData(CSNotifySummonData data)
    {
        FightVal = data.FightVal;
        if (data.IsAll != 0)
            m_entries.Clear();

        foreach (var entry in data.SummonList)
            m_entries[entry.SummonID] = entry;

        UI.SummonDataChange();
    }

    public void UpdateSummonFightData(CSNotifySummonFightData data)
    {
        SummonFightList = [.. data.FightList];
        UI.UpdateSummonFightData();
        UI.SummonDataChange();
    }

    /// <inheritdoc cref="UpdateSummonData"/>
    public void UpdateSummonStoveData(CSNotifySummonStoveData data)
    {
        SummonStoveData = data;
        UI.UpdateSummonStoveData();
    }

    public SummonInfo? GetSummon(uint summonId) => Cfg.GetSummonBaseConfig(summonId) is { } cfg ? new(cfg, m_entries.GetValueOrDefault(summonId)) : null;

    public bool CheckSummonCanFight(SummonInfo summon) =>
        summon.IsActive && !SummonFightList.Contains(summon.ID) && SummonFightList.Count(static id => id != 0) < Cfg.FightSlots.Count(IsOpen);

    public bool CheckPageRedPoint(EnumSummonUITabType tab, SummonInfo summon) => tab switch
    {
        EnumSummonUITabType.TYPE_BASE_INFO => summon.CanGrow || CheckSummonCanFight(summon),
        EnumSummonUITabType.TYPE_WAKE_UP => summon.IsActive && summon.Forms.Exists(summon.CanRaiseForm),
        EnumSummonUITabType.TYPE_SKILL => summon.SkillTypes.Exists(summon.CanRaiseSkill),
        _ => false,
    };

    public bool CheckSummonRed(SummonInfo summon) => Array.Exists(Enum.GetValues<EnumSummonUITabType>(), tab => CheckPageRedPoint(tab, summon));

    public bool CheckEntryRed() => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_SUMMON) && All.Exists(CheckSummonRed);
}
