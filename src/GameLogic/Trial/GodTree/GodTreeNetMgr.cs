/*
 * Connects the server's god tree messages with GodTreeDataMgr and sends the player's requests.
 * Init registers the data manager's handlers, and the state arrives through these. The requests do
 * not write to the data manager themselves: their replies show rewards, close a selection window
 * or announce a bought ticket.
 */
using net;

namespace Q9Game;

/// <summary>Talks with the server about the god tree.</summary>
public sealed class GodTreeNetMgr : DataCenterModule<GodTreeNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    private static IGodTreeUI UI => GameEvent.Get<IGodTreeUI>();

    public override void Init()
    {
        var data = GodTreeDataMgr.Instance;
        Client.ListenWithCopy<CSGodTreeAchieveData>(data.UpdateGodTreeAchieveData);
        Client.Listen<CSGodTreeBattleShenJiData>(data.UpdataGodTreeBattleShenJiData);
        Client.Listen<CSGodTreeBattleSkillData>(data.UpdataGodTreeBattleSkillData);
        Client.Listen<CSGodTreeAchieveLevelAwardData>(data.UpdateGodTreeAchieveLevelAwardData);
        Client.Listen<CSGodTreeData>(data.UpdataGodTreeData);
        Client.Listen<CSNotifyGodTreeInfo>(data.UpdataGodTreeInfo);
        Client.Listen<CSSendGodTreeActOpenTime>(data.UpdataGodTreeNextActivityTime);
    }

    public void GetGodTreeAcheveLevelAwardReq(uint level) =>
        Client.SendRequest<CSGetGodTreeAcheveLevelAwardReq, CSGetGodTreeAcheveLevelAwardRes>(
            req => req.Level = level, static res => GameClient.ShowRewards(res.BootyList, withExp: true));

    /// <param name="achieveId">0 collects the rewards of all completed achievements.</param>
    public void GetGodTreeAcheveAwardReq(uint achieveId) => Client.SendRequest<CSGetGodTreeAcheveAwardReq, CSGetGodTreeAcheveAwardRes>(
        req =>
        {
            // Both fields are filled in each case: an achieveId of 0 sends IsGetAll 1 with
            // AchieveID 0, while 12 sends IsGetAll 0 with AchieveID 12.
            req.IsGetAll = Convert.ToByte(achieveId == 0);
            req.AchieveID = achieveId;
        },
        static res => GameClient.ShowRewards(res.BootyList, withExp: true));

    /// <summary>
    /// The selection window closes only after success, so it stays open behind the question that
    /// GodTreePurchase asks again through onFailed.
    /// </summary>
    public void GodTreeSelectSkillReq(uint skillId, Action? onFailed = null) =>
        Client.SendRequest<CSGodTreeSelectSkillReq, CSGodTreeSelectSkillRes>(
            req => req.SkillID = skillId, static _ => UI.CloseGodTreeSkillSelectUI(), onFailed: onFailed);

    public void GodTreeSelectShenJiReq(uint shenJiId) =>
        Client.SendRequest<CSGodTreeSelectShenJiReq, CSGodTreeSelectShenJiRes>(req => req.ShenJiID = shenJiId, static _ => UI.CloseGodTreeShenJiSelectUI());

    /// <summary>Sets the number of tickets that the player uses in the next battle.</summary>
    public void EnterGodTreeLevelInfoReq(uint tickets) =>
        Client.SendRequest<CSEnterGodTreeLevelInfoReq, CSEnterGodTreeLevelInfoRes>(req => req.UseTicketCnt = tickets);

    /// <summary>
    /// The request has no fields to fill, hence the null. Success raises OnBuyAwardTicketSuccess,
    /// on which GodTreeMainUI adds the new ticket to its chosen number once the bag holds enough.
    /// </summary>
    public void GodTreeBuyAwardTicketReq(Action? onFailed = null) =>
        Client.SendRequest<CSGodTreeBuyAwardTicketReq, CSGodTreeBuyAwardTicketRes>(null, static _ => UI.OnBuyAwardTicketSuccess(), onFailed: onFailed);
}
