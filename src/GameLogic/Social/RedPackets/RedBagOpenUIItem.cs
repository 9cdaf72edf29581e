/*
 * Fills one row of an opened packet's list from the packet and one of its draws. The window's list
 * calls Init for each row, and Init sets every element, so nothing remains of a draw shown before.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>A player's share of a red packet, with the time that he took to draw it.</summary>
public sealed class RedBagOpenUIItem : UILoopItemWidget
{
    [Child] private PlayerHeadItem m_itemHead;
    [Child] private RewardItemEx m_itemReward;
    private Image m_imgSex;
    private ZorText m_textDrawer, m_textTime;
    private SceneObject m_goLuckiest, m_goOwn;

    public void Init(CSGlobalRedBagEntry packet, CSGlobalDrawRedBagEntry draw)
    {
        ChatBaseData.Of(draw.ShowData).ShowOn(m_itemHead);
        UICommonCfg.SetSprite(m_imgSex, UICommonCfg.GetSexIcon((RoleBodyType)draw.ShowData.BodyType));
        m_textDrawer.Text = draw.ShowData.RoleName;
        var units = new DateFormatParam
        {
            mask = DateFormatParam.Hour | DateFormatParam.Minute | DateFormatParam.Second,
            strHour = G.R(TextDefine.ID_LABEL_COMM_HOUR3), strMin = G.R(TextDefine.ID_LABEL_COMM_MIN), strSec = G.R(TextDefine.ID_LABEL_COMM_SECOND),
        };
        // Raising the draw time to at least the send time keeps the difference from going below
        // zero. Sent at 940 and drawn at 1000 gives 60 seconds; drawn at 930 gives 0.
        m_textTime.Text = TimeUtil.GetTimeLeftFormat(Math.Max(draw.DrawTime, packet.SendTime) - packet.SendTime, units, "{0}", ignoreFirstZero: true);
        m_itemReward.InitItem(draw.DrawItemID, draw.DrawItemCnt);
        m_itemReward.SetDefalutCB(draw.DrawItemID);
        // The two marks are independent, so the player's own row can also be the luckiest.
        m_goOwn.SetActive(ActorHelper.IsSelfRoleId(draw.ShowData.RoleID));
        m_goLuckiest.SetActive(RedBagDataMgr.Instance.IsLuckiest(packet, draw));
    }
}
