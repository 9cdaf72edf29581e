using net;
using ResDef;

namespace Q9Game;

/// <summary>A prize of the river feast. A big one can be won once a round, a small one repeatedly.</summary>
/// <param name="Chance">In percent.</param>
public sealed record QuShuiLiuShangCellInfo(
    uint Id, bool IsBig, float Chance, CSBootyAwardList Prizes, QuShuiLiuShangShowType ShowType, uint Model, float Scale);

/// <summary>The river feast: its prizes, the cost of the next draw, and which prizes the player has won.</summary>
public sealed class QuShuiLiuShangDataMgr : BaseLogicSys<QuShuiLiuShangDataMgr>
{
    private readonly HashSet<uint> m_drawn = [];
    private CSQuSHuiDrawPrizeCfg[] m_costs = [];
    private CSNotifyQuShuiActData? m_state;

    /// <summary>Sorted by id.</summary>
    public QuShuiLiuShangCellInfo[] CellList { get; private set; } = [];

    public CSNotifyQuShuiBigCellCfg? Cfg { get; private set; }

    public uint ExpendItemId => m_costs.FirstOrDefault()?.ExpendItemID ?? 0;

    public int PlayerHaveItemCnt => m_state?.ActItemCnt ?? 0;

    private static QuShuiLiuShangSaveData Save => ClientSaveData.Instance.GetSaveData<QuShuiLiuShangSaveData>();

    public void UpdateBigCellCfg(CSNotifyQuShuiBigCellCfg push)
    {
        Cfg = push;
        ReplaceCells(isBig: true, push.CfgList.Select(static cell => new QuShuiLiuShangCellInfo(
            cell.BigCellID,
            IsBig: true,
            cell.ShowBootyRatio,
            cell.BootyAwardList,
            (QuShuiLiuShangShowType)cell.ShowType,
            (uint)cell.ModelParam,
            cell.ScaleRatio)));
    }

    public void UpdateSmallCellCfg(CSNotifyQuShuiSmallCellCfg push) =>
        ReplaceCells(isBig: false, push.CfgList.Select(static cell => new QuShuiLiuShangCellInfo(
            cell.SmallCellID,
            IsBig: false,
            cell.ShowBootyRatio,
            cell.BootyAwardList,
            (QuShuiLiuShangShowType)cell.ShowType,
            (uint)cell.ModelParam,
            cell.ScaleRatio)));

    /// <summary>Stores the costs of a new round, and forgets the prizes won in the last one.</summary>
    public void UpdatePrizeCfg(CSNotifyQuShuiDrawPrizeCfg push)
    {
        m_costs = [.. push.CfgList];
        m_drawn.Clear();
    }

    public void UpdatePlayerData(CSNotifyQuShuiActData push)
    {
        m_state = push;
        m_drawn.UnionWith(push.DrawPrizeList.Select(static entry => entry.CellID));
        GameEvent.Get<IQuShuiLiuShangUI>().UpdateData();
    }

    public void UpdatePrizeData(CSQuShuiDrawPrizeRes res)
    {
        m_drawn.UnionWith(res.CellList);
        if (res.BootyList.AwardItemCnt > 0)
            GameEvent.Get<IQuShuiLiuShangUI>().UpdateDrawPrizeData(res);
    }

    /// <summary>Whether a big prize is won in this round. Small ones can be won again.</summary>
    public bool IsGet(QuShuiLiuShangCellInfo cell) => cell.IsBig && m_drawn.Contains(cell.Id);

    /// <summary>Number of items that the next draw costs.</summary>
    public int GetNextExpendItemCount()
    {
        if (m_state is null || m_costs.Length == 0)
            return 0;

        var next = m_state.DrawPrizeCnt + 1;
        var cost = next >= m_costs.Length ? m_costs[^1] : Array.Find(m_costs, row => row.DrawPrizeCnt >= next);
        return cost?.ExpendItemCnt ?? 0;
    }

    public bool IsGetAllBigCell() => CellList.Any(static cell => cell.IsBig) && CellList.Where(static cell => cell.IsBig).All(IsGet);

    public bool IsCanDraw() => ExpendItemId != 0 && !IsGetAllBigCell() && PlayerHaveItemCnt >= GetNextExpendItemCount();

    public bool IsRed() => m_state is not null && (CheckNewDayClickBtn() || IsCanDraw());

    /// <summary>Stores the time of the visit, after which the red dot of the new day goes.</summary>
    public void SaveData()
    {
        Save.LastClickTime = TimeUtil.GetServerSeconds();
        Save.Save();
    }

    public override void OnRoleLogout()
    {
        CellList = [];
        Cfg = null;
        m_costs = [];
        m_state = null;
        m_drawn.Clear();
    }

    private static bool CheckNewDayClickBtn() =>
        TimeUtil.IsNewDay(Save.LastClickTime, (uint)ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.DayResetTime));

    private void ReplaceCells(bool isBig, IEnumerable<QuShuiLiuShangCellInfo> cells)
    {
        var others = CellList.Where(cell => cell.IsBig != isBig);
        CellList = [.. others.Concat(cells).OrderBy(static cell => cell.Id)];
    }
}

/// <summary>When the river feast was last opened on this device.</summary>
public sealed class QuShuiLiuShangSaveData : BaseClientData
{
    [SaveKey("QuShuiLiuShangSaveData_LastClickTime")] public int LastClickTime;
}
