/*
 * Connects the server with the channel services: Init routes configuration and award data to
 * MiniGameActivityDataMgr, and the page's two buttons lead to the requests for finishing a service
 * and claiming its reward.
 */
using net;

namespace Q9Game;

/// <summary>Messages of the rewards for using the mini-game host's services.</summary>
public sealed class MiniGameActivityNetMgr : DataCenterModule<MiniGameActivityNetMgr>
{
    public override void Init()
    {
        GameClient.Instance.ListenWithCopy<CSNotifyChannelServiceCfg>(MiniGameActivityDataMgr.Instance.UpdateChannelServiceCfg);
        GameClient.Instance.ListenWithCopy<CSNotifyChannelServiceData>(MiniGameActivityDataMgr.Instance.UpdateChannelServiceData);
    }

    /// <summary>
    /// The answer only shows the rewards; the stored state is replaced when
    /// UpdateChannelServiceData receives new data.
    /// </summary>
    public void ChannelServiceAwardReq(uint id, uint serviceNo) =>
        GameClient.Instance.SendRequest<CSChannelServiceAwardReq, CSChannelServiceAwardRes>(
            req => (req.ID, req.ServiceNO) = (id, serviceNo), static res => GameClient.ShowRewards(res.BootyAwardList, withExp: true));

    /// <summary>Reports that the player has used the service.</summary>
    public void ChannelServiceFinReq(uint id, uint serviceNo) =>
        GameClient.Instance.SendRequest<CSChannelServiceFinReq, CSChannelServiceFinRes>(req => (req.ID, req.ServiceNO) = (id, serviceNo));
}
