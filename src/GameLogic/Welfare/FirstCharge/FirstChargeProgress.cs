namespace Q9Game;

/// <summary>Shows the gift for a first top-up by itself, once.</summary>
public sealed class FirstChargeProgress : UnlockProgress
{
    /// <summary>A new player is left alone on his first arrival.</summary>
    private bool m_isHeldBack;

    public override bool IsOffer => true;

    public override void Init()
    {
        GameEvent.AddListener(IWelfareUI_Event.RefreshFirstCharge, RequestReCheck);
        HomeHints.Instance.AddPrompt(() =>
        {
            var welfare = WelfareDataMgr.Instance;
            if (m_isHeldBack) RequestReCheck();
            m_isHeldBack = welfare.ForceHideFirstTime && welfare.IsFirstChargeOnOffer;
            welfare.ForceHideFirstTime = false;
        });
    }

    public override void StartProgress()
    {
        var save = ClientSaveData.Instance.GetSaveData<ActorSaveData>();
        if (m_isHeldBack || save.IsNeedShowFirstCharge != 1 || !WelfareDataMgr.Instance.IsFirstChargeOnOffer) return;
        save.IsNeedShowFirstCharge = 0;
        save.Save();
        UISys.Mgr.ShowWindowAsync<FirstChargeUI>();
    }
}
