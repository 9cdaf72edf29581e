using net;
using ResDef;

namespace Q9Game;

/// <summary>Who battles with the player.</summary>
public sealed partial class TeamSys
{
    private readonly List<TeammateData> m_teammateDatas = [];
    private int m_seatindex;

    /// <summary>Where the team gathers, as the server last told it; none without a team.</summary>
    private (ChapterType Kind, uint Level, int Difficulty)? m_gathering;

    /// <summary>The player leads his team, or has none since the server last told of it.</summary>
    public bool m_isSelfCaptain { get; private set; }

    /// <summary>He is alone or the captain: he invites, chooses the level and starts it.</summary>
    public bool IsLeading => !IsInTeam() || m_isSelfCaptain;

    public bool IsInTeam() => m_teammateDatas.Count > 0;

    /// <summary>Only for who leads somebody without any power.</summary>
    public bool CanGetExtraAward() => m_teammateDatas is [{ Role.FightVal: 0 }, ..];

    public int getmySelfSeatID() => m_seatindex;

    public List<TeammateData> GetTeammateDatas() => m_teammateDatas;

    /// <summary>Who sits where, the captain first. The player's own seat and the free ones are null.</summary>
    /// <param name="atLeast">So many seats, with his own.</param>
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

    /// <summary>The player's own when he leads, else 0.</summary>
    public ulong GetTeamCaptainRoleId() => m_isSelfCaptain ? DataCenterSys.Instance.m_curPlayerData?.roleid ?? 0 : 0;

    private void UpdateRoster(CSNotifyTeamPlayerData push)
    {
        var known = m_teammateDatas.ConvertAll(static mate => mate.RoleId);
        m_teammateDatas.Clear();
        (m_isSelfCaptain, m_seatindex) = (push.PlayerCount == 0, 0);
        foreach (var player in push.TeamPlayerData.AsSpan(0, push.PlayerCount))
        {
            if (ActorHelper.IsSelfRoleId(player.RoleBaseData.RoleID)) (m_isSelfCaptain, m_seatindex) = (player.IsCaptain == 1, player.TeamIndex);
            else m_teammateDatas.Add(new(ProtoUtil.Copy(player)!));
        }

        if (IsInTeam())
        {
            m_cacheInviteCoolTime.Clear();
            GoToLevel((uint)push.LevelID, push.LevelDiffcult, !m_teammateDatas.TrueForAll(mate => known.Contains(mate.RoleId)));
        }
        else
        {
            m_gathering = null;
        }

        GameEvent.Get<ITeamLogic>().OnTeamInfoChange();
    }

    /// <summary>
    /// Chooses the team's level, and for a new one or a new mate brings the player to the page where they gather. The roster also comes when a mate has
    /// picked a skill or a machine: that takes nobody away from what he is doing. A battle has no home screen to turn.
    /// </summary>
    private void GoToLevel(uint levelId, int difficulty, bool hasNewMate)
    {
        var type = (ChapterType?)TeamLevel.ChapterOf(levelId)?.ChapterType;
        if (type is not (ChapterType.CHAPTER_TYPE_NORMAL or ChapterType.CHAPTER_TYPE_TEAM_BOSS or ChapterType.CHAPTER_TYPE_GODTREE)) return;
        var last = m_gathering;
        m_gathering = (type.Value, levelId, difficulty);
        if ((hasNewMate || last != m_gathering) && !BattleSys.Instance.IsInBattle()) GoToPage(type.Value);
        if (last == m_gathering && Selection.GetSelectLevel() == levelId) return;
        Selection.ChangeSelectLevel(levelId, type == ChapterType.CHAPTER_TYPE_GODTREE ? difficulty : 1);
    }

    /// <summary>A jump closes all windows, so none is made by who has the right one before him.</summary>
    private static void GoToPage(ChapterType type)
    {
        GameEvent.Get<IChatUI>().CloseChatUI();
        GameEvent.Get<ITeamUI>().CloseInviteTeammateUI();
        if (type == ChapterType.CHAPTER_TYPE_NORMAL) UIJumpMsg.Instance.JumpUI(UiWindowIdEnum.MainLevelPage);
        else if (!IsModeShown(type))
            UIJumpMsg.Instance.JumpUI((uint)UiWindowIdEnum.PlayActPage, (uint)MainActivityConfigMgr.Instance.ChapterTypeGetTableType(type));
    }

    private static bool IsModeShown(ChapterType type) =>
        type == ChapterType.CHAPTER_TYPE_GODTREE ? UISys.Mgr.GetSeenTopWindow() is GodTreeMainUI : UISys.Mgr.GetSeenTopWindow() is ExperienceHellUI;
}
