/*
 * Fills a window with an item's table data and a preview of the title, head frame or chat frame
 * that it unlocks. Init writes the texts and pictures, FindUnlocked searches the tables by the
 * item's ID, and ShowUnlocked puts the result into one of two widgets: titles into m_itemTitle,
 * the others into m_playerHeadItem. The opener calls Init once the window is bound, since the
 * preview needs the widget that BindMemberProperty creates.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Details of an item that unlocks a frame or title, with a preview on the player.</summary>
public sealed class HeadItemTipsUI : UIWindow
{
    private const float c_shade = 0.3f;

    [Child] private AttrChangeList m_attrs;
    private Button m_btnClose;
    private Image m_imgIcon, m_imgQuality;
    private ZorText m_textName, m_textType, m_textQuality, m_textLevel, m_textNum, m_textDesc, m_textGetDesc;
    private Transform m_tfPlayerHead;
    [Child] private PlayerTitleItem m_itemTitle;
    private PlayerHeadItem m_playerHeadItem = null!;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public void Init(GoodsInfo info, uint num)
    {
        // An item without table data can't be described, so the window closes before any field is
        // filled.
        if (info.ConfigData is not { GoodsConfig: { } goods } item)
        {
            Close();
            return;
        }

        UICommonCfg.SetSprite(m_imgIcon, item.IconName);
        UICommonCfg.SetSprite(m_imgQuality, UICommonCfg.GetItemQualityImgName(goods.Quality));
        m_textName.Text = goods.Name;
        m_textName.Color = UICommonCfg.GetQualityColor(goods.Quality);
        m_textType.Text = G.R(TextDefine.ID_LABEL_EQUIP_PRO_TYPE, UICommonCfg.GetGoodTypeName((GoodsTypeDefine)goods.ItemType));
        m_textQuality.Text = G.R(TextDefine.ID_LABEL_EQUIP_PRO_QUALITY, UICommonCfg.GetEquipQualityName(goods.Quality));
        m_textLevel.Text = G.R(TextDefine.ID_LABEL_EQUIP_LEVEL, item.WearMinLv);
        m_textNum.Text = $"{num}";
        m_textDesc.Text = item.Desc;
        // The result is null for an item that unlocks nothing. The details above still show, with
        // no preview and an empty hint.
        ShowUnlocked(FindUnlocked((int)item.ItemID));
    }

    /// <summary>Darkens what is behind the window.</summary>
    public void NeedBG(bool need) => m_btnClose.Get<Image>()!.Color = Color.Black with { A = need ? c_shade : 0 };

    protected override void BindMemberProperty()
    {
        m_playerHeadItem = CreateWidgetByType<PlayerHeadItem>(m_tfPlayerHead);
        m_playerHeadItem.SetIconBtnCanClick(false);
        // The window starts without shade. An opener that wants it must ask after binding, or this
        // call would undo it.
        NeedBG(false);
    }

    /// <summary>Finds what the item unlocks. Reads the tables, as the player's lists lack what he can't unlock yet.</summary>
    private static PlayerHeadItemParam? FindUnlocked(int itemId)
    {
        // The first table with a match decides: titles, then head frames, then chat frames.
        var configs = HeadConfigMgr.Instance;
        if (configs.GetTitleConfigByActiveId(itemId) is { } title)
            return PlayerHeadItemParam.Of(title);

        if (configs.GetHeadFrameConfigByActiveID(itemId) is { } frame)
            return PlayerHeadItemParam.Of(frame);

        return configs.GetChatFrameConfigByActiveID(itemId) is { } chatFrame ? PlayerHeadItemParam.Of(chatFrame) : null;
    }

    private void ShowUnlocked(PlayerHeadItemParam? unlocked)
    {
        m_itemTitle.SetTitleFrame(unlocked?.m_titleConfig);
        // The pattern fails for null as well as for a title, so the head widget is hidden in both
        // cases.
        m_playerHeadItem.gameObject.SetActive(unlocked is { m_titleConfig: null });
        m_textGetDesc.Text = unlocked?.ActiveDesc ?? "";
        if (unlocked is { m_titleConfig: null })
            m_playerHeadItem.Preview(unlocked);

        // A head frame is previewed around the player's current head. This follows Preview so that
        // the head set here is the one that stays; chat frames skip it.
        if (unlocked?.m_headFrameConfig is not null && HeadDataMgr.Instance.GetCurUseHeadParamByType(HeadUIType.Head_IconPage) is { } head)
        {
            m_playerHeadItem.SetIconActive(true);
            m_playerHeadItem.SetHeadImg(head);
        }

        // Bonuses of 0 are left out of the lines.
        m_attrs.ShowAttrs(unlocked?.Bonuses.Where(static bonus => bonus.Value != 0), hasPlus: true);
    }
}
