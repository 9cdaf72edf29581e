/*
 * Connects the star map windows with the server. Each request method fills in ids and sends them;
 * the responses at most show a tip and change no local data. New data comes only through the push
 * registered in Init, which StarMapDataMgr stores and announces to the windows.
 */
using net;

namespace Q9Game;

/// <summary>Requests for star maps and beads. The server pushes the new state afterwards.</summary>
public sealed class StarMapNetMgr : DataCenterModule<StarMapNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    /// <summary>
    /// Must run before the first push, or StarMapDataMgr stays empty and all slots appear locked.
    /// </summary>
    public override void Init() => Client.ListenWithCopy<CSNotifyPlayerStarMapData>(StarMapDataMgr.Instance.UpdateStarMapData);

    /// <summary>
    /// Keeps the next role from seeing the star maps and beads of the last one.
    /// </summary>
    public override void OnRoleLogout() => StarMapDataMgr.Instance.Clear();

    public void StarMapLvUpReq(int starMapId) => Client.SendRequest<CSPlayerStarMapUpLevelReq, CSPlayerStarMapUpLevelRes>(req => req.ID = starMapId);

    /// <summary>
    /// Slots count from 1. The same request serves an empty slot and the replacement of an inlaid
    /// bead.
    /// </summary>
    public void StarMapWearBeadReq(int starMapId, int slot, int gid) => Client.SendRequest<CSPlayerStarMapWearBeadReq, CSPlayerStarMapWearBeadRes>(
        req =>
        {
            req.ID = starMapId;
            req.Slot = slot;
            req.GID = gid;
        },
        static _ => UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_STARMAP_INLAID));

    public void StarMapUnWearBeadReq(int starMapId, int slot) => Client.SendRequest<CSPlayerStarMapUnWearBeadReq, CSPlayerStarMapUnWearBeadRes>(
        req => (req.ID, req.Slot) = (starMapId, slot), static _ => UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_STARMAP_TAKEN_OUT));

    public void StarMapUpLevelBeadReq(int starMapId, int slot, int[] beads) => Client.SendRequest<CSPlayerStarMapUpLevelBeadReq, CSPlayerStarMapUpLevelBeadRes>(
        req =>
        {
            req.ID = starMapId;
            req.Slot = slot;
            req.BeadList.AddRange(beads);
        },
        static _ => UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_STARMAP_BEAD_GROWN));

    /// <summary>
    /// Only draws new attributes, which appear in the bead's RandomAttrList. They count as accepted
    /// once BeadXiLianSaveReq is sent for the same bead.
    /// </summary>
    public void BeadXiLianReq(int beadGid) => Client.SendRequest<CSPlayerStarMapBeadXiLianReq, CSPlayerStarMapBeadXiLianRes>(
        req => req.GID = beadGid, static _ => UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_IT_HAS_WORKED));

    public void BeadXiLianSaveReq(int beadGid) => Client.SendRequest<CSPlayerStarMapXiLianSaveReq, CSPlayerStarMapXiLianSaveRes>(
        req => req.GID = beadGid, static _ => UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_IT_HAS_WORKED));
}
