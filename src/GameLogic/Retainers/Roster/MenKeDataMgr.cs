/*
 * Holds the player's retainers and line-up as the server last pushed them, and answers the
 * questions that pages and red dots ask about them. Init fills the roster with a locked entry for
 * each configured retainer; pushes then update those entries and raise an IMenKe event, on which
 * the windows refresh. Nothing here is changed by a request itself: MenKeNetMgr sends it, and the
 * result arrives as a push. Free stations are recognised by retainer id 0.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The player's retainers and the stations at which they serve.</summary>
public sealed class MenKeDataMgr : DataCenterModule<MenKeDataMgr>
{
    private const int c_maxRecords = 30;

    /// <summary>
    /// Keyed by retainer id. It holds locked retainers too, so presence here does not mean
    /// recruited; check IsActive.
    /// </summary>
    private readonly Dictionary<int, MenKeInfo> m_retainers = [];
    private CSNotifyMenKeStationData m_lineUp = new();

    /// <summary>The latest rare draws of all players, the oldest first.</summary>
    public List<CSMenKeDrawRecordEntry> MenKeRecordList { get; } = [];

    /// <summary>Number of draws within which a purple card or better is certain.</summary>
    public int PurpleEnsureCnt { get; private set; }

    /// <summary>Id of the retainer selected for a station; 0 for none.</summary>
    public int SelectMenKeId { get; set; }

    public int LevelSuitId => m_lineUp.LevelSuitID;

    public int QualitySuitId => m_lineUp.QualitySuitLevel;

    private static IMenKe Event => GameEvent.Get<IMenKe>();

    private IEnumerable<CSStationEntry> Stations => m_lineUp.StationList;

    public override void Init()
    {
        // Must come before the first push, since the handlers update entries that exist and ignore
        // ids without one.
        Reset();
        GameClient.Instance.Listen<CSNotifyMenKeData>(NotifyMenKeData);
        // ListenWithCopy serves the handlers that keep the push or its entries, in m_lineUp and
        // MenKeRecordList. The Listen handlers only read numbers from it.
        GameClient.Instance.ListenWithCopy<CSNotifyMenKeStationData>(NotifyMenKeStationData);
        GameClient.Instance.ListenWithCopy<CSNotifyMenKeDrawRecord>(NotifyMenKeRecordData);
        GameClient.Instance.Listen<CSNotifyMenKeDrawEnsureCnt>(push =>
        {
            PurpleEnsureCnt = push.PurpleEnsureCnt;
            // Shares the records' event, to which the recruiting red dots already listen.
            Event.MenKeRecordChange();
        });
    }

    public override void OnRoleLogout()
    {
        m_lineUp = new();
        PurpleEnsureCnt = 0;
        SelectMenKeId = 0;
        Reset();
    }

    public MenKeInfo? GetMenKeInfo(int menKeId) => m_retainers.GetValueOrDefault(menKeId);

    public List<MenKeInfo> GetAllActiveMenKeList() => [.. m_retainers.Values.Where(static info => info.IsActive)];

    /// <summary>The retainers that the album shows, in its order.</summary>
    /// <param name="type">0 for all classes.</param>
    public List<MenKeInfo> GetAllMenKeListByType(int type) =>
        [.. m_retainers.Values.Where(info => info.IsShow && (type == 0 || info.Config.Type == type)).Order()];

    public List<MenKeInfo> GetAllMenKeListInBattle() => [.. Stations.Select(station => GetMenKeInfo(station.MenKeInfo.MenKeID)).OfType<MenKeInfo>()];

    public List<CSStationEntry> GetStationDataLists() => [.. Stations];

    public CSStationEntry? GetStationDataByStationId(uint stationId) => Stations.FirstOrDefault(station => station.StationID == stationId);

    /// <summary>
    /// Id 0 finds the first station without a retainer, which GetFreeStationId uses.
    /// </summary>
    public CSStationEntry? GetStationDataByMenKeId(int menKeId) => Stations.FirstOrDefault(station => station.MenKeInfo.MenKeID == menKeId);

    /// <summary>Returns the first station without a retainer; 0 if all have one.</summary>
    public int GetFreeStationId() => GetStationDataByMenKeId(0)?.StationID ?? 0;

    public uint CalFightInStation() => m_lineUp.FightVal;

    /// <summary>
    /// Counts stations at or above the level: levels 3, 5 and 7 with a need of 5 give 2.
    /// </summary>
    public int GetStationLevelNum(int needLevel) => Stations.Count(station => station.Level >= needLevel);

    public int CalculateQualitySuitNum(StationQualitySuitConfig cfg) => GetAllMenKeListInBattle().Count(info => info.Config.Quality >= cfg.NeedQuality);

    public bool CheckPicMenuRedNodeByType(int type) => m_retainers.Values.Any(info => (type == 0 || info.Config.Type == type) && info.HasRedDot);

    /// <summary>
    /// Needs both a free station and a recruited retainer who is idle; either alone gives no dot.
    /// </summary>
    public bool CheckBattleRedNode() => GetFreeStationId() != 0 && m_retainers.Values.Any(static info => info is { IsActive: true, IsInBattle: false });

    public bool CheckDevelopmentRedNode() => Stations.Any(static station => station.IsOccupied() && station.GetNextStep().IsAffordable);

    public bool CheckEquipmentRedNode() => Stations.Any(StationSteps.HasAffordableEquipStep);

    public bool CheckEquipPagRed() =>
        CheckBattleRedNode() || CheckDevelopmentRedNode() || CheckEquipmentRedNode() || CheckPicMenuRedNodeByType(0) || BoxDraws.Retainers.HasRedDot;

    /// <summary>
    /// Replaces the MenKeInfo objects, so a reference kept from before no longer receives updates.
    /// Fetch it again by id after a push.
    /// </summary>
    private void Reset()
    {
        m_retainers.Clear();
        foreach (var cfg in MenKeConfigMgr.Instance.GetMenKeBaseConfigs())
            m_retainers[cfg.MenKeID] = new(cfg);
    }

    private void NotifyMenKeData(CSNotifyMenKeData push)
    {
        // A full list starts from a locked roster, so a retainer missing from it ends up locked. A
        // partial one leaves the others as they are.
        if (push.IsAll == 1)
            Reset();

        foreach (var entry in push.MenKeList)
            GetMenKeInfo(entry.MenKeID)?.Update(entry.Level, isInBattle: false);

        Event.UpdateMenKeData();
    }

    private void NotifyMenKeStationData(CSNotifyMenKeStationData push)
    {
        // Stored before the event is raised, because the listeners read the line-up through this
        // class.
        m_lineUp = push;
        foreach (var station in Stations)
            GetMenKeInfo(station.MenKeInfo.MenKeID)?.Update(station.MenKeInfo.Level, isInBattle: true);

        Event.UpdateMenKeStationData();
    }

    private void NotifyMenKeRecordData(CSNotifyMenKeDrawRecord push)
    {
        if (push.IsAll == 1)
            MenKeRecordList.Clear();

        MenKeRecordList.AddRange(push.RecordList);
        // Drops the oldest beyond the limit: 28 held and 5 new make 33, so 3 go. Math.Max keeps
        // the count from going negative, which RemoveRange rejects.
        MenKeRecordList.RemoveRange(0, Math.Max(0, MenKeRecordList.Count - c_maxRecords));
        // All records come with a login, when no window shows them yet.
        if (push.IsAll != 1)
            Event.MenKeRecordChange();
    }
}
