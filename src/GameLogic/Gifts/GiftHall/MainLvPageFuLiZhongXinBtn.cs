using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the welfare centre. Its red dot stands for those of all functions in it.</summary>
public sealed class MainLvPageFuLiZhongXinBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_WELFARE_CENTER, ActivityType.ACTIVITY_TYPE_WELFARE_CENTER)
{
    protected override bool IsShown => base.IsShown && Data.GetCfgList().Length > 0;

    protected override bool IsRed => Data.GetCfgList().Any(static entry => Data.GetActivityRed(entry.SysID));

    protected override bool HasGlow => true;

    protected override int[] Events => Data.DataEvents;

    private static FuLiZhongXinDataMgr Data => FuLiZhongXinDataMgr.Instance;

    protected override void Open() => GameEvent.Get<IFuLiZhongXinUI>().ShowFuLiZhongXinUI();
}
