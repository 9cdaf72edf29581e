using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Asks the player how many to buy.</summary>
public sealed class CommonBuyNumUI : UIWindow
{
    /// <summary>Purchase actions by feature; they receive the number.</summary>
    private static readonly Dictionary<FuncType, Action<uint>> s_buy = [];

    private ZorText m_textTitle, m_textSurplus, m_textUse, m_textCost, m_textCancel;
    private Button m_btnUse, m_btnCancel;
    [Child] private CountPicker m_count;
    private Image m_imgCost;
    private int m_singlePrice;
    private CurrencyType m_priceType;
    private FuncType m_funcType;

    public override bool NeedBlur() => true;

    /// <summary>Registers the purchase action of a feature; it receives the number.</summary>
    public static void BindBuy(FuncType type, Action<uint> buy) => s_buy[type] = buy;

    public void InitCfg(FuncType type, uint dailyCanBuyCnt, int singlePrice, CurrencyType priceType)
    {
        m_funcType = type;
        m_singlePrice = singlePrice;
        m_priceType = priceType;
        m_textSurplus.Text = G.R(TextDefine.ID_LABEL_BUY_MORE_TODAY, dailyCanBuyCnt);
        UICommonCfg.SetSprite(m_imgCost, UICommonCfg.GetCurrencyIconName(priceType));
        m_count.Init(m_count.Count, (int)dailyCanBuyCnt, ShowCost);

        // The price turns red only once the player changes the count.
        m_textCost.Text = $"{(long)singlePrice * m_count.Count}";
    }

    protected override void BindMemberProperty()
    {
        m_textTitle.Text = G.R(TextDefine.ID_TITLE_BUY_MORE);
        m_textUse.Text = G.R(TextDefine.ID_BTN_BUY);
        m_textCancel.Text = G.R(TextDefine.ID_BTN_BUY_CANCEL);
        m_btnCancel.Clicked.Add(Close);
        m_btnUse.Clicked.Add(Buy);
        m_count.Tips = (TextDefine.ID_TIPS_BUY_NO_MORE, TextDefine.ID_TIPS_BUY_AT_LEAST_ONE);
    }

    private void ShowCost()
    {
        var cost = (long)m_singlePrice * m_count.Count;
        var isTooMuch = cost > (DataCenterSys.Instance.m_curPlayerData?.GetMoney(m_priceType) ?? 0);
        m_textCost.Text = isTooMuch ? $"<color=#cb3646>{cost}</color>" : cost.ToString();
    }

    private void Buy()
    {
        // If the player can't pay, the server refuses and says so.
        s_buy.GetValueOrDefault(m_funcType)?.Invoke((uint)m_count.Count);
        Close();
    }
}
