using Engine;

namespace Q9Game;

/// <summary>Unlocks all lucky bags for a price, and shows the rewards that could be claimed at once.</summary>
public sealed class MergeServerUIBoxTip : UIWindow
{
    [Child] private RewardRow m_rewards;
    [Child] private PriceTag m_price;
    private Button m_btnGetFuDai;

    private static WelfareDataMgr Data => WelfareDataMgr.Instance;

    public static void Open() => UISys.Mgr.ShowWindowAsync<MergeServerUIBoxTip>();

    protected override void BindMemberProperty() => m_btnGetFuDai.AddSingleClick(static () =>
    {
        if (Data.FuDaiPrice.Check())
            WelfareNetMgr.Instance.ReqMergeServerUnlockFudai();
    });

    protected override void RegisterEvent() => AddUIEvent(IWelfareUI_Event.UnLockMergeServerData, Close);

    protected override void OnCreate()
    {
        m_rewards.ShowRewards(Data.GetUnlockFuDaiAwardList());
        m_price.ShowPrice(Data.FuDaiPrice);
    }
}
