/*
 * Compares the set bonus that worn equipment gives now with the next one. SetType picks one of two
 * kinds, and each has a method that looks up both steps, fills the shared labels and passes icons
 * and attributes to ShowStep. A missing present step means that no bonus is active yet, and a
 * missing next step is shown as the maximum reached.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Kinds of set bonuses for all worn equipment.</summary>
public enum EnumSuitUITabType
{
    /// <summary>Bonus of the lowest quality.</summary>
    TYPE_PINZHI = 1,

    /// <summary>Bonus of the fewest stars.</summary>
    TYPE_CUILIAN = 2,
}

/// <summary>Shows the present and the next set bonus of worn equipment, by its lowest quality or its fewest stars.</summary>
public sealed class EquipQualitySuitUI : UIWindow
{
    [Child] private AttrChangeList m_rectSuit;
    private ZorText m_textTitle, m_textTip, m_textCurSuit, m_textNextSuit, m_textCurStar, m_textNextStar;
    private Image m_imgCurStar, m_imgNextStar;

    public void SetType(EnumSuitUITabType type)
    {
        // Without player data an empty set of equipment is used, so the window still opens.
        var equips = DataCenterSys.Instance.m_curPlayerData?.EquipData ?? new();
        if (type == EnumSuitUITabType.TYPE_PINZHI)
            ShowQualitySuit(equips);
        else
            ShowWakeUpSuit(equips);
    }

    private static string FormatSuitName(EquipQualitySuitConfig suit) =>
        G.R(TextDefine.ID_LABEL_EQUIP_QUALITY_SUIT_SIX, $"{UICommonCfg.GetEquipPinJieName(suit.PinJie)} {UICommonCfg.GetColorName(suit.Quality)}");

    private static string FormatSuitName(EquipStarLvSuitConfig suit) => suit.SuitName + G.R(TextDefine.ID_LABEL_EQUIP_SUIT);

    private void ShowQualitySuit(PlayerEquipData equips)
    {
        var now = equips.QualitySuit;
        var tier = (uint)Math.Max(1, equips.GetEquippedMinPinJie());
        // The next step is one quality above the lowest worn one, within the same tier; a higher
        // tier isn't offered as a step.
        var nextQuality = (uint)Math.Max((int)ColorQuality.COLOR_LV, equips.GetEquippedMinQuality() + 1); // green is the lowest with a bonus
        var next = ItemConfigMgr.Instance.GetEquipQualitySuitCfg(tier, nextQuality);
        m_textTitle.Text = G.R(TextDefine.ID_LABEL_EQUIP_QUALITY_SUIT);
        m_textTip.Text = G.R(TextDefine.ID_LABEL_EQUIP_QUALITY_SUIT_BOTTOM_TEXT);
        m_textCurSuit.Text = now is null ? G.R(TextDefine.ID_LABEL_EQUIP_NEED_QUALITY_SUIT) : FormatSuitName(now);
        m_textNextSuit.Text = next is null ? G.R(TextDefine.ID_LABEL_EQUIP_MAX_QUALITY_SUIT) : FormatSuitName(next);
        // Only the star bonus has step numbers. The labels are shared, so numbers from an earlier
        // SetType call must be cleared.
        m_textCurStar.Text = m_textNextStar.Text = "";
        ShowStep(now?.Icon ?? SuitBadges.PlainArmour, now?.ImpactData, next?.Icon, next?.ImpactData);
    }

    private void ShowWakeUpSuit(PlayerEquipData equips)
    {
        var now = equips.StarSuit;
        // Counted from the fewest stars and not from the present bonus, so it also works while
        // there is none: 0 stars look up the bonus for 1.
        var next = ItemConfigMgr.Instance.GetEquipStarLvSuitConfig(equips.GetMinStarLvInfo().EquipStarLv + 1);
        m_textTitle.Text = G.R(TextDefine.ID_LABEL_EQUIP_WAKEUP_SUIT);
        m_textTip.Text = G.R(TextDefine.ID_LABEL_EQUIP_WAKEUP_SUIT_BOTTOM_TEXT);
        m_textCurSuit.Text = now is null ? G.R(TextDefine.ID_LABEL_EQUIP_NEED_WAKEUP_SUIT) : FormatSuitName(now);
        m_textNextSuit.Text = next is null ? G.R(TextDefine.ID_LABEL_EQUIP_MAX_WAKEUP_SUIT) : FormatSuitName(next);
        m_textCurStar.Text = $"{now?.WakeUpStep}";
        m_textNextStar.Text = $"{next?.WakeUpStep}";
        ShowStep(now?.Icon ?? UICommonCfg.GetEquipStarImageName(null), now?.ImpactData, next?.Icon, next?.ImpactData);
    }

    private void ShowStep(string icon, ResAttrImpactData[]? now, string? nextIcon, ResAttrImpactData[]? next)
    {
        UICommonCfg.SetSprite(m_imgCurStar, icon);
        // At the maximum there is no next icon, so the present one is repeated.
        UICommonCfg.SetSprite(m_imgNextStar, nextIcon ?? icon);
        m_rectSuit.ShowAttrs(now, next, G.R(TextDefine.ID_LABEL_STAR_BODY));
    }
}
