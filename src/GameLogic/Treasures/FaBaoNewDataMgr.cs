using net;
using ResDef;

namespace Q9Game;

/// <summary>The player's magic treasures, as sent by the server. In its records <c>Quality</c> is the level of a treasure.</summary>
public sealed partial class FaBaoNewDataMgr : BaseLogicSys<FaBaoNewDataMgr>
{
    private const int c_maxRecords = 30;

    private readonly List<CSFaBaoNewEntry> m_faBaoNewList = [];
    private readonly List<CSFaBaoNewBattleEntry> m_faBaoNewBattleList = [];

    /// <summary>Newly activated treasures whose window is still to be shown.</summary>
    private readonly Queue<uint> m_activeFaBaoIds = [];

    public List<CSFaBaoNewSuitEntry> FaBaoNewSuitList { get; } = [];

    /// <summary>The latest rewards of the hunt, the oldest first.</summary>
    public List<CSFaBaoNewRecordEntry> FaBaoNewRecordList { get; } = [];

    /// <summary>Treasures that the arrows of <see cref="FaBaoNewDevelopUI"/> switch between. Set them before opening that window.</summary>
    public List<uint> FaBaoNewDevelopUiList { get; set; } = [];

    /// <summary>The selected filter of the fragments that can be exchanged.</summary>
    public FaBaoNewSuiPianType SuiPianType { get; set; }

    /// <summary>Treasure that is selected for a battle slot; 0 for none.</summary>
    public uint SelectBattleFaBaoId { get; set; }

    public uint FaBaoFightVal { get; private set; }

    public uint SuitFightVal { get; private set; }

    /// <summary>Number of hunts within which a whole treasure is certain.</summary>
    public int XunBaoEnsureCount { get; private set; }

    private static FaBaoNewConfigMgr Configs => FaBaoNewConfigMgr.Instance;

    private static IFaBaoNewUI Events => GameEvent.Get<IFaBaoNewUI>();

    public void UpdateFaBaoData(CSNotifyFaBaoNewData push)
    {
        var isAll = push.IsAll == 1;
        if (isAll)
        {
            m_faBaoNewList.Clear();
            FaBaoNewSuitList.Clear();
        }

        var waiting = m_activeFaBaoIds.Count;
        foreach (var entry in CopyRecords(push.FaBaoList))
        {
            if (!isAll && entry.IsActive == 1 && !IsActive(entry.FaBaoID))
                m_activeFaBaoIds.Enqueue(entry.FaBaoID);

            AddOrReplace(m_faBaoNewList, entry, held => held.FaBaoID == entry.FaBaoID);
        }

        foreach (var suit in CopyRecords(push.SuitList))
            AddOrReplace(FaBaoNewSuitList, suit, held => held.SuitID == suit.SuitID);

        m_faBaoNewBattleList.Clear();
        m_faBaoNewBattleList.AddRange(CopyRecords(push.BattleList));
        FaBaoFightVal = push.FaBaoFightVal;
        SuitFightVal = push.SuitFightVal;
        if (m_activeFaBaoIds.Count > waiting)
            ShowNextActivated();

        // All treasures come with a login, when no window shows them yet.
        if (!isAll)
            Events.FaBaoDataChange();
    }

    public void UpdateFaBaoRecord(CSNotifyFaBaoNewRecord push)
    {
        if (push.IsAll == 1)
            FaBaoNewRecordList.Clear();

        FaBaoNewRecordList.AddRange(CopyRecords(push.RecordList));
        FaBaoNewRecordList.RemoveRange(0, Math.Max(0, FaBaoNewRecordList.Count - c_maxRecords));
        // All records come with a login, when no window shows them yet.
        if (push.IsAll != 1)
            Events.FaBaoRecordChange();
    }

    public void UpdateXunBaoEnsureCount(CSNotifyFaBaoNewEnsureCnt push)
    {
        XunBaoEnsureCount = push.PurpleEnsureCnt;
        Events.FaBaoXunBaoEnsureCountChange();
    }

    /// <summary>Opens the window of the next newly activated treasure, if there is one.</summary>
    public void ShowNextActivated()
    {
        if (m_activeFaBaoIds.TryDequeue(out var id))
            Events.ShowFaBaoNewActiveUI(id);
    }

    public override void OnRoleLogout()
    {
        m_faBaoNewList.Clear();
        m_faBaoNewBattleList.Clear();
        m_activeFaBaoIds.Clear();
        FaBaoNewSuitList.Clear();
        FaBaoNewRecordList.Clear();
        FaBaoFightVal = 0;
        SuitFightVal = 0;
        SelectBattleFaBaoId = 0;
        XunBaoEnsureCount = 0;
        SuiPianType = FaBaoNewSuiPianType.All;
    }

    public CSFaBaoNewEntry? GetFaBaoNewData(uint faBaoId) => m_faBaoNewList.Find(entry => entry.FaBaoID == faBaoId);

    /// <summary>The player's data of a treasure, or an empty record if he has neither the treasure nor fragments.</summary>
    public CSFaBaoNewEntry GetEntryOrBlank(uint faBaoId) => GetFaBaoNewData(faBaoId) ?? new() { FaBaoID = faBaoId };

    public bool IsActive(uint faBaoId) => GetFaBaoNewData(faBaoId) is { IsActive: not 0 };

    /// <summary>Star level of the treasure, or the first one if it isn't active.</summary>
    public uint GetShownStar(uint faBaoId) => GetFaBaoNewData(faBaoId) is { IsActive: not 0 } entry ? entry.Star : Configs.InitStar;

    public bool IsStarMax(uint faBaoId) => GetFaBaoNewData(faBaoId)?.Star >= Configs.GetMaxStar(faBaoId);

