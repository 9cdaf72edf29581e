using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Icon of an art: inner arts on a book, all others on a disc.</summary>
public sealed class WuXueEquipItem : UIEventItem<WuXueEquipItem>
{
    private Image m_imgQuality, m_imgIcon;
    private SceneObject m_goLock, m_goEquip, m_goLevel;
    private ZorText m_textEquip, m_textLevel;
    private bool m_isAllowLock;

    /// <summary>Sets whether arts that aren't learned are shown as locked.</summary>
    public void SetIsAllowLock(bool isAllow) => m_isAllowLock = isAllow;

    /// <param name="curEquip">Whether the art is in the slot that is being changed.</param>
    /// <param name="hasEquip">Whether the art is in the other slot.</param>
    /// <param name="commonIcon">Sprite to show instead of the art's own.</param>
    public void Init(WuXueInfo info, bool curEquip = false, bool hasEquip = false, string? commonIcon = null)
    {
        var cfg = info.WuXueBaseConfigData;
        var isLocked = m_isAllowLock && !info.IsActive;
        // The three classes are named after blue, purple and orange, but shown in green, blue and red.
        UICommonCfg.SetSprite(m_imgQuality, cfg.WuXueType != WuXueConfigType.GongFa ? "wx_disc" : cfg.AttrType switch
        {
            WuXueAttrType.WuXueAttrType_Lan => "wx_book_green",
            WuXueAttrType.WuXueAttrType_Zi => "wx_book_blue",
            _ => "wx_book_red",
        });
        UICommonCfg.SetSprite(m_imgIcon, string.IsNullOrEmpty(commonIcon) ? cfg.WuXueIcon : commonIcon);
        UISpriteHelper.Instance.SetGray(m_imgQuality, isLocked);
        UISpriteHelper.Instance.SetGray(m_imgIcon, isLocked);
        m_imgIcon.Color = UICommonCfg.ParseColor(cfg.WuXueType == WuXueConfigType.GongFa ? GetColorByAttrType(cfg.AttrType) : "ffffff");
        m_goLock.SetActive(isLocked);
        m_goEquip.SetActive(curEquip != hasEquip);
        m_textEquip.Text = G.R(curEquip ? TextDefine.ID_WUXUE_IN_USE : TextDefine.ID_WUXUE_OTHER_SLOT);
    }

    public void ShowLevel(WuXueInfo info)
    {
        m_goLevel.SetActive(info.IsActive);
        m_textLevel.Text = UICommonCfg.GetLevelMark(info.WuXueLevel);
    }

    private static string GetColorByAttrType(WuXueAttrType attrType) => attrType switch
    {
        WuXueAttrType.WuXueAttrType_Lan => "e2ffa3",
        WuXueAttrType.WuXueAttrType_Zi => "97d9ff",
        WuXueAttrType.WuXueAttrType_Cheng => "ffd38d",
        _ => "ffffff",
    };
}
