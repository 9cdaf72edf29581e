using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the prize pagoda.</summary>
public sealed class MainLvPageYongPanBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_PEAK_ACT, ActivityType.ACTIVITY_TYPE_PEAK_ACT)
{
    protected override bool IsShown => IsActivityOpen;

    protected override bool StaysAfterEnd => true;

    protected override bool IsRed => YongPanDataMgr.Instance.IsRed;

    /// <summary>Checks for the free draw, which no event announces.</summary>
    protected override bool RefreshesEverySecond => !IsRed;

    protected override int[] Events => [IWelfareUI_Event.UpdateYongPanData];

    protected override void Open() => GameEvent.Get<IWelfareUI>().ShowYongPanUI();
}
