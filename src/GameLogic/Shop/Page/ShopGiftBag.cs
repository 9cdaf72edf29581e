/*
 * Shows one gift bag as a pack row and starts its purchase. UpdateUI stores the bag for the tap
 * handlers, which read it when tapped.
 */
using Engine;

namespace Q9Game;

/// <summary>A gift bag. A tap buys it; its small button lists the contents.</summary>
public sealed class ShopGiftBag : UIWindowWidget
{
    [Child] private GiftPackRow m_pack;
    private Button m_btnContent;
    /// <summary>
    /// Null until UpdateUI runs, which must happen before a tap, since both handlers dereference
    /// it.
    /// </summary>
    private GiftBagData? m_bag;

    public void UpdateUI(GiftBagData bag)
    {
        m_bag = bag;
        // Price stays at its default because the bag brings its own price text, passed as Money.
        m_pack.ShowPack(new(bag.Name, bag.BootyList, Left: 0, Limit: null, Price: default, Buy)
        {
            Money = bag.PriceText,
            Note = bag.Desc,
            Tag = bag.GreatValue == 0 ? null : BargainTag.Gain(bag.GreatValue),
        });
    }

    protected override void BindMemberProperty()
    {
        Touchable.MakeButton(gameObject).AddSingleClick(Buy);
        m_btnContent.Clicked.Add(() => BoxPreviewUI.Open(m_bag!.BootyList, (RectTransform)m_btnContent.Transform, m_bag.Name));
    }

    private void Buy() => ShopNetMsgMgr.Instance.ChargeCheckReq(m_bag!.GoodsID);
}
