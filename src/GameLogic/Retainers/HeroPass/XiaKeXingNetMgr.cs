/*
 * Feeds pass notifications to XiaKeXingDataMgr, which then raises the change event, and sends
 * claims for awards.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Receives the data of the hero pass, and claims its awards.</summary>
public sealed class XiaKeXingNetMgr : DataCenterModule<XiaKeXingNetMgr>
{
    public override void Init()
    {
        GameClient.Instance.ListenWithCopy<CSNotifyXiaKeXingData>(XiaKeXingDataMgr.Instance.NotifyXiaKeXingData);
        GameClient.Instance.ListenWithCopy<CSNotifyXiaKeXingCfg>(XiaKeXingDataMgr.Instance.NotifyXiaKeXingCfg);
    }

    public void ReqGetAward(uint level, XiaKeXingAwardType type) =>
        GameClient.Instance.Claim<CSXiaKeXingAwardReq, CSXiaKeXingAwardRes>(req => (req.XiaKeLevel, req.AwardType) = (level, (byte)type));

    /// <summary>
    /// Uses the same message as a single claim, but sets only the flag and leaves level and type
    /// unset.
    /// </summary>
    public void ReqGetAllAward() => GameClient.Instance.Claim<CSXiaKeXingAwardReq, CSXiaKeXingAwardRes>(static req => req.GetAllAward = 1);
}
