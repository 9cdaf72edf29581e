/*
 * Shows the low and the high draw side by side and fills both again when the player's items
 * change. OnCreate asks the server for the state of the draws, but fills the page at once without
 * waiting for the answer.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The tavern, where heroes are met over wine.</summary>
public sealed class QunYingWineUI : ChildPageBase
{
    [Child] private QunYingWineItem m_normal, m_high;
    private Toggle m_toggleJumpAnim;
    private Button m_btnHelp;

    protected override void BindMemberProperty()
    {
        m_btnHelp.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_LABEL_HELP_XUNXIANTAI_CONTENT));
        m_toggleJumpAnim.Changed.Add(static isOn => GameEvent.Get<IQunYingLuUI>().JumpTackCardAnim(isOn));
    }

    protected override void RegisterEvent() => WatchUIEvents(Refresh, IActorLogicEvent_Event.OnMainPlayerEquipChange);

    protected override void OnCreate()
    {
        // Each new page starts with the drawn cards being shown, whatever an earlier page had
        // announced.
        GameEvent.Get<IQunYingLuUI>().JumpTackCardAnim(false);
        QunYingNetMgr.Instance.SendCardDataReq();
        Refresh();
    }

    private void Refresh()
    {
        m_normal.Init(TakeCardType.TAKE_CARD_TYPE_LOW);
        m_high.Init(TakeCardType.TAKE_CARD_TYPE_HIGH);
    }
}
