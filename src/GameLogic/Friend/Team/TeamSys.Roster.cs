/*
 * Keeps the list of teammates in step with the server. A push replaces the whole list, and the
 * queries read the result.
 */
using net;

namespace Q9Game;

/// <summary>Who battles with the player.</summary>
public sealed partial class TeamSys
{
    /// <summary>
    /// Role id to whether that teammate is captain; the player himself is left out.
    /// </summary>
    private readonly Dictionary<ulong, bool> m_teammateDatas = [];

    /// <summary>The player leads his team, or has none since the server last told of it.</summary>
    public bool m_isSelfCaptain { get; private set; }

    public bool IsInTeam() => m_teammateDatas.Count > 0;

    public bool IsTeammate(ulong roleId) => m_teammateDatas.ContainsKey(roleId);

    public bool IsTeammateCaptain(ulong roleId) => m_teammateDatas.GetValueOrDefault(roleId);

    private void UpdateRoster(CSNotifyTeamPlayerData push)
    {
        m_teammateDatas.Clear();
        // An empty team skips the loop, so this stays true; otherwise the player's own entry
        // decides.
        m_isSelfCaptain = push.PlayerCount == 0;
        foreach (var player in push.TeamPlayerData.AsSpan(0, push.PlayerCount))
        {
            var (roleId, isCaptain) = (player.RoleBaseData.RoleID, player.IsCaptain == 1);
            if (roleId == DataCenterSys.Instance.m_curPlayerData?.roleid) m_isSelfCaptain = isCaptain;
            else m_teammateDatas[roleId] = isCaptain;
        }

        // Raised last, so that listeners find the new roster complete.
        GameEvent.Get<ITeamLogic>().OnTeamInfoChange();
    }
}
