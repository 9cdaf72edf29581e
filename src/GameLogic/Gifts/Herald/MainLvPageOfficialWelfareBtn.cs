/*
 * Stands for both tabs of OfficialWelfareUI: it borrows their red dot checks and events, and opens
 * the window through an event that OfficialWelfareUIController handles.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the official account and the personal service.</summary>
public sealed class MainLvPageOfficialWelfareBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_OFFICIAL_WELFARE, ActivityType.ACTIVITY_TYPE_OFFICIAL_WELFARE)
{
    /// <summary>
    /// One offered service is enough, but each needs both its function unlocked and its activity
    /// open.
    /// </summary>
    protected override bool IsShown => base.IsShown
        && (IsOffered(FuncType.FUNC_TYPE_GONGZHONGHAO, OfficialWelfareDataMgr.Activity) || IsOffered(FuncType.FUNC_TYPE_SUPER_VIP, SVIPDataMgr.Activity));

    /// <summary>
    /// A closed tab is skipped, so it can't light the dot.
    /// </summary>
    protected override bool IsRed => OfficialWelfareUI.Tabs.Any(static tab => tab.IsOpen() && tab.IsRed());

    protected override bool HasGlow => true;

    protected override bool SoundsLikeReward => true;

    protected override int[] Events => OfficialWelfareUI.DataEvents;

    protected override void Open() => GameEvent.Get<IOfficialWelfareUI>().ShowOfficialWelfareUI(OfficialWelfareType.Welfare_GZGZH);

    private static bool IsOffered(FuncType func, ActivityType type) => FuncOpenMgr.Instance.CheckFuncOpen(func) && ActivityDataMgr.Instance.IsActivtyOpen(type);
}
