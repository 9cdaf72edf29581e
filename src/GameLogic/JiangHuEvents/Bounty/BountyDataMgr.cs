using net;
using ResDef;

namespace Q9Game;

/// <summary>An escort or a hunt for demons, as the server has posted it.</summary>
/// <param name="Best">Seconds; 0 without a record.</param>
public sealed record Bounty(uint LevelID, uint OpenTime, uint EndTime, uint SkillStoreID, int RewardsLeft, CSBootyAwardList Rewards, int Best, int BestToday)
{
    public bool IsOpen => OpenTime <= TimeUtil.GetServerSeconds() && TimeUtil.GetServerSeconds() < EndTime;
}

/// <summary>The bounties of the world map, and whether the player waits for a team.</summary>
public sealed class BountyDataMgr : BaseLogicSys<BountyDataMgr>
{
    public Bounty? EscortData { get; set; }

    public Bounty? ZhenYaoData { get; set; }

    public uint JiangHuScore { get; set; }

    /// <summary>When the wait should be over; 0 while he doesn't wait.</summary>
    public long MatchEnd { get; private set; }

    /// <summary>The escort goes first.</summary>
    public Bounty? Open
    {
        get
        {
            if (EscortData is { IsOpen: true }) return EscortData;
            return ZhenYaoData is { IsOpen: true } ? ZhenYaoData : null;
        }
    }

    public bool IsMatching() => MatchEnd != 0;

    public bool isRedPoint() => Open?.RewardsLeft > 0;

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

    public override void OnRoleLogout() => (EscortData, ZhenYaoData, JiangHuScore, MatchEnd) = (null, null, 0, 0);
}
