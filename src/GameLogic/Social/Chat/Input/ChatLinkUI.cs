/*
 * Lets the player pick a tab and fills one shared pool of cells with that tab's content. Init sets
 * which tabs the channel allows and then goes through ClickTabItem, the same path as a click on a
 * tab. ClickTabItem stores the tab, fetches its data and passes it to FillList with the Show
 * method that suits it. A change of red packet data refills the cells only while that tab is open.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>What can be inserted into a message.</summary>
public enum EChatLinkTabType
{
    Emoji = 1,
    Goods = 2,
    RedBag = 3,
}

/// <summary>Panel with everything that can be inserted into a message: emoticons, the player's equipment and red packets.</summary>
public sealed class ChatLinkUI : UIWindowWidget
{
    private readonly List<ChatLinkItem> m_items = [];
    [Child] private SwitchTabItem m_tabEmoji, m_tabGoods, m_tabRedBag;
    private RectTransform m_tfLinks;
    private SceneObject m_itemLink;
    private Button m_btnCloseLinks;
    private EChatLinkTabType m_curTabType = EChatLinkTabType.Emoji;

    private static RedBagDataMgr Packets => RedBagDataMgr.Instance;

    /// <summary>Shows the tabs that the channel allows. Equipment can't be shown to players on other servers.</summary>
    public void Init(CS_CHAT_TYPE chatType, EChatLinkTabType tabType)
    {
        m_tabGoods.Show(chatType is not (CS_CHAT_TYPE.CS_CHAT_GLOBAL or CS_CHAT_TYPE.CS_CHAT_GLOBAL_PRIVATE));
        m_tabRedBag.Show(Packets.IsOpenInChatType(chatType));
        // Reads the visibility set just above, so it has to come last. If Goods is requested in a
        // CS_CHAT_GLOBAL chat, its tab is hidden and Emoji opens instead.
        ClickTabItem(GetTab(tabType).Visible ? tabType : EChatLinkTabType.Emoji);
    }

    protected override void BindMemberProperty()
    {
        m_btnCloseLinks.Clicked.Add(() => Show(false));
        foreach (var type in Enum.GetValues<EChatLinkTabType>())
            GetTab(type).BindClickEvent(_ => ClickTabItem(type));
    }

    protected override void RegisterEvent() => AddUIEvent(IHolidayActUI_Event.OnRedBagDataChange, () =>
    {
        // The cells are shared, so filling them while another tab is open would overwrite its
        // content. The red packet tab fetches the list again when it is opened.
        if (m_curTabType == EChatLinkTabType.RedBag)
            FillList(Packets.GetRedBagList(), static (item, packet) => item.ShowRedPacket(packet));
    });

    private SwitchTabItem GetTab(EChatLinkTabType type) => type switch
    {
        EChatLinkTabType.Goods => m_tabGoods,
        EChatLinkTabType.RedBag => m_tabRedBag,
        _ => m_tabEmoji,
    };

    private void ClickTabItem(EChatLinkTabType tabType)
    {
        m_curTabType = tabType;
        foreach (var type in Enum.GetValues<EChatLinkTabType>())
            GetTab(type).SetState(type == tabType);

        // Returns the list to its start, so that a new tab doesn't open at the position the last
        // one was scrolled to.
        m_tfLinks.AnchoredPosition = default;
        if (tabType == EChatLinkTabType.Emoji)
        {
            FillList(ChatConfigMgr.Instance.GetFaceFormats(), static (item, face) => item.ShowEmoticon(face));
        }
        else if (tabType == EChatLinkTabType.RedBag)
        {
            FillList(Packets.GetRedBagList(), static (item, packet) => item.ShowRedPacket(packet));
        }
        else if (DataCenterSys.Instance.m_curPlayerData is { } player)
        {
            // ToList makes a separate list, so the sort doesn't reorder the player's own equipment
            // data.
            var pieces = player.EquipData.GetAllEquipDatas().ToList();
            PlayerEquipData.UltimateSort(pieces);
            FillList(pieces, (item, piece) => item.ShowEquipment(piece, player.roleid));
        }
    }

    private void FillList<T>(List<T> things, Action<ChatLinkItem, T> show)
    {
        // Has to run before the loop, which needs a cell in m_items for each index below
        // things.Count.
        AdjustIconNum(m_items, things.Count, m_tfLinks, m_itemLink);
        for (var i = 0; i < things.Count; i++)
            show(m_items[i], things[i]);
    }
}
