/*
 * Shows both kinds of draw, the player's chips and an offer for the privilege that raises them.
 * OnCreate requests the draw data and fills the page at once, and later events run Refresh, which
 * sets everything anew from the managers. The toggle only sends an event; the flag itself lives in
 * QunYingLuUIController.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Page to draw hero cards, known to players as the tavern.</summary>
public sealed class QunYingWineUI : ChildPageBase
{
    private const uint c_bgEffect = 242;

    [Child] private QunYingWineItem m_normal, m_high;
    [Child] private OwnedAmount m_chips;
    [Child] private EffectSpot m_bgEffect;
    private Toggle m_toggleJumpAnim;
    private Button m_btnHelp, m_btnBuyXiakeLing;
    private ZorText m_textbuyXiakeling;

    protected override void BindMemberProperty()
    {
        m_btnHelp.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_LABEL_HELP_XUNXIANTAI_CONTENT));
        m_btnBuyXiakeLing.Clicked.Add(static () => GameEvent.Get<IXiaKeXingUI>().ShowBuyXiaKeLingUI());
        m_toggleJumpAnim.Changed.Add(static isOn => GameEvent.Get<IQunYingLuUI>().JumpTackCardAnim(isOn));
    }

    protected override void RegisterEvent() => WatchUIEvents(
        Refresh, IActorLogicEvent_Event.OnMainPlayerEquipChange, IXiaKeXingLogic_Event.OnPrivilegeDataChange, IQunYingLuUI_Event.RefreshCardChip);

    protected override void OnCreate()
    {
        // The controller's flag outlives this page. Without the reset, an earlier choice would go
        // on hiding the window with the drawn cards.
        GameEvent.Get<IQunYingLuUI>().JumpTackCardAnim(false);
        QunYingNetMgr.Instance.SendCardDataReq();
        m_bgEffect.Play(c_bgEffect);
        Refresh();
    }

    private void Refresh()
    {
        m_chips.Init(Cost.Money(CurrencyType.CURRENCY_CARDCHIP, 0));
        m_normal.Init(TakeCardType.TAKE_CARD_TYPE_LOW);
        m_high.Init(TakeCardType.TAKE_CARD_TYPE_HIGH);
        var privilege = XiaKeXingCfgMgr.Instance.GetPrivilegeCfgByType(PrivilegeType.PRIVILEGE_TAKE_CARD);
        // Without a config row for the privilege the button is hidden, and the null value formats
        // as an empty string before the percent sign. A Param of 0.2 shows as 20%.
        m_btnBuyXiakeLing.SceneObject.SetActive(privilege is not null);
        m_textbuyXiakeling.Text = G.R(TextDefine.ID_LABEL_QYL_WINE_BUY_XIAKELING, $"{privilege?.Param * 100:0}%");
    }
}
