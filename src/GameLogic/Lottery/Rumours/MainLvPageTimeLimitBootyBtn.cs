using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens "Rumours".</summary>
public sealed class MainLvPageTimeLimitBootyBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_TIMELIMIT_BOOTY)
{
    protected override bool IsShown => TimeLimitBootyDataMgr.Instance.IsOn;

    protected override int[] Events => [ITimeLimitBootyUI_Event.RefreshTimeLimitBootyConfig];

    protected override void Open() => UISys.Mgr.ShowWindowAsync<TimeLimitBootyUI>();
}
