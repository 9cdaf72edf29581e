/*
 * Sends the requests to claim the reward of one achievement or of all at once, and passes the
 * rewards in the reply to GameClient.ShowRewards.
 */
using net;

namespace Q9Game;

/// <summary>Claims the rewards of achievements.</summary>
public sealed class AchieveNetMgr : Singleton<AchieveNetMgr>
{
    public void RequestDrawnAchieveAward(uint id) =>
        GameClient.Instance.Ask<CSDrawnAchieveAwardReq, CSDrawnAchieveAwardRes>(req => req.AchieveID = id, static res => GameClient.ShowRewards(res.BootyList));

    public void RequestAchieveAllAward() => GameClient.Instance.Ask<CSAchieveAllAwardReq, CSAchieveAllAwardRes>(null, static res => GameClient.ShowRewards(res.BootyList));
}
