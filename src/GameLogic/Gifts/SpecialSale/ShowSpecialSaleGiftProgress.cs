namespace Q9Game;

/// <summary>Pops up the special sale once a day.</summary>
public sealed class ShowSpecialSaleGiftProgress : UnlockProgress
{
    public override void Init()
    {
        GameEvent.AddListener(IWelfareUI_Event.SpecialSaleDataChange, RequestReCheck);
        GameEvent.AddListener(IWelfareUI_Event.OnSpecialSaleUIClose, EndProgress);
    }

    public override void StartProgress()
    {
        var lastShown = ClientSaveData.Instance.GetSaveData<ActorSaveData>().LastDailyAutoShowTime;
        var isDue = WelfareDataMgr.Instance.CheckSpecialSaleGiftOpen() && TimeUtil.GetSpanDay(lastShown, TimeUtil.GetServerSeconds(), offsetZeroSecond: 0) > 0;
        if (isDue && !BattleSys.Instance.IsInBattle())
            GameEvent.Get<IWelfareUI>().ShowSpecialSaleUI();
    }
}
