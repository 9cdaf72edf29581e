using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The icon of an entry of the random skills' library, or of goods that a pedlar offers in battle.</summary>
public sealed class SkillItem : UIEventItem<SkillItem>
{
    private Image m_imgQuality, m_imgIcon;
    private ZorText m_textName;

    /// <summary>Only templates for goods have them.</summary>
    [Child] private ZorText? m_textNum, m_textCost;

    /// <inheritdoc cref="m_textNum"/>
    [Child] private Image? m_imgCost, m_imgHasBuy;

    /// <summary>What the tables lack is hidden.</summary>
    public void RefreshData(int librarySkillId, int level, bool isShowName, bool isShowQuality, bool showTip)
    {
        var config = SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById((uint)librarySkillId, level);
        var face = config is null ? null : RandomSkillFace.Of(config);
        Show(face is not null);
        if (face is null) return;
        UICommonCfg.SetSprite(m_imgIcon, face.Icon);
        m_imgQuality.Enabled = isShowQuality;
        m_textName.SetActive(isShowName);
        m_textName.Text = face.Name ?? config!.Name;
    }

    /// <summary>Shows goods that are on offer, and their price.</summary>
    public void RefrashData(ItemAttributeData attrData)
    {
        if (ItemConfigDataMgr.Instance.GetItemConfig(attrData.GoodID) is not { } goods) return;
        var currency = (CurrencyType)attrData.CurrencyType;
        UICommonCfg.SetSprite(m_imgIcon, goods.IconName);
        UICommonCfg.SetSprite(m_imgQuality, UICommonCfg.GetItemQualityImgName(goods.Quality));
        UICommonCfg.SetSprite(m_imgCost, UICommonCfg.GetCurrencyIconName(currency));
        m_textName.Text = goods.ItemName;
        m_textNum?.Text = $"X{attrData.GoodNum}";
        m_textCost?.Text = $"X{attrData.CurrencyNum}";
        m_textCost?.Color = ActorHelper.CheckCurrencyEnough(currency, attrData.CurrencyNum, false) ? Color.White : Color.Red;
    }

    /// <summary>Marks the goods as sold when the offer at that place has been bought.</summary>
    public void SetHasBuy(int index)
    {
        var isSold = ShopDataMgr.Instance.CheckHasBuyByIndex(index);
        m_imgHasBuy?.SceneObject.SetActive(isSold);
        UISpriteHelper.Instance.SetGray(m_imgQuality, isSold);
    }

    protected override void OnDestroy() => GameEvent.Get<IBattleUI>().CloseSkillTipUI();
}
