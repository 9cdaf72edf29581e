using net;
using ResDef;

namespace Q9Game;

/// <summary>State of a pill in the furnace.</summary>
public enum DanYaoCookingState
{
    /// <summary>Not being cooked; the pill is finished at once.</summary>
    NotCookingNoTime = 1,

    /// <summary>Not being cooked; the pill takes some time.</summary>
    NotCookingHasTime = 2,
    CookingNotFinish = 3,
    CookingHasFinished = 4,
}

/// <summary>Stores the pills that are being cooked and those that the player has taken.</summary>
public sealed class DanYaoDataMgr : BaseLogicSys<DanYaoDataMgr>
{
    private readonly Dictionary<uint, CSDanYaoComposeEntry> m_cooking = [];
    private readonly Dictionary<uint, uint> m_taken = [];

    /// <summary>Finished pills that have been requested, so that each is requested once. Cleared when the server sends new data.</summary>
    private readonly HashSet<uint> m_requested = [];
    private GameTimer? m_timer;

    private static DanYaoConfigMgr Config => DanYaoConfigMgr.Instance;

    public override bool OnInit()
    {
        GameEvent.AddListener(IActorLogicEvent_Event.OnMainPlayerEquipChange, m_requested.Clear);
        return true;
    }

    public override void OnRoleLogout()
    {
        m_requested.Clear();
        m_cooking.Clear();
        m_taken.Clear();
        GameTimerMgr.Instance.DestroyTimer(ref m_timer);
    }

    public void UpdateComposeData(CSNotifyDanYaoComposeData data)
    {
        m_requested.Clear();
        if (data.Total != 0)
            m_cooking.Clear();

        foreach (var entry in data.DanYaoComposeList)
            m_cooking[entry.DanYaoItemID] = ProtoUtil.Copy(entry)!;

        if (data.Total == 0)
        {
            foreach (var id in data.DelDanYaoComposeList)
                m_cooking.Remove(id);
        }

        if (m_timer is null && m_cooking.Keys.Any(TakesTime))
            GameTimerMgr.Instance.CreateLoopTimer(ref m_timer, nameof(DanYaoDataMgr), 1, RequestFinished);
    }

    public void UpdateUseData(CSNotifyDanYaoUseData data)
    {
        if (data.Total != 0)
            m_taken.Clear();

        foreach (var entry in data.DanYaoUseList)
            m_taken[entry.DanYaoItemID] = entry.UseCnt;
    }

    public CSDanYaoComposeEntry? GetComposeEntry(uint id) => m_cooking.GetValueOrDefault(id);

    public uint GetDanYaoUseCnt(uint id) => m_taken.GetValueOrDefault(id);

    /// <summary>How many of a pill the player can take at his level.</summary>
    public uint GetLimit(uint id) => Config.GetDanYaoItemLimitCnt(id, (int)PlayerWuXueData.RoleLevel);

    public DanYaoCookingState GetCookingState(uint id)
    {
        if (Config.GetDanYaoCfg(id) is not { ComposeTime: var time })
            return DanYaoCookingState.NotCookingNoTime;

        if (GetComposeEntry(id) is not { } entry)
            return time == 0 ? DanYaoCookingState.NotCookingNoTime : DanYaoCookingState.NotCookingHasTime;

        return time == 0 || TimeUtil.GetServerSeconds() >= entry.StartComposeTime + ((long)time * entry.ItemCnt)
            ? DanYaoCookingState.CookingHasFinished
            : DanYaoCookingState.CookingNotFinish;
    }

    /// <summary>Whether the player has a pill and can take another one of its kind.</summary>
    public bool CheckCanEatingById(uint id) => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_DANYAO)
        && Config.GetDanYaoCfg(id) is not null
        && GetDanYaoUseCnt(id) < GetLimit(id)
        && ActorHelper.GetItemNum(id) > 0;

    public bool CheckCanEating() => Config.GetDanYaoCfgList().Exists(cfg => CheckCanEatingById(cfg.DanYaoItemID));

    /// <summary>The bonuses of all taken pills, by attribute.</summary>
    public Dictionary<int, ResAttrImpactData> GetAttrDict()
    {
        Dictionary<int, ResAttrImpactData> sums = [];
        foreach (var (id, count) in m_taken)
        {
            var rates = Config.GetSameDanYaoAttrAddCfg(id, count)?.AddRate;
            foreach (var (slot, impact) in (Config.GetDanYaoCfg(id)?.AttrList ?? []).Index())
            {
                if (impact.DataType != 0)
                    impact.AddTo(sums, (1 + (rates?[slot] ?? 0)) * (impact.Value * count));
            }
        }

        return sums;
    }

    private static bool TakesTime(uint id) => Config.GetDanYaoCfg(id) is { ComposeTime: > 0 };

    /// <summary>Requests finished pills. Those without a cooking time are requested right after the start instead.</summary>
    private void RequestFinished()
    {
        foreach (var id in m_cooking.Keys.Where(id => TakesTime(id) && GetCookingState(id) == DanYaoCookingState.CookingHasFinished).ToArray())
        {
            if (m_requested.Add(id))
                DanYaoNetMgr.Instance.DanYaoFinishComposeReq(id);
        }

        if (!m_cooking.Keys.Any(TakesTime))
            GameTimerMgr.Instance.DestroyTimer(ref m_timer);
    }
}
