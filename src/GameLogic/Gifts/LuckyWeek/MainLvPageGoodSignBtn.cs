/*
 * Takes its visibility, red dot and end time from the welfare data, and hides once the server time
 * reaches the card's end.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the card of the lucky week.</summary>
public sealed class MainLvPageGoodSignBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_LUCKY_WEEK_CARD)
{
    protected override bool IsShown => base.IsShown && WelfareDataMgr.Instance.CheckLuckyWeekCardIsOpen();

    /// <summary>
    /// Without a card there is no red dot: nothing can be claimed, and LuckyWeekCardDailyClick is
    /// then true.
    /// </summary>
    protected override bool IsRed => WelfareDataMgr.Instance.HaveAwardGet() || !WelfareDataMgr.Instance.LuckyWeekCardDailyClick;

    protected override long RefreshTime => WelfareDataMgr.Instance.LuckyWeekCard?.ActEndTime ?? 0;

    protected override int[] Events => [IWelfareUI_Event.OnLuckyWeekCardChange];

    protected override void Open() => GameEvent.Get<IGoodSignUI>().ShowGoodSignUI();
}
