namespace Q9Game;

/// <summary>The gift for the first top-up. When it is claimed, the window of the second gift opens instead.</summary>
public sealed class FirstChargeUI : ChargeGiftWindow
{
    private const uint c_titleEffect = 72;

    protected override int[] Events => [IWelfareUI_Event.RefreshFirstCharge];

    protected override bool IsEarned => Data.CheckIsHaveCharge();

    protected override bool IsTaken => Data.HaveDrawFirCharge();

    protected override void Claim() => Net.SendFirstChargeGiftAwardReq();

    protected override void Refresh()
    {
        if (Data.FirstChargeActCfg is not { } cfg)
            return;

        m_banner.Head = cfg.Title;
        m_banner.Line = cfg.MinTitle;
        ShowTitleEffect(c_titleEffect);
        ShowGift(cfg.BootyList, cfg.ShowText);
        if (!Data.IsSecondChargeOnOffer)
            return;

        Close();
        GameEvent.Get<IWelfareUI>().ShowSecondChargeUI();
    }
}
