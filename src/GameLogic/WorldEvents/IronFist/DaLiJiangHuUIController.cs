using ResDef;

namespace Q9Game;

/// <summary>Events of the iron fist.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IDaLiJiangHuUI
{
    void ShowDaLiJiangHuUI();

    void UpdateData();

    void UpdateFistScore(int addScore, int typeScore);
}

/// <summary>Opens the window of the iron fist.</summary>
public sealed class DaLiJiangHuUIController : IUiController
{
    public void RegUIMessage() => UISys.OpenOn<DaLiJiangHuUI>(IDaLiJiangHuUI_Event.ShowDaLiJiangHuUI);
}

/// <summary>Button of the world map that opens the iron fist.</summary>
public sealed class MainLvPageDaLiJiangHuBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_POWER_JIANGHU, ActivityType.ACTIVITY_TYPE_POWER_JIANGHU)
{
    protected override bool IsRed => DaLiJiangHuDataMgr.Instance.IsRed();

    protected override int[] Events => [IDaLiJiangHuUI_Event.UpdateData];

    protected override void Open() => GameEvent.Get<IDaLiJiangHuUI>().ShowDaLiJiangHuUI();
}
