using ResDef;

namespace Q9Game;

/// <summary>Button of the world map that opens the prison. It has a red dot while a reward can be collected.</summary>
public sealed class JiangHuPageCatchThiefBtn() : JiangHuPageBtnBase(FuncType.FUNC_TYPE_JIANGHU_THIEF)
{
    protected override bool IsRed => JiangHuThiefDataMgr.Instance.CheckIsHasCanGet();

    protected override int[] Events => [IJiangHuUI_Event.UpdateThiefData];

    protected override void Open() => GameEvent.Get<IJiangHuUI>().ShowCatchThiefUI();
}
