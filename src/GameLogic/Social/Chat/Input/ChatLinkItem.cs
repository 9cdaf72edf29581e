using Engine;
using net;

namespace Q9Game;

/// <summary>An emoticon, item or red packet that can be inserted into a message.</summary>
public sealed class ChatLinkItem : UIEventItem<ChatLinkItem>
{
    private const int c_maxShown = 99;

    private RichTextItem m_richTextEmoji;
    private Image m_imgQuality, m_imgIcon;
    private ZorText m_textNum;

    private static IChatUI Screens => GameEvent.Get<IChatUI>();

    public void ShowEmoticon(string code)
    {
        ShowItem(item: null, quality: 0, note: "", () => Screens.AddInput(code, code));
        m_richTextEmoji.UpdateLabel(code);
    }

    public void ShowEquipment(GoodsInfo piece, ulong owner) => ShowItem(piece.ConfigData, piece.EquipQuality, UICommonCfg.GetLevelMark(piece.Level),
        () => Screens.AddInput(ChatLinkParam.BuildLinkChatInfo(piece.ItemName, piece.ItemGID, piece.EquipQuality, owner), piece.ItemName));

    public void ShowRedPacket(CSCanUseRedBagEntry packet)
    {
        var item = RedBagDataMgr.Instance.GetRedBagItemConfig(packet.RedBagID);
        ShowItem(item, item?.Quality ?? 0, $"{Math.Min(c_maxShown, packet.RedBagCnt)}", () =>
        {
            if (packet.RedBagCnt < 1)
                UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_RED_PACKET_NONE_LEFT);
            else
                Screens.ShowRedBagSendUI(packet.RedBagID);
        });
    }

    private void ShowItem(ItemConfigData? item, int quality, string note, Action onClick)
    {
        m_richTextEmoji.SceneObject.SetActive(item is null);
        m_imgQuality.SceneObject.SetActive(item is not null);
        m_textNum.Text = note;
        BindClickEvent(_ => onClick());
        if (item is null)
            return;

        UICommonCfg.SetSprite(m_imgQuality, UICommonCfg.GetItemQualityImgName(quality));
        UICommonCfg.SetSprite(m_imgIcon, item.IconName);
    }
}
