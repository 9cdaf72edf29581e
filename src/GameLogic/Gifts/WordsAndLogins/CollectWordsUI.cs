/*
 * Lists the festival's trades and sends the key of the one the player picks. It refreshes on new
 * trade data and on changes of the bag, since these alter what can be paid.
 */
using ResDef;

namespace Q9Game;

/// <summary>Exchanges sets of collected words for rewards.</summary>
public sealed class CollectWordsUI() : WelfarePage(ActivityType.ACTIVITY_TYPE_FESTIVAL_EXCHANGE, TextDefine.ID_LABEL_WELFARE_RULE_CONTENT_COLLECT_WOLD)
{
    [Child] private RowList<TradeRow> m_rows;

    protected override int[] Events => [IWelfareUI_Event.UpdataCollectWordData, IActorLogicEvent_Event.OnMainPlayerEquipChange]; // raised for the bag, too

    protected override void Refresh()
    {
        // Without a name from the server the banner keeps the picture it has.
        if (Data.FestivalExchangeImageName.Length > 0)
            m_banner.Picture = Data.FestivalExchangeImageName;

        TradeRow.Fill(m_rows, Data.FestivalExchangeCfgList, static trade => Net.SendFestivalExchangeExchangeReq(trade.Key), listsRewards: true);
    }
}
