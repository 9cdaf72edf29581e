/*
 * Links the treasure windows to the server. Init routes three kinds of pushes to FaBaoNewDataMgr,
 * which stores them and raises the UI events. The other methods each send one request, and their
 * reply handlers at most show a tip, so a window has to wait for the data event, not the reply,
 * before it reads new values.
 */
using net;

namespace Q9Game;

/// <summary>Sends and receives the messages about magic treasures. Only the server's pushes change the stored data.</summary>
public sealed class FaBaoNewNetMgr : DataCenterModule<FaBaoNewNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    public override void Init()
    {
        Client.Listen<CSNotifyFaBaoNewData>(static push => FaBaoNewDataMgr.Instance.UpdateFaBaoData(push));
        Client.Listen<CSNotifyFaBaoNewRecord>(static push => FaBaoNewDataMgr.Instance.UpdateFaBaoRecord(push));
        Client.Listen<CSNotifyFaBaoNewEnsureCnt>(static push => FaBaoNewDataMgr.Instance.UpdateXunBaoEnsureCount(push));
    }

    /// <summary>
    /// Needs no reply handler: the push that marks the treasure active makes UpdateFaBaoData queue
    /// its window.
    /// </summary>
    public void FaBaoNewActiveReq(uint faBaoId) => Client.SendRequest<CSFaBaoNewActiveReq, CSFaBaoNewActiveRes>(req => req.FaBaoID = faBaoId);

    public void FaBaoNewStarUpReq(uint faBaoId) =>
        Client.SendRequest<CSFaBaoNewUpStarReq, CSFaBaoNewUpStarRes>(
            req => req.FaBaoID = faBaoId, static _ => UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_FABAO_STAR_GAINED));

    /// <summary>
    /// Quality in the message is the treasure's level, the one that CanLvUp checks, not its colour.
    /// </summary>
    public void FaBaoNewLvUpReq(uint faBaoId) =>
        Client.SendRequest<CSFaBaoNewUpQualityReq, CSFaBaoNewUpQualityRes>(
            req => req.FaBaoID = faBaoId, static _ => UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_FABAO_LEVEL_GAINED));

    /// <param name="faBaoId">Treasure for the slot; 0 empties it.</param>
    public void FaBaoNewBattleReq(uint faBaoId, byte slot) => Client.SendRequest<CSFaBaoNewBattleReq, CSFaBaoNewBattleRes>(
        req => (req.FaBaoID, req.Slot) = (faBaoId, slot),
        static res => UISys.Mgr.ShowTipMsg(res.Operate == 0 ? TextDefine.ID_TIPS_FABAO_DEPLOYED : TextDefine.ID_TIPS_FABAO_WITHDRAWN));

    /// <summary>
    /// A reply doesn't mean that the resonance changed: any IsSuccess other than 1 shows the
    /// failure tip.
    /// </summary>
    public void FaBaoNewGongMingResetReq(uint faBaoId, uint resonanceId) => Client.SendRequest<CSFaBaoNewWashResonanceReq, CSFaBaoNewWashResonanceRes>(
        req => (req.FaBaoID, req.ResonanceID) = (faBaoId, resonanceId),
        static res => UISys.Mgr.ShowTipMsg(res.IsSuccess == 1 ? TextDefine.ID_TIPS_IT_HAS_WORKED : TextDefine.ID_TIPS_FABAO_REFORGE_FAILED));

    /// <summary>Requests to exchange all fragments of these treasures for universal ones.</summary>
    public void FaBaoNewSuiPianChangeReq(IEnumerable<CSFaBaoNewEntry> entries) => Client.SendRequest<CSFaBaoNewDecomposeChipReq, CSFaBaoNewDecomposeChipRes>(
        req =>
        {
            // Entries beyond DecomposeChipListMax aren't sent, so their fragments stay until
            // another request. The caller's order decides which go first.
            foreach (var entry in entries.Take(CSFaBaoNewDecomposeChipReq.DecomposeChipListMax))
                req.DecomposeChipList.Add(new() { FaBaoID = entry.FaBaoID, ChipCnt = (int)entry.ChipCnt });
        },
        static _ => UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_FABAO_SHARDS_CONVERTED));
}
