using net;
using ResDef;

namespace Q9Game;

/// <summary>The immortal's treasury: its prizes and prices, the player's luck and weekly progress, and the latest winners.</summary>
public sealed class XianJunBaoKuDataMgr : BaseLogicSys<XianJunBaoKuDataMgr>
{
    private const int c_ringSize = 10;

    /// <summary>The event's parameters by id. The properties below name those that are used.</summary>
    private readonly Dictionary<uint, uint> m_params = [];

    public CSXianJunActCfgEntry[] Cells { get; private set; } = [];

    public CSWeeklyCumuBootyCfgEntry[] Boxes { get; private set; } = [];

    public CSNotifyXianJunActData State { get; private set; } = new();

    /// <summary>The latest winner is the first.</summary>
    public CSGlobalXianJunActDataEntry[] Records { get; private set; } = [];

    public uint CostMoneyType => m_params.GetValueOrDefault(100u);

    public uint OneCostMoneyCnt => m_params.GetValueOrDefault(101u);

    public uint MultipCostMoneyCnt => m_params.GetValueOrDefault(102u);

    public long FreeAt => (long)State.LastFreeTime + m_params.GetValueOrDefault(103u);

    public uint MultipTurnCnt => m_params.GetValueOrDefault(107u);

    /// <summary>The luck that guarantees the best prize.</summary>
    public uint GuaranteedCnt => m_params.GetValueOrDefault(108u);

    public bool IsRed => IsFreeTurn() || HasCumuAwardCanTake();

    public void UpdateActCfg(CSNotifyXianJunActCfg push)
    {
        Cells = Merge(Cells, push.XianJunActCfgList, static cell => cell.CellID);
        Boxes = Merge(Boxes, push.WeeklyCumuBootyCfgList, static box => box.CumuCnt);
        foreach (var param in push.XianJunActParamCfgList)
            m_params[param.FuncID] = param.FuncValue;

        GameEvent.Get<IWelfareUI>().OnXianJunBaoKuActCfgChange();
    }

    public void UpdateActData(CSNotifyXianJunActData push)
    {
        State = push;
        GameEvent.Get<IWelfareUI>().OnXianJunBaoKuActDataChange();
    }

    /// <summary>Reads the winners from a ring buffer; Idx is where the server will write the next one.</summary>
    public void UpdateRecord(CSNotifyGlobalXianJunActData push)
    {
        var next = (int)Math.Min(push.Idx, c_ringSize);
        var newestFirst = Enumerable.Range(1, c_ringSize).Select(back => push.GlobalDataList.ElementAtOrDefault((next - back + c_ringSize) % c_ringSize));
        Records = [.. newestFirst.TakeWhile(static entry => entry is not null)!];
        GameEvent.Get<IWelfareUI>().OnXianJunbaoKuActRecordChange();
    }

    public bool IsFreeTurn() =>
        Cells.Length > 0 && FreeAt <= TimeUtil.GetServerSeconds() && ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_XIANJUN_ACT);

    public bool CheckCumuAwardIsTake(uint cumuCnt) => State.AwardCumuBootyList.Contains(cumuCnt);

    public bool HasCumuAwardCanTake() => Boxes.Any(box => State.TotalTurnCnt >= box.CumuCnt && !CheckCumuAwardIsTake(box.CumuCnt));

    public override void OnRoleLogout()
    {
        Cells = [];
        Boxes = [];
        Records = [];
        State = new();
        m_params.Clear();
    }

    /// <summary>Replaces entries in their places and appends new ones; what the server doesn't send again stays.</summary>
    private static T[] Merge<T>(T[] known, List<T> sent, Func<T, uint> idOf) =>
        [.. known.Select(old => sent.Find(entry => idOf(entry) == idOf(old)) ?? old), .. sent.ExceptBy(known.Select(idOf), idOf)];
}
