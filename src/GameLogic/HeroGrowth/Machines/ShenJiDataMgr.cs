/*
 * Holds the last state that the server pushed and answers the windows' questions about it.
 * HandelShenJiData replaces the whole state and then raises the update event on which the windows
 * redraw, while OnRoleLogout empties it without an event. A refit or bond without an entry counts
 * as not unlocked or as level 0. The red dot checks store no result: they compare these entries
 * with the tables and the player's belongings at each call.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Stores the player's divine machines, refits and bonds, and decides about their red dots.</summary>
public sealed class ShenJiDataMgr : BaseLogicSys<ShenJiDataMgr>
{
    /// <summary>
    /// The first list has a machine for each row of the base table, in table order. The second has
    /// the unlocked ones in the server's order and shares its objects with the first.
    /// </summary>
    private List<ShenJiData> m_shenJiDataList = [], m_unLockShenJiDataList = [];
    private CsShenJiRefitEntry[] m_refits = [];
    private CsShenJiFetterEntry[] m_fetters = [];

    public uint TotalFightVal { get; private set; }

    public int ShenJiCnt => m_unLockShenJiDataList.Count;

    private static ShenJiCfgMgr Config => ShenJiCfgMgr.Instance;

    /// <summary>Alternative prices of the next star.</summary>
    public static Cost[] GetStarCosts(ShenJiRefitUpStarConfig? star)
    {
        if (star is null)
            return [];

        // Zip pairs IDs and counts by position and stops at the shorter array. Pairs with ID 0 are
        // then dropped: IDs 7 and 0 with counts 5 and 0 leave one price, 5 of item 7.
        var costs = star.CostItemID.Zip(star.CostItemCnt, static (id, count) => Cost.Item(id, count));
        return [.. costs.Where(static cost => cost.ItemId != 0)];
    }

    /// <summary>Applies the server's data. All <see cref="ShenJiData"/> objects are replaced, so references to old ones are outdated.</summary>
    public void HandelShenJiData(CSNotifyShenJiData resData)
    {
        TotalFightVal = resData.FightVal;
        // Has to be set before the machines are built, because GetRefitEntry searches this array
        // for their mounted refits.
        m_refits = [.. resData.RefitList];
        m_fetters = [.. resData.FetterList];
        var entries = resData.ShenJiList;
        m_shenJiDataList = [.. Config.GetAllShenJiBaseCfg().Select((cfg, i) =>
        {
            var entry = entries.Find(entry => entry.ShenJiID == cfg.ShenJiID);
            return new ShenJiData(cfg, i + 1, entry, GetRefitEntry(entry?.RefitID ?? 0));
        })];
        // Has to follow the assignment above, since GetShenJiData searches the new list. OfType
        // drops the null that an ID without a base row gives.
        m_unLockShenJiDataList = [.. entries.Select(entry => GetShenJiData(entry.ShenJiID)).OfType<ShenJiData>()];
        // Raised last, so that listeners read the complete new state.
        GameEvent.Get<IShenJiUI>().UpdateShenJiData();
    }

    public override void OnRoleLogout()
    {
        TotalFightVal = 0;
        m_shenJiDataList = [];
        m_unLockShenJiDataList = [];
        m_refits = [];
        m_fetters = [];
    }

    public ShenJiData? GetShenJiData(uint shenJiId) => m_shenJiDataList.Find(data => data.ID == shenJiId);

    /// <summary>
    /// Returns the manager's own list, so callers must not change it. The next push puts a new list
    /// in its place.
    /// </summary>
    public List<ShenJiData> GetAllShenJiData() => m_shenJiDataList;

    /// <summary>The unlocked machine at an index, in the order in which a battle builds them; null after the last one.</summary>
    public ShenJiData? GetUnLockShenJiDataByIndex(int index) => m_unLockShenJiDataList.ElementAtOrDefault(index);

    /// <summary>
    /// If an ID occurs twice, the later entry wins. Null means that the player doesn't own the
    /// refit.
    /// </summary>
    public CsShenJiRefitEntry? GetRefitEntry(uint refitId) => Array.FindLast(m_refits, entry => entry.RefitID == refitId);

    public byte GetShenJiFetterLv(uint fetterId) => Array.FindLast(m_fetters, entry => entry.FetterID == fetterId)?.Level ?? 0;

    public int GetYuanFenCount() => m_fetters.Length;

    /// <summary>The fight value that the bonds add.</summary>
    public uint GetYuanFenFightVal()
    {
        // A temporary sum, filled with the attributes of each bond at its current level. A bond
        // whose level has no row adds nothing.
        var sum = new ActorAttrImpactMgr("jiBanBaseAttrMgr");
        foreach (var fetter in m_fetters)
            sum.AddAttrImpact(Config.GetShenJiFetterConfig(fetter.FetterID, fetter.Level)?.FetterAttr ?? [], 1);

        sum.CalculateAttr();
        return sum.GetFightScore();
    }

    public bool CheckCurRefitIsActive(uint refitId) => GetRefitEntry(refitId) is not null;

    public bool CheckCurRefitCanActive(ShenJiRefitConfig refitCfg) =>
        !CheckCurRefitIsActive(refitCfg.RefitID) && Cost.Item(refitCfg.ActiveItemID, refitCfg.ActiveItemCnt).IsMet;

    /// <summary>
    /// The maximum is reached when the table has no row for the next star. A refit that isn't owned
    /// gives false, so false alone doesn't mean that a star can be added.
    /// </summary>
    public bool CheckCurRefitIsMaxStar(uint refitId) => GetRefitEntry(refitId) is { } entry && Config.GetRefitUpStarCfg(refitId, entry.StarLevel + 1u) is null;

    public bool CheckCurRefitCanStarUp(uint refitId)
    {
        if (GetRefitEntry(refitId) is not { } entry || CheckCurRefitIsMaxStar(refitId))
            return false;

        // The price stands in the current star's row. One affordable price is enough, as they are
        // alternatives; an empty list gives false.
        return GetStarCosts(Config.GetRefitUpStarCfg(refitId, entry.StarLevel)).Any(static cost => cost.IsMet);
    }

    /// <summary>Whether any refit can be unlocked or upgraded.</summary>
    public bool CheckWhichRefitHaveRedPoint() => Config.GetAllRefitCfg().Exists(cfg => CheckCurRefitCanActive(cfg) || CheckCurRefitCanStarUp(cfg.RefitID));

    /// <summary>Whether the bond can be upgraded.</summary>
    public bool CheckYuanFenElemRed(uint fetterId)
    {
        // The requirements stand in the row of the level to be reached. At the highest level there
        // is no such row, and the result is false.
        var next = Config.GetShenJiFetterConfig(fetterId, GetShenJiFetterLv(fetterId) + 1);
        // Slots with refit 0 count as met. A refit that isn't owned has a null star level, which
        // fails the comparison; one with 2 stars fails a need of 3.
        return next?.NeedUpLvInfo.All(need => need.RefitID == 0 || GetRefitEntry(need.RefitID)?.StarLevel >= need.RefitStar) ?? false;
    }

    public bool CheckJiBanRedPoint() => Config.GetFetterIDList().Exists(CheckYuanFenElemRed);

    public bool CheckHaveShenJiInfoRedPonit() =>
        m_shenJiDataList.Exists(static data => data.CanStrongUp || data.CanStageUp) || CheckWhichRefitHaveRedPoint() || CheckJiBanRedPoint();
}
