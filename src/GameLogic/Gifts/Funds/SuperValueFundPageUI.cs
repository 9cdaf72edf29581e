/*
 * Binds the fund page to the daily fund, whose steps are login days, and adds the current day to
 * the banner.
 */
namespace Q9Game;

/// <summary>The fund that gives rewards for login days.</summary>
public sealed class SuperValueFundPageUI() : FundPage(Data.SuperValueFund, TextDefine.ID_LABEL_LIANXU_CHARGE_DAY)
{
    protected override int[] Events =>
    [
        IWelfareUI_Event.UpdateSuperValueFundCfg,
        IWelfareUI_Event.UpdateSuperValueFundData,
        IShopLogicEvent_Event.OnShopDataChange,
    ];

    /// <summary>
    /// Reached comes from the server's day count, not the client's clock, and is 0 until data
    /// arrives.
    /// </summary>
    protected override string Line => $"{base.Line}\n{G.R(TextDefine.ID_LABEL_COMM_CUR_DAY_NO, Data.SuperValueFund.Reached)}";

    protected override void Claim(int step) => Net.SendGetSuperValueFundAwardReq(step);

    protected override void OnSeen() => GameEvent.Get<IWelfareUI>().RefreshSuperValueFundRed();
}
