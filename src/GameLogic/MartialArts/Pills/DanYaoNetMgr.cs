/*
 * Sends the requests for pills and passes on what the server answers. Cooking takes two requests,
 * start and finish, and the reply to the second brings the booty. The replies to taking pills are
 * ignored, because the new counts come with the push that Init listens for.
 */
using net;

namespace Q9Game;

/// <summary>Requests to cook and take pills.</summary>
public sealed class DanYaoNetMgr : DataCenterModule<DanYaoNetMgr>
{
    public override void Init() => GameClient.Instance.Listen<CSNotifyDanYaoUseData>(static push =>
    {
        // Stored before the event, since the pages read the counts from DanYaoDataMgr when they
        // redraw.
        DanYaoDataMgr.Instance.UpdateUseData(push);
        GameEvent.Get<IDanYaoUI>().OnDanYaoDataChange();
    });

    /// <summary>Starts cooking. Pills without a cooking time are requested at once. All others come by themselves.</summary>
    public void DanYaoStartComposeReq(uint danyaoItemID, uint composeCnt) =>
        GameClient.Instance.SendRequest<CSDanYaoStartComposeReq, CSDanYaoStartComposeRes>(req =>
        {
            req.DanYaoItemID = danyaoItemID;
            req.ItemCnt = composeCnt;
        }, _ =>
        {
            // Runs only once the start has been answered. An unknown pill doesn't match the
            // pattern, so no finish request follows.
            if (DanYaoConfigMgr.Instance.GetDanYaoCfg(danyaoItemID) is { ComposeTime: 0 })
                DanYaoFinishComposeReq(danyaoItemID);
        });

    public void DanYaoFinishComposeReq(uint danyaoItemID) => GameClient.Instance.SendRequest<CSDanYaoFinishComposeReq, CSDanYaoFinishComposeRes>(
        req => req.DanYaoItemID = danyaoItemID, static res => GameEvent.Get<IDanYaoUI>().OnDanYaoCompoundSuccess(ProtoUtil.Copy(res.BootyList)!));

    public void DanYaoUseItemReq(uint danyaoItemID, int itemCnt) =>
        GameClient.Instance.SendRequest<CSDanYaoUseItemReq, CSDanYaoUseItemRes>(
            req => (req.DanYaoItemID, req.ItemCnt) = ((int)danyaoItemID, itemCnt), static _ => { });

    public void DanYaoUseAllReq() => GameClient.Instance.SendRequest<CSDanYaoUseAllReq, CSDanYaoUseAllRes>(static _ => { }, static _ => { });
}
