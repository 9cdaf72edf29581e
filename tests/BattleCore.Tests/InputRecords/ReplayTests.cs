/*
 * Checks that a battle gives the same result in every frame when it is played again, with and
 * without a worker thread. PlayRandomly plays a live battle with seeded random input, which the
 * battle records. Replay feeds such a record to a new battle. Both use RunFrame, which collects
 * one hash per battle frame, and these lists are compared.
 */
using ProtoBase;

namespace BattleCore.Tests;

public class ReplayTests
{
    private const uint c_lastFrame = 2000;

    /// <summary>
    /// The BattleVersion, and a hash over all frames of a battle, which is the same in every build and on every processor. It changes only with the
    /// battle's rules. Then the version in content/tables/Common/FuncParamConfig.csv must change, too, so that older records are refused instead of
    /// replayed with another result.
    /// </summary>
    private static readonly (string BattleVersion, ulong AllStates) s_rules = ("41", 323671632489000632);

    [Fact]
    public void A_battle_replays_identically_with_and_without_a_worker_thread()
    {
        var played = new List<ulong>();
        var battle = PlayRandomly(true, played);
        var level = (ArenaLevel)battle.Context.logic!;
        // Multiplying after each XOR makes the order of the frames count. Without a seed,
        // Aggregate starts with the first frame's hash, and the product wraps at 64 bits.
        Assert.Equal(s_rules, (BattleVersion(), played.Aggregate((all, frame) => (all ^ frame) * 1099511628211)));
        // Equal hashes say little about a quiet battle, so enough deaths and revivals must have
        // happened.
        Assert.True(level.Deaths > 20 && level.Relives > 2, $"{level.Deaths} deaths, {level.Relives} relives");

        var buf = new PbWriteBuf(204800);
        Assert.True(battle.InputSet.ToSerilizeData(buf, out var moves));
        Assert.True(moves > c_lastFrame / 2);

        // The same seed gives the same input, so the two live battles may differ in their
        // threading but not in their hashes.
        var inline = new List<ulong>();
        BattleCoreMgr.DestroyBattle(PlayRandomly(false, inline));
        Assert.Equal(played, inline);

        foreach (var supportJob in new[] { true, false })
        {
            // Each replay reads its own record from the bytes, so it depends on nothing but what
            // was written.
            var record = new InputCmdDataSet();
            Assert.True(record.FromSerilizeData(new PbReadBuf(buf.getBeginPtr(), buf.getUsedSize())));
            var replayed = new List<ulong>();
            var replay = Replay(record, supportJob, replayed);
            Assert.Equal(played, replayed);
            // The last snapshots are compared as well, and the error text names what differs. The
            // first battle must therefore live until both replays are done.
            Assert.True(ZorObjectCompare.Compare(battle.GetCurrSnap(), replay.GetCurrSnap(), out var error), error);
            BattleCoreMgr.DestroyBattle(replay);
        }

        BattleCoreMgr.DestroyBattle(battle);
    }

    /// <summary>
    /// Single throws if the row is missing or there twice.
    /// </summary>
    private static string BattleVersion() => File.ReadLines(Path.Combine(AppContext.BaseDirectory, "FuncParamConfig.csv"))
        .Select(static row => row.Split(',')).Single(static row => row[0] == nameof(FuncIdDef.BattleVersion))[1];

    private static Battle PlayRandomly(bool supportJob, List<ulong> hashes)
    {
        var input = new BattleRuntimeInput();
        var step = new BattleStep();
        var battle = ArenaLevel.Start(input, step, 1, supportJob);
        var hero = battle.Context.actorMgr.GetPlayerEntityList()[0];
        var player = new Random(11);
        while (step.CurrFrameId < c_lastFrame)
        {
            if (player.Next(20) == 0)
                input.SetInputMoveCmd(hero, player.Next(4) > 0, (ushort)player.Next(36000));

            if (player.Next(15) == 0)
                input.SendSkillCmd(hero, TestTables.Strike);

            // While the hero lives, no number is drawn here. The random sequence thus depends on
            // the battle, and a deviation in its state soon changes the input, too.
            if (hero.IsDied && player.Next(30) == 0)
                input.SendReliveCmd(hero, 0);

            // The live step follows this clock. Replay leaves it alone, as the record drives its
            // frames.
            TestDriver.Instance.Time += TestBattle.FrameTime;
            RunFrame(battle, hashes);
        }

        return battle;
    }

    private static Battle Replay(InputCmdDataSet record, bool supportJob, List<ulong> hashes)
    {
        var input = new BattleSimulateInput();
        var step = new BattleVisitStep();
        input.BindRelayData(record);
        step.BindSource(record);
        var battle = ArenaLevel.Start(input, step, 1, supportJob);
        // The ten surplus calls check that the replay stops by itself at the last recorded frame.
        for (var i = 0; i < c_lastFrame + 10; i++)
            RunFrame(battle, hashes);

        Assert.Equal(c_lastFrame, step.CurrFrameId);
        return battle;
    }

    /// <summary>Runs a frame of the host, and adds a hash of the state if a frame of the battle has run.</summary>
    private static void RunFrame(Battle battle, List<ulong> hashes)
    {
        var step = battle.BattleStep!;
        var before = step.CurrFrameId;
        step.UpdateStep();
        // The state may be hashed only after the frame's job has finished; otherwise a worker
        // could still be changing it.
        Assert.True(SpinWait.SpinUntil(() => !step.IsNeedWaitPrevFrameJob(), Timeouts.Default));
        if (step.CurrFrameId != before)
            hashes.Add(ArenaLevel.Hash(battle));
    }
}
