/*
 * Feeds the feast's pushes and draw replies into QuShuiLiuShangDataMgr, which tells the UI by
 * events.
 */
using net;

namespace Q9Game;

/// <summary>Talks with the server about the river feast.</summary>
public sealed class QuShuiLiuShangNetMgr : DataCenterModule<QuShuiLiuShangNetMgr>
{
    private static QuShuiLiuShangDataMgr Data => QuShuiLiuShangDataMgr.Instance;

    public override void Init()
    {
        GameClient.Instance.ListenWithCopy<CSNotifyQuShuiBigCellCfg>(Data.UpdateBigCellCfg);
        GameClient.Instance.ListenWithCopy<CSNotifyQuShuiSmallCellCfg>(Data.UpdateSmallCellCfg);
        GameClient.Instance.ListenWithCopy<CSNotifyQuShuiDrawPrizeCfg>(Data.UpdatePrizeCfg);
        // Only this push raises UpdateData; the three config handlers store their data silently.
        GameClient.Instance.ListenWithCopy<CSNotifyQuShuiActData>(Data.UpdatePlayerData);
    }

    /// <summary>
    /// The won cells are always recorded, but UpdateDrawPrizeData is raised only if the reply has
    /// awards.
    /// </summary>
    public void QuShuiDrawPrizeReq() =>
        GameClient.Instance.SendRequest<CSQuShuiDrawPrizeReq, CSQuShuiDrawPrizeRes>(onReply: static res => Data.UpdatePrizeData(ProtoUtil.Copy(res)!));
}
