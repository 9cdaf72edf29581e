using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the gathering of heroes.</summary>
public sealed class MainLvPageQYSHBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_GATHERING_OF_HEROES, QYSHDataMgr.Activity)
{
    protected override bool IsShown => base.IsShown && Data.IsQYSHOpen();

    protected override bool IsRed => Data.CheckPictureRedPoint() || Data.CheckGuaGuaLeRedPoint() || Data.CheckGiftRedPoint() || Data.CheckSignRedPoint();

    protected override bool RefreshesEverySecond => true; // no event tells that it begins or ends

    protected override int[] Events => QYSHDataMgr.DataEvents;

    private static QYSHDataMgr Data => QYSHDataMgr.Instance;

    protected override void Open()
    {
        GameEvent.Get<IQYSHUI>().ShowQYSHMainUI();
        QYSHNetMgr.Instance.RequestTopThree();
    }
}
