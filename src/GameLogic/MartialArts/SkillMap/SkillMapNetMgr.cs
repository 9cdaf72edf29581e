/*
 * Hands pushed skill data to SkillMapDataMgr and sends the requests that unlock or select a group.
 */
using net;

namespace Q9Game;

/// <summary>Requests to unlock and select groups of skills.</summary>
public sealed class SkillMapNetMgr : DataCenterModule<SkillMapNetMgr>
{
    public override void Init() => GameClient.Instance.Listen<CSSkillHandbookData>(static push =>
    {
        // The data is stored before the refresh event, because listeners such as SkillMapPage read
        // it back from SkillMapDataMgr.
        SkillMapDataMgr.Instance.UpdateCSSkillHandbookData(push);
        GameEvent.Get<ISkillMapUI>().RefreshCutomShow();
    });

    public void SwapSkillGroupReq(uint groupID) =>
        GameClient.Instance.SendRequest<CSSwapSkillGroupReq, CSSwapSkillGroupRes>(req => req.GroupID = groupID);

    public void SkillGroupActiveReq(uint groupID) =>
        GameClient.Instance.SendRequest<CSSkillGroupActiveReq, CSSkillGroupActiveRes>(req => req.GroupID = groupID);
}
