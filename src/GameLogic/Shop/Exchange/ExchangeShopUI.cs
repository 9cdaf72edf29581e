using ResDef;

namespace Q9Game;

/// <summary>An exchange shop in a window of its own.</summary>
public sealed class ExchangeShopUI : UIWindow
{
    [Child] private ExchangeShelf m_shelf;
    private ZorText m_textTitle;

    public static void Open(ExchangeShopType type) => UISys.Mgr.ShowWindowAsync<ExchangeShopUI>(window => window.Init(type));

    public void Init(ExchangeShopType type)
    {
        m_textTitle.Text = type.Title();
        m_shelf.ShowShop(type);
    }
}