    public bool IsLevelMax(uint faBaoId) => GetFaBaoNewData(faBaoId)?.Quality >= Configs.GetMaxLevel(faBaoId);

    public bool HasGongMing(uint faBaoId) => GetFaBaoNewData(faBaoId) is { ResonanceID: not 0 };

    /// <summary>The treasures whose resonance is with this one.</summary>
    public List<uint> GetGongMingFaBaoList(uint faBaoId) =>
        [.. m_faBaoNewList.Where(entry => entry.ResonanceID == faBaoId).Select(static entry => entry.FaBaoID)];

    /// <summary>Effect that a resonance with this treasure has, at the player's star level; null if there is none.</summary>
    public string? GetActiveGongMingDescribe(uint resonanceId) => Configs.GetEffectDesc(resonanceId, GetShownStar(resonanceId));

    public int GetActiveFaBaoCount() => m_faBaoNewList.Count(static entry => entry.IsActive == 1);

    /// <summary>Sum of the attributes of all active treasures, without the percentage of their star levels.</summary>
    public ActorAttrImpactMgr GetActiveFaBaoAttrList()
    {
        var sum = new ActorAttrImpactMgr("FaBaoAttr");
        var active = m_faBaoNewList.Where(static entry => entry.IsActive == 1);
        var impacts = active.SelectMany(static entry => Configs.GetFaBaoUpgradeConfig(entry.FaBaoID, entry.Quality)?.FaBaoAttr ?? []);
        foreach (var impact in impacts.Where(static impact => impact.AddType != 0))
            sum.AddAttrImpact(impact);

        return sum;
    }

    /// <summary>The active treasures: first those in battle, then by quality, star level and level.</summary>
    public List<CSFaBaoNewEntry> GetMyFaBao(FaBaoNewFilterType filter)
    {
        return [.. ThenSortByRank(m_faBaoNewList.Where(IsShown).OrderByDescending(entry => IsBattle(entry.FaBaoID)))];

        bool IsShown(CSFaBaoNewEntry entry) =>
            entry.IsActive != 0 && FaBaoNewConfigMgr.MatchesFilter(Configs.GetFaBaoBaseConfig(entry.FaBaoID), filter);
    }

    /// <summary>All treasures: those that can be activated now, and the others (inactive ones by their number of fragments, then active ones).</summary>
    public (List<CSFaBaoNewEntry> Ready, List<CSFaBaoNewEntry> Other) GetFaBaoSuiPianData(FaBaoNewFilterType filter)
    {
        var all = Configs.GetShownConfigs(filter).Select(cfg => GetEntryOrBlank(cfg.FaBaoID)).ToLookup(entry => CanActive(entry.FaBaoID));
        var collected = all[false]
            .Where(static entry => entry.IsActive == 0)
            .OrderByDescending(static entry => entry.ChipCnt)
            .ThenBy(static entry => entry.FaBaoID);
        // They all have the same order here: the sort by rank needs an ordered list to refine.
        var active = ThenSortByRank(all[false].Where(static entry => entry.IsActive != 0).OrderBy(static entry => entry.IsActive));
        return (SortByColour(all[true]), [.. collected, .. active]);
    }

    /// <summary>Treasures at the highest star level that still have fragments.</summary>
    public List<CSFaBaoNewEntry> GetFaBaoNewChangeList() => SortByColour(m_faBaoNewList.Where(entry => entry.ChipCnt != 0 && IsStarMax(entry.FaBaoID)));

    public List<CSFaBaoNewEntry> GetSuiPianListByType(FaBaoNewSuiPianType type)
    {
        var colour = (int)ColorQuality.COLOR_ZI + (type - FaBaoNewSuiPianType.Purple);
        return GetFaBaoNewChangeList().FindAll(entry => type == FaBaoNewSuiPianType.All || GetColour(entry) == colour);
    }

    public uint GetCurFaBaoSuitStar(uint suitId) => FaBaoNewSuitList.Find(suit => suit.SuitID == suitId)?.Star ?? 0u;

    public FaBaoNewSuitConfig? GetCurFaBaoSuitConfig(uint suitId) => Configs.GetSuitConfig(suitId, Math.Max(GetCurFaBaoSuitStar(suitId), 1));

    public bool CheckHasSuit(uint faBaoId) =>
        Configs.GetFaBaoBaseConfig(faBaoId) is { } cfg && Configs.GetShownMembers(GetCurFaBaoSuitConfig(cfg.SuitID)).Count > 0;

    private static uint GetColour(CSFaBaoNewEntry entry) => Configs.GetFaBaoBaseConfig(entry.FaBaoID)?.Quality ?? 0;

    private static List<CSFaBaoNewEntry> SortByColour(IEnumerable<CSFaBaoNewEntry> entries) =>
        [.. entries.OrderByDescending(GetColour).ThenBy(static entry => entry.FaBaoID)];

    private static IEnumerable<CSFaBaoNewEntry> ThenSortByRank(IOrderedEnumerable<CSFaBaoNewEntry> entries) =>
        entries.ThenByDescending(static entry => (GetColour(entry), entry.Star, entry.Quality)).ThenBy(static entry => entry.FaBaoID);

    private static IEnumerable<T> CopyRecords<T>(List<T> records) where T : class, ProtoBase.BProtoBaseStruct, new() =>
        records.Select(static record => ProtoUtil.Copy(record)!);

    private static void AddOrReplace<T>(List<T> list, T entry, Predicate<T> isSame)
    {
        if (list.FindIndex(isSame) is >= 0 and var index)
            list[index] = entry;
        else
            list.Add(entry);
    }
}
