using net;
using ResDef;

namespace Q9Game;

/// <summary>The player's data in matchmade battles. Each part is null until the server has sent it.</summary>
public sealed class PvpDataMgr : BaseLogicSys<PvpDataMgr>
{
    /// <summary>The divisions at the last announced promotion.</summary>
    private (int Current, int Best) m_announced;

    public CSPvpNotifyAwardCfg? Awards { get; private set; }

    /// <summary>The player's score, counters and claimed awards.</summary>
    public CSPvpNotifyAwardData? Standing { get; private set; }

    public CSPvpNotifyAreaInfo? Area { get; private set; }

    public CSPvpNotifyStatisticData? Statistics { get; private set; }

    /// <summary>Whether the player looks for another match after each battle.</summary>
    public bool IsOpenAutoMatch { get; set; }

    public override void OnRoleLogout()
    {
        Awards = null;
        Standing = null;
        Area = null;
        Statistics = null;
        IsOpenAutoMatch = false;
    }

    public int GetCurDivisionID() => Standing?.DivisionID ?? 0;

    public void HandPvpAwardRes(CSPvpNotifyAwardCfg push)
    {
        Awards = push;
        AnnounceAwards();
    }

    public void HandPvpAwarGetInfo(CSPvpNotifyAwardData push)
    {
        // After the login, only a division above the best one so far counts as a promotion.
        if (Standing is null)
            m_announced = (push.BestDivisionID, push.BestDivisionID);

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
