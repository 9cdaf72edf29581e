/*
 * Sends the player's actions to the server and passes its state pushes to ShenJiDataMgr. The
 * requests change no local data, so windows show a result once the push has been applied. Init has
 * to run first, because it registers the listener for those pushes.
 */
using net;

namespace Q9Game;

/// <summary>Requests for divine machines. The server pushes the new state afterwards.</summary>
public sealed class ShenJiNetMgr : DataCenterModule<ShenJiNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    public override void Init() => Client.ListenWithCopy<CSNotifyShenJiData>(static push => ShenJiDataMgr.Instance.HandelShenJiData(push));

    public void ShenJiUpLvReq(uint shenJiId) => Client.SendRequest<CSShenJiUpLvReq, CSShenJiUpLvRes>(req => req.ShenJiID = shenJiId);

    /// <summary>
    /// Raises the machine's stage, which the server's entry calls StarLevel. Stars of a refit go
    /// through ShenJiRefitUpStarReq.
    /// </summary>
    public void ShenJiUpStarReq(uint shenJiId) => Client.SendRequest<CSShenJiUpStarReq, CSShenJiUpStarRes>(req => req.ShenJiID = shenJiId);

    /// <summary>
    /// The handler opens the window with the requested ID and star 1, without reading the response.
    /// </summary>
    public void ShenJiActiveRefitReq(uint refitId) => Client.SendRequest<CSShenJiActiveRefitReq, CSShenJiActiveRefitRes>(
        req => req.RefitID = refitId,
        _ => GameEvent.Get<IShenJiUI>().ShowShenJiActiveUI(refitId, 1));

    public void ShenJiWearRefitReq(uint shenJiId, uint refitId) =>
        Client.SendRequest<CSShenJiWearRefitReq, CSShenJiWearRefitRes>(req => (req.ShenJiID, req.RefitID) = (shenJiId, refitId));

    /// <summary>
    /// The machine's ID is enough, since a machine has one refit mounted at a time.
    /// </summary>
    public void ShenJiUnwearRefitReq(uint shenJiId) => Client.SendRequest<CSShenJiUnwearRefitReq, CSShenJiUnwearRefitRes>(req => req.ShenJiID = shenJiId);

    public void ShenJiRefitUpStarReq(uint refitId) => Client.SendRequest<CSShenJiRefitUpStarReq, CSShenJiRefitUpStarRes>(req => req.RefitID = refitId);

    public void ShenJiFetterUpLvReq(uint fetterId) => Client.SendRequest<CSShenJiFetterUpLvReq, CSShenJiFetterUpLvRes>(req => req.FetterID = fetterId);
}
