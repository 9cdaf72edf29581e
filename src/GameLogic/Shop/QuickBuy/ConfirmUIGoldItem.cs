using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The amount of gold, in the window that asks whether to buy it.</summary>
public sealed class ConfirmUIGoldItem : UIWindowWidget
{
    private Image m_imgIcon;
    private RectTransform m_rectLayout;
    private ZorText m_textName, m_textNum, m_textTitle;

    public void UpdateUI(ShopGoldConfig data)
    {
        m_textNum.Text = $"x{data.ItemCount}";
        m_textName.Text = UICommonCfg.GetCurrencyName(CurrencyType.CURRENCY_GOLD);
        m_textTitle.Text = data.Name;
        Layout.RebuildNow(m_rectLayout);
        UICommonCfg.SetSprite(m_imgIcon, data.Icon);
    }
}
