/*
 * Sells the wares of one event. Init looks up the offer and fills the grid; clicking a card checks
 * the price and sends a request, and the success event calls OnBought, which redraws the grid or
 * closes the window. Which wares are sold is kept in ShopDataMgr by index, not here.
 */
using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Shop of a pedlar during a battle, which is paused. Each item is sold once.</summary>
public sealed class MysteriousLadyBossUI : UIWindow
{
    private const float c_startScale = 0.4f, c_animTime = 0.2f;

    [Child] private GoodsGrid<GoodsCard> m_goods;
    [Child] private CurrencyDisplayBlock m_purse;
    private Transform m_tfDialog;
    private Button m_btnHomePage;
    private ItemAttributeData[] m_attrList = [];
    private int m_curLadyBossEventID;

    /// <param name="skillList">Contains the id of the one event whose goods are sold.</param>
    public void Init(int skillCnt, int[] skillList)
    {
        // The count is tested first, so an empty list is not indexed.
        if (skillCnt != 1 || BootyConfigMgr.Instance.GetMysteriousLadyBossConfig(skillList[0]) is not { } offer)
        {
            Close();
            return;
        }

        m_tfDialog.LocalScale = new(c_startScale);
        Tweens.Scale(m_tfDialog, Vector3.One, c_animTime).Eased(Ease.OutQuad).Unscaled();
        m_curLadyBossEventID = offer.LadyBossEventID;
        // Drops empty entries. Indexes count in this shortened list: with GoodIDs 7, 0, 9, the
        // last ware has index 1, in the request as in the sold mark.
        m_attrList = Array.FindAll(offer.AttrItemData, static ware => ware.GoodID != 0);
        Refresh();
    }

    protected override void BindMemberProperty() => m_btnHomePage.Clicked.Add(Close);

    protected override void RegisterEvent() => AddUIEvent(IShopUI_Event.BuyItemSuccessRes, OnBought);

    protected override void OnCreate()
    {
        GameEvent.Get<IBattleLogic>().BreakTouchMove();
        HoldPause();
        m_purse.NoClickCB();
    }

    /// <summary>
    /// Indexes mean something only within one offer, so the sold marks are cleared before another
    /// shop opens.
    /// </summary>
    protected override void OnDestroy() => ShopDataMgr.Instance.ClearHasBuyGoodIndexList();

    private void Refresh() => m_goods.SetItems(m_attrList.Length, (card, index) =>
    {
        var ware = m_attrList[index];
        var price = Cost.Money(m_attrList[index].CurrencyType, m_attrList[index].CurrencyNum);
        card.ShowItem(BuyDialog.Describe(ware.GoodID, (int)ware.GoodNum), () =>
        {
            // Buy runs at once if the check passes; otherwise it is left to the callback given to
            // Check.
            if (price.Check(onGoldBought: Buy))
                Buy();
        });
        card.Price.Sign = "X";
        card.Price.ShowPrice(price);
        card.SoldOutTip = TextDefine.ID_LABEL_HAS_BUY;
        card.SetMarks(ShopDataMgr.Instance.CheckHasBuyByIndex(index));

        void Buy() => ShopNetMsgMgr.Instance.BuyItemReq(m_curLadyBossEventID, index);
    });

    private void OnBought()
    {
        // The full number of wares is passed, since sold ones stay in the grid with their mark.
        if (ShopDataMgr.Instance.CheckCanBuyByCount(m_attrList.Length))
            Refresh();
        else
            Close();
    }
}
