using net;
using ResDef;

namespace Q9Game;

/// <summary>The player's record in matched battles, as the server last told it. Each part is null until then.</summary>
public sealed class PvpDataMgr : BaseLogicSys<PvpDataMgr>
{
    /// <summary>The divisions of which the player was last told that he had risen.</summary>
    private (int Current, int Best) m_announced;

    public CSPvpNotifyAwardCfg? Awards { get; private set; }

    /// <summary>His score, his counts, and the awards that he has claimed.</summary>
    public CSPvpNotifyAwardData? Standing { get; private set; }

    public CSPvpNotifyAreaInfo? Area { get; private set; }

    public CSPvpNotifyStatisticData? Statistics { get; private set; }

    /// <summary>The player wants to be matched again after each duel.</summary>
    public bool IsOpenAutoMatch { get; set; }

    public override void OnRoleLogout() => (Awards, Standing, Area, Statistics, IsOpenAutoMatch) = (null, null, null, null, false);

    public int GetCurDivisionID() => Standing?.DivisionID ?? 0;

    public void HandPvpAwardRes(CSPvpNotifyAwardCfg push)
    {
        Awards = push;
        AnnounceAwards();
    }

    public void HandPvpAwarGetInfo(CSPvpNotifyAwardData push)
    {
        if (Standing is null) m_announced = (push.BestDivisionID, push.BestDivisionID);
        Standing = push;
        if (m_announced.Current < push.DivisionID && m_announced.Best < push.BestDivisionID)
        {
            m_announced = (push.DivisionID, push.BestDivisionID);
            GameEvent.Get<IPvpUI>().ShowPvpDivisionUpUI(push.DivisionID);
        }

        AnnounceAwards();
    }

    public void HandPvpAreaInfoRes(CSPvpNotifyAreaInfo push)
    {
        Area = push;
        GameEvent.Get<IPvpUI>().PvpAwardDataChange();
    }

    public void HandPvpNotifyStatisticData(CSPvpNotifyStatisticData push) => Statistics = push;

    private static void AnnounceAwards()
    {
        GameEvent.Get<IPvpUI>().PvpAwardDataChange();
        GameEvent.Get<IFuncOpenLogic>().UpdateEnterRedNote(FuncType.FUNC_TYPE_WLMZ);
    }
}
