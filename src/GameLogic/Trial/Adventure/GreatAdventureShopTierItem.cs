using Engine;

namespace Q9Game;

/// <summary>The stall of a tier. Each is drawn higher than the one before.</summary>
public sealed class GreatAdventureShopTierItem : UIEventItem<GreatAdventureShopTierItem>
{
    /// <summary>Height that each stall is drawn above the one before.</summary>
    private const float c_rise = 66;

    /// <summary>Number of drawings for stalls. Higher tiers use them again from the first on.</summary>
    private const int c_stalls = 3;

    private RectTransform m_tfStall;
    private Image m_imgStall;
    private ZorText m_textTier;
    private SceneObject m_goChosen, m_goLock, m_goTierRed;

    public void Init(int tier, bool isChosen, Action choose)
    {
        var isOpen = GreatAdventureDataMgr.Instance.GetGreatAdventrueShopItemIsUnlock(tier);
        transform.SizeDelta = transform.SizeDelta with { Y = m_tfStall.SizeDelta.Y + (c_rise * (tier - 1)) };
        m_textTier.Text = G.R(TextDefine.ID_LABEL_GREAT_ADVENTURE_TIER, tier);
        UICommonCfg.SetSprite(m_imgStall, $"jhdmx_dh_shop_{((tier - 1) % c_stalls) + 1:00}");
        UISpriteHelper.Instance.SetGray(m_imgStall, !isOpen);
        m_goLock.SetActive(!isOpen);
        m_goChosen.SetActive(isChosen);
        m_goTierRed.SetActive(GreatAdventureDataMgr.Instance.IsTierRed(tier));
        BindClickEvent(_ => choose());
    }
}
