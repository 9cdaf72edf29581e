/*
 * Stores pushed stick data by handing it to ZaiXianQiQianDataMgr, and sends the three requests;
 * only the reply to a draw is handled here.
 */
using net;

namespace Q9Game;

/// <summary>Talks with the server about the fortune sticks.</summary>
public sealed class ZaiXianQiQianNetMgr : DataCenterModule<ZaiXianQiQianNetMgr>
{
    public override void Init()
    {
        GameClient.Instance.ListenWithCopy<CSNotifyPrayConfig>(ZaiXianQiQianDataMgr.Instance.UpdateLevelConfigNotifyData);
        GameClient.Instance.ListenWithCopy<CSNotifyPrayData>(ZaiXianQiQianDataMgr.Instance.UpdateZaiXianQiQianPlayerData);
    }

    public void PrayDataReq() => GameClient.Instance.SendOneWay<CSPrayDataReq>();

    public void PrayReq() => GameClient.Instance.SendRequest<CSPrayReq, CSPrayRes>(onReply: static res =>
    {
        // The window opens asynchronously and reads the reply later, when the message may already
        // be reused, so the copy is made first.
        var copy = ProtoUtil.Copy(res)!;
        UISys.Mgr.ShowWindowAsync<ZaiXianQiQianTipUI>(window => window.OnInit(copy));
    });

    public void PrayDrawTimesReq(uint times) => GameClient.Instance.SendRequest<CSPrayDrawTimesReq, CSPrayDrawTimesRes>(req => req.Times = times);
}
