/*
 * Takes its red dot straight from FullRiceActData, for a claimable reward or a new day on which
 * the board hasn't been opened.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the harvest board.</summary>
public sealed class MainLvPageFullRiceActBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_RICE_FULL_ACT, ActivityType.ACTIVITY_TYPE_RICE_FULL_ACT)
{
    protected override bool IsRed => Board.CheckGetAwardRed() || Board.CheckNewActRed();

    /// <summary>
    /// OnRedStateChange is needed too, as MarkSeen changes the dot without new server data.
    /// </summary>
    protected override int[] Events => [IFullRiceUI_Event.UpdateActCfg, IFullRiceUI_Event.UpdateActData, IFullRiceUI_Event.OnRedStateChange];

    private static FullRiceActData Board => WelfareDataMgr.Instance.FullRiceActData;

    protected override void Open() => UISys.Mgr.ShowWindowAsync<FullRiceActUI>();
}
