/*
 * Sends commands through the battle's input and checks what the simulation makes of them. Commands
 * wait in the input until a frame collects them, then go into the battle's InputSet, which also
 * serves as the record, and from there to the actors or the level logic. A recording level notes
 * the calls that arrive. The tests cover merging within a frame, order, timing, revival, developer
 * commands and the limits of the record.
 */
namespace BattleCore.Tests;

public sealed class BattleCmdTests : IDisposable
{
    /// <summary>
    /// The factory must create a RecordingLevel, since Level casts the battle's logic to it.
    /// </summary>
    private readonly TestBattle m_battle = new(level: context => new RecordingLevel(context));

    private RecordingLevel Level => (RecordingLevel)m_battle.Context.logic!;

    public void Dispose() => m_battle.Dispose();

    [Fact]
    public void Only_the_last_move_command_of_a_frame_counts()
    {
        var hero = m_battle.AddPlayer();
        m_battle.Input.SetInputMoveCmd(hero, true, 18000);
        m_battle.RunTo(5);
        Assert.True(hero.Position.x < 0);

        // This bare move command gets no direction here. The hero must still go on towards
        // negative x in the next frame.
        var move = FProtoUtil.BuildFrameCmdData(FrameCmdType.FRAME_CMD_MOVE);
        m_battle.Input.AddCmdData(move, hero);
        var x = hero.Position.x;
        m_battle.RunTo(6);
        Assert.True(hero.Position.x < x);

        m_battle.Input.SetInputMoveCmd(hero, false, 0);
        m_battle.RunTo(7);
        // The position is read only after frame 7, the frame in which the stop command takes
        // effect.
        x = hero.Position.x;
        m_battle.RunTo(9);
        Assert.Equal(x, hero.Position.x);
    }

    [Theory]
    [InlineData(900, 3, 800, 3, 800, 3)]
    [InlineData(800, 3, 900, 3, 800, 3)]
    [InlineData(900, 2, 950, 3, 900, 2)]
    [InlineData(900, 3, 950, 2, 950, 2)]
    public void One_world_boss_update_runs_in_a_frame_with_the_lowest_state(int hp1, int bars1, int hp2, int bars2, int hp, int bars)
    {
        // No frame is run here. The updates are collected straight into a separate set under frame
        // 1, so the merged command can be inspected.
        var hero = m_battle.AddPlayer();
        m_battle.Input.SendUpdateBossHPCmd(5, hp1, bars1);
        m_battle.Input.SendUpdateBossHPCmd(5, hp2, bars2);
        var set = new InputCmdDataSet();
        m_battle.Input.CollectFrameInputSet(set, 1);

        var cmds = new List<BattleFrameCmd>();
        set.AllPlayerSet[0].PopFrameData(1, cmds);
        var data = Assert.Single(cmds).Data.SetWorldBossHP!;
        // Fewer bars win first, and HP decides only between equal bars: 950 HP with 2 bars is
        // lower than 900 HP with 3.
        Assert.Equal((hp, bars), (data.CurrHP, data.CurrHPCount));
        Assert.Equal(hero.ActorID, set.AllPlayerSet[0].ActorId);
    }

    [Fact]
    public void Commands_reach_the_level_in_their_order()
    {
        var hero = m_battle.AddPlayer();
        m_battle.Input.SendSelectRandomSkillCmd(hero, 3, 4);
        m_battle.Input.SendSkillCmd(hero, 9);
        m_battle.Input.ReSetWaveStartPlayCmd(hero, 1);
        // A command without an actor must not reach the level, so skill 10 is missing from the
        // list below.
        m_battle.Input.SendSkillCmd(null, 10);
        m_battle.Input.AddCmdData(FProtoUtil.BuildFrameCmdData(FrameCmdType.FRAME_CMD_STOP_MOVE), hero);
        m_battle.RunTo(2);
        Assert.Equal(["select 3 4", "skill 9", "reset True"], Level.Heard);
    }

    [Fact]
    public void A_command_sent_during_a_frame_runs_in_the_next()
    {
        var hero = m_battle.AddPlayer();
        // The timer fires within frame 1, after that frame's input was collected, so the skill
        // waits for frame 2.
        m_battle.Context.timerMgr.CreateOnceFrameTimer("test", () => m_battle.Input.SendSkillCmd(hero, 9));
        m_battle.RunTo(1);
        Assert.Empty(Level.Heard);
        m_battle.RunTo(2);
        Assert.Equal(["skill 9"], Level.Heard);

        var cmds = new List<BattleFrameCmd>();
        m_battle.Battle.InputSet.AllPlayerSet[0].PopFrameData(1, cmds);
        // The command is not filed under frame 1 either. A replay would otherwise run it a frame
        // too early.
        Assert.Empty(cmds);
        Assert.Equal([1], m_battle.Battle.InputSet.GetFrameDataCnt());
    }

