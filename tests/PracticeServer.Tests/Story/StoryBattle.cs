using BattleCore;
using net;
using ProtoBase;
using Q9Game;

namespace PracticeServer.Tests.Story;

/// <summary>Simulates a level with the game's own content, without a window. It needs a thread of <see cref="BattleHost"/>.</summary>
internal sealed class StoryBattle : IEntityVisual
{
    public const int Fps = 30;

    /// <summary>Golden bell, tendon canon, tortoise breath, shifting stars and sea of qi.</summary>
    private static readonly int[] s_lifeSavers = [21, 23, 24, 26, 29];

    private readonly CSBattleLevelStartParam m_start;
    private readonly BattleRuntimeInput m_input = new();
    private readonly BattleStep m_step = new();
    private readonly StorySteering m_steering;
    private readonly bool m_moves, m_chooses;

    /// <summary>The equipped skills. They are used whenever they are ready.</summary>
    private readonly List<uint> m_skills;
    private Entity m_level = null!;

    public StoryBattle(uint levelId, Role role, int seed, bool moves, bool chooses, Action<CSActorBattleData>? configure = null)
    {
        m_moves = moves;
        m_chooses = chooses;
        m_start = new() { LevelID = levelId, RandomSeed = seed, Fps = Fps, SkipFrameMode = 1, PlayerCount = 1 };
        m_start.BattleType = Tables<ResDef.LevelBaseConfig>.Get(row => row.LevelID == levelId).LogicType;
        m_start.HasGodTree = (byte)(m_start.BattleType == (int)LevelLogicType.GodTreeLevelType ? 1 : 0);
        var fighter = new CSActorBattleData();
        role.FillBattleData(fighter);
        configure?.Invoke(fighter);
        var data = fighter.PlayerData.BaseData;
        m_skills = [.. data.ZhaoShiSkillList.Select(static skill => (uint)skill.SkillID)];
        m_start.PlayerData[0] = fighter.PlayerData;
        Battle = BattleHost.Start(m_start, m_input, m_step, ObserveLevel, isRecorded: true)!;
        Hero = Battle.Context.actorMgr.FindPlayerEntityByRoleId(role.Base.RoleID)!;
        m_steering = new(Hero, seed);
    }

    public Battle Battle { get; }

    public PlayerEntity Hero { get; }

    public bool IsOver => Battle.Context.IsBattleFinish || Hero.IsDied;

    public bool IsWon => Battle.IsBattleWin && !Hero.IsDied;

    /// <summary>Whether he takes the first skill offered instead of the best.</summary>
    public bool IsCareless { get; init; }

    /// <summary>Whether he walks in circles, whatever comes.</summary>
    public bool IsBlind { init => m_steering.IsBlind = value; }

    /// <summary>The least of his health so far, as a share of the whole.</summary>
    public double LowestHealth { get; private set; } = 1;

    /// <summary>The seconds at which he chose a skill.</summary>
    public List<double> Choices { get; } = [];

    public bool HasSuperWeapon => Tables<ResDef.RandomSkillLibraryConfig>.Rows.Exists(row => row.IsSuperWeapon == 1 && GetSkillLevel((int)row.ID) == row.Level);

    public void Step()
    {
        if (m_moves && m_steering.TurnsTo(out var way))
            m_input.SetInputMoveCmd(Hero, way.HasValue, way ?? 0);

        if (m_step.CurrFrameId % Fps == 0)
            m_skills.ForEach(Cast);

        m_step.StepNext();
        m_step.SchedureFrameJob(false);
        LowestHealth = Math.Min(LowestHealth, Hero.ActorData.HpPercent.AsFloat());
    }

    /// <summary>Uses a skill as its button does.</summary>
    public void Cast(uint skill) => m_input.SendSkillCmd(Hero, skill);

    public StoryBattle RunToEnd()
    {
        while (!IsOver)
            Step();

        return this;
    }

    /// <summary>The record that a client would submit.</summary>
    public CSLevelFinStageClientData CreateRecord() => CreateRecord(Battle, m_start);

    /// <inheritdoc cref="CreateRecord()"/>
    public static CSLevelFinStageClientData CreateRecord(Battle battle, CSBattleLevelStartParam start)
    {
        var data = new CSLevelFinStageClientData { StartParam = start, BattleVersion = BattleCoreMgr.GetBattleVersion() };
        var commands = new PbWriteBuf(data.InputData.Data.Length);
        battle.InputSet.ToSerilizeData(commands, out _);
        (data.InputData.Data, data.InputData.DataSize) = (commands.getBeginPtr()!, commands.getUsedSize());
        BattleHelper.SnapToCs(battle.GetCurrSnap(), data.PlayerRunCheckData);
        return data;
    }

    public override string ToString() =>
        $"level {m_start.LevelID}, weapon {m_start.PlayerData[0].BaseData.WeaponID}: {Hero.ActorData.HP} HP after {m_step.CurrFrameId / Fps} s";

    void IEntityVisual.OnEntityEvent(EntityVisualEvent eventId)
    {
        if (!m_chooses)
            return;

        var param = m_level.EventParam.GetCurrentParam(eventId);
        if (param is LevelEventParam offer)
        {
            m_input.SendSelectRandomSkillCmd(Hero, offer.GID, IsCareless ? offer.SkillList[0] : offer.SkillList.MaxBy(RateSkill));
            Choices.Add(Battle.Context.time.AsFloat());
        }
        else if (param is LevelBoxEventParam box)
        {
            m_input.SendSelectBoxSkillCmd(Hero, box.GID, box.WillLearnSkillList.Count);
        }
    }

    private StoryBattle ObserveLevel(Entity level)
    {
        m_level = level;
        return this;
    }

    private int GetSkillLevel(int skill) => Hero.RandomSkillCmpt!.GetSkillLv((uint)skill);

    /// <summary>
    /// Rates an offered skill: upgrades of the weapon first, then what it needs to become a super weapon, then what keeps him alive, then attacks,
    /// preferring known ones.
    /// </summary>
    private int RateSkill(int skill)
    {
        var library = Tables<ResDef.RandomSkillLibraryConfig>.Rows;
        if (skill == Hero.WeaponSkillId)
            return 100;

        if (GetSkillLevel(skill) == 0 && library.Exists(row => row.ID == Hero.WeaponSkillId && row.DependSkills[0].ID == skill))
            return 50;

        if (s_lifeSavers.Contains(skill))
            return 20 + GetSkillLevel(skill);

        var isAttack = library.Find(row => row.ID == skill)!.ClasifyType == (int)BattleCore.RandomSkillClasifyType.RandomSkillFuncATKType;
        return (isAttack ? 10 : 0) + GetSkillLevel(skill);
    }
}
