using net;

namespace Q9Game;

public sealed class WeChatGroupBuyNetMgr : DataCenterModule<WeChatGroupBuyNetMgr>
{
    public override void Init()
    {
        GameClient.Instance.Keep<CSNotifyGroupBuyingCfg>(WeChatGroupBuyDataMgr.Instance.UpdateGroupBuyCfg);
        GameClient.Instance.Keep<CSNotifyGroupBuyingData>(WeChatGroupBuyDataMgr.Instance.UpdateGroupBuyData);

        // Only a refusal needs words; who has joined hears of the group.
        GameClient.Instance.Listen<CSGroupBuyingJoinGroupRes>(static _ => { });
    }

    public override void OnRoleLogout() => WeChatGroupBuyDataMgr.Instance.ClearAllData();

    /// <summary>The answer is news of the group.</summary>
    public void GroupBuyDataReq() => GameClient.Instance.Tell<CSGroupBuyingGetDataReq>();
}
