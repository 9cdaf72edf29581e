/*
 * Passes invitation settings and progress from the server to WechatInviteDataMgr, and sends the
 * requests that report a share or claim a reward. WechatInviteUI reads the stored data and redraws
 * on the event raised here.
 */
using net;

namespace Q9Game;

/// <summary>Messages of "Better together": rewards for invited friends.</summary>
public sealed class WechatInviteNetMgr : DataCenterModule<WechatInviteNetMgr>
{
    public override void Init()
    {
        GameClient.Instance.ListenWithCopy<CSNotifyWechatInviteCfg>(WechatInviteDataMgr.Instance.NotifyWechatInviteCfg);
        GameClient.Instance.ListenWithCopy<CSNotifyWechatInviteData>(static push =>
        {
            // Stored before the event is raised, because its listeners read the data manager.
            WechatInviteDataMgr.Instance.NotifyWechatInviteData(push);
            GameEvent.Get<IWelfareUI>().OnShareActivityDataChange();
        });
    }

    /// <summary>Reports that the player has shared the game.</summary>
    public void ShareSuccReq() => GameClient.Instance.SendRequest<CSWechatInviteShareSuccReq, CSWechatInviteShareSuccRes>();

    /// <summary>
    /// The count names the tier to claim, not today's total: the window passes 1 even after three
    /// shares.
    /// </summary>
    public void TaskRewardReq(uint shareCount) =>
        GameClient.Instance.Claim<CSWechatInviteTaskRewardReq, CSWechatInviteTaskRewardRes>(req => req.ShareCount = shareCount);

    public void InviteRewardReq(uint inviteCount) =>
        GameClient.Instance.Claim<CSWechatInviteInviteRewardReq, CSWechatInviteInviteRewardRes>(req => req.InviteCount = inviteCount);

    /// <param name="reachNum">The number of friends who have reached the chapter.</param>
    public void ChapterRewardReq(uint chapterID, uint reachNum) => GameClient.Instance.Claim<CSWechatInviteChapterRewardReq, CSWechatInviteChapterRewardRes>(
        req => (req.ChapterID, req.ReachNum) = (chapterID, reachNum));

    /// <summary>
    /// Without this, the next role could keep the old lists, since an empty list in a partial
    /// update means no change.
    /// </summary>
    public override void OnRoleLogout() => WechatInviteDataMgr.Instance.ClearData();
}
