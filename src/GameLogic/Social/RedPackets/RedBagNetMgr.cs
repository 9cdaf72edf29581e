/*
 * Connects the client's network messages with the red packet data and windows. Init registers the
 * handlers for pushes, which hand their content to RedBagDataMgr; the Req methods send the
 * player's own actions. Replies that carry a packet go into the same global list, from which the
 * windows then read by id.
 */
using net;

namespace Q9Game;

/// <summary>Sends and queries red packets, draws from them, and handles their pushes.</summary>
public sealed class RedBagNetMgr : DataCenterModule<RedBagNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    private static RedBagDataMgr Packets => RedBagDataMgr.Instance;

    public override void Init()
    {
        Client.ListenWithCopy<CSNotifyRedBagDataRes>(Packets.UpdateOwnPackets);
        Client.ListenWithCopy<CSNotifyActivityRedBagData>(Packets.UpdateActivityData);
        Client.ListenWithCopy<CSNotifyRedBagBaseCfg>(static push => Packets.BaseConfigs = [.. push.CfgList]);
        Client.ListenWithCopy<CSNotifyRedBagContentCfg>(static push => Packets.ContentConfigs = [.. push.CfgList]);
        // The activity configuration's arrival triggers the query for all packets. That query is
        // sent one way, so its answer comes in through the CSQueryAllRedBagRes handler below.
        Client.ListenWithCopy<CSNotifyActivityRedBagCfg>(static push =>
        {
            Packets.ActivityConfigs = [.. push.CfgList];
            Client.SendOneWay<CSQueryAllRedBagReq>();
        });
        Client.Listen<CSNotifySendRedBagData>(static push => Packets.AddPacketToChat(push.RedBagID, push.RedBagGID, push.SendTime, push.SendShowData));
        Client.Listen<CSNotifyDrawOtherPlayerRedBag>(Packets.AddDrawToChat);
        Client.Listen<CSSendGratitudeRedBagRes>(Packets.AddThanksToChat);
        Client.Listen<CSQueryAllRedBagRes>(static res =>
        {
            foreach (var packet in res.RedBagList)
            {
                Packets.AddToGlobalRedBagDataList(packet);
                Packets.AddPacketToChat(packet.RedBagID, packet.RedBagGID, packet.SendTime, packet.SendShowData);
            }
        });
    }

    public void ReqSendRedBag(int redBagId) =>
        Client.SendRequest<CSSendRedBagReq, CSSendRedBagRes>(req => req.RedBagID = redBagId, static res => Packets.AddToGlobalRedBagDataList(res.RedBagData));

    public void ReqQueryRedBag(uint redBagGid) =>
        Client.SendRequest<CSQueryRedBagReq, CSQueryRedBagRes>(
            req => req.RedBagGID = redBagGid, static res => Packets.AddToGlobalRedBagDataList(res.RedBagData));

    /// <summary>
    /// The packet is stored before the window opens, because the window looks it up by redBagGid
    /// and fills in nothing if it is missing. A null share makes the window show the list of draws
    /// instead of a reward.
    /// </summary>
    public void ReqDrawRedBagReq(uint redBagGid) => Client.SendRequest<CSDrawRedBagReq, CSDrawRedBagRes>(req => req.RedBagGID = redBagGid, res =>
    {
        Packets.AddToGlobalRedBagDataList(res.RedBagData);
        var share = ProtoUtil.Copy(res.BootyList).FirstAward();
        UISys.Mgr.ShowWindowAsync<RedBagOpenUI>(window => window.Init(redBagGid, share));
    });

    /// <summary>
    /// Takes no reply here; the CSSendGratitudeRedBagRes handler from Init adds the thanks to the
    /// chat.
    /// </summary>
    public void ReqSendRedBagThanksReq(uint redBagGid) => Client.SendOneWay<CSSendGratitudeRedBagReq>(req => req.RedBagGID = redBagGid);
}
