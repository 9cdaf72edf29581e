using ResDef;

namespace Q9Game;

/// <summary>The way from the chapters to the list of the other modes.</summary>
public sealed class MainLvPagePlayBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_PLAY_MODE)
{
    /// <summary>The list tells what opens the modes that are still closed.</summary>
    protected override bool IsShown => true;

    protected override bool IsRed => MainActivityDataMgr.Instance.IsAllActRed();

    protected override int[] Events => [IMainActivityUI_Event.RefreshMainActivityRed];

    protected override void Open() => GameEvent.Get<ILevelUI>().OnShowPlayUI();
}
