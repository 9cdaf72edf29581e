/*
 * Translates the messages of both funds into the same Fund type, so that one page class can show
 * either. Config messages set the steps and parameters, data messages the states, purchase and
 * progress; the two are stored apart and may arrive in any order. Each update raises its event
 * last, so listeners read the new state.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The daily fund and the growth fund.</summary>
public sealed partial class WelfareDataMgr
{
    /// <summary>
    /// Pages receive this object in their constructor, so it is emptied on clearing and not
    /// replaced.
    /// </summary>
    public Fund SuperValueFund { get; } = new(ActivityType.ACTIVITY_TYPE_SUPER_VALUE_FUND);

    public Fund GrowFund { get; } = new(ActivityType.ACTIVITY_TYPE_GROW_FUND);

    public void UpdateSuperValueFundCfg(CSNotifySuperValueFundCfg cfg)
    {
        SuperValueFund.SetSteps(cfg.SuperFundParam, cfg.SuperValueFundCfg.Select(static step => (step.LoginDay, step.BootyAwardList)));
        Event.UpdateSuperValueFundCfg();
    }

    public void UpdateSuperValueFundData(CSNotifySuperValueFundData data)
    {
        var states = data.SuperValueFundData.Select(static step => (step.LoginDay, step.State));
        // If IsTotal is 0, a message with day 3 alone changes that day and keeps the others;
        // otherwise the others are dropped.
        SuperValueFund.Update(data.IsTotal != 0, data.IsBuySuperValueFund != 0, data.CurrDayCnt, states);
        Event.UpdateSuperValueFundData();
    }

    public void UpdateGrowFundCfg(CSNotifyGrowFundCfg cfg)
    {
        GrowFund.SetSteps(cfg.GrowFundParam, cfg.GrowFundCfg.Select(static step => (step.RoleLevel, step.BootyAwardList)));
        Event.UpdateGrowFundCfg();
    }

    public void UpdateGrowFundData(CSNotifyGrowFundData data)
    {
        var steps = data.GrowFundData.Select(static step => (step.RoleLevel, step.State));
        GrowFund.Update(data.IsTotal != 0, data.IsBuyGrowFund != 0, data.CurrRoleLevel, steps);
        Event.UpdateGrowFundData();
    }

    public bool CheckCanOperateSuperValueFund() => SuperValueFund.IsRed;

    public bool CheckCanOperateGrowFund() => GrowFund.IsRed;

    private void ClearFunds()
    {
        SuperValueFund.Clear();
        GrowFund.Clear();
    }
}
