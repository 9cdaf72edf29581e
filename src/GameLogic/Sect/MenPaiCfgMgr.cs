/*
 * Holds the sects' tables and answers lookups in them. A table is indexed either by a unique key,
 * for single rows, or by a shared one such as the sect, for lists of rows. A single row that
 * doesn't exist comes back as null, and a missing group as an empty list by way of GetRows, so
 * callers choose their own fallback. The task lists also depend on the player's current sect or
 * office, which they read from MenPaiDataMgr.
 */
using ResDef;

namespace Q9Game;

/// <summary>The tables of the sects.</summary>
public sealed class MenPaiCfgMgr : Singleton<MenPaiCfgMgr>
{
    private const int c_offeredGifts = 3;

    private readonly ResDictionary<uint, MenPaiBaseConfig> m_dicMenPaiBaseCfg = new(static cfg => cfg.MenPaiID);
    private readonly ResDictionary<uint, MenPaiNpcConfig> m_dicMenPaiNpcCfg = new(static cfg => cfg.NpcID);
    /// <summary>
    /// The NPC rows again, grouped by sect, while the dictionary above finds one by his id.
    /// </summary>
    private readonly ResDictionaryList<uint, MenPaiNpcConfig> m_dicMenPaiNpcCfgList = new(static cfg => cfg.MenPaiID);
    private readonly ResDictionary<uint, MenPaiDonateConfig> m_dicMenPaiDonateCfg = new(static cfg => cfg.DonateType);
    private readonly ResDictionaryList<uint, MenPaiOfficeConfig> m_dicMenPaiOfficeCfgList = new(static cfg => cfg.MenPaiID);
    private readonly ResDictionary<uint, MenPaiTaskConfig> m_dicMenPaiTaskCfg = new(static cfg => cfg.TaskID);
    private readonly ResDictionaryList<uint, MenPaiNpcHaoGanConfig> m_dicMenPaiHaoGanCfgList = new(static cfg => cfg.NpcID);
    private readonly ResDictionary<uint, MenPaiNpcFuncConfig> m_dicMenPaiNpcFuncCfg = new(static cfg => cfg.FuncType);
    private readonly ResDictionaryList<uint, MenPaiTalkConfig> m_dicMenPaiTalkCfgList = new(static cfg => cfg.MenPaiNpcID);
    private readonly ResDictionary<uint, MenPaiNpcGiftConfig> m_dicMenPaiNpcGiftCfg = new(static cfg => cfg.ItemID);
    private readonly ResDictionaryList<uint, MenPaiWuXueConfig> m_dicMenPaiWuXueCfgList = new(static cfg => cfg.MenPaiID);
    private readonly ResDictionary<uint, MenPaiQiYuConfig> m_dicMenPaiQiYuConfig = new(static cfg => cfg.QiYuID);
    private readonly ResDictionaryList<uint, MenPaiTalkGroupConfig> m_dicMenPaiTalkGroupCfgList = new(static cfg => cfg.GroupID);

    /// <summary>
    /// Only the first row of the table counts. If there is none, a substitute allows 3 rewarded
    /// talks a day over all NPCs and 3 answers a day from each, and its other fields keep their
    /// defaults.
    /// </summary>
    public MenPaiParamConfig MenPaiParamCfg { get; } =
        new ResList<MenPaiParamConfig>().Data.FirstOrDefault() ?? new() { DailyTalkCnt = 3, DailyNpcTalkCnt = 3 };

    /// <summary>The sects that the table doesn't lock.</summary>
    public IEnumerable<MenPaiBaseConfig> OpenMenPais => m_dicMenPaiBaseCfg.RawList.Where(static cfg => cfg.IsLocked != 1);

    /// <summary>The first three gifts of the table. Only they can be given.</summary>
    public IEnumerable<MenPaiNpcGiftConfig> OfferedGifts => m_dicMenPaiNpcGiftCfg.RawList.Take(c_offeredGifts);

    /// <summary>
    /// Doesn't look at the lock, so it also finds sects that OpenMenPais leaves out.
    /// </summary>
    public MenPaiBaseConfig? GetMenPaiBaseCfg(uint menPaiId) => m_dicMenPaiBaseCfg.Data.GetValueOrDefault(menPaiId);

    public MenPaiNpcConfig? GetNpcCfg(uint npcId) => m_dicMenPaiNpcCfg.Data.GetValueOrDefault(npcId);

    public IReadOnlyList<MenPaiNpcConfig> GetAllNpcCfgs() => m_dicMenPaiNpcCfg.RawList;

    /// <summary>
    /// The rows aren't sorted here. A caller that needs the order of places sorts by SortID itself,
    /// as MenPaiMainUI does.
    /// </summary>
    public IReadOnlyList<MenPaiNpcConfig> GetMenPaiNpcCfgs(uint menPaiId) => GetRows(m_dicMenPaiNpcCfgList, menPaiId);

    public MenPaiNpcFuncConfig? GetNpcFuncCfg(uint funcType) => m_dicMenPaiNpcFuncCfg.Data.GetValueOrDefault(funcType);

