/*
 * Sends the requests only; the stored counts stay as they are until SoulDataMgr receives a
 * CSNotifySoulData push.
 */
using net;

namespace Q9Game;

/// <summary>Requests to feed souls.</summary>
public sealed class SoulNetMsgMgr : Singleton<SoulNetMsgMgr>
{
    public void SoulUseItemReq(int soulId, int itemCnt) =>
        GameClient.Instance.SendRequest<CSSoulUseItemReq, CSSoulUseItemRes>(req => (req.SoulID, req.ItemCnt) = (soulId, itemCnt));

    public void SoulUseAllReq(int soulType) => GameClient.Instance.SendRequest<CSSoulUseAllReq, CSSoulUseAllRes>(req => req.SoulType = soulType);
}
