using net;
using ResDef;

namespace Q9Game;

/// <summary>The two awards of a level of the underworld trial, as the server numbers them.</summary>
public enum TeamBossAward
{
    /// <summary>For the members of the first team that has won the level.</summary>
    FirstPass = 1,

    /// <summary>For every player who has unlocked the level, once any team has won it.</summary>
    Personal = 2,
}

/// <summary>Data of the underworld trial: which bosses were beaten on this server, and which awards the player has collected.</summary>
public sealed class ExperiencHellDataMgr : DataCenterModule<ExperiencHellDataMgr>
{
    private readonly ResDictionary<int, TeamBossAwardConfig> m_awards = new(static cfg => cfg.LevelID);
    private readonly Dictionary<int, CSTeamBossLevelEntry> m_own = [];
    private readonly Dictionary<int, CSGlobalTeamBossLevelEntry> m_global = [];

    /// <summary>Seats of a team, here and at the god tree. A setting of the server, so it stays for the next hero.</summary>
    public int TeamBossPlayerNum { get; set; } = 1;

    public override void OnRoleLogout()
    {
        m_own.Clear();
        m_global.Clear();
    }

    public void UpdateNotifyTeamBossData(CSNotifyTeamBossData data)
    {
        if (data.IsAll != 0)
            m_own.Clear();

        foreach (var entry in data.LevelList.Where(static entry => entry.LevelID > 0))
        {
            m_own[entry.LevelID] = entry;
            // A single entry follows a victory, which may have been the server's first. A full list comes together with all victories.
            if (data.IsAll == 0)
                RequestFirstTeam(entry.LevelID);
        }

        GameEvent.Get<ITeamLogic>().OnFirstPassDataChange();
    }

    public void UpdateNotifyGlobalTeamBossData(CSNotifyGlobalTeamBossData data)
    {
        m_global.Clear();
        foreach (var entry in data.LevelList)
            m_global[entry.LevelID] = entry;

        GameEvent.Get<ITeamLogic>().OnFirstPassDataChange();
    }

    /// <summary>Records that a level was won, and whether the player was in the first team.</summary>
    public void UpdateNotifyTeamBossLevelFirstPass(int levelId, bool isPlayerFirst)
    {
        if (!m_global.TryGetValue(levelId, out var entry))
            m_global[levelId] = entry = new() { LevelID = levelId };

        var hasChanged = entry.IsHadPlayerPass == 0 || (isPlayerFirst && entry.IsFirstPassPlayer == 0);
        if (!hasChanged)
            return;

        entry.IsHadPlayerPass = 1;
        if (isPlayerFirst)
            entry.IsFirstPassPlayer = 1;

        GameEvent.Get<ITeamLogic>().OnFirstPassDataChange();
    }

    public CSBootyAwardList GetRewards(int levelId, TeamBossAward award) =>
        LevelRewards.OfBooty(
            m_awards.Data.GetValueOrDefault(levelId) is { } row ? (uint)(award == TeamBossAward.FirstPass ? row.FirstPassAward : row.NormalAward) : 0);

    /// <summary>Whether the player has collected the award.</summary>
    public bool IsDrawn(int levelId, TeamBossAward award) =>
        m_own.TryGetValue(levelId, out var own) && (award == TeamBossAward.FirstPass ? own.IsGetFirstPassAward : own.IsGetSelfAward) != 0;

    /// <summary>Whether the player can collect the award.</summary>
    public bool IsPending(int levelId, TeamBossAward award) => m_own.ContainsKey(levelId) && !IsDrawn(levelId, award)
        && m_global.TryGetValue(levelId, out var all) && (award == TeamBossAward.FirstPass ? all.IsFirstPassPlayer : all.IsHadPlayerPass) != 0
        && LevelCfgMgr.Instance.GetLevelCfg((uint)levelId) is { } level && ActorHelper.GetChapterIsUnlock(level.ChapterID);

    /// <summary>Whether the player can collect an award of either kind.</summary>
    /// <param name="includesLevel">Whether the level with the given id is checked.</param>
    public bool IsFirstPassAwardRed(Func<int, bool> includesLevel) =>
        m_own.Keys.Any(id => includesLevel(id) && (IsPending(id, TeamBossAward.FirstPass) || IsPending(id, TeamBossAward.Personal)));

    /// <summary>Members of the first team on a leaderboard: all whose time equals that of the first entry.</summary>
    public static List<CSPlayerRankData> GetFirstTeam(CSGetPlayerRankRes board) =>
        [.. board.RankList.Where(entry => entry.SpecParam.FirstOrDefault() == board.RankList[0].SpecParam.FirstOrDefault())];

    /// <summary>Checks on the level's leaderboard whether the player was in the first team that has won it.</summary>
    private void RequestFirstTeam(int levelId)
    {
        if (RankConfigMgr.Instance.ByLevelGetMultiPlayerRankcfg((uint)levelId) is not { } rank)
            return;

        PlayerRankNetMgr.Instance.PlayerRankReq((CSRankIDCommonList)rank.RankID, RankPodium.Places, board =>
        {
            var wasThere = GetFirstTeam(board).Exists(static entry => ActorHelper.IsSelfRoleId(entry.BaseData.RoleID));
            if (wasThere)
                UpdateNotifyTeamBossLevelFirstPass(levelId, isPlayerFirst: true);
        });
    }
}
