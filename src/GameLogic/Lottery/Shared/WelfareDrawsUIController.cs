using ResDef;

namespace Q9Game;

/// <summary>Opens the draws whose events are the welfare centre's.</summary>
public sealed class WelfareDrawsUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<YongPanUI>(IWelfareUI_Event.ShowYongPanUI);
        GameEvent.AddListener<bool>(IWelfareUI_Event.ShowZhaoCaiUI, static isShown =>
        {
            if (isShown) UISys.Mgr.ShowWindowAsync<ZhaoCaiUI>();
            else UISys.Mgr.CloseWindow<ZhaoCaiUI>();
        });
        FuLiZhongXinDataMgr.Instance.AddMember(
            FuncType.FUNC_TYPE_XIANJUNBAOKU, static () => ActivityDataMgr.Instance.IsActivtyOpenAndDelay(ActivityType.ACTIVITY_TYPE_XIANJUN_ACT),
            static () => XianJunBaoKuDataMgr.Instance.IsRed, static () => UISys.Mgr.ShowWindowAsync<XianJunBaoKuUI>(), IWelfareUI_Event.OnXianJunBaoKuActDataChange);
    }
}
