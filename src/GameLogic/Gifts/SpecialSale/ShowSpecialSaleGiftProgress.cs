/*
 * Opens the special sale as one step in a chain of unlock steps. StartProgress shows the window if
 * a day has passed since the saved time; closing it saves the new time and raises
 * OnSpecialSaleUIClose, which ends the step.
 */
namespace Q9Game;

/// <summary>Pops up the special sale once a day.</summary>
public sealed class ShowSpecialSaleGiftProgress : UnlockProgress
{
    /// <summary>Whether the sale hasn't arrived from the server yet.</summary>
    private bool m_waitingDailyInfo;

    public override void Init()
    {
        GameEvent.AddListener(IWelfareUI_Event.SpecialSaleDataChange, () =>
        {
            // Only a start without data leads to another check. Later changes, such as the
            // purchase, find the flag cleared.
            if (m_waitingDailyInfo)
                RequestReCheck();

            m_waitingDailyInfo = false;
        });
        GameEvent.AddListener(IWelfareUI_Event.OnSpecialSaleUIClose, EndProgress);
    }

    public override void OnRoleLogout() => m_waitingDailyInfo = false;

    public override void StartProgress()
    {
        m_waitingDailyInfo = WelfareDataMgr.Instance.SpecialSale is null;
        var lastShown = ClientSaveData.Instance.GetSaveData<ActorSaveData>().LastDailyAutoShowTime;
        // Counts the change of date, not 24 hours: a window closed earlier on the same day gives 0
        // and isn't shown again.
        var isDue = WelfareDataMgr.Instance.CheckSpecialSaleGiftOpen() && TimeUtil.GetSpanDay(lastShown, TimeUtil.GetServerSeconds(), offsetZeroSecond: 0) > 0;
        if (isDue && !BattleSys.Instance.IsInBattle())
            GameEvent.Get<IWelfareUI>().ShowSpecialSaleUI();
    }
}
