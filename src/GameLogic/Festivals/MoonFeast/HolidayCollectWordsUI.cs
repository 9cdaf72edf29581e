/*
 * Lists the trades from HolidayActDataMgr and redraws them whenever the words' data changes.
 * Choosing one opens a dialog for the count, whose answer is sent to the server.
 */
using Engine;

namespace Q9Game;

/// <summary>Exchanges sets of the holiday's words for rewards.</summary>
public sealed class HolidayCollectWordsUI : GrowthPage
{
    [Child] private RowList<TradeRow> m_list;
    private SceneObject m_goConvertTips;

    protected override int[] Events => [IHolidayActUI_Event.UpdataCollectWordData];

    protected override void RefreshUI()
    {
        m_goConvertTips.SetActive(HolidayActDataMgr.Instance.IsShowConvertTips);
        TradeRow.Fill(m_list, HolidayActDataMgr.Instance.Trades.All, static trade =>
        {
            // The dialog needs a reward to show, so a trade without one does nothing.
            if (trade.Rewards.FirstAward() is not { } award)
                return;

            // Only the first reward is displayed, with MaxExchanges as the limit, while the
            // request names the whole trade by its key.
            ShopBuyNewGoodsUI.Open((uint)BootyHelper.GetBaseShowData(award).ItemId, award.AwardItemCnt, trade.MaxExchanges, unit: default,
                count => HolidayActNetMgr.Instance.SendFestivalExchangeExchangeReq(trade.Key, (uint)count));
        });
    }
}
