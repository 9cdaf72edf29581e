using net;
using ResDef;

namespace Q9Game;

/// <summary>A bounty that the server offers: an escort or a demon hunt.</summary>
/// <param name="Best">The player's best time in seconds; 0 for none.</param>
public sealed record Bounty(uint LevelID, uint OpenTime, uint EndTime, uint SkillStoreID, int RewardsLeft, CSBootyAwardList Rewards, int Best, int BestToday)
{
    public bool IsOpen => OpenTime <= TimeUtil.GetServerSeconds() && TimeUtil.GetServerSeconds() < EndTime;
}

/// <summary>The bounties of the world map, and the search for a team.</summary>
public sealed class BountyDataMgr : BaseLogicSys<BountyDataMgr>
{
    public Bounty? EscortData { get; set; }

    public Bounty? ZhenYaoData { get; set; }

    public uint JiangHuScore { get; set; }

    /// <summary>When the search for a team should end; 0 while none runs.</summary>
    public long MatchEnd { get; private set; }

    /// <summary>The bounty that can be played now. The escort comes first if both can.</summary>
    public Bounty? OpenBounty
    {
        get
        {
            if (EscortData is { IsOpen: true })
                return EscortData;

            return ZhenYaoData is { IsOpen: true } ? ZhenYaoData : null;
        }
    }

    public bool IsMatching() => MatchEnd != 0;

    public bool isRedPoint() => OpenBounty?.RewardsLeft > 0;

    public void StartMatch()
    {
        MatchEnd = TimeUtil.GetServerSeconds() + (long)BountyConfigMgr.Instance.GetEscortCarFuncParam(JiangHuRewardFuncID.MAXMATCHTIME);
        GameEvent.Get<IJiangHuUI>().StartMatch();
    }

    public void CancelMatch()
    {
        MatchEnd = 0;
        GameEvent.Get<IJiangHuUI>().CancelMatch();
    }

    public override void OnRoleLogout()
    {
        EscortData = null;
        ZhenYaoData = null;
        JiangHuScore = 0;
        MatchEnd = 0;
    }
}
