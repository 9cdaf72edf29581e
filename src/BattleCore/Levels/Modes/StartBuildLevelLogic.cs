namespace BattleCore;

/// <summary>Base of single-player levels in which the player starts with a set of skills and the corresponding battle level.</summary>
public abstract class StartBuildLevelLogic(BattleContext context) : GrowthLevelLogic(context)
{
    private FP m_countStartTime;

    /// <summary>The skills that the player learns when the fight starts.</summary>
    protected BattleRollSkillEventParam m_cacheSkillParam { get; set; } = new();

    /// <summary>Initial battle level, which is also the number of draws for the set. 0: the player starts without skills.</summary>
    protected int m_startLevel { get; set; } = 1;

    /// <summary>Seconds spent on choosing skills before the fight; added to the time limit.</summary>
    protected FP m_countRealTime { get; private set; }

    protected override FP BattleEndTime => m_battleEndTime + m_countRealTime;

    public override int GetCurReRandomSkillCount() => m_reRandomSkillCount;

    public override void RecordReRandomSkillCount(int value) => m_reRandomSkillCount = value;

    public override void ClientLearnSkill(ulong roleId, int skillId)
    {
        base.ClientLearnSkill(roleId, skillId);
        SendVisualEvent(EntityVisualEvent.LEVEL_PLAYER_LEARN_SKILL, new LearnSkillParam(roleId, [skillId]), canMerged: false);
    }

    /// <summary>Draws the set of skills. Of each skill only the first draw counts; if no skills are drawn, the old set remains.</summary>
    public override void RandomStartSkillList()
    {
        var roll = m_randomSkillCtrl.SpecialLevelRandomSkillParam(
            m_curPlayer.roleId, m_startLevel, row => row.LevelUpRandomWeight, needSupplySkill: false);
        if (roll.SkillList.Count > 0)
        {
            m_cacheSkillParam = new BattleRollSkillEventParam { RollSkillEventGID = roll.RollSkillEventGID };
            m_cacheSkillParam.SkillList.AddRange(roll.SkillList.DistinctBy(skill => skill.SkillID));
        }

        ShowStartSkills();
    }

    protected void ShowStartSkills() => SendVisualEvent(EntityVisualEvent.LEVEL_START_ROLL_SKILL, m_cacheSkillParam);

    /// <summary>Starts to count the seconds before the fight.</summary>
    protected void StartPreparation() => m_countStartTime = Context.time;

    /// <summary>Adds the seconds before the fight to the time limit.</summary>
    protected void EndPreparation() => m_countRealTime = Context.time - m_countStartTime;

    /// <summary>Teaches the player the set of skills and sets his initial battle level.</summary>
    protected void ApplyStartBuild()
    {
        var skills = m_cacheSkillParam.SkillList.ConvertAll(skill => new SkillData((uint)skill.SkillID, skill.SkillLv));
        SyncPlayerSkillsImpl(m_curPlayer.roleId, skills);
        SendVisualEvent(EntityVisualEvent.LEVEL_PLAYER_LEARN_SKILLS, new LearnSkillsParam(m_curPlayer.roleId, skills), canMerged: false);
        if (m_startLevel == 0 || Context.actorMgr.FindPlayerEntityByRoleId(m_curPlayer.roleId) is not { } player)
            return;

        player.ActorData.ExpLevel = m_startLevel;
        player.ActorData.Exp = 0;
        SendVisualEvent(EntityVisualEvent.LEVEL_PLAYER_LV_EXP_CHANGE, new ExpParam(m_curPlayer.roleId, 0, m_startLevel, 0, 0), canMerged: false);
    }

    /// <summary>Shows the result immediately.</summary>
    protected override void OnAfterBattleEnd() => SendEndEvent();
}
