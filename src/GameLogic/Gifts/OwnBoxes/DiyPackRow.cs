/*
 * Init derives the whole look of the row from two flags, sold out and filled, and keeps the pack
 * and its DiyGifts for the button. A tap asks the same DiyGifts again instead of relying on what
 * was drawn. An optional box, or the button while a box is empty, opens DiySelectUI, which stores
 * the confirmed choices in that DiyGifts.
 */
using Engine;

namespace Q9Game;

/// <summary>A custom pack with its boxes. Its button opens the choice of rewards until all boxes are filled, and then buys the pack.</summary>
public sealed class DiyPackRow : UIWindowWidget
{
    [Child] private RowList<RewardTile> m_boxes;
    [Child] private PriceTag m_price, m_priceLater;
    private ZorText m_textName, m_textLimit;
    private SceneObject m_goFreeDot;
    private Button m_btnBuy;
    /// <summary>
    /// Set by Init along with the pack; the tap handlers use both, so Init must run first.
    /// </summary>
    private DiyGifts m_gifts = null!;
    private DiyPack m_pack = null!;

    public void Init(DiyGifts gifts, DiyPack pack)
    {
        var bought = gifts.GetBoughtCount(pack);
        var isFilled = gifts.FirstEmptyBox(pack) is null;
        // With a limit of 2, the second purchase sells the pack out; with a limit of 0 it is sold
        // out from the start.
        var isSoldOut = bought >= pack.LimitBuyCnt;
        m_gifts = gifts;
        m_pack = pack;
        m_textName.Text = pack.GoodName;
        m_textLimit.Text = G.R(TextDefine.ID_LABEL_WELFARE_LIMIT_COUNT, bought, pack.LimitBuyCnt);
        m_textLimit.SetActive(!isSoldOut);
        m_boxes.SetItems(pack.Boxes, (tile, box) =>
        {
            // A fixed box gets no touch handler. An optional one stays tappable after it is
            // filled, so that its reward can be changed.
            tile.ShowReward("", gifts.ContentOf(pack, box)?.BootyList, onTouch: box.IsOptional ? () => OpenSelection(box) : null);
            tile.IsChangeable = box.IsOptional && gifts.ContentOf(pack, box) is not null;
        });
        if (isSoldOut)
            m_price.ShowPrice(G.R(pack.Price == 0 ? TextDefine.ID_LABEL_REWARD_TAKEN : TextDefine.ID_TIPS_SHOP_GOODS_SOLDOUT));
        else if (isFilled)
            gifts.ShowPrice(m_price, pack);
        else
            m_price.ShowPrice(G.R(TextDefine.ID_BTN_DIY_CHOOSE));

        gifts.ShowPrice(m_priceLater, pack);
        // While a box is empty the main tag asks for a choice, so the price appears on this second
        // tag instead.
        m_priceLater.Show(!isSoldOut && !isFilled);
        m_goFreeDot.SetActive(pack.Price == 0 && isFilled && !isSoldOut);
        var buyButton = isFilled ? "btn_red" : "common_btn_big_yellow";
        UICommonCfg.SetSprite(m_btnBuy.Get<Image>(), isSoldOut ? "btn_gray" : buyButton);
    }

    protected override void BindMemberProperty() => m_btnBuy.AddSingleClick(() =>
    {
        if (!Offers.CheckOpen(m_gifts.Activity) || !Offers.CheckStock(m_gifts.GetBoughtCount(m_pack), m_pack.LimitBuyCnt))
            return;

        // The choice begins with the first box; its own button then leads to the empty ones.
        if (m_gifts.FirstEmptyBox(m_pack) is not null)
            OpenSelection(m_pack.Boxes.First(static box => box.IsOptional));
        else
            m_gifts.Buy(m_pack);
    });

    private void OpenSelection(DiyBox box)
    {
        if (Offers.CheckOpen(m_gifts.Activity))
            UISys.Mgr.ShowWindowAsync<DiySelectUI>(window => window.Init(m_gifts, m_pack, box));
    }
}
