/*
 * Keeps each hero's progress in small games that the client runs itself, one record per table row,
 * where a row is one game type in one chapter. A start request notes the stage and the time; a
 * finish request is checked against that note and raises the count of passed stages; a reward
 * request pays for the first stages of a chapter. The handlers share the records through RecordOf
 * and find table rows through RowOf. Finish and reward end with PushProgress, which sends the
 * whole progress, as a login does. PushGames sends the configuration instead.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Pastimes (Trial/Pastimes). A row's id is 10 × (chapter − 1) + game type. The client reports victories; the server only checks that the stage was
/// started at least two seconds before.
/// </summary>
public sealed class ChannelMiniGameRules : BattleMode
{
    /// <summary>Minimum time in seconds between start and victory.</summary>
    private const uint c_shortest = 2;

    /// <summary>Id of the only list of games, and number of rewards in a chapter: one for each of its first stages.</summary>
    private const uint c_set = 1, c_awards = 3;

    /// <summary>Distance between the ids of two chapters, both in the table and of their rewards.</summary>
    private const uint c_chapterStep = 10;

    /// <summary>The reward for n completed stages of the first chapter has this id + n.</summary>
    private const uint c_bootyBase = 31200;

    /// <summary>
    /// PushGames lists one card per entry, and FillConfig looks up the type of each table row here.
    /// A type that is in the table but not here would throw there, so both must grow together. Each
    /// value holds a Chinese and an English name, parted by a bar, for Localize.
    /// </summary>
    private static readonly Dictionary<ChannelMiniGameType, string> s_names = new()
    {
        [ChannelMiniGameType.CM_GAME_TYPE_ZD] = "转剑|Whirling swords",
        [ChannelMiniGameType.CM_GAME_TYPE_SGJM] = "寻路|The lost road",
        [ChannelMiniGameType.CM_GAME_TYPE_TL] = "登塔|Up the tower",
    };

    public ChannelMiniGameRules()
    {
        On<CSStartMiniGameStageReq, CSStartMiniGameStageRes>(static (player, req, _) =>
        {
            var game = RecordOf(player, req.GameType, req.ChapterID);
            // Stages count from 1, the array from 0. Stage 0 gives index -1, for which
            // ElementAtOrDefault returns null just as it does past the end, so both are refused as
            // unknown.
            var stage = StagesOf(RowOf(req.GameType, req.ChapterID)).ElementAtOrDefault((int)req.Stage - 1) ?? throw new Refusal(RefusalReason.NoSuchThing);
            // A hero may replay a passed stage or try the next one: with 2 passed, stages 1 to 3
            // are open.
            Refusal.Unless(req.Stage <= game.Passed + 1 && player.Role.Base.Level >= stage.limitLv, RefusalReason.LevelClosed);
            // A later chapter needs the same game's previous chapter to be complete.
            Refusal.Unless(req.ChapterID == 1 || IsDone(player, req.GameType, req.ChapterID - 1), RefusalReason.LevelClosed);
            // Written only after the checks, so a refused start leaves the stage in play as it
            // was.
            game.Playing = req.Stage;
            game.Begun = GameServer.Now;
        });
        On<CSFinMiniGameStageReq, CSFinMiniGameStageRes>(static (player, req, _) =>
        {
            var game = RecordOf(player, req.GameType, req.ChapterID);
            // Playing is 0 while no stage runs, so stage 0 must be ruled out, or it would match an
            // idle record.
            Refusal.Unless(req.Stage != 0 && req.Stage == game.Playing, RefusalReason.BattleOver);
            // Only a victory, status 1, has to wait. A refusal here leaves Playing set, so the
            // same stage can be reported again later.
            Refusal.Unless(req.Status != 1 || GameServer.Now - game.Begun >= c_shortest, RefusalReason.NotYet);
            // Clearing this makes one start good for one result: a repeated report no longer
            // matches.
            game.Playing = 0;
            // Max keeps a replay from lowering the count: with 4 passed, winning stage 2 again
            // leaves 4.
            game.Passed = req.Status == 1 ? Math.Max(game.Passed, req.Stage) : game.Passed;
            PushProgress(player);
        });
        On<CSRecvMiniGameAwardReq, CSRecvMiniGameAwardRes>(static (player, req, res) =>
        {
            var game = RecordOf(player, req.GameType, req.ChapterID);
            Refusal.Unless(req.StageProgress is > 0 and <= c_awards && req.StageProgress <= game.Passed, RefusalReason.NotYet);
            // Add tests and marks in one step: it returns false if this reward was taken before.
            Refusal.Unless(game.Claimed.Add(req.StageProgress), RefusalReason.DoneAlready);
            // The reward depends on the chapter and the count but not on the game type, while
            // Claimed belongs to one game. Each game of a chapter therefore pays the same reward
            // once.
            player.Reward(res.BootyAwardList, Prize.Booty(AwardOf(req.ChapterID, req.StageProgress)));
            PushProgress(player);
        });
    }

    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_CREATE_ROLE_MINI_GAME];

    public override bool HasLevel(LevelBaseConfig level) => level.LogicType == (int)BattleCore.LevelLogicType.MiniGameOneType;

    /// <summary>Always refuses: mini games run without server battles.</summary>
    public override void Admit(Player player, LevelBaseConfig level) => throw new Refusal(RefusalReason.LevelClosed);

    /// <summary>
    /// Admit lets no battle of this mode begin, so there is none to finish.
    /// </summary>
    public override Action<CSFinLevelRes> Finish(Player player, LevelBaseConfig level, CSFinLevelReq req) => throw new Refusal(RefusalReason.BattleOver);

    public override void OnRoleLogin(Player player) => PushProgress(player);

    /// <summary>Sends the mini games of the player's channel. Without any, a new hero starts with the story.</summary>
    public static void PushGames(Player player)
    {
        var rows = Tables<ChannelMiniGameLevelConfig>.Rows;
        player.Push<CSNotifyChannelMiniGameCfg>(static push =>
        {
            foreach (var row in Tables<DisplayMiniGameConfig>.Rows)
            {
                push.CfgList.Add(new()
                {
                    ID = row.ID,
                    ChannelName = row.ChannelName,
                    MiniGameType = row.MiniGameType,
                    IsOpenGameSet = row.IsOpenGameSet,
                    GameSetType = row.GameSetType,
                    IsMiniGameGuideOn = row.IsMiniGameGuideOn,
                    IsAdPlayerOpenMiniGame = row.IsAdPlayerOpenMiniGame,
                    UnlockMiniStage = row.UnlockMiniStage,
                });
            }
        });
        player.Push<CSNotifyMiniGameSetCfg>(push =>
        {
            foreach (var (type, name) in s_names)
            {
                push.CfgList.Add(new()
                {
                    GameSetType = c_set,
                    MiniGameType = (byte)type,
                    GameName = player.Localize(name),
                    Background = $"mg_card_{(int)type}",
                });
            }
        });
        player.Push<CSNotifyMiniGameCfg>(push =>
        {
            foreach (var row in rows)
                FillConfig(player, row, push);

            // A chapter can have a row for each game type, but its rewards don't depend on the
            // type. Without Distinct they would be listed once per row.
            foreach (var chapter in rows.Select(ChapterOf).Distinct())
            {
                for (var stages = 1u; stages <= c_awards; stages++)
                {
                    var award = new CSMiniGameProgressAwardCfg { ChapterID = chapter, StageProgress = stages };
                    push.ProgressAwardList.Add(award);
                    award.BootyAwardList.AddPrizes(Prize.Booty(AwardOf(chapter, stages)));
                }
            }
        });
    }

    /// <summary>
    /// The last digit of the id, so row 12 is type 2. This needs types below 10.
    /// </summary>
    private static uint TypeOf(ChannelMiniGameLevelConfig row) => row.ID % c_chapterStep;

    /// <summary>
    /// Integer division drops the type: row 12 gives 12 / 10 + 1, chapter 2.
    /// </summary>
    private static uint ChapterOf(ChannelMiniGameLevelConfig row) => (row.ID / c_chapterStep) + 1;

    /// <summary>
    /// Three stages of chapter 2 give 31200 + 10 + 3 = 31213.
    /// </summary>
    private static uint AwardOf(uint chapter, uint stages) => c_bootyBase + ((chapter - 1) * c_chapterStep) + stages;

    /// <summary>
    /// Compares both decoded parts instead of computing the id. Otherwise type 12 of chapter 1
    /// would hit row 12, which is type 2 of chapter 2.
    /// </summary>
    private static ChannelMiniGameLevelConfig RowOf(uint type, uint chapter) =>
        Tables<ChannelMiniGameLevelConfig>.Get(row => TypeOf(row) == type && ChapterOf(row) == chapter);

    /// <summary>
    /// Entries without a positive param don't count as stages. Stage numbers are positions in this
    /// filtered array, so starting, completing and sending a chapter must all use it to agree on
    /// them.
    /// </summary>
    private static ChannelMiniGameLevelCfgData[] StagesOf(ChannelMiniGameLevelConfig row) => Array.FindAll(row.levelData, static stage => stage.param > 0);

    /// <summary>
    /// Stores an empty record at the first access, even if the request is refused afterwards.
    /// Callers get the stored object and change it in place.
    /// </summary>
    private static MiniGameRecords.Game RecordOf(Player player, uint type, uint chapter)
    {
        var row = RowOf(type, chapter).ID;
        var games = player.Role.Get<MiniGameRecords>().Games;
        return games.GetValueOrDefault(row) ?? (games[row] = new());
    }

    /// <summary>
    /// Equality is enough, because only an existing stage can be started and so raise Passed.
    /// </summary>
    private static bool IsDone(Player player, uint type, uint chapter) => RecordOf(player, type, chapter).Passed == StagesOf(RowOf(type, chapter)).Length;

    /// <summary>Adds a chapter with its stages. Its first stage opens with the story's first chapter, the others after the stage before.</summary>
    private static void FillConfig(Player player, ChannelMiniGameLevelConfig row, CSNotifyMiniGameCfg push)
    {
        var type = (byte)TypeOf(row);
        var chapter = ChapterOf(row);
        var stages = StagesOf(row);
        push.ChapterCfgList.Add(new()
        {
            MiniGameType = type,
            ChapterID = chapter,
            GameName = player.Localize(s_names[(ChannelMiniGameType)type]),
            ChapterBackground = row.bkg,
            MaxStageCnt = (uint)stages.Length,
        });
        foreach (var (index, stage) in stages.Index())
        {
            push.StageCfgList.Add(new()
            {
                MiniGameType = type,
                ChapterID = chapter,
                Stage = (uint)index + 1,
                UnlockCondition = index == 0 ? 1u : 0,
                CanJump = (byte)(index == 1 ? 1 : 0),
                Entrance = new() { posX = stage.posX, posY = stage.posY, icon = stage.icon, limitLv = stage.limitLv, param = stage.param },
            });
        }
    }

    private static void PushProgress(Player player) => player.Push<CSNotifyMiniGameData>(push =>
    {
        foreach (var row in Tables<ChannelMiniGameLevelConfig>.Rows)
        {
            // TryGetValue instead of RecordOf, so that sending progress creates no records.
            if (!player.Role.Get<MiniGameRecords>().Games.TryGetValue(row.ID, out var game))
                continue;

            var data = new CSMiniGameChapterData { GameType = TypeOf(row), ChapterID = ChapterOf(row) };
            push.ChapterList.Add(data);
            // Stages are passed in order, so the count is enough to list them: 3 becomes 1, 2, 3.
            for (var stage = 1u; stage <= game.Passed; stage++)
                data.PassStageList.Add(stage);

            data.ProgressAwardList.AddRange(game.Claimed);
        }
    });

    private sealed class MiniGameRecords
    {
        /// <summary>The hero's progress, by chapter row id.</summary>
        public Dictionary<uint, Game> Games = [];

        /// <summary>
        /// A new one stands for nothing passed, running or claimed. Passed rises by at most one per
        /// victory, since a start reaches no further than the next stage.
        /// </summary>
        public sealed class Game
        {
            /// <summary>Number of stages passed, the stage in play (0 for none), and when it was started.</summary>
            public uint Passed, Playing, Begun;

            /// <summary>Numbers of passed stages whose reward was taken.</summary>
            public HashSet<uint> Claimed = [];
        }
    }
}
