/*
 * Plays channel mini games through the network manager and tower levels directly on the game
 * logic. The stage test sends requests, settles, and reads unlocks and rewards from the data
 * manager. The tower test needs no requests: it searches for a winning order of floors in each
 * configured level.
 */
using GameLogic.Tests.Session;
using net;
using Q9Game;

namespace GameLogic.Tests.Trial;

public class ChannelMiniGameTests : SessionTest
{
    [Fact]
    public void Only_a_started_and_won_stage_unlocks_the_next_and_is_rewarded_once()
    {
        Enter();
        var (data, net) = (ChannelMiniGameEntryDataMgr.Instance, ChannelMiniGameNetMgr.Instance);
        var first = new MiniGameStage(data.ChosenType = (uint)ChannelMiniGameType.CM_GAME_TYPE_SGJM, 1, 1, 1, false);
        // Three attempts that must not count: a finish without a start, stage 2 while it is still
        // locked, and a lost stage 1.
        net.FinMiniGameStageReq(first, true);
        Play(first with { Stage = 2 }, true);
        Play(first, false);
        Assert.Equal((0u, 1u), (data.GetPassedCount(1), data.GetUnlockStage(1)?.Stage));

        Play(first, true);
        Assert.Equal((2u, true), (data.GetUnlockStage(1)?.Stage, data.CheckHaveRewardToGet(first.Type)));
        Assert.False(data.CheckHaveRewardToGet((uint)ChannelMiniGameType.CM_GAME_TYPE_TL));
        var gold = Center.m_curPlayerData!.GetMoney(ResDef.CurrencyType.CURRENCY_GOLD);
        // Both requests go out before anything settles, so the second can't rely on an updated
        // client; the gold may still rise by 2000 only once.
        for (var i = 0; i < 2; i++)
            net.RecvMiniGameAwardReq(data.GetMiniGameAwardListByChapterID(1)[0], first.Type);

        Settle();
        Assert.Equal((gold + 2000, false), (Center.m_curPlayerData.GetMoney(ResDef.CurrencyType.CURRENCY_GOLD), data.CheckHaveRewardToGet(first.Type)));
        data.OnRoleLogout();

        void Play(MiniGameStage stage, bool isWon)
        {
            net.StartMiniGameStageReq(stage, static () => { });
            Settle();
            AdvanceTime(2);
            net.FinMiniGameStageReq(stage, isWon);
            Settle();
        }
    }

    [Fact]
    public void Every_tower_can_be_won()
    {
        Enter();
        var towers = TowerCfgMgr.Instance;
        // Stops at the first level without a config, so level numbers must run on from 1 without
        // gaps.
        for (var level = 1u; towers.GetTowerLevel(level) is { } cfg; level++)
            Assert.True(CanWin(cfg, []), $"tower {level}");

        // Depth-first search over floor indices. Entering a floor changes the game, so each call
        // builds a new one and replays the way so far instead of undoing moves.
        bool CanWin(ResDef.TowerLevelConfig cfg, int[] way)
        {
            var game = new TowerGame(cfg, towers.GetTowerLayers(cfg.LevelID));
            foreach (var floor in way)
            {
                game.EnterFloor(game.EnemyFloors.Concat(game.OwnFloors).ElementAt(floor));
                game.ResolveFloor();
            }

            // Gives up after eight moves. An index counts enemy floors first and then own floors
            // as they stand at that moment, so the replay above must join the lists in the same
            // order.
            return game.IsWon || (way.Length < 8 && Enumerable.Range(0, game.OwnFloors.Count + game.EnemyFloors.Count).Any(next =>
                game.CanEnter(game.EnemyFloors.Concat(game.OwnFloors).ElementAt(next)) && CanWin(cfg, [.. way, next])));
        }
    }
}
