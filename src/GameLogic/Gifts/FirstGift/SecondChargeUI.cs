/*
 * Fills the second gift's window from the config and the amount topped up that WelfareDataMgr
 * holds, and claims through the net manager. Every refresh event redraws the contents; as long as
 * there is no config, Refresh leaves the window as it is.
 */
namespace Q9Game;

/// <summary>The gift for topping up more, offered once the first gift is claimed.</summary>
public sealed class SecondChargeUI : ChargeGiftWindow
{
    protected override int[] Events => [IWelfareUI_Event.RefreshSecondCharge];

    protected override bool IsEarned => Data.CheckSecondChargeCanTake();

    protected override bool IsTaken => Data.HaveDrawSecondCharge();

    protected override void Claim() => Net.SendSecondChargeGiftAwardReq();

    protected override void Refresh()
    {
        if (Data.SecondChargeActCfg is not { } cfg)
            return;

        m_banner.Head = $"{cfg.Title} {cfg.TitleNum}";
        m_banner.Line = $"{cfg.MinTitle}\n{cfg.ShowText}";
        // An empty image name keeps the picture that the banner already has.
        if (cfg.TitleBgImg.Length > 0)
            m_banner.Picture = cfg.TitleBgImg;

        ShowTitleEffect((uint)cfg.TitleEffectID);
        // In TW, a current amount of 499 goes into the text as 4.99; dividing by a float keeps the
        // fraction.
        var progress = G.R(TextDefine.ID_LABEL_WELFARE_SECOND_CHARGE_VALUE_TIP, FormatMoney(Data.SecondChargeCurRmb), FormatMoney(cfg.RequiredRmb));
        ShowGift(cfg.BootyList, BaseConfigInfo.LocalAreaType == LocalAreaType.KR ? "" : progress);
    }

    /// <summary>Formats an amount of money. In some regions the server sends hundredths.</summary>
    private static string FormatMoney(uint amount) => BaseConfigInfo.LocalAreaType switch
    {
        LocalAreaType.TW or LocalAreaType.US => G.R(TextDefine.ID_LABEL_SHOP_MONEY, amount / 100f),
        LocalAreaType.TH => G.R(TextDefine.ID_LABEL_CHARGE_BAHT, amount / 100f),
        _ => $"{amount}",
    };
}
