/*
 * Sends the mount's requests through GameClient, each with its pair of request and response types.
 * Only the compose request handles its response here: it raises OnSkillCompoundResult, where a Ret
 * of 1 means success. That request carries at most ItemListMax books; further ones are dropped
 * without notice.
 */
using net;

namespace Q9Game;

/// <summary>Requests for the mount. The server pushes the new state afterwards.</summary>
public sealed class HorseNetMsgMgr : Singleton<HorseNetMsgMgr>
{
    public void HorseLevelUpReq() => GameClient.Instance.SendRequest<CSHorseLevelUpReq, CSHorseLevelUpRes>();

    public void HorseStageUpReq() => GameClient.Instance.SendRequest<CSHorseStageUpReq, CSHorseStageUpRes>();

    public void HorseRideOnReq() => GameClient.Instance.SendRequest<CSHorseRideOnReq, CSHorseRideOnRes>();

    public void HorseRideOffReq() => GameClient.Instance.SendRequest<CSHorseRideOffReq, CSHorseRideOffRes>();

    public void HorseAwakeLevelUpReq() => GameClient.Instance.SendRequest<CSHorseAwakeLevelUpReq, CSHorseAwakeLevelUpRes>();

    /// <summary>
    /// Takes the id of a skill the mount already has, the one HorseDataMgr.GetSkillData looks up,
    /// not the id of a config row.
    /// </summary>
    public void HorseSkillUpgradeReq(uint skillGid) =>
        GameClient.Instance.SendRequest<CSHorseSkillUpgradeReq, CSHorseSkillUpgradeRes>(req => req.SkillGID = skillGid);

    public void HorseSkillUnloadReq(uint skillGid) =>
        GameClient.Instance.SendRequest<CSHorseSkillUnloadReq, CSHorseSkillUnloadRes>(req => req.SkillGID = skillGid);

    /// <summary>
    /// Takes the SkillID of a config row, since a skill that is yet to be learned is chosen by its
    /// book.
    /// </summary>
    public void HorseSkillActiveReq(uint skillId) =>
        GameClient.Instance.SendRequest<CSHorseSkillActiveReq, CSHorseSkillActiveRes>(req => req.SkillID = skillId);

    /// <param name="itemList">Server ids of the skill books in the bag.</param>
    public void HorseSkillComposeReq(IEnumerable<uint> itemList) => GameClient.Instance.SendRequest<CSHorseSkillComposeReq, CSHorseSkillComposeRes>(
        req => req.ItemList.AddRange(itemList.Take(CSHorseSkillComposeReq.ItemListMax)),
        static res => GameEvent.Get<IHorseLogic>().OnSkillCompoundResult(res.Ret == 1, res.ItemID));
}
