using net;
using ResDef;

namespace PracticeServer;

/// <summary>A hero's victories in the underworld trial, and the rewards that he has taken.</summary>
public sealed class TeamBossRecords
{
    /// <summary>Time of the first victory, by level.</summary>
    public Dictionary<uint, int> FirstWon = [];

    /// <summary>The bots who took part in it, by level.</summary>
    public Dictionary<uint, ulong[]> BotMates = [];

    /// <summary>Levels that he first won as the captain.</summary>
    public HashSet<uint> Led = [];

    /// <summary>Levels whose reward for the first winners, and whose reward for all, was taken.</summary>
    public List<uint> FirstTaken = [], OwnTaken = [];
}

/// <summary>
/// Underworld trial (Trial/Underworld, BattleHud/Underworld). Opens the trial's bosses one after the other. The first victory over each brings rewards for
/// the winners, and for everybody else who has come as far. The fights are a <see cref="BattleCore.NormalLevelLogic"/>.
/// </summary>
public sealed class TeamBossRules : BattleMode
{
    /// <summary>Type of the reward for those who first beat a boss. The other one is for all.</summary>
    private const int c_firstPass = 1;

    /// <summary>When the bots' teams of three first won, in UTC seconds. The strongest were the first.</summary>
    private static readonly int[] s_botsWon = [1741960327, 1742050784, 1742654148];

    public TeamBossRules() => On<CSTeamBossPassLevelAwardReq, CSTeamBossPassLevelAwardRes>((player, req, res) =>
    {
        var awards = Tables<TeamBossAwardConfig>.Get(row => row.LevelID == req.LevelID);
        var records = player.Role.Get<TeamBossRecords>();
        var isFirst = req.AwardType == c_firstPass;
        var level = Levels.Find(level => level.LevelID == req.LevelID)!;
        var taken = isFirst ? records.FirstTaken : records.OwnTaken;
        var winners = FirstWinners(player.Server, level);
        Refusal.Unless(IsOpen(player.Role.Get<Progress>(), level) && winners.Count > 0, RefusalReason.NotYet);
        Refusal.Unless(!isFirst || winners.Contains(player.Role), RefusalReason.OthersFirst);
        Refusal.Unless(!taken.Contains(level.LevelID), RefusalReason.DoneAlready);
        taken.Add(level.LevelID);
        player.Reward(res.BootyList, Prize.Booty((uint)(isFirst ? awards.FirstPassAward : awards.NormalAward)));
        Push(player);
    });

    public override IEnumerable<Board> Boards => Levels.Select(BoardOf);

    private static List<LevelBaseConfig> Levels => field ??=
        Tables<LevelBaseConfig>.Rows.FindAll(static level => ChapterOf(level).ChapterType == (int)ChapterType.CHAPTER_TYPE_TEAM_BOSS);

    public override bool HasLevel(LevelBaseConfig level) => Levels.Contains(level);

