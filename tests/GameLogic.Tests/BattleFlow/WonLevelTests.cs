/*
 * Takes one battle through the whole client: the server grants the start, RunBattle steps the
 * battle without the network, and the server then judges the result. The same battle is saved as a
 * record, started again as a visit and checked once more. Client data and record are taken before
 * the server's answer is awaited, and the battle is left only when the reward has arrived.
 */
using System.Diagnostics;
using BattleCore;
using Engine;
using GameLogic.Tests.Session;
using net;
using Q9Game;
using LevelStatus = Q9Game.LevelStatus;

namespace GameLogic.Tests.BattleFlow;

/// <summary>Plays a level to its end, claims its reward from the practice server, and replays it.</summary>
public sealed class WonLevelTests : SessionTest
{
    private static BattleSys Battle => BattleSys.Instance;

    private static BattleCoreSys Core => BattleCoreSys.Instance;

    public override void Dispose()
    {
        // The battle system is a singleton, so the flag would otherwise carry over into later
        // tests.
        Battle.m_isIgnoreLearnSkill = false;
        base.Dispose();
    }

    [Fact]
    public void A_won_level_is_rewarded_unlocks_the_next_and_can_be_replayed()
    {
        Fix64LutData.LoadLut(Assets.Load<DataAsset>("Config/FixLibData/Fix64LutData")!.Bytes);
        Battle.OnInit();
        Battle.m_isIgnoreLearnSkill = true; // The choice of skills would pause the battle.
        Enter();
        Server.Save.Accounts.Accounts.Find(account => account.Name == Account)!.Roles.Values.First().Base.Level = 20; // Wins without any input.
        // hero is a live reference that shows later changes, while first and gold keep the values
        // from before the battle.
        var (hero, first) = (Center.m_curPlayerData!, Center.m_curPlayerData!.LevelData.GetNextLevelCfg()!.LevelID);
        var gold = hero.Gold;
        LevelNetMsgMgr.Instance.StartLevelReq((int)first, 1);
        Until(() => Battle.m_levelMgr.Status == LevelStatus.StatusLoaded, "the battle");
        RunBattle(static () => Battle.m_levelMgr.Status != LevelStatus.StatusLoaded);
        MachineClock.Seconds += (long)Core.GetBattleTime(); // The server refuses a battle that has lasted longer than its clock allows.

        var data = new CSLevelFinStageClientData();
        Assert.True(Core.FillClientData(data, out _, out var isWin));
        Assert.True(isWin);
        var file = Core.SaveRecordFile(data)!;
        Until(static () => Battle.m_levelMgr.Status != LevelStatus.StatusWaitFinLevel, "the result");
        Assert.True(Battle.IsExitingHome, "the server has refused the battle");
        // Waits for the gold and the next level together, so neither has to arrive first.
        Until(() => hero.Gold > gold && hero.LevelData.GetNextLevelCfg()!.LevelID != first, "the reward");
        Battle.LeaveBattle(true);
        Assert.False(Battle.IsInBattle());

        Assert.Equal(CSBattleCheckResult.CS_BATTLE_CHECK_OK, Battle.StartVisitLevel(file));
        Until(static () => Core.IsVisitMode, "the record");
        RunBattle(static () => Core.VisitResult is not null);
        Assert.Equal(CSBattleCheckResult.CS_BATTLE_CHECK_OK, Core.VisitResult);
    }

    /// <summary>Runs the battle at full speed, without updating the connection.</summary>
    private static void RunBattle(Func<bool> isOver)
    {
        // Battle seconds, whereas the stopwatch counts real time. The stopwatch catches a battle
        // whose clock no longer moves, this limit one that runs on without an end.
        const float longest = 300;
        var watch = Stopwatch.StartNew();
        for (; !isOver(); Thread.Yield())
        {
            Assert.True(watch.Elapsed < TimeSpan.FromMinutes(2), "it stands still");
            Assert.True(Core.GetBattleTime() < longest, "it never ends");
            Frame(BattleCoreUtil.FixedDeltaTime);
            Core.OnUpdate();
            Core.OnLateUpdate();
        }
    }
}
