using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Shows what the player gets for salvaged items. Bound to a <c>DecomposeReturns</c> node of the template.</summary>
public sealed class DecomposeReturns : UIWindowWidget
{
    private readonly List<EquipDecomposeItem> m_decomposeItems = [];
    private Transform m_hlayContent;
    private SceneObject m_itemDecompose;
    private RichTextItem m_textReturn;

    /// <param name="hint">Text that is shown while there is nothing to get.</param>
    public void ShowYield(DecomposeYield yield, string hint = "")
    {
        var amounts = yield.Amounts.ToArray();
        AdjustIconNum(m_decomposeItems, amounts.Length, m_hlayContent, m_itemDecompose);
        for (var i = 0; i < amounts.Length; i++)
            m_decomposeItems[i].Init(amounts[i].Currency, amounts[i].Amount);

        m_textReturn.UpdateLabel(amounts.Length == 0 ? hint : yield.Refund > 0 ? DescribeRefund(yield.Refund) : G.R(TextDefine.ID_LABEL_DECOMPOSE_YOU_GET));
    }

    private static string DescribeRefund(int refund) =>
        G.R(TextDefine.ID_LABEL_EQUIP_REFORGE_RETURN3, UICommonCfg.GetCurrencyIconName(CurrencyType.CURRENCY_EQUIP_CURRENCY, isRichText: true), refund);
}

/// <summary>Icon and amount of a currency.</summary>
public sealed class EquipDecomposeItem : UIWindowWidget
{
    private Image m_imgIcon;
    private ZorText m_textNum;

    public void Init(CurrencyType currency, long amount)
    {
        UICommonCfg.SetSprite(m_imgIcon, UICommonCfg.GetCurrencyIconName(currency));
        m_textNum.Text = "+" + TextConfigMgr.Instance.GetThousandFormatStr((ulong)amount);
    }
}
