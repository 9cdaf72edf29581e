/*
 * Shows a row for each configured pack and sends its purchase to the grotto's or the shop's server
 * interface. Nothing is counted here: the rows are rebuilt when the grotto's or the shop's data
 * changes.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Sells the grotto's daily packs.</summary>
public sealed class MysticalGrottoGiftUI : UIWindow
{
    private readonly List<GiftPackRow> m_rows = [];
    private Transform m_tfRows;

    protected override void RegisterEvent() =>
        this.WatchOffers(Refresh, IMysticalGrottoUI_Event.OnRefreshMysticalGrottoData, IShopLogicEvent_Event.OnShopDataChange);

    protected override void OnCreate() => Refresh();

    /// <summary>
    /// A price of 0 marks a free pack, which the grotto hands out itself. Others go through the
    /// shop's payment.
    /// </summary>
    private static void Buy(MysticalGrottoGiftConfig gift)
    {
        if (gift.Price == 0)
            MysticalGrottoNetMgr.Instance.MysticalGrottoBuyFreeGiftReq((uint)gift.GoodID);
        else
            ShopNetMsgMgr.Instance.ChargeCheckReq((uint)gift.GoodID);
    }

    private void Refresh()
    {
        var gifts = MysticalGrottoConfigMgr.Instance.Gifts;
        AdjustIconNum(m_rows, gifts.Count, m_tfRows);
        foreach (var (row, gift) in m_rows.Zip(gifts))
        {
            // With a limit of 3 and 1 bought, 2 are left. A pack without an entry counts as not
            // bought.
            var left = gift.LimitCnt - MysticalGrottoDataMgr.Instance.GetMysticalGrottoGiftBuyCount(gift.GoodID);
            row.ShowPack(new(gift.Name, LevelRewards.OfBooty(gift.BootyID), left, gift.LimitCnt, default, () => Buy(gift))
            {
                Money = gift.Price == 0 ? null : Offers.PriceText(gift.GoodID),
                Activity = ActivityType.ACTIVITY_TYPE_MYSTICAL_GROTTO,
                HasRedDot = MysticalGrottoDataMgr.Instance.IsGiftRed,
            });
        }
    }
}
