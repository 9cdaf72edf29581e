/*
 * Fills one price label: Init takes the icon and the owned amount from the currencies or from the
 * bag, depending on whether the id is a defined CurrencyType.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A price, in red when the player can't pay it.</summary>
public sealed class CurrencyItem : UIWindowWidget
{
    private const string c_tooMuch = "a80a1b";

    private Image m_imgCurrency;
    private ZorText m_textCurrency;

    /// <param name="itemId">A currency, or an item.</param>
    public void Init(uint itemId, int val)
    {
        var player = DataCenterSys.Instance.m_curPlayerData;
        var isCurrency = Enum.IsDefined((CurrencyType)itemId);
        var icon = isCurrency ? UICommonCfg.GetCurrencyIconName((CurrencyType)itemId) : ItemConfigDataMgr.Instance.GetItemConfig(itemId)?.IconName;
        UICommonCfg.SetSprite(m_imgCurrency, icon);
        var owned = isCurrency ? player?.GetMoney((CurrencyType)itemId) : player?.EquipData.GetItemNum(itemId);
        // Without player data owned is null and the comparison false, so the price stays white;
        // owning 5 of 8 makes it red.
        m_textCurrency.Color = owned < val ? UICommonCfg.ParseColor(c_tooMuch) : Color.White;
        m_textCurrency.Text = $"X{val}";
    }
}
