/*
 * Opens the feast by event, and shows a red dot on a new day or when a draw is affordable, once
 * the player's state is known.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the river feast.</summary>
public sealed class MainLvPageQuShuiLiuShangBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_QUSHUI, ActivityType.ACTIVITY_TYPE_QU_SHUI)
{
    protected override bool IsRed => QuShuiLiuShangDataMgr.Instance.IsRed();

    protected override int[] Events => [IQuShuiLiuShangUI_Event.UpdateData];

    protected override void Open() => GameEvent.Get<IQuShuiLiuShangUI>().ShowQuShuiLiuShangUI();
}