    /// <summary>Whether he has beaten the boss before it, or the boss itself: a friend may have taken him further than he would have come alone.</summary>
    public override bool IsOpen(Progress progress, LevelBaseConfig level) =>
        level == Levels[0] || progress.Won.ContainsKey(level.LevelID) || progress.Won.ContainsKey(Levels[Levels.IndexOf(level) - 1].LevelID);

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSNotifyTeamBossCfg>(static push => push.TeamBossPlayerNum = ChapterOf(Levels[0]).MaxPlayerCnt);
        Push(player);
    }

    /// <summary>Lets a hero in who has come as far, or whose captain has.</summary>
    public override void Admit(Player player, LevelBaseConfig level)
    {
        var team = player.Server.TeamOf(player.RoleId);
        var leader = team?.IsFor((int)level.LevelID) == true ? player.Server.GetRole(team.Members[0]) : player.Role;
        Refusal.Unless(IsOpen(leader.Get<Progress>(), level), RefusalReason.LevelClosed);
        LevelRules.PayStamina(player, level);
    }

    public override Action<CSFinLevelRes> Finish(Player player, LevelBaseConfig level, CSFinLevelReq req)
    {
        if (req.IsWin == 0)
            return static _ => { };

        var prizes = LevelRules.Reward(player, level);
        var isFirst = FirstWinners(player.Server, level).Count == 0;
        // The check may have taken a while: the first winner is who has submitted his battle first.
        var last = player.Server.Arena.SubmittedBattles.GetValueOrDefault(player.RoleId);
        var time = (int)(last?.Request == req ? last.Time : GameServer.Now);
        var records = player.Role.Get<TeamBossRecords>();
        if (records.FirstWon.TryAdd(level.LevelID, time))
        {
            records.BotMates[level.LevelID] = Array.FindAll(last?.Battle.Mates ?? [], Bots.IsBot);
            if (req.ClientData.StartParam.PlayerData[0].BaseData.RoleID == player.RoleId)
                records.Led.Add(level.LevelID);

            PushVictory(player, level, isFirst);
        }

        return res => res.BootyList.AddPrizes(prizes);
    }

    /// <summary>
    /// Sends the hero the level's new state. Of the first victory all players are told; each client finds out itself whether its hero took part.
    /// </summary>
    private static void PushVictory(Player player, LevelBaseConfig level, bool isFirst)
    {
        if (isFirst)
        {
            foreach (var other in player.Server.Everybody().Select(role => player.Server.FindPlayer(role.Base.RoleID)).OfType<Player>())
                other.Push<CSNotifyTeamBossLevelFirstPass>(push => push.LevelID = (int)level.LevelID);
        }

        player.Push<CSNotifyTeamBossData>(push => push.LevelList.Add(StateOf(player.Role.Get<TeamBossRecords>(), level.LevelID)));
    }

    private static CSTeamBossLevelEntry StateOf(TeamBossRecords records, uint id) =>
        new() { LevelID = (int)id, IsGetFirstPassAward = Flag(records.FirstTaken.Contains(id)), IsGetSelfAward = Flag(records.OwnTaken.Contains(id)) };

    private static byte Flag(bool isSo) => Convert.ToByte(isSo);

    private static ChapterConfig ChapterOf(LevelBaseConfig level) => Tables<ChapterConfig>.Get(chapter => chapter.ChapterID == level.ChapterID);

    private static Board BoardOf(LevelBaseConfig level) =>
        new(CSRankIDCommonList.RANKID_TEAM_BOSS_BEGIN_NEW + Levels.IndexOf(level), role => [FirstWon(role, level)])
        {
            IsOfTeams = true,

            // The first of a team is shown as its captain.
            Order = role => (2L * FirstWon(role, level)) + (role.Get<TeamBossRecords>().Led.Contains(level.LevelID) ? 0 : 1),
            BotMates = role => role.Get<TeamBossRecords>().BotMates.GetValueOrDefault(level.LevelID, []),
        };

    /// <summary>When the hero first won the level; 0 for never. Bots have only won the first one.</summary>
    private static int FirstWon(Role role, LevelBaseConfig level)
    {
        if (!role.IsBot())
            return role.Get<TeamBossRecords>().FirstWon.GetValueOrDefault(level.LevelID);

        return level == Levels[0] ? s_botsWon.ElementAtOrDefault(Bots.CountAbove(role) / 3) : 0;
    }

    private static List<Role> FirstWinners(GameServer server, LevelBaseConfig level)
    {
        var ranking = BoardOf(level).Ranking(server);
        return [.. ranking.TakeWhile(entry => entry.Values[0] == ranking[0].Values[0]).Select(static entry => entry.Hero)];
    }

    private static void Push(Player player)
    {
        var records = player.Role.Get<TeamBossRecords>();
        player.Push<CSNotifyTeamBossData>(push =>
        {
            push.IsAll = 1;
            foreach (var level in Levels)
                push.LevelList.Add(StateOf(records, level.LevelID));
        });
        player.Push<CSNotifyGlobalTeamBossData>(push =>
        {
            foreach (var (id, winners) in Levels.Select(level => (level.LevelID, FirstWinners(player.Server, level))))
            {
                push.LevelList.Add(new()
                {
                    LevelID = (int)id,
                    IsHadPlayerPass = Flag(winners.Count > 0),
                    IsFirstPassPlayer = Flag(winners.Contains(player.Role)),
                });
            }
        });
    }
}
