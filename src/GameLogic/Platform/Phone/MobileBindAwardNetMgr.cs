using net;

namespace Q9Game;

/// <summary>Messages of the reward for binding a phone.</summary>
public sealed class MobileBindAwardNetMgr : DataCenterModule<MobileBindAwardNetMgr>
{
    public override void Init()
    {
        GameClient.Instance.ListenWithCopy<CSMobileBindCfg>(MobileBindAwardDataMgr.Instance.UpdateMobileBindCfg);
        GameClient.Instance.Listen<CSMobileBindData>(MobileBindAwardDataMgr.Instance.UpdateMobileBindData);
    }

    public void CSMobileBindAwardReq() => GameClient.Instance.Claim<CSMobileBindAwardReq, CSMobileBindAwardRes>();

    /// <summary>Reports that the player has opened the window, which clears its red dot.</summary>
    public void CSMobileBindClickReq() => GameClient.Instance.SendRequest<CSMobileBindClickReq, CSMobileBindClickRes>();
}
