using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Lists the levels that pay hero value, a currency. A switch turns the player's hero state on and off.</summary>
public sealed class XiaKeRoadUI : UIWindow
{
    [Child] private UILoopListViewWidget<XiaKeRoadItem> m_list;
    private ZorText m_textTip, m_textToday;
    private Button m_btnShop;
    private Toggle m_toggleTeam;

    private static XiaKeRoadDataMgr Road => XiaKeRoadDataMgr.Instance;

    public override bool NeedBlur() => true;

    protected override void BindMemberProperty()
    {
        m_btnShop.Clicked.Add(static () => GameEvent.Get<IMenPaiUI>().ShowMenPaiExchangeUI(ExchangeShopType.EXCHANGE_SHOP_XIAKE_ROAD));
        m_toggleTeam.Changed.Add(isOn =>
        {
            if (isOn == Road.IsSetXiaKe())
                return;

            // The switch moves only when the server has confirmed the change.
            m_toggleTeam.IsOn = !isOn;
            Road.SetXiaKeRoadStateReq(isOn);
        });
    }

    protected override void RegisterEvent() => AddUIEvent(IXiaKeRoadUI_Event.OnXiaKeRoadDataChange, Refresh);

    protected override void OnCreate() => Refresh();

    private void Refresh()
    {
        var config = Road.Config;
        m_textTip.Text = G.R(TextDefine.ID_LABEL_XIAYIROAD_BATTLESUB_VAL, config.XiaKeDiffFightVal);
        m_textToday.Text = G.R(TextDefine.ID_LABEL_XIAYIROAD_TODAY_ROAD_VAL, Road.Data.DailyXiaKeValue, config.AllLevelDailyValueMax);
        m_toggleTeam.IsOn = Road.IsSetXiaKe();
        m_list.SetItems(config.CfgCnt, (item, index) => item.Init(config.XiaKeRoadValueCfg[index]));
    }
}
