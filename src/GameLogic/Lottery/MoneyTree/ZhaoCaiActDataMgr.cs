using net;
using ResDef;

namespace Q9Game;

/// <summary>The money tree: its stakes, how many of them the player has played, and the latest wins of others.</summary>
public sealed class ZhaoCaiActDataMgr : BaseLogicSys<ZhaoCaiActDataMgr>
{
    public CSNotifyZhaoCaiActData? CurActData { get; private set; }

    public CSZhaoCaiActRecordEntry[] CurActRecordList { get; private set; } = [];

    public CSZhaoCaiActDangWeiCfg[] Tiers { get; private set; } = [];

    /// <summary>The next stake; the last one when all are played.</summary>
    public CSZhaoCaiActDangWeiCfg? CurTier
    {
        get
        {
            if (CurActData is not { } state)
                return null;

            var isOver = state.IsAllDangWeiFinished != 0;
            return Tiers.ElementAtOrDefault(isOver ? state.DangWeiFinished - 1 : state.DangWeiFinished);
        }
    }

    /// <summary>Whether the player skips the animation. A logout leaves it as it is.</summary>
    public bool IsSkipAnim { get; set; }

    public void HandleZhaoCaiData(CSNotifyZhaoCaiActData push)
    {
        CurActData = push;
        GameEvent.Get<IWelfareUI>().RefreshZhaoCaiMaoData();
    }

    public void HandleZhaoCaiActRecord(CSNotifyZhaoCaiActRecords push)
    {
        CurActRecordList = [.. push.RecordList];
        GameEvent.Get<IWelfareUI>().RefreshZhaoCaiRecord();
    }

    public void HandZhaoCaiActCfg(CSNotifyZhaoCaiActCfg push) => Tiers = [.. push.DangWeiCfgList];

    public bool IsNeedRedPoint() => ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_ZHAOCAI)
        && CurActData is { IsAllDangWeiFinished: 0 } state
        && state.CumuMoneyNum >= state.RequiredChargeMoney
        && Cost.Money(state.MoneyType, state.MoneyCnt).IsMet;

    public override void OnRoleLogout()
    {
        CurActData = null;
        CurActRecordList = [];
        Tiers = [];
    }
}
