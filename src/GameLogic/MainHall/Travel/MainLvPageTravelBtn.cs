/*
 * Lights its red dot when a quick tour is due, or when there is booty and the tour has lasted
 * longer than a configured time.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens travel (idle rewards).</summary>
public sealed class MainLvPageTravelBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_YOULI)
{
    private static TourDataMgr Data => TourDataMgr.Instance;

    protected override bool IsRed => Data.IsShowFastTourRedDot()
        || (Data.HasBooty && Data.SecondsOnTour > ParamConfigMgr.Instance.GetIntParam(FuncIdDef.TourRedPointCanShowTime));

    /// <summary>
    /// Stamina counts because the quick tour's dot requires being able to pay for it.
    /// </summary>
    protected override int[] Events => [ILevelUI_Event.OnRefreshTourInfo, IActorLogicEvent_Event.OnMainPlayerSTMAChange];

    protected override void Open() => GameEvent.Get<ILevelUI>().OnShowTourUI();
}
