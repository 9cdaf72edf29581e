/*
 * Sends the player's requests about machines and passes the pushed state on to ShenJiDataMgr.
 * Apart from ShenJiActiveRefitReq, the requests have no reply handler, so the methods here change
 * no machine data themselves.
 */
using net;

namespace Q9Game;

/// <summary>Requests for divine machines. The server pushes the new state afterwards.</summary>
public sealed class ShenJiNetMgr : DataCenterModule<ShenJiNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    /// <summary>
    /// Has to run before pushes can reach ShenJiDataMgr.
    /// </summary>
    public override void Init() => Client.Keep<CSNotifyShenJiData>(static push => ShenJiDataMgr.Instance.HandelShenJiData(push));

    public void ShenJiUpLvReq(uint shenJiId) => Client.Ask<CSShenJiUpLvReq, CSShenJiUpLvRes>(req => req.ShenJiID = shenJiId);

    public void ShenJiUpStarReq(uint shenJiId) => Client.Ask<CSShenJiUpStarReq, CSShenJiUpStarRes>(req => req.ShenJiID = shenJiId);

    /// <summary>
    /// The reply opens the activation window with star 1, a fixed value that is not read from the
    /// reply.
    /// </summary>
    public void ShenJiActiveRefitReq(uint refitId) => Client.Ask<CSShenJiActiveRefitReq, CSShenJiActiveRefitRes>(
        req => req.RefitID = refitId,
        _ => GameEvent.Get<IShenJiUI>().ShowShenJiActiveUI(refitId, 1));

    /// <summary>
    /// Wearing names both machine and refit, whereas taking off needs just the machine.
    /// </summary>
    public void ShenJiWearRefitReq(uint shenJiId, uint refitId) =>
        Client.Ask<CSShenJiWearRefitReq, CSShenJiWearRefitRes>(req => (req.ShenJiID, req.RefitID) = (shenJiId, refitId));

    public void ShenJiUnwearRefitReq(uint shenJiId) => Client.Ask<CSShenJiUnwearRefitReq, CSShenJiUnwearRefitRes>(req => req.ShenJiID = shenJiId);

    public void ShenJiRefitUpStarReq(uint refitId) => Client.Ask<CSShenJiRefitUpStarReq, CSShenJiRefitUpStarRes>(req => req.RefitID = refitId);

    public void ShenJiFetterUpLvReq(uint fetterId) => Client.Ask<CSShenJiFetterUpLvReq, CSShenJiFetterUpLvRes>(req => req.FetterID = fetterId);
}
