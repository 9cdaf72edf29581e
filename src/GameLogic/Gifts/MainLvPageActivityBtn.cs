using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the window of events, while at least one is open.</summary>
public sealed class MainLvPageActivityBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_ACTIVITY)
{
    protected override bool IsShown => WelfareUI.Tabs.Any(static tab => tab.IsOpen());

    protected override bool IsRed => WelfareUI.Tabs.Any(static tab => tab.IsOpen() && tab.IsRed());

    protected override bool HasGlow => true;

    protected override bool SoundsLikeReward => true;

    protected override int[] Events => WelfareUI.DataEvents;

    protected override void Open() => GameEvent.Get<IWelfareUI>().ShowWelfareUI(WelfareType.Welfare_LimitTimeCharge); // opens the first tab
}
