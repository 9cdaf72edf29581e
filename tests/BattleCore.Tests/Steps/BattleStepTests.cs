/*
 * Checks how BattleStep turns the host's clock into frames, how a frame's job on the worker thread
 * holds back the next frame, and how a battle ends or is destroyed. The tests set TestDriver's
 * time by hand and call UpdateStep. Where a job must last, its action waits for an event that the
 * test controls, so no test depends on real time.
 */
namespace BattleCore.Tests;

public class BattleStepTests
{
    private const float c_start = 10;

    [Fact]
    public void A_late_host_runs_two_frames_at_once_and_skips_a_longer_backlog()
    {
        TestDriver.Instance.Time = c_start;
        using var battle = new TestBattle(supportJob: true);
        // A frame lasts 1/30 s, about 0.033. At 0.08 s, frames 2 and 3 are both due, and each
        // update runs one of them; a third update finds nothing to do. At 0.5 s, only frame 4 runs
        // and the rest of the backlog is dropped. The next frame is due about 0.033 s later, so
        // not yet at 0.52 but at 0.54.
        AssertFrameAt(battle, c_start, 1);
        AssertFrameAt(battle, c_start + 0.03f, 1);
        AssertFrameAt(battle, c_start + 0.08f, 2);
        AssertFrameAt(battle, c_start + 0.08f, 3);
        AssertFrameAt(battle, c_start + 0.08f, 3);
        AssertFrameAt(battle, c_start + 0.5f, 4);
        AssertFrameAt(battle, c_start + 0.52f, 4);
        AssertFrameAt(battle, c_start + 0.54f, 5);
        // The battle's time grows by one fixed step per frame that ran. Skipped time isn't added:
        // five frames make about 0.17 s, although the clock has moved by 0.54 s.
        Assert.Equal(143165577L * 5, battle.Context.time.RawValue);
    }

    [Fact]
    public void No_frame_starts_before_the_last_ones_job_has_ended()
    {
        using var held = new ManualResetEventSlim();
        using var battle = new TestBattle(supportJob: true);
        battle.Step.SetLateStepAction(_ => { }, () => held.Wait());
        // The first job must be free to end, because RunTo waits for it. The event is reset
        // afterwards to hold the job of frame 2.
        held.Set();
        battle.RunTo(1);
        held.Reset();
        TestDriver.Instance.Time += 1;
        battle.Step.UpdateStep();
        Assert.True(battle.Context.IsJobStatus);
        TestDriver.Instance.Time += 1;
        battle.Step.UpdateStep();
        Assert.Equal(2u, battle.Step.CurrFrameId);

        held.Set();
        battle.WaitForJob();
        Assert.False(battle.Context.IsJobStatus);
        // The clock isn't moved again: frame 3 was already due and had only been waiting for the
        // job.
        battle.Step.UpdateStep();
        Assert.Equal(3u, battle.Step.CurrFrameId);
    }

    [Fact]
    public void An_exception_in_a_job_is_reported_and_the_battle_continues()
    {
        using var battle = new TestBattle(supportJob: true);
        battle.Step.SetLateStepAction(_ => { }, () => throw new InvalidOperationException());
        battle.RunTo(3);
        // One error for each of the three frames. RunTo could not have reached frame 3 if the
        // first exception had stopped the battle.
        Assert.Equal(3, TestDriver.Instance.Errors.Count);
    }

    [Fact]
    public void A_battle_destroyed_during_its_job_is_released_after_it()
    {
        using var held = new ManualResetEventSlim();
        var destroyed = new List<string>();
        var battle = new TestBattle(level: context => new DestroyRecorder(context, destroyed), supportJob: true);
        battle.RunTo(1);
        battle.Step.SetLateStepAction(_ => { }, () => held.Wait());
        TestDriver.Instance.Time += 1;
        battle.Step.UpdateStep();
        // The job of frame 2 still uses the battle, so destroying it now reports an error and puts
        // off the level's OnDestroy.
        battle.Dispose();
        Assert.Single(TestDriver.Instance.Errors);
        Assert.Empty(destroyed);

        held.Set();
        battle.WaitForJob();
        // The release happens when the battle manager is used again, here by creating and
        // destroying another battle. This must follow the check of Errors, since the constructor
        // clears them.
        new TestBattle(start: false, supportJob: true).Dispose();
        Assert.Equal(["level"], destroyed);
    }

    [Fact]
    public void The_first_end_reason_counts_and_its_frame_is_the_last()
    {
        using var battle = new TestBattle(supportJob: true);
        battle.RunTo(5);
        // The timer is created after frame 5 and fires in frame 6, which becomes the last frame of
        // the battle.
        battle.Context.timerMgr.CreateOnceFrameTimer("test", () =>
        {
            battle.Battle.BattleFinsh(BattleEndReason.Reason_KillAllMonster);
            battle.Battle.BattleFinsh(BattleEndReason.Reason_TimeOver);
        });
        var jobs = 0;
        battle.Step.SetLateStepAction(_ => { }, () => jobs++);
        // The step's own counter must go on to 9 for this to return, while the battle's frame
        // count and time stay at 6 frames. No job runs in the last frame or later.
        battle.RunTo(9);
        Assert.Equal(BattleEndReason.Reason_KillAllMonster, battle.Battle.BattleEndReason);
        Assert.Equal(6u, battle.Battle.InputSet.TotalRunFrameCount);
        Assert.Equal((battle.Context.deltaTime * 6).AsFloat(), battle.Battle.TimeFloat());
        Assert.Equal(1, battle.Battle.GetCurrSnap().m_isWin);
        Assert.Equal(0, jobs);
    }

    [Theory]
    [InlineData(LevelLogicType.PVPLevelType)]
    [InlineData(LevelLogicType.BaizhanSecretLevelType)]
    public void A_level_type_without_rules_does_not_start(LevelLogicType type)
    {
        // TestBattle registers rules for NormalLevelType only. It must not start the level itself,
        // because the test does so with another type.
        using var battle = new TestBattle(start: false, supportJob: true);
        Assert.False(battle.Battle.StartLevel(new StartLevelParam { LevelType = type }, battle.Input, battle.Step));
        Assert.False(battle.Battle.IsStartBattle);
    }

    private static void AssertFrameAt(TestBattle battle, float time, uint expectedFrame)
    {
        TestDriver.Instance.Time = time;
        battle.Step.UpdateStep();
        // Without this wait, a job still running could hold back the next update, and the frame
        // expected would depend on timing.
        battle.WaitForJob();
        Assert.Equal(expectedFrame, battle.Step.CurrFrameId);
    }

    private sealed class DestroyRecorder(BattleContext context, List<string> said) : BattleLevelLogic(context)
    {
        protected override void OnDestroy() => said.Add("level");
    }
}
