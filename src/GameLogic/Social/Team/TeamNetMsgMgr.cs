/*
 * Turns calls from the team code into messages sent through GameClient. SendRequest takes a
 * function that fills the request and one that runs on the reply, so the selected level and the
 * wait times of invited players change only after the server has answered. Callers that need an
 * order, such as leaving the team before choosing a level, pass the next step as the callback.
 * SendOneWay is given no reply handler.
 */
using net;

namespace Q9Game;

/// <summary>Sends requests about the team. The server treats a single player as a team of one.</summary>
public sealed class TeamNetMsgMgr : Singleton<TeamNetMsgMgr>
{
    private static GameClient Client => GameClient.Instance;

    /// <summary>Chooses a level for the team. The selection changes when the server has accepted it.</summary>
    public void TeamChangeSelectLevelReq(uint levelId, int levelDiffcult) => Client.SendRequest<CSTeamChangeSelectLevelReq, CSTeamChangeSelectLevelRes>(
        req => (req.LevelID, req.LevelDiffcult) = ((int)levelId, levelDiffcult),
        _ => SelectChapterDataMgr.Instance.ChangeSelectLevel(levelId, levelDiffcult));

    public void InviteToSelectedLevel(ulong roleId, uint worldId)
    {
        OneInviteAllFriendBattleReq([(roleId, worldId)], TeamLevel.Selected, TeamLevel.SelectedDifficulty);
        if (BaseConfigInfo.LocalAreaType == LocalAreaType.TW)
            DealMessageUtil.Instance.DealMessageFuc("invite_friend_fighting"); // for that region's statistics
    }

    /// <summary>Invites several players, up to the limit of one request.</summary>
    public void OneInviteAllFriendBattleReq(IEnumerable<(ulong RoleId, uint WorldId)> players, uint levelId, int levelDiffcult)
    {
        const int most = 100;
        // ToArray fixes the players once, so the request and the later reply handler use the same
        // ones even if the source changes in between. Of 130 players the first 100 are invited;
        // the other 30 get neither an invitation nor a wait time.
        var invited = players.Take(most).ToArray();
        if (invited.Length == 0)
            return;

        Client.SendRequest<CSInviteFriendBattleReq, CSInviteFriendBattleRes>(req =>
        {
            req.LevelID = (int)levelId;
            req.LevelDiffcult = levelDiffcult;
            foreach (var player in invited)
                req.RoleList.Add(new() { RoleID = player.RoleId, WorldID = (int)player.WorldId });
        }, _ => TeamSys.Instance.HanldInviteFriendBattleRes(invited.Select(static player => player.RoleId)));
    }

    /// <summary>
    /// Nothing happens here on the reply: the roster is filled when CSNotifyTeamPlayerData reaches
    /// TeamSys.
    /// </summary>
    public void AccpetInviteBattleReq(ulong roleId, int levelId, uint worldId, int levelDiffcult) =>
        Client.SendRequest<CSAccpetInviteBattleReq, CSAccpetInviteBattleRes>(
            req =>
            {
                req.RoleID = roleId;
                req.LevelID = levelId;
                req.WorldID = (int)worldId;
                req.LevelDiffcult = levelDiffcult;
            });

    public void RefuseInviteBattleReq(ulong roleId, uint worldId) =>
        Client.SendOneWay<CSRefuseInviteBattleReq>(req => (req.InviteRoleID, req.WorldID) = (roleId, (int)worldId));

    public void KickBattleTeamPlayerReq(ulong roleId, Action? cb = null) =>
        Client.SendRequest<CSKickBattleTeamPlayerReq, CSKickBattleTeamPlayerRes>(req => req.RoleID = roleId, _ => cb?.Invoke());

    public void LeaveBattleTeamReq(Action? cb = null) => Client.SendRequest<CSLeaveBattleTeamReq, CSLeaveBattleTeamRes>(onReply: _ => cb?.Invoke());

    public void UrgeBattleStartReq() => Client.SendOneWay<CSUrgeBattleStartReq>();
}
