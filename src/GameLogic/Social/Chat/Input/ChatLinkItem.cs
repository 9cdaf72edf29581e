/*
 * Fills one cell of the insert panel and sets what a click on it inserts or opens. Each Show
 * method first calls Bind, which shows either the emoticon label or the item icon and hides the
 * other, and then fills the visible one. ChatLinkUI keeps its cells between tabs, so a cell can go
 * from one kind of content to another.
 */
using net;

namespace Q9Game;

/// <summary>An emoticon, item or red packet that can be inserted into a message.</summary>
public sealed class ChatLinkItem : UIEventItem<ChatLinkItem>
{
    private const int c_maxShown = 99;

    private RichTextItem m_richTextEmoji;
    [Child] private EquipItem m_itemEquip;

    private static IChatUI Screens => GameEvent.Get<IChatUI>();

    public void ShowEmoticon(string code)
    {
        Bind(isEmoticon: true, () => Screens.AddInput(code, code));
        m_richTextEmoji.UpdateLabel(code);
    }

    /// <summary>Shows a piece with the same marks as in the bag.</summary>
    public void ShowEquipment(GoodsInfo piece, ulong owner)
    {
        Bind(isEmoticon: false, () =>
            Screens.AddInput(ChatLinkParam.BuildLinkChatInfo(piece.ItemName, piece.ItemGID, piece.EquipQuality, owner), piece.ItemName));
        m_itemEquip.RefreshData(piece);
        m_itemEquip.ShowType(GoodsInfo.IsWearing(piece) ? EquipItemShowType.Equipped : EquipItemShowType.BagEquip);
    }

    public void ShowRedPacket(CSCanUseRedBagEntry packet)
    {
        Bind(isEmoticon: false, () =>
        {
            // Tested at the click, not when the cell is filled, so an entry with none left stays
            // visible and answers with a tip.
            if (packet.RedBagCnt < 1)
                UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_RED_PACKET_NONE_LEFT);
            else
                Screens.ShowRedBagSendUI(packet.RedBagID);
        });
        m_itemEquip.RefreshDataByItemId(RedBagDataMgr.Instance.GetRedBagItemConfig(packet.RedBagID)?.ItemID ?? 0, 1);
        m_itemEquip.ShowType(EquipItemShowType.BagItem);
        // The number is capped: 150 packets show as 99, and 3 as 3.
        m_itemEquip.SetTextNumString($"{Math.Min(c_maxShown, packet.RedBagCnt)}");
    }

    private void Bind(bool isEmoticon, Action onClick)
    {
        m_richTextEmoji.SceneObject.SetActive(isEmoticon);
        m_itemEquip.Show(!isEmoticon);
        BindClickEvent(_ => onClick());
    }
}
