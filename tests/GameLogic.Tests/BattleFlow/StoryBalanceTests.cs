/*
 * Simulates whole story levels on the battle core, as fast as it can, and checks whether a hero of
 * a given level wins them. The test loop moves m_time by one frame, lets BattleStep run that frame
 * and waits for its job, until the battle finishes or the hero dies. The test object serves as
 * core driver, taking assets from BattleCoreDriver but time from m_time, and as the visual of the
 * level. In that second role it hears of skill offers and answers them through the same input that
 * steers the hero.
 */
using BattleCore;
using Engine;
using GameLogic.Tests.UI;
using net;
using PracticeServer.Levels;
using Q9Game;

namespace GameLogic.Tests.BattleFlow;

/// <summary>The story as players get it, fought without a window by a hero without gear who takes the first skill of every offer.</summary>
public sealed class StoryBalanceTests : WindowTest, IBattleCoreDriver, IEntityVisual
{
    private const int c_fps = 30;
    private const uint c_firstWeapon = 10001;

    /// <summary>Hundredths of a degree that a hero on the run turns in a frame.</summary>
    private const uint c_turn = 300;

    private readonly BattleCoreDriver m_content = new();
    private readonly BattleRuntimeInput m_input = new();
    /// <summary>
    /// Set by Watch when the level's visual is made. The hero follows only after StartLevel has
    /// returned.
    /// </summary>
    private Entity m_level = null!;
    private PlayerEntity m_hero = null!;
    private float m_time;

    public StoryBalanceTests()
    {
        Fix64LutData.LoadLut(DResources.LoadResourceAsset<DataAsset>("Config/FixLibData/Fix64LutData")!.Bytes);
        BattleCoreMgr.RegDriver(this);
    }

    /// <summary>
    /// The rows hold the difficulty from both sides: 103 must be lost standing still and won on the
    /// run, and 603 won at level 18 but lost at level 1. Making a level easier can therefore fail
    /// here too.
    /// </summary>
    [Theory]
    [InlineData(101, false, true)]
    [InlineData(102, true, true)]
    [InlineData(103, false, false)]
    [InlineData(103, true, true)]
    [InlineData(203, true, true, 6)]
    [InlineData(303, true, true, 9)]
    [InlineData(403, true, true, 12)]
    [InlineData(503, true, true, 15)]
    [InlineData(603, true, true, 18)]
    [InlineData(603, true, false)]
    public void Levels_ask_more_and_more_of_a_new_hero(uint level, bool runs, bool wins, ushort heroLevel = 1)
    {
        var param = new StartLevelParam { LevelType = LevelLogicType.NormalLevelType, m_levelID = level };
        param.AddPlayerCreateParam(NewHero(heroLevel));
        var context = BattleCoreMgr.CreateContext(c_fps, 7, 1);
        context.visualFactory.RegVisualFactory(EntityTypeDefine.BattleLevelLogic, (_, entity) => Watch(entity), static (_, _) => { });
        var battle = BattleCoreMgr.CreateBattle(context)!;
        var step = new BattleStep();
        Assert.True(battle.StartLevel(param, m_input, step));

        m_hero = context.actorMgr.FindPlayerEntityByRoleId(1)!;
        while (!context.IsBattleFinish && !m_hero.IsDied)
        {
            // Three degrees a frame make a full circle in 120 frames, or 4 s. Frame 130 gives
            // 39000 % 36000 = 3000, which is 30 degrees. The remainder also keeps the value within
            // a ushort.
            if (runs) m_input.SetInputMoveCmd(m_hero, true, (ushort)(battle.m_currFrameId * c_turn % 36000));
            m_time += 1f / c_fps;
            step.UpdateStep();
            // The frame's job may still be running after UpdateStep, so the loop waits before it
            // reads the battle or sends input again.
            SpinWait.SpinUntil(() => !step.IsNeedWaitPrevFrameJob());
        }

        Assert.True(wins == battle.IsBattleWin, $"after {battle.m_currFrameId / c_fps} s the hero {(m_hero.IsDied ? "is dead" : "lives")}");
        Assert.Empty(Errors);
        BattleCoreMgr.DestroyBattle(battle);
    }

    void IEntityVisual.OnEntityEvent(EntityVisualEvent eventId)
    {
        // The pattern needs at least one skill in the list, so other events and empty offers send
        // no command.
        if (m_level.EventParam.GetCurrentParam(eventId) is LevelEventParam { SkillList: [var skill, ..] } offer)
            m_input.SendSelectRandomSkillCmd(m_hero, offer.GID, skill);
    }

    byte[]? IBattleCoreDriver.LoadBinAsset(string fileName) => m_content.LoadBinAsset(fileName);

    SkillDispData? IBattleCoreDriver.LoadSkillDispData(string path) => m_content.LoadSkillDispData(path);

    LevelData? IBattleCoreDriver.LoadLevelData(string resPath) => m_content.LoadLevelData(resPath);

    float IBattleCoreDriver.GetVexaTime() => m_time;

    float IBattleCoreDriver.GetVexaRealTime() => m_time;

    int IBattleCoreDriver.GetVexaFrameCount() => 0;

    int IBattleCoreDriver.NameToLayer(string name) => m_content.NameToLayer(name);

    void IBattleCoreDriver.ReportException(string exception, string message) => Errors.Add(exception + message);

    void IBattleCoreDriver.OnFatalError(string error) => Errors.Add(error);

    private static PlayerCreateParam NewHero(ushort level)
    {
        var data = new CSBattleLevelPlayData();
        (data.BaseData.RoleID, data.BaseData.WeaponID) = (1, c_firstWeapon);
        Fighter.Fill(data.AttrData, new() { Base = { Level = level } });
        // Has to follow Fill, which sets MaxHP. The hero would otherwise start with the health of
        // an unfilled record.
        data.ActorRunData.Hp = data.AttrData.MaxHP;
        return BattleHelper.GetPlayerCreateParamFromCSPlayerData(data);
    }

    private StoryBalanceTests Watch(Entity level)
    {
        m_level = level;
        return this;
    }
}
