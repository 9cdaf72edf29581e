/*
 * Connects the server's messages about summons to SummonDataMgr and sends the player's requests.
 * Init registers the three pushes, and their handlers store the data and raise the UI events. The
 * request methods change no local state, so windows show a result only after a push.
 */
using net;

namespace Q9Game;

/// <summary>Requests and pushes of spirit beasts (summons). The server pushes the new state after a request.</summary>
public sealed class SummonNetMgr : DataCenterModule<SummonNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    public override void Init()
    {
        // SummonDataMgr keeps the entries of this record and the whole furnace record, so both
        // need a copy. The fight slots come without one because their handler copies the list
        // itself.
        Client.ListenWithCopy<CSNotifySummonData>(SummonDataMgr.Instance.UpdateSummonData);
        Client.Listen<CSNotifySummonFightData>(SummonDataMgr.Instance.UpdateSummonFightData);
        Client.ListenWithCopy<CSNotifySummonStoveData>(SummonDataMgr.Instance.UpdateSummonStoveData);
    }

    /// <summary>
    /// Empties the store, so that the next role doesn't start with this one's summons. Clear raises
    /// no UI event.
    /// </summary>
    public override void OnRoleLogout() => SummonDataMgr.Instance.Clear();

    public void ActivateSummonReq(uint summonId) => Client.SendRequest<CSActivateSummonReq, CSActivateSummonRes>(req => req.SummonID = (int)summonId);

    /// <summary>
    /// The index is the slot's position in SummonFightList, counted from 0.
    /// </summary>
    public void WearSummonReq(uint summonId, int index) =>
        Client.SendRequest<CSWearSummonReq, CSWearSummonRes>(req => (req.SummonID, req.Idx) = ((int)summonId, index));

    public void UnWearSummonReq(uint summonId) => Client.SendRequest<CSUnWearSummonReq, CSUnWearSummonRes>(req => req.SummonID = (int)summonId);

    public void SummonUpLvReq(uint summonId) => Client.SendRequest<CSSummonUpLvReq, CSSummonUpLvRes>(req => req.SummonID = (int)summonId);

    /// <summary>
    /// Serves both to awaken a locked form and to raise an unlocked one.
    /// </summary>
    public void SummonAwakeUpLvReq(uint summonId, uint form) =>
        Client.SendRequest<CSSummonAwakeUpLvReq, CSSummonAwakeUpLvRes>(req => (req.SummonID, req.AwakeType) = ((int)summonId, form));

    public void WearSummonAwakeReq(uint summonId, uint form) =>
        Client.SendRequest<CSWearSummonAwakeReq, CSWearSummonAwakeRes>(req => (req.SummonID, req.AwakeType) = ((int)summonId, form));

    public void UnWearSummonAwakeReq(uint summonId, uint form) =>
        Client.SendRequest<CSUnWearSummonAwakeReq, CSUnWearSummonAwakeRes>(req => (req.SummonID, req.AwakeType) = ((int)summonId, form));

    public void SummonSkillUpLvReq(uint summonId, uint skillType) =>
        Client.SendRequest<CSSummonSkillUpLvReq, CSSummonSkillUpLvRes>(req => (req.SummonID, req.SkillType) = ((int)summonId, skillType));

    public void SummonStoveUpLvReq() => Client.SendRequest<CSSummonStoveUpLvReq, CSSummonStoveUpLvRes>();
}
