using net;

namespace Q9Game;

/// <summary>Messages of the rewards for sharing.</summary>
public sealed class ShareNetMgr : DataCenterModule<ShareNetMgr>
{
    public override void Init()
    {
        GameClient.Instance.ListenWithCopy<CSShareTextConfigData>(ShareDataMgr.Instance.UpdateShareTextConfig);

        // The list of platforms itself isn't used: the reward tiers name theirs.
        GameClient.Instance.Listen<CSSharePlatformConfigData>(static _ => GameEvent.Get<IShareUI>().UpdateShareData());
        GameClient.Instance.ListenWithCopy<CSSharedData>(ShareDataMgr.Instance.UpdateShareData);
    }

    public void ShareSucceedRewardReq(uint activityID, SharePlatformType platform) =>
        GameClient.Instance.Claim<CSShareAwardReq, CSShareAwardRes>(req => (req.ActivityID, req.PlatformID) = ((int)activityID, (int)platform));
}