    [Fact]
    public void A_teammate_who_leaves_dies_and_only_dead_players_are_revived()
    {
        var hero = m_battle.AddPlayer(1);
        var mate = m_battle.AddPlayer(2);
        // The 2 names the mate, though the command is sent by the hero.
        m_battle.Input.TeammateFinLevelCmd(hero, 2);
        m_battle.Input.SendReliveCmd(hero, 0);
        m_battle.RunTo(1);
        Assert.True(mate.IsDied);
        // The hero is alive, so his request has no effect and isn't counted as a revival.
        Assert.Equal(0, hero.ActorData.TotalReliveCnt);

        m_battle.Input.SendReliveCmd(mate, 0);
        m_battle.RunTo(2);
        Assert.False(mate.IsDied);
        Assert.Equal(200, mate.ActorData.HP);
    }

    [Fact]
    public void A_developer_command_is_parsed_into_name_and_parameters()
    {
        var heard = new List<string>();
        var hero = m_battle.AddPlayer();
        // The handler adds the parameters and then the ID of the current actor, so one call with
        // one parameter gives two entries.
        m_battle.Battle.GmMgr.RegCommand("addbuff", parms => heard.AddRange([.. parms, $"{m_battle.Battle.GmMgr.CurrActor?.ActorID}"]));
        foreach (var text in new[] { "  addbuff   1001  ", "AddBuff 7", "   ", new string('x', 128) })
            m_battle.Input.SendGmCmd(text, hero);

        m_battle.RunTo(1);
        // Only the first text reaches the handler, with its extra spaces dropped. The name is
        // matched by case, so "AddBuff 7" does not.
        Assert.Equal(["1001", $"{hero.ActorID}"], heard);
        // Three of the four texts are recorded, including ones that no handler answers.
        Assert.Equal([3], m_battle.Battle.InputSet.GetFrameDataCnt());
    }

    [Fact]
    public void A_full_record_keeps_room_for_the_choice_of_skills()
    {
        var hero = m_battle.AddPlayer();
        // Eleven frames of 100 skills make 1100 commands, more than the record takes outside its
        // reserve.
        for (uint frame = 1; frame <= 11; frame++)
        {
            for (uint i = 0; i < 100; i++)
                m_battle.Input.SendSkillCmd(hero, i);

            m_battle.RunTo(frame);
        }

        Assert.Equal(InputCmdDataSet.MaxFrameCmdCnt - RecordBudget.Reserve, Level.Heard.Count);
        // Each command is either heard or refused, so the two counts add up to 1100.
        Assert.Equal(1100 - Level.Heard.Count, m_battle.Input.FindCmdMgr(hero.ActorID)!.RefusedCount);
        // Choices of skills may use the reserve. 300 of them are enough to fill it, and the
        // surplus must not push the record over its maximum.
        for (uint offer = 0; offer < 300; offer++)
            m_battle.Input.SendSelectRandomSkillCmd(hero, offer, 1);

        m_battle.RunTo(12);

        Assert.Equal(InputCmdDataSet.MaxFrameCmdCnt, Level.Heard.Count);
        Assert.Equal([InputCmdDataSet.MaxFrameCmdCnt], m_battle.Battle.InputSet.GetFrameDataCnt());
    }

    [Fact]
    public void An_hour_of_movement_fits_into_the_record()
    {
        m_battle.Input.SetInputMoveCmd(m_battle.AddPlayer(), true, 0);
        // The move is set once and held for 3600 * 30 = 108,000 frames, so a record that grew with
        // every frame would become very large.
        m_battle.RunTo(3600 * 30);
        Assert.True(m_battle.Battle.InputSet.ToSerilizeData(new ProtoBase.PbWriteBuf(204800), out _));
    }

    /// <summary>
    /// Replaces three level hooks with notes in order of arrival. The base methods are not called,
    /// so the commands have no other effect.
    /// </summary>
    private sealed class RecordingLevel(BattleContext context) : BattleLevelLogic(context)
    {
        public readonly List<string> Heard = [];

        public override void OnCmdSkill(ActorEntity actor, uint skillID) => Heard.Add($"skill {skillID}");

        public override void SelectClientRandomSkill(ActorEntity actor, uint gid, int skillId) => Heard.Add($"select {gid} {skillId}");

        public override void StartPlaySpecialLevel(bool isReset) => Heard.Add($"reset {isReset}");
    }
}
