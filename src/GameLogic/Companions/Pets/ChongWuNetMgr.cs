/*
 * Wraps each pet request in a method that fills in the ids and, where needed, handles the
 * response. Most handlers only show a tip. Deploying a pet and wearing a look also write the
 * result to ChongWuDataMgr and then raise ChongWuDatasUpdate, in that order, so that listeners
 * read the new state.
 */
using net;

namespace Q9Game;

/// <summary>Requests for pets. The server pushes the new state afterwards.</summary>
public sealed class ChongWuNetMgr : Singleton<ChongWuNetMgr>
{
    /// <summary>Ranking list with the latest catches of all players.</summary>
    public const CSRankIDCommonList Catches = CSRankIDCommonList.RANKID_PLAYER_BUY_PET_DATA;

    /// <summary>
    /// Calls on this interface raise UI events, which ChongWuUIController and the pages listen to.
    /// </summary>
    private static IChongWuUI UI => GameEvent.Get<IChongWuUI>();

    public void PetCatchesReq() => PlayerRankNetMgr.Instance.PlayerRankReq(Catches, num: 0);

    public void PetUpgradeReq(uint petId) => GameClient.Instance.SendRequest<CSPetUpgradeReq, CSPetUpgradeRes>(req => req.PetID = petId);

    public void PetUpQualityReq(uint petId) =>
        GameClient.Instance.SendRequest<CSPetUpQualityReq, CSPetUpQualityRes>(
            req => req.PetID = petId, static _ => UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_PET_QUALITY_RISEN));

    public void PetResetLevelReq(uint petId) =>
        GameClient.Instance.SendRequest<CSPetResetLevelReq, CSPetResetLevelRes>(
            req => req.PetID = petId, static _ => UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_PET_BACK_AT_LEVEL_1));

    /// <summary>
    /// Unlocks a look. Wearing it takes a separate PetHuanHuaWearReq.
    /// </summary>
    public void PetHuanHuaReq(uint petId, uint huanHuaId) => GameClient.Instance.SendRequest<CSPetHuanHuaReq, CSPetHuanHuaRes>(
        req => (req.PetID, req.HuanHuaID) = (petId, huanHuaId), static _ => UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_PET_UNLOCKED));

    /// <param name="petId">0 empties the slot.</param>
    public void PetBattleReq(uint petId, ChongWuCard slot) => GameClient.Instance.SendRequest<CSPetBattleReq, CSPetBattleRes>(
        req => (req.PetID, req.Slot) = (petId, (byte)slot),
        res =>
        {
            UISys.Mgr.ShowTipMsg(petId == 0 ? TextDefine.ID_TIPS_PET_WITHDRAWN : TextDefine.ID_TIPS_PET_DEPLOYED);
            // Takes both slots from the response, not just the requested one, because deploying a
            // pet from the other slot changes both.
            ChongWuDataMgr.Instance.SetBattlePets((uint)res.BattleList[0], (uint)res.BattleList[1]);
            UI.ChongWuDatasUpdate();
        });

    public void PetActiveReq(uint petId) => GameClient.Instance.SendRequest<CSPetActiveReq, CSPetActiveRes>(
        req => req.PetID = petId,
        _ =>
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_PET_UNLOCKED);
            // A tamed pet is presented in the same result window as a caught one.
            UI.ShowChongWuCatchUIByPetID(petId);
        });

    /// <param name="huanHuaId">0 for the pet's own look.</param>
    public void PetHuanHuaWearReq(uint petId, uint huanHuaId) => GameClient.Instance.SendRequest<CSPetWearHuanHuaReq, CSPetWearHuanHuaRes>(
        req => (req.PetID, req.HuanHuaID) = (petId, huanHuaId),
        _ =>
        {
            // WearLook accepts 0 and the pet's known looks and ignores other ids. The event is
            // raised either way.
            ChongWuDataMgr.Instance.GetChongWuInfo(petId)?.WearLook(huanHuaId);
            UI.ChongWuDatasUpdate();
        });

    /// <summary>
    /// Has no response handler, so neither a tip nor an event comes from here.
    /// </summary>
    public void PetHuanHuaUpStarReq(uint petId, uint huanHuaId) =>
        GameClient.Instance.SendRequest<CSPetHuanHuaUpStarReq, CSPetHuanHuaUpStarRes>(req => (req.PetID, req.HuanHuaID) = (petId, huanHuaId));
}
