using ResDef;

namespace Q9Game;

/// <summary>Button of the chapter page that opens the list of modes.</summary>
public sealed class MainLvPagePlayBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_PLAY_MODE)
{
    /// <summary>Always shown, because the list tells how to unlock the modes.</summary>
    protected override bool IsShown => true;

    protected override bool IsRed => MainActivityDataMgr.Instance.IsAllActRed();

    protected override int[] Events => [IMainActivityUI_Event.RefreshMainActivityRed];

    protected override void Open() => GameEvent.Get<ILevelUI>().OnShowPlayUI();
}
