/*
 * Sends the requests that claim rewards, for one feat by its ID or for all; neither changes the
 * stored progress.
 */
using net;

namespace Q9Game;

/// <summary>Claims the rewards of feats.</summary>
public sealed class AchieveNetMgr : Singleton<AchieveNetMgr>
{
    public void RequestDrawnAchieveAward(uint id) => GameClient.Instance.Claim<CSDrawnAchieveAwardReq, CSDrawnAchieveAwardRes>(req => req.AchieveID = id);

    public void RequestAchieveAllAward() => GameClient.Instance.Claim<CSAchieveAllAwardReq, CSAchieveAllAwardRes>();
}
