using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>A screen on which the player works on his belongings: a sheet under the currency bar, before a <c>WorkshopBack</c>.</summary>
public abstract class WorkshopUI : UIWindow
{
    protected const int c_money = (1 << (int)TopDisplayItemType.TOP_DIS_ITEM_TYPE_GOLD) | (1 << (int)TopDisplayItemType.TOP_DIS_ITEM_TYPE_DIAMOND);
    protected const int c_moneyAndQiHun = c_money | (1 << (int)TopDisplayItemType.TOP_DIS_ITEM_TYPE_QIHUN);

    private RectTransform m_goTopInfo;
    private Button m_btnClose;

    public override bool IsFullScreen => true;

    protected CurrencyDisplayBlock Currencies { get; private set; } = null!;

    protected override void BindMemberProperty()
    {
        m_btnClose.Clicked.Add(Close);
        m_goTopInfo.AnchoredPosition -= new Vector2(0, UISys.TopOffset);
        Currencies = CreateWidgetByType<CurrencyDisplayBlock>(m_goTopInfo);
        Currencies.SetShowType(c_money);
    }
}
