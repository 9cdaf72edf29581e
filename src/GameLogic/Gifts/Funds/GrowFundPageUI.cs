/*
 * Binds the fund page to the growth fund, whose steps are hero levels: a claim sends the level,
 * and changes of config, progress or shop data redraw the page.
 */
namespace Q9Game;

/// <summary>The fund that gives rewards for the hero's levels.</summary>
public sealed class GrowFundPageUI() : FundPage(Data.GrowFund, TextDefine.ID_LABEL_SIGN_IN_REACH_LEVEL)
{
    protected override int[] Events => [IWelfareUI_Event.UpdateGrowFundCfg, IWelfareUI_Event.UpdateGrowFundData, IShopLogicEvent_Event.OnShopDataChange];

    protected override void Claim(int step) => Net.SendGetGrowFundAwardReq(step);

    protected override void OnSeen() => GameEvent.Get<IWelfareUI>().RefreshGrowFundRed();
}
