/*
 * Takes its red dot from FruitsFeastDataMgr, names the events after which the dot may change, and
 * opens the feast by raising ShowFruitsFeastUI.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the fruit feast.</summary>
public sealed class MainLvPageFruitsFeastBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_XIANGUO, ActivityType.ACTIVITY_TYPE_XIANGUO)
{
    protected override bool IsRed => FruitsFeastDataMgr.Instance.IsRed;

    protected override int[] Events => [IFruitsFeastUI_Event.UpdateFruitsFeastInfo, IFruitsFeastUI_Event.UpdateUIMainPageRed];

    protected override void Open() => GameEvent.Get<IFruitsFeastUI>().ShowFruitsFeastUI();
}
