using net;

namespace Q9Game;

/// <summary>Sends, accepts and withdraws calls for teammates.</summary>
public sealed class TeamCardNetMgr : DataCenterModule<TeamCardNetMgr>
{
    private static TeamCardDataMgr Cards => TeamCardDataMgr.Instance;

    public override void OnRoleLogout() => Cards.OnRoleLogout();

    public void SendTeamCardReq(uint levelId, int levelDiffcult) => GameClient.Instance.SendRequest<CSSendTeamCardReq, CSSendTeamCardRes>(
        req => (req.LevelID, req.LevelDiffcult) = ((int)levelId, (byte)levelDiffcult), static _ => Cards.HandleTeamCardRefresh(), needShowWaitUI: false);

    public void AcceptTeamCardReq(TeamCardData card) => GameClient.Instance.SendRequest<CSAcceptTeamCardReq, CSAcceptTeamCardRes>(req =>
    {
        req.TeamCardID = card.m_teamCardData.TeamCardID;
        req.SendRoleID = card.m_RoleBaseData.RoleID;
        req.LevelID = card.m_teamCardData.LevelID;
        req.LevelDiffcult = card.m_teamCardData.LevelDiffcult;
    }, needShowWaitUI: false);

    /// <summary>Withdraws a player's call for teammates from the chat.</summary>
    /// <param name="isTeam">Whether he is a team's captain. The request is then sent in any case, otherwise only if the chat shows a call of his.</param>
    public void RecycleTeamCardReq(ulong roleID, bool isTeam)
    {
        if (Cards.IsTeamCardRecycle(roleID, isTeam))
            GameClient.Instance.SendRequest<CSRecycleTeamCardReq, CSRecycleTeamCardRes>(req => req.RoleID = roleID, _ => Cards.SetTeamCardRecycling(roleID));
    }
}
