/*
 * Sends the requests of soul refining and turns the answers to practice and break-through into
 * events, so it needs no reference to a window. RefineSoulDataMgr takes the new progress from a
 * separate notice.
 */
using net;

namespace Q9Game;

/// <summary>Requests of soul refining: practice, break-throughs and pills.</summary>
public sealed class RefineSoulNetMgr : DataCenterModule<RefineSoulNetMgr>
{
    /// <summary>
    /// The cast to byte limits num to 255.
    /// </summary>
    public void SendJingJiePracticeReq(int num) => GameClient.Instance.SendRequest<CSJingJiePracticeReq, CSJingJiePracticeRes>(
        req => req.Num = (byte)num, static _ => GameEvent.Get<IRefineSoulUI>().OnPracticed(), needShowWaitUI: false);

    public void SendJingJiePoJingReq(CSJingJieItem[] aids) => GameClient.Instance.SendRequest<CSJingJiePojingReq, CSJingJiePojingRes>(
        req => req.ItemList = [.. aids], static res => GameEvent.Get<IRefineSoulUI>().ThroughCoupleBack(res.IsSucc == 1));

    public void SendJingJieUseItemReq(CSJingJieDanYaoUseEntry[] pills) =>
        GameClient.Instance.Claim<CSJingJieDanYaoUseCustomReq, CSJingJieDanYaoUseCustomRes>(
            req => req.DanYaoList = [.. pills]);
}
