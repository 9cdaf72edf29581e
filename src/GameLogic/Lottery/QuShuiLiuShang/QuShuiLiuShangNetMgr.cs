/*
 * Connects the feast's four pushes to handlers of the data manager, and sends the draw request,
 * whose reply goes there too.
 */
using net;

namespace Q9Game;

/// <summary>Talks with the server about the river feast.</summary>
public sealed class QuShuiLiuShangNetMgr : DataCenterModule<QuShuiLiuShangNetMgr>
{
    private static QuShuiLiuShangDataMgr Data => QuShuiLiuShangDataMgr.Instance;

    public override void Init()
    {
        GameClient.Instance.Keep<CSNotifyQuShuiBigCellCfg>(Data.UpdateBigCellCfg);
        GameClient.Instance.Keep<CSNotifyQuShuiSmallCellCfg>(Data.UpdateSmallCellCfg);
        GameClient.Instance.Keep<CSNotifyQuShuiDrawPrizeCfg>(Data.UpdatePrizeCfg);
        GameClient.Instance.Keep<CSNotifyQuShuiActData>(Data.UpdatePlayerData);
    }

    /// <summary>
    /// Callers get no result. The reply is copied because UpdatePrizeData works with it outside the
    /// network layer.
    /// </summary>
    public void QuShuiDrawPrizeReq() =>
        GameClient.Instance.Ask<CSQuShuiDrawPrizeReq, CSQuShuiDrawPrizeRes>(onReply: static res => Data.UpdatePrizeData(ProtoUtil.Copy(res)!));
}
