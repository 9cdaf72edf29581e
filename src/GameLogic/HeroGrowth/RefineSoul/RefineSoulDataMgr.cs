using net;
using ResDef;

namespace Q9Game;

/// <summary>The player's progress in soul refining.</summary>
/// <param name="XiuWei">Currency that pays for practice.</param>
/// <param name="StateId">From 1 to 5. It decides how much experience a practice gives.</param>
public sealed record RefineSoulData(uint XiuWei = 0, uint Exp = 0, uint StateId = 0, uint Level = 0)
{
    public JingJieExpConfig? ExpCfg => JingJieConfigMgr.Instance.GetExpConfigByLevel((int)Level);

    public JingJieExpConfig? NextCfg => JingJieConfigMgr.Instance.GetExpConfigByLevel((int)Level + 1);

    public uint JingJieID => (uint)(ExpCfg?.JingJieID ?? 0);

    public DuJieConfig? ThroughCfg => JingJieConfigMgr.Instance.GetDuJieConfigById(JingJieID);

    /// <summary>Whether only a break-through (Operate 1 in the table) leads to the next level.</summary>
    public bool IsThroughDue => ExpCfg is { Operate: 1 } cfg && Exp >= cfg.UpNeed && NextCfg is not null;

    /// <summary>Condition of the red dot: a break-through is due, or the player has more currency than a single practice costs.</summary>
    public bool IsPracticeReady => IsThroughDue || (NextCfg is not null && XiuWei > ExpCfg?.UpCost);

    public bool CanPractice(int times) => !IsThroughDue && NextCfg is not null && XiuWei >= (long)times * ExpCfg?.UpCost;
}

/// <summary>Stores the player's progress in soul refining.</summary>
public sealed class RefineSoulDataMgr : DataCenterModule<RefineSoulDataMgr>
{
    public RefineSoulData RefineSoulData { get; private set; } = new();

    public bool HasRedDot => RefineSoulData.IsPracticeReady || CheckCanUseDanYaoByFast();

    public override void Init()
    {
        GameClient.Instance.Listen<CSJingJieDataNotify>(UpdateRefineSoulData);
        FeatureMoney.Instance.Register(CurrencyType.CURRENCY_XIUWEI, () => RefineSoulData.XiuWei);
    }

    public override void OnRoleLogout() => RefineSoulData = new();

    public bool CheckCanUseDanYaoByFast() => JingJieConfigMgr.Instance.GetQuickUseItemList().Any(static pill => ActorHelper.GetItemNum(pill.ItemID) > 0);

    private void UpdateRefineSoulData(CSJingJieDataNotify data)
    {
        RefineSoulData = new(data.XiuWei, data.Exp, data.State, data.Level);
        GameEvent.Get<IRefineSoulUI>().UpdateRefineSoulData();
    }
}
