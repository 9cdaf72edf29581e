/*
 * Connects the server's red packet messages with RedBagDataMgr, which holds all the state. Init
 * registers the handlers for pushes, and the request methods store the packet from their reply
 * there, which also notifies the screens.
 */
using net;

namespace Q9Game;

/// <summary>Sends red packets, draws from them and hears what becomes of them.</summary>
public sealed class RedBagNetMgr : DataCenterModule<RedBagNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    private static RedBagDataMgr Packets => RedBagDataMgr.Instance;

    public override void Init()
    {
        Client.Keep<CSNotifyRedBagDataRes>(Packets.UpdateOwn);
        Client.Keep<CSNotifyActivityRedBagData>(Packets.UpdateActivity);
        // Only the first CfgCnt entries are taken, so searches in the stored array don't meet the
        // rest.
        Client.Keep<CSNotifyRedBagBaseCfg>(static push => Packets.BaseConfigs = push.CfgList[..push.CfgCnt]);
        Client.Keep<CSNotifyRedBagContentCfg>(static push => Packets.ContentConfigs = push.CfgList[..push.CfgCnt]);
        Client.Keep<CSNotifyActivityRedBagCfg>(static push =>
        {
            Packets.ActivityConfigs = push.CfgList[..push.CfgCnt];
            // Asked after the configs are stored; the reply is handled by the last listener below.
            Client.Tell<CSQueryAllRedBagReq>();
        });
        Client.Listen<CSNotifySendRedBagData>(static push => Packets.Post(push.RedBagID, push.RedBagGID, push.SendTime, push.SendShowData));
        Client.Listen<CSNotifyDrawOtherPlayerRedBag>(Packets.TellDraw);
        Client.Listen<CSSendGratitudeRedBagRes>(Packets.TellThanks);
        Client.Listen<CSQueryAllRedBagRes>(static res =>
        {
            foreach (var packet in res.RedBagList.Take(res.RedBagCnt))
            {
                // Stored before Post, so the packet's state can be looked up by then; a packet
                // without data would count as available.
                Packets.AddToGlobalRedBagDataList(packet);
                Packets.Post(packet.RedBagID, packet.RedBagGID, packet.SendTime, packet.SendShowData);
            }
        });
    }

    public void ReqSendRedBag(int redBagId) =>
        Client.Ask<CSSendRedBagReq, CSSendRedBagRes>(req => req.RedBagID = redBagId, static res => Packets.AddToGlobalRedBagDataList(res.RedBagData));

    /// <summary>
    /// OpenPacket opens its window without waiting for this reply, so the draws reach the screen
    /// through the change event.
    /// </summary>
    public void ReqQueryRedBag(uint redBagGid) =>
        Client.Ask<CSQueryRedBagReq, CSQueryRedBagRes>(req => req.RedBagGID = redBagGid, static res => Packets.AddToGlobalRedBagDataList(res.RedBagData));

    public void ReqDrawRedBagReq(uint redBagGid) => Client.Ask<CSDrawRedBagReq, CSDrawRedBagRes>(req => req.RedBagGID = redBagGid, res =>
    {
        Packets.AddToGlobalRedBagDataList(res.RedBagData);
        // Null when the reply holds no award. Copied because the window's callback can run after
        // this handler has ended.
        var share = res.BootyList.AwardItemCnt > 0 ? ProtoUtil.Copy(res.BootyList.AwardItem[0]) : null;
        UISys.Mgr.ShowWindowAsync<RedBagOpenUI>(window => window.Init(redBagGid, share));
    });

    /// <summary>
    /// Has no reply handler of its own; the thanks arrive through the CSSendGratitudeRedBagRes
    /// listener in Init.
    /// </summary>
    public void ReqSendRedBagThanksReq(uint redBagGid) => Client.Tell<CSSendGratitudeRedBagReq>(req => req.RedBagGID = redBagGid);
}
