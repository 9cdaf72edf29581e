/*
 * Connects the fireworks to the server. Init subscribes to two pushes: treasury data goes to
 * JiangHuFireworkDataMgr, which stores it and raises UpdateFireworksBox, while a fired firework is
 * passed on as PlayFireworksEff. The request methods send what the windows ask for.
 */
using net;

namespace Q9Game;

/// <summary>Events of the fireworks.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IJiangHuFireworksUI
{
    void UpdateFireworksBox();

    void PlayFireworksEff(CSNotifyFireworkText data);
}

/// <summary>Receives the data of the fireworks, and sends the requests to fire them and to upgrade their treasury.</summary>
public sealed class JiangHuFireworkNetMgr : DataCenterModule<JiangHuFireworkNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    public override void Init()
    {
        Client.ListenWithCopy<CSNotifyFireworksData>(JiangHuFireworkDataMgr.Instance.UpdateFireworksBoxData);
        Client.ListenWithCopy<CSNotifyFireworkText>(static push =>
        {
            // A push that arrives outside the world map is dropped, not kept for a later visit.
            if (JiangHuSys.Instance.IsInJiangHu)
                GameEvent.Get<IJiangHuFireworksUI>().PlayFireworksEff(push);
        });
    }

    public void FireFireworksReq(int fireworksID, string text) =>
        Client.SendRequest<CSFireFireworksReq, CSFireFireworksRes>(req => (req.FireworksID, req.FireworksText) = (fireworksID, text));

    /// <summary>
    /// The reply only shows the rewards. The new level and progress reach the windows through the
    /// CSNotifyFireworksData push.
    /// </summary>
    public void FireworksBoxUpgradeReq() =>
        Client.SendRequest<CSFireworksBoxUpgradeReq, CSFireworksBoxUpgradeRes>(onReply: static res => GameClient.ShowRewards(res.BootyAwardList));

    public void FireworksBoxTenUpgradeReq() =>
        Client.SendRequest<CSFireworksBoxTenUpgradeReq, CSFireworksBoxTenUpgradeRes>(onReply: static res => GameClient.ShowRewards(res.BootyAwardList));
}
