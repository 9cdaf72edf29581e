/*
 * Shows one row for each exchange tier in WelfareDataMgr, and draws them again on either of its
 * two events.
 */
using ResDef;

namespace Q9Game;

/// <summary>Trades sets of the words that the player has collected.</summary>
public sealed class CollectWordsUI() : WelfarePage(ActivityType.ACTIVITY_TYPE_FESTIVAL_EXCHANGE, TextDefine.ID_LABEL_WELFARE_RULE_CONTENT_COLLECT_WOLD)
{
    [Child] private RowList<CollectWordsUIItem> m_rows;

    protected override int[] Events => [IWelfareUI_Event.UpdataCollectWordData, IActorLogicEvent_Event.OnMainPlayerEquipChange];

    protected override void Refresh()
    {
        if (Data.FestivalExchangeImageName.Length > 0) m_banner.Picture = Data.FestivalExchangeImageName;
        // False sorts before true, so used-up tiers go last and each group runs by DangWei: with
        // tier 1 used up, the order is 2, 3, 1.
        m_rows.SetItems(Data.FestivalExchangeCfgList.OrderBy(static tier => (Data.ExchangesLeft(tier) == 0, tier.DangWei)), static (row, tier) => row.SetValue(tier));
    }
}
