/*
 * Keeps the progress of the small games, which the game itself plays out. A stage is started, then
 * finished, and the number of stages passed opens up to three rewards; each finish or claim pushes
 * the progress again. The state lives in MiniGameRecords on the role, one Game for each type, made
 * on first use. Login pushes the settings first and the hero's progress last.
 */
using net;
using PracticeServer.Items;
using PracticeServer.Levels;
using PracticeServer.Rules;
using PracticeServer.World;
using ResDef;

namespace PracticeServer.Trial;

/// <summary>The small games, each of one chapter. Their rows of stages have the game's type for an id. The game alone knows who has won.</summary>
public sealed class ChannelMiniGameRules : Mode
{
    private const uint c_chapter = 1, c_set = 1, c_awards = 3;

    /// <summary>The reward for so many stages has this id plus their number.</summary>
    private const uint c_bootyBase = 31200;

    /// <summary>
    /// Each game row of the level table needs a name here, since NameOf looks it up without a
    /// fallback and is called for them all at login.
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
            // Stages count from 1. Stage 0 gives index -1 and one past the end gives no element,
            // and both are refused as unknown.
            var stage = StagesOf(req.GameType).ElementAtOrDefault((int)req.Stage - 1) ?? throw new Refusal(RefusalReason.NoSuchThing);
            // With 2 stages passed, stages 1 to 3 may be started: old ones again and the next one,
            // but none may be skipped.
            Refusal.Unless(req.Stage <= game.Passed + 1 && player.Role.Base.Level >= stage.limitLv, RefusalReason.LevelClosed);
            // Remembered so that the finish can be held against it. Starting another stage
            // replaces it.
            game.Playing = req.Stage;
        });
        On<CSFinMiniGameStageReq, CSFinMiniGameStageRes>(static (player, req, _) =>
        {
            var game = RecordOf(player, req.GameType, req.ChapterID);
            // Playing is 0 when nothing runs, so a request for stage 0 must be ruled out by
            // itself. The finish then resets Playing, win or lose, and one start allows one
            // finish. Only status 1 raises Passed, and winning stage 1 again after 3 leaves it at
            // 3.
            Refusal.Unless(req.Stage != 0 && req.Stage == game.Playing, RefusalReason.BattleOver);
            (game.Playing, game.Passed) = (0, req.Status == 1 ? Math.Max(game.Passed, req.Stage) : game.Passed);
            PushProgress(player);
        });
        On<CSRecvMiniGameAwardReq, CSRecvMiniGameAwardRes>(static (player, req, res) =>
        {
            var game = RecordOf(player, req.GameType, req.ChapterID);
            Refusal.Unless(req.StageProgress is > 0 and <= c_awards && req.StageProgress <= game.Passed, RefusalReason.NotYet);
            // This check itself marks the reward as claimed, so it has to stand after the other
            // one. A claim that comes too early would otherwise be used up.
            Refusal.Unless(game.Claimed.Add(req.StageProgress), RefusalReason.DoneAlready);
            // The reward for 2 stages is booty 31202, the same sum that the login push uses to
            // show it.
            player.Reward(res.BootyAwardList, Prize.Booty(c_bootyBase + req.StageProgress));
            PushProgress(player);
        });
    }

    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_CREATE_ROLE_MINI_GAME];

    public override bool Plays(LevelBaseConfig level) => level.LogicType == (int)BattleCore.LevelLogicType.MiniGameOneType;

    /// <summary>Its battles are fought without the server.</summary>
    public override void Admit(Player player, LevelBaseConfig level) => throw new Refusal(RefusalReason.LevelClosed);

    /// <summary>
    /// Results arrive through CSFinMiniGameStageReq instead, so the common way of finishing a level
    /// is closed as well.
    /// </summary>
    public override Action<CSFinLevelRes> Finish(Player player, LevelBaseConfig level, CSFinLevelReq req) => throw new Refusal(RefusalReason.BattleOver);

    public override void OnRoleLogin(Player player)
    {
        var games = Tables<ChannelMiniGameLevelConfig>.Rows;
        player.Push<CSNotifyChannelMiniGameCfg>(static push =>
        {
            foreach (var row in Tables<DisplayMiniGameConfig>.Rows)
                push.CfgList[push.CfgCnt++] = new() { ID = row.ID, ChannelName = row.ChannelName, MiniGameType = row.MiniGameType, IsOpenGameSet = row.IsOpenGameSet, GameSetType = c_set };
        });
        player.Push<CSNotifyMiniGameSetCfg>(push =>
        {
            foreach (var game in games) push.CfgList[push.CfgCnt++] = new() { GameSetType = c_set, MiniGameType = (byte)game.ID, GameName = NameOf(player, game), Background = $"mg_card_{game.ID}" };
        });
        player.Push<CSNotifyMiniGameCfg>(push =>
        {
            foreach (var game in games) Tell(player, game, push);
            // The rewards are listed once for the chapter and not for each game, though every game
            // keeps its own claims.
            for (var stages = 1u; stages <= c_awards; stages++)
                (push.ProgressAwardList[push.ProgressAwardCnt++] = new() { ChapterID = c_chapter, StageProgress = stages }).BootyAwardList.Show(Prize.Booty(c_bootyBase + stages));
        });
        PushProgress(player);
    }

    private static string NameOf(Player player, ChannelMiniGameLevelConfig game) => player.Words(s_names[(ChannelMiniGameType)game.ID]);

    /// <summary>
    /// Entries without a positive param are left out, and stage numbers count only those that
    /// remain: params 5, 0, 7 make stages 1 and 2. Starting a stage and telling the game about it
    /// both go through here, so their numbers agree.
    /// </summary>
    private static ChannelMiniGameLevelCfgData[] StagesOf(uint type) => Array.FindAll(Tables<ChannelMiniGameLevelConfig>.Get(row => row.ID == type).levelData, static stage => stage.param > 0);

    private static MiniGameRecords.Game RecordOf(Player player, uint type, uint chapter)
    {
        // Checked before a record is made, so a request with a wrong chapter or a game without
        // stages leaves nothing behind in the save.
        Refusal.Unless(chapter == c_chapter && StagesOf(type).Length > 0, RefusalReason.NoSuchThing);
        var games = player.Role.Of<MiniGameRecords>().Games;
        // The new record is stored at once, because the callers change it in place.
        return games.GetValueOrDefault(type) ?? (games[type] = new());
    }

    /// <summary>A first stage has none before it, so it opens with the story's first chapter.</summary>
    private static void Tell(Player player, ChannelMiniGameLevelConfig game, CSNotifyMiniGameCfg push)
    {
        var stages = StagesOf(game.ID);
        push.ChapterCfgList[push.ChapterCfgCnt++] = new()
        {
            MiniGameType = (byte)game.ID, ChapterID = c_chapter, GameName = NameOf(player, game), ChapterBackground = game.bkg, MaxStageCnt = (uint)stages.Length,
        };
        foreach (var (index, stage) in stages.Index())
        {
            // Index 0 becomes stage 1 and is the only one with an unlock condition. Only the
            // second stage may be jumped.
            push.StageCfgList[push.StageCfgCnt++] = new()
            {
                MiniGameType = (byte)game.ID, ChapterID = c_chapter, Stage = (uint)index + 1, UnlockCondition = index == 0 ? 1u : 0, CanJump = (byte)(index == 1 ? 1 : 0),
                Entrance = new() { posX = stage.posX, posY = stage.posY, icon = stage.icon, limitLv = stage.limitLv, param = stage.param },
            };
        }
    }

    private static void PushProgress(Player player) => player.Push<CSNotifyMiniGameData>(push =>
    {
        // Only games that the hero has asked about have a record, so the others are missing from
        // this list.
        foreach (var (type, game) in player.Role.Of<MiniGameRecords>().Games)
        {
            var data = push.ChapterList[push.ChapterCnt++] = new() { GameType = type, ChapterID = c_chapter };
            // Since no stage can be skipped, the highest number stands for all before it: Passed 3
            // is told as stages 1, 2 and 3.
            for (var stage = 1u; stage <= game.Passed; stage++) data.PassStageList[data.PassStageCnt++] = stage;
            foreach (var claimed in game.Claimed) data.ProgressAwardList[data.ProgressAwardCnt++] = claimed;
        }
    });

    private sealed class MiniGameRecords
    {
        public Dictionary<uint, Game> Games = [];

        public sealed class Game
        {
            /// <summary>
            /// Passed is the highest stage won, and Playing the one started but not yet finished,
            /// or 0.
            /// </summary>
            public uint Passed, Playing;
            /// <summary>
            /// Numbers of stages, from 1 to c_awards, whose reward has been taken.
            /// </summary>
            public HashSet<uint> Claimed = [];
        }
    }
}
