/*
 * Offers a dead player a free and a paid revival beside a count-down. OnCreate fixes the price
 * once, from the number of revivals so far, and the paid button checks it at each click.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Revives a dead player in a PvP battle, which goes on meanwhile.</summary>
public sealed class ReliveUIPvp : UIWindow
{
    [Child] private TimeLeftLabel m_tip;
    [Child] private PriceTag m_price;
    private Button m_btnCost, m_btnFree;
    private Cost m_cost;

    private static BattleSys Battle => BattleSys.Instance;

    public override bool IsFixedUI() => true;

    protected override void BindMemberProperty()
    {
        m_btnFree.AddSingleClick(static () => Battle.TryRelive(CmdReliveType.PVP_FREE_TYPE));
        m_btnCost.AddSingleClick(() =>
        {
            // The revival isn't started here but in the callback of the request.
            if (m_cost.Check())
                PvpNetMsgMgr.Instance.PvpReliveReq(static () => Battle.TryRelive(CmdReliveType.PVP_DIAMOND_TYPE));
        });
    }

    protected override void OnCreate()
    {
        var cfg = PvpConfigMgr.Instance;
        var prices = cfg.GetPvpIntParam(PvpFuncID.PvpReliveLadderPriceID);
        // Looks up the step of the coming revival: after two revivals it is step 3. Missing run
        // data count as no revivals, and a missing step costs 0.
        var step = LadderPriceCfgMgr.Instance.GetLadderPriceCfg(prices, (Battle.GetRunData(0)?.ReliveCnt ?? 0) + 1);
        m_cost = Cost.Money(CurrencyType.CURRENCY_DIAMOND, step?.CurrencyNum ?? 0);
        m_price.ShowPrice(m_cost);
        // The end is a point in server time: a wait of 10 seconds from second 1000 ends at 1010.
        var end = TimeUtil.GetServerSeconds() + cfg.GetPvpIntParam(PvpFuncID.PvpReliveTime);
        m_tip.CountTo(end, static left => G.R(TextDefine.ID_LABEL_PVP_RELIVE_TIME_TIP, left));
    }
}
