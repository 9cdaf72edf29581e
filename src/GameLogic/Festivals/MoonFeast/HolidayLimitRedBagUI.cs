/*
 * Shows how much was topped up, how many packets the player holds and how many are waiting, all
 * read from RedBagDataMgr on each refresh. Nothing is sent from this page itself: both buttons
 * lead to the world chat, and the send button also opens the packet view there.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The red packets earned by topping up, with buttons that open the chat to send and open them.</summary>
public sealed class HolidayLimitRedBagUI : GrowthPage
{
    private const ActivityType c_activity = ActivityType.ACTIVITY_TYPE_REDBAG_ACT;

    private ZorText m_textTips, m_textCost, m_textHas, m_textBagNum;
    private Button m_btnSend, m_btnJump;
    private SceneObject m_goSendRed, m_goRedBagGet;

    /// <summary>
    /// Topping up moves the progress towards the next packet, so its event matters here as well.
    /// </summary>
    protected override int[] Events => [IHolidayActUI_Event.OnRedBagDataChange, IHolidayActUI_Event.UpdataTotalChargeData];

    private static RedBagDataMgr Packets => RedBagDataMgr.Instance;

    protected override void BindMemberProperty()
    {
        m_btnSend.Clicked.Add(OnClickSendBtn);
        m_btnJump.Clicked.Add(static () => ChatUI.Open(new(CS_CHAT_TYPE.CS_CHAT_WORLD)));
    }

    protected override void RefreshUI()
    {
        // Without a config for the activity there is no amount to compare with, so the page is
        // left as it was.
        if (Packets.GetActivityRedBagConfig(c_activity) is not { CumuDiamond: var need })
            return;

        var charged = Packets.GetHasChargeNum(c_activity);
        var held = Packets.GetRedBagCountByActivityType(c_activity);
        var waiting = Packets.CanGetRedBagNum();
        m_textTips.Text = G.R(TextDefine.ID_LABEL_HOLIDAY_PACKET_EVERY, need);
        // The text depends on reaching the amount: with need 100, a charged 60 uses the text for
        // too little and 100 the other.
        m_textCost.Text = G.R(charged < need ? TextDefine.ID_LABEL_HOLIDAY_TOPPED_UP_TOO_LITTLE : TextDefine.ID_LABEL_HOLIDAY_TOPPED_UP, charged, need);
        m_textHas.Text = $"×{held}";
        m_textBagNum.Text = G.R(TextDefine.ID_LABEL_HOLIDAY_PACKETS_WAITING, waiting);
        // Grey is only a look here. A click still arrives, and OnClickSendBtn answers it with a
        // tip.
        UISpriteHelper.Instance.SetGray(m_btnSend.SceneObject, held < 1);
        m_goSendRed.SetActive(Packets.IsShowSendBtnRed());
        m_goRedBagGet.SetActive(waiting > 0);
    }

    private static void OnClickSendBtn()
    {
        // Counted again at the click, since the number may have changed after the last refresh.
        if (Packets.GetRedBagCountByActivityType(c_activity) < 1)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_RED_PACKET_NONE_LEFT);
            return;
        }

        Packets.ClickSenRedBagBtn();
        // The packet view belongs to the chat window, so it is opened from the callback that
        // receives that window.
        ChatUI.Open(new(CS_CHAT_TYPE.CS_CHAT_WORLD), static chat => chat.ShowChatRedBagLinkUI());
    }
}
