using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the tasks of the game's club.</summary>
public sealed class MainLvPageGameClubBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_WX_GAME_CIRCLE, ActivityType.ACTIVITY_TYPE_WX_GAME_CIRCLE)
{
    protected override bool IsRed => GameClubDataMgr.Instance.CheckHaveRedPoint();

    protected override int[] Events => [IGameClubUI_Event.UpdateGameClubData];

    protected override void Open() => GameEvent.Get<IGameClubUI>().ShowGameClubMainUI();
}
