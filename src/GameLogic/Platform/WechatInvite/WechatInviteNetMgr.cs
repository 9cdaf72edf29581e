/*
 * Passes invitation settings and data to WechatInviteDataMgr, and clears them on logout. Data is
 * stored before the UI event is raised, so listeners read the new state.
 */
using net;

namespace Q9Game;

public sealed class WechatInviteNetMgr : DataCenterModule<WechatInviteNetMgr>
{
    public override void Init()
    {
        GameClient.Instance.Keep<CSNotifyWechatInviteCfg>(WechatInviteDataMgr.Instance.NotifyWechatInviteCfg);
        GameClient.Instance.Keep<CSNotifyWechatInviteData>(static push =>
        {
            WechatInviteDataMgr.Instance.NotifyWechatInviteData(push);
            GameEvent.Get<IWelfareUI>().OnShareActivityDataChange();
        });
    }

    public override void OnRoleLogout() => WechatInviteDataMgr.Instance.ClearData();
}
