/*
 * Lets the player pick one kind of red packet and send it. Init shows a kind and also serves as
 * the refresh: the arrows call it with a neighbour's id, the data change event with the current
 * one. Counts and kinds are read from RedBagDataMgr each time.
 */
using Engine;

namespace Q9Game;

/// <summary>Sends red packets. The arrows switch between the kinds that the player has.</summary>
public sealed class RedBagSendUI : UIWindow
{
    private ZorText m_textBless, m_textHas;
    private Image m_imgPacket;
    private Button m_btnSend, m_btnLeftArrow, m_btnRightArrow;
    private int m_redBagId;

    private static RedBagDataMgr Packets => RedBagDataMgr.Instance;

    public void Init(int redBagId)
    {
        m_redBagId = redBagId;
        m_textHas.Text = G.R(TextDefine.ID_LABEL_RED_PACKET_HAVE, Packets.GetRedBagCount(redBagId));
        m_textBless.Text = Packets.GetRedBagBless(redBagId);
        UICommonCfg.SetSprite(m_imgPacket, Packets.GetRedBagItemConfig(redBagId)?.IconName);
        // An arrow is hidden when its neighbour's id is 0, so that a tap can't select a kind that
        // doesn't exist.
        m_btnLeftArrow.SceneObject.SetActive(GetNeighbourId(-1) > 0);
        m_btnRightArrow.SceneObject.SetActive(GetNeighbourId(1) > 0);
    }

    protected override void BindMemberProperty()
    {
        m_btnSend.AddSingleClick(Send);
        m_btnLeftArrow.Clicked.Add(() => Init(GetNeighbourId(-1)));
        m_btnRightArrow.Clicked.Add(() => Init(GetNeighbourId(1)));
    }

    protected override void RegisterEvent() => AddUIEvent(IHolidayActUI_Event.OnRedBagDataChange, () => Init(m_redBagId));

    /// <returns>Id of the previous or next kind; 0 if there is none.</returns>
    private int GetNeighbourId(int step)
    {
        // With kinds 11, 12 and 13 and 12 selected, the index is 1, so step 1 gives 13 and step -1
        // gives 11. From 11, step -1 leads to index -1, which yields null and then 0. An id that
        // isn't in the list counts as index 0.
        var kinds = Packets.GetRedBagList();
        return kinds.ElementAtOrDefault(Math.Max(0, kinds.FindIndex(kind => kind.RedBagID == m_redBagId)) + step)?.RedBagID ?? 0;
    }

    private void Send()
    {
        var count = Packets.GetRedBagCount(m_redBagId);
        if (count < 1)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_REDBAG_NONE_LEFT);
        else
            RedBagNetMgr.Instance.ReqSendRedBag(m_redBagId);

        // The count was read before sending, so 1 means that the last packet has just been
        // requested.
        if (count == 1)
            Close();
    }
}
