using net;
using ResDef;

namespace Q9Game;

/// <summary>The members of the team.</summary>
public sealed partial class TeamSys
{
    private readonly List<TeammateData> m_teammateDatas = [];
    private int m_seatindex;

    /// <summary>Whether the player is the captain. Also true when the last team has broken up.</summary>
    public bool m_isSelfCaptain { get; private set; }

    /// <summary>Whether the player can invite, choose the level and start it: as captain or without a team.</summary>
    public bool IsLeading => !IsInTeam() || m_isSelfCaptain;

    public bool IsInTeam() => m_teammateDatas.Count > 0;

    /// <summary>Whether the first teammate has no power yet, which earns an extra reward.</summary>
    public bool CanGetExtraAward() => m_teammateDatas is [{ Role.FightVal: 0 }, ..];

    public int getmySelfSeatID() => m_seatindex;

    public List<TeammateData> GetTeammateDatas() => m_teammateDatas;

    /// <summary>Returns the seats, the captain's first. The player's own seat and free ones are null.</summary>
    /// <param name="atLeast">Minimum number of seats, including the player's.</param>
    public (int Own, TeammateData?[] Seats) GetSeats(int atLeast)
    {
        var mates = m_teammateDatas.OrderBy(static mate => (!mate.IsCaptain, mate.SeatIndex)).ToArray();
        var own = IsLeading ? 0 : Math.Min(m_seatindex, mates.Length);
        var count = Math.Max(atLeast, mates.Length + 1);
        return (own, [.. Enumerable.Range(0, count).Select(MateAt)]);

        TeammateData? MateAt(int seat) => seat == own ? null : mates.ElementAtOrDefault(seat < own ? seat : seat - 1);
    }

    public TeammateData? GetTeammateDataByRoleId(ulong roleId) => m_teammateDatas.Find(mate => mate.RoleId == roleId);

    public ulong GetTeammateRoleId() => IsInTeam() ? m_teammateDatas[0].RoleId : 0;

    public bool IsTeammate(ulong roleId) => GetTeammateDataByRoleId(roleId) is not null;

    public bool IsTeammateCaptain(ulong roleId) => GetTeammateDataByRoleId(roleId)?.IsCaptain == true;

    /// <summary>The player's own id if he is the captain, otherwise 0.</summary>
    public ulong GetTeamCaptainRoleId() => m_isSelfCaptain ? DataCenterSys.Instance.m_curPlayerData?.roleid ?? 0 : 0;

    private void UpdateRoster(CSNotifyTeamPlayerData push)
    {
        m_teammateDatas.Clear();
        m_isSelfCaptain = push.PlayerCount == 0;
        m_seatindex = 0;
        foreach (var player in push.TeamPlayerData)
        {
            if (ActorHelper.IsSelfRoleId(player.RoleBaseData.RoleID))
            {
                m_isSelfCaptain = player.IsCaptain == 1;
                m_seatindex = player.TeamIndex;
            }
            else
            {
                m_teammateDatas.Add(new(ProtoUtil.Copy(player)!));
            }
        }

        if (IsInTeam())
        {
            m_cacheInviteCoolTime.Clear();
            if (TeamLevel.ChapterOf((uint)push.LevelID) is not { } chapter)
                return;

            GoToTeamLevel((ChapterType)chapter.ChapterType, (uint)push.LevelID, push.LevelDiffcult);
        }

        GameEvent.Get<ITeamLogic>().OnTeamInfoChange();
    }

    /// <summary>Opens the page of the team's level and selects it there. Modes without teams have none.</summary>
    private static void GoToTeamLevel(ChapterType type, uint levelId, int difficulty)
    {
        if (type is not (ChapterType.CHAPTER_TYPE_NORMAL or ChapterType.CHAPTER_TYPE_TEAM_BOSS or ChapterType.CHAPTER_TYPE_GODTREE))
            return;

        GameEvent.Get<IChatUI>().CloseChatUI();
        GameEvent.Get<ITeamUI>().CloseInviteTeammateUI();
        if (type == ChapterType.CHAPTER_TYPE_NORMAL)
            UIJumpMsg.Instance.JumpUI(UiWindowIdEnum.BattleMainDiff);
        else
            UIJumpMsg.Instance.JumpUI((uint)UiWindowIdEnum.PlayActPage, (uint)MainActivityConfigMgr.Instance.ChapterTypeGetTableType(type));

        Selection.ChangeSelectLevel(levelId, type == ChapterType.CHAPTER_TYPE_GODTREE ? difficulty : 1);
    }
}