    /// <summary>
    /// The leader is the NPC with SortID 1, wherever his row stands in the table. Null if the sect
    /// is unknown or has no such NPC.
    /// </summary>
    public MenPaiNpcConfig? GetNpcLeaderCfg(uint menPaiId) => GetMenPaiNpcCfgs(menPaiId).FirstOrDefault(static cfg => cfg.SortID == 1);

    public IReadOnlyList<MenPaiDonateConfig> GetAllDonateCfgs() => m_dicMenPaiDonateCfg.RawList;

    public MenPaiDonateConfig? GetDonateCfg(uint donateType) => m_dicMenPaiDonateCfg.Data.GetValueOrDefault(donateType);

    /// <returns>-1 for no limit.</returns>
    public int GetDonateLimitCnt(uint donateType) => GetDonateCfg(donateType)?.DailyDonateTimes switch { null => 0, 0 => -1, var times => (int)times };

    public IReadOnlyList<MenPaiOfficeConfig> GetOfficeCfgs(uint menPaiId) => GetRows(m_dicMenPaiOfficeCfgList, menPaiId);

    /// <summary>
    /// Searches for the level instead of using it as an index, so the rows may stand in any order
    /// and levels may have gaps.
    /// </summary>
    public MenPaiOfficeConfig? GetOfficeCfg(uint menPaiId, uint level) => GetOfficeCfgs(menPaiId).FirstOrDefault(cfg => cfg.OfficeLevel == level);

    /// <summary>
    /// Callers can put the result straight into a text. MenPaiJoinUIItem relies on the empty string
    /// to tell that there is no office.
    /// </summary>
    public string GetOfficeName(uint menPaiId, uint level) => GetOfficeCfg(menPaiId, level)?.OfficeName ?? "";

    public MenPaiTaskConfig? GetMenPaiTaskCfg(uint taskId) => m_dicMenPaiTaskCfg.Data.GetValueOrDefault(taskId);

    /// <summary>The sect's tasks, those of the player's office first.</summary>
    public List<MenPaiTaskConfig> GetMenPaiTaskCfgs(uint menPaiId) =>
    [
        .. m_dicMenPaiTaskCfg.RawList.Where(cfg => cfg.MenPaiID == menPaiId)
            .OrderBy(static cfg => (cfg.MinOffice != MenPaiDataMgr.Instance.GetCurMenPaiOfficeLv(), cfg.MinOffice, cfg.TaskID)),
    ];

    /// <summary>Returns the task that the player's sect has for an office.</summary>
    public MenPaiTaskConfig? GetSelfMaxTaskCfg(uint level) => GetMenPaiTaskCfgs(MenPaiDataMgr.Instance.GetCurMenPaiId()).Find(cfg => cfg.MinOffice == level);

    /// <summary>
    /// Matches exactly this level. Since levels add up, MenPaiDataMgr goes through GetHaoGanCfgList
    /// for the sum of attributes.
    /// </summary>
    public MenPaiNpcHaoGanConfig? GetHaoGanCfg(uint npcId, uint level) => GetHaoGanCfgList(npcId).FirstOrDefault(cfg => cfg.HaoGanDuLv == level);

    public IReadOnlyList<MenPaiNpcHaoGanConfig> GetHaoGanCfgList(uint npcId) => GetRows(m_dicMenPaiHaoGanCfgList, npcId);

    /// <summary>
    /// Builds a new list on each call, so a caller may change the list without touching the table's
    /// own.
    /// </summary>
    public List<MenPaiTalkConfig> GetNpcTalkCfgs(uint npcId, MenPaiNpcFuncType type) =>
        [.. GetRows(m_dicMenPaiTalkCfgList, npcId).Where(cfg => cfg.FuncType == (byte)type)];

    /// <summary>
    /// Searches the whole table, so it also finds gifts that OfferedGifts leaves out.
    /// </summary>
    public MenPaiNpcGiftConfig? GetNpcGiftConfig(uint itemId) => m_dicMenPaiNpcGiftCfg.Data.GetValueOrDefault(itemId);

    public IReadOnlyList<MenPaiWuXueConfig> GetAllMenPaiWuXueCfgs(uint menPaiId) => GetRows(m_dicMenPaiWuXueCfgList, menPaiId);

    public MenPaiQiYuConfig? GetMenPaiQiYuConfig(uint qiYuId) => m_dicMenPaiQiYuConfig.Data.GetValueOrDefault(qiYuId);

    /// <summary>
    /// The id comes signed from the NPC's row, but the table has unsigned keys. In C#'s default
    /// unchecked context -1 turns into 4294967295, which gives an empty list unless the table has
    /// that key.
    /// </summary>
    public IReadOnlyList<MenPaiTalkGroupConfig> GetMenPaiGroupConfigs(int groupId) => GetRows(m_dicMenPaiTalkGroupCfgList, (uint)groupId);

    /// <summary>
    /// A missing key gives an empty array, so callers can count, loop and query without a null
    /// test. A key that exists gives the table's own list and not a copy; the read-only type keeps
    /// callers from changing it by accident.
    /// </summary>
    private static IReadOnlyList<T> GetRows<T>(ResDictionaryList<uint, T> table, uint key) where T : ProtoBase.BProtoBaseStruct, new() =>
        table.Data.TryGetValue(key, out var rows) ? rows : Array.Empty<T>();
}
