/*
 * Sends the mount's requests, one method for each, through GameClient.Ask. Only the request to
 * combine skill books handles its response here, by raising OnSkillCompoundResult; for the others
 * the new state arrives in the pushes that HorseDataMgr stores.
 */
using net;

namespace Q9Game;

/// <summary>Requests for the mount. The server pushes the new state afterwards.</summary>
public sealed class HorseNetMsgMgr : Singleton<HorseNetMsgMgr>
{
    public void HorseLevelUpReq() => GameClient.Instance.Ask<CSHorseLevelUpReq, CSHorseLevelUpRes>();

    public void HorseStageUpReq() => GameClient.Instance.Ask<CSHorseStageUpReq, CSHorseStageUpRes>();

    public void HorseRideOnReq() => GameClient.Instance.Ask<CSHorseRideOnReq, CSHorseRideOnRes>();

    public void HorseRideOffReq() => GameClient.Instance.Ask<CSHorseRideOffReq, CSHorseRideOffRes>();

    public void HorseAwakeLevelUpReq() => GameClient.Instance.Ask<CSHorseAwakeLevelUpReq, CSHorseAwakeLevelUpRes>();

    /// <summary>
    /// Takes the server's id of a skill the mount has, while HorseSkillActiveReq takes the id from
    /// the skill table.
    /// </summary>
    public void HorseSkillUpgradeReq(uint skillGid) => GameClient.Instance.Ask<CSHorseSkillUpgradeReq, CSHorseSkillUpgradeRes>(req => req.SkillGID = skillGid);

    public void HorseSkillUnloadReq(uint skillGid) => GameClient.Instance.Ask<CSHorseSkillUnloadReq, CSHorseSkillUnloadRes>(req => req.SkillGID = skillGid);

    public void HorseSkillActiveReq(uint skillId) => GameClient.Instance.Ask<CSHorseSkillActiveReq, CSHorseSkillActiveRes>(req => req.SkillID = skillId);

    /// <param name="itemList">Server ids of the skill books in the bag.</param>
    public void HorseSkillComposeReq(IEnumerable<uint> itemList) => GameClient.Instance.Ask<CSHorseSkillComposeReq, CSHorseSkillComposeRes>(
        req =>
        {
            // ItemNum is both the write index and the final count: three books fill entries 0 to 2
            // and leave it at 3. Ids beyond the array's length are dropped.
            foreach (var gid in itemList.Take(req.ItemList.Length)) req.ItemList[req.ItemNum++] = gid;
        },
        static res => GameEvent.Get<IHorseLogic>().OnSkillCompoundResult(res.Ret == 1, res.ItemID));
}
