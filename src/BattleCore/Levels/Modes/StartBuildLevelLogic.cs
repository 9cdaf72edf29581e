namespace BattleCore;

/// <summary>A level for one player who starts with a whole set of skills, and at the level of the battle that goes with it.</summary>
public abstract class StartBuildLevelLogic(BattleContext context) : GrowthLevelLogic(context)
{
    private FP m_countStartTime;

    /// <summary>The skills that the player learns when the fight begins.</summary>
    protected BattleRollSkillEventParam m_cacheSkillParam { get; set; } = new();

    /// <summary>Also how many draws the set takes; 0: the player starts without it.</summary>
    protected int m_startLevel { get; set; } = 1;

    /// <summary>Seconds until the fight began, which the players get back.</summary>
    protected FP m_countRealTime { get; private set; }

    protected override FP BattleEndTime => m_battleEndTime + m_countRealTime;

    public override int GetCurReRandomSkillCount() => m_reRandomSkillCount;

    public override void RecordReRandomSkillCount(int value) => m_reRandomSkillCount = value;

    public override void ClientLearnSkill(ulong roleId, int skillId)
    {
        base.ClientLearnSkill(roleId, skillId);
        SendVisualEvent(EntityVisualEvent.LEVEL_PLAYER_LEARN_SKILL, new LearnSkillParam(roleId, [skillId]), canMerged: false);
    }

    /// <summary>Draws a set. Of each skill only the first draw counts; a draw without skills leaves the old set.</summary>
    public override void RandomStartSkillList()
    {
        BattleRollSkillEventParam roll = m_randomSkillCtrl.SpecialLevelRandomSkillParam(
            m_curPlayer.roleId, m_startLevel, row => row.LevelUpRandomWeight, false);
        if (roll.SkillList.Count > 0)
        {
            m_cacheSkillParam = new BattleRollSkillEventParam { RollSkillEventGID = roll.RollSkillEventGID };
            m_cacheSkillParam.SkillList.AddRange(roll.SkillList.DistinctBy(skill => skill.SkillID));
        }

        ShowStartSkills();
    }

    protected void ShowStartSkills() => SendVisualEvent(EntityVisualEvent.LEVEL_START_ROLL_SKILL, m_cacheSkillParam);

    protected void BeginCount() => m_countStartTime = Context.time;

    protected void EndCount() => m_countRealTime = Context.time - m_countStartTime;

    protected void ApplyStartBuild()
    {
        List<SkillData> skills = m_cacheSkillParam.SkillList.ConvertAll(skill => new SkillData((uint)skill.SkillID, skill.SkillLv));
        SyncPlayerSkillsImpl(m_curPlayer.roleId, skills);
        SendVisualEvent(EntityVisualEvent.LEVEL_PLAYER_LEARN_SKILLS, new LearnSkillsParam(m_curPlayer.roleId, skills), canMerged: false);
        if (m_startLevel == 0 || Context.actorMgr.FindPlayerEntityByRoleId(m_curPlayer.roleId) is not { } player)
            return;
        player.ActorData.ExpLevel = m_startLevel;
        player.ActorData.Exp = 0;
        SendVisualEvent(EntityVisualEvent.LEVEL_PLAYER_LV_EXP_CHANGE, new ExpParam(m_curPlayer.roleId, 0, m_startLevel, 0, 0), canMerged: false);
    }

    /// <summary>The result is shown at once.</summary>
    protected override void OnAfterBattleEnd() => SendEndEvent();
}
