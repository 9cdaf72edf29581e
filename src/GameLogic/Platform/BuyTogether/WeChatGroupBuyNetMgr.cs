using net;
using ResDef;

namespace Q9Game;

/// <summary>Messages of "Buy together": a purchase that friends share.</summary>
public sealed class WeChatGroupBuyNetMgr : DataCenterModule<WeChatGroupBuyNetMgr>
{
    /// <summary>Opens the group purchase once, if the game was started with a friend's invitation.</summary>
    public static void OpenInvitedGroup()
    {
        if (MiniGameShareInfo.m_inviter_chapterId.Length == 0 || !FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_WECHAT_GROUP_BUYING))
            return;

        if (!ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_WECHAT_GROUP_BUYING))
            return;

        MiniGameShareInfo.m_inviter_chapterId = "";
        WeChatGroupBuyDataMgr.Instance.IsBtnClickOpenUI = true;
        Instance.GroupBuyDataReq();
    }

    public override void Init()
    {
        GameClient.Instance.ListenWithCopy<CSNotifyGroupBuyingCfg>(WeChatGroupBuyDataMgr.Instance.UpdateGroupBuyCfg);
        GameClient.Instance.ListenWithCopy<CSNotifyGroupBuyingData>(WeChatGroupBuyDataMgr.Instance.UpdateGroupBuyData);

        // Registered only for the error message. After joining, the group's data arrives as a push.
        GameClient.Instance.Listen<CSGroupBuyingJoinGroupRes>(static _ => { });
    }

    public override void OnRoleLogout() => WeChatGroupBuyDataMgr.Instance.ClearAllData();

    /// <summary>Requests the group's data. It arrives as the push CSNotifyGroupBuyingData.</summary>
    public void GroupBuyDataReq() => GameClient.Instance.SendOneWay<CSGroupBuyingGetDataReq>();
}
