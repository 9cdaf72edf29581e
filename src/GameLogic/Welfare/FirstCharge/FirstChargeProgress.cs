namespace Q9Game;

/// <summary>Shows the gift for a first top-up by itself, once.</summary>
public sealed class FirstChargeProgress : UnlockProgress
{
    public override void Init() => GameEvent.AddListener(IWelfareUI_Event.RefreshFirstCharge, RequestReCheck);

    public override void StartProgress()
    {
        var save = ClientSaveData.Instance.GetSaveData<ActorSaveData>();
        if (save.IsNeedShowFirstCharge != 1 || !WelfareDataMgr.Instance.IsFirstChargeOnOffer)
        {
            EndProgress();
            return;
        }

        save.IsNeedShowFirstCharge = 0;
        save.Save();
        UISys.Mgr.ShowWindowAsync<FirstChargeUI>();
    }
}
