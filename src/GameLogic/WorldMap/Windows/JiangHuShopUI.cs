/*
 * Builds one tab for each configured exchange shop and shows the goods of the chosen one on a
 * single shared shelf. OnCreate fills the tabs in the order of the shop list, so the index of a
 * tab is also the index of its shop. OnClickTab relies on that to light the tab, bring it into
 * view on the strip and load the shelf. The first shop is opened at once.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The exchange shops of all unlocked functions, each in a tab.</summary>
public sealed class JiangHuShopUI : UIWindow
{
    private const int c_tabsInView = 3;

    private readonly List<JiangHuShopTabItem> m_tabItemList = [];
    [Child] private ExchangeShelf m_shelf;
    [Child] private PagedStrip m_strip;
    private ZorText m_textTitle;
    private Transform m_tfTabNode;
    private SceneObject m_itemTab;
    private List<ExchangeShopConfig> m_shopList = [];

    public override ModalType GetModalType() => ModalType.TransparentHaveClose;

    protected override void OnCreate()
    {
        m_textTitle.Text = JiangHuConfigMgr.Instance.GetJiangHuBuildingCfgBySystemID(FuncType.FUNC_TYPE_JIANGHU_SHOP)?.BuildingName ?? "";
        m_shelf.IsInGeneralStore = true;
        m_shopList = ShopConfigMgr.Instance.GetJiangHuExchangeShopConfig();
        // There must be as many tabs as shops before the loop, which uses one index for both
        // lists.
        AdjustIconNum(m_tabItemList, m_shopList.Count, m_tfTabNode, m_itemTab);
        foreach (var (index, tab) in m_tabItemList.Index())
        {
            tab.Init(m_shopList[index]);
            tab.BindClickEvent(_ => OnClickTab(index));
        }

        // The arrows need the number of tabs. None has a red dot.
        m_strip.SetRedDots(m_shopList.Select(static _ => false), c_tabsInView);
        // With no shops there is no index 0 to open, and the shelf is left unfilled.
        if (m_shopList.Count > 0)
            OnClickTab(0);
    }

    private void OnClickTab(int chosen)
    {
        foreach (var (index, tab) in m_tabItemList.Index())
            tab.SetState(index == chosen);

        m_strip.ShowWhole(chosen);
        m_shelf.ShowShop((ExchangeShopType)m_shopList[chosen].ShopType);
    }
}

/// <summary>The tab of a shop, with its picture.</summary>
public sealed class JiangHuShopTabItem : SwitchTabItem
{
    private Image m_imgIcon;

    public void Init(ExchangeShopConfig shop)
    {
        UpdateTabName(shop.ShopName, setSizeDelta: false);
        UICommonCfg.SetSprite(m_imgIcon, shop.JiangHuTabIcon);
    }
}
