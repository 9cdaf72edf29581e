namespace BattleCore;

/// <summary>
/// A world boss, which all players of the server fight, each in a battle of his own. The time limit applies to all of a player's
/// attempts together.
/// </summary>
public sealed class BattleWorldBossLevelLogic : StartBuildLevelLogic
{
    public BattleWorldBossLevelLogic(BattleContext context)
        : base(context) => m_levelLogicType = LevelLogicType.WorldBossLevelType;

    protected override FP BattleEndTime => base.BattleEndTime - (m_startParam.m_worldBossParam?.BattleTime ?? 0);

    public override FP GetCurBattleLimitTime() => LeftTime;

    public override int GetCurRemainTime() => (Context.time - m_countRealTime).AsInt();

    public override void FillPlayRuntimeData(PlayerEntity player, BattlePlayRuntimeData data)
    {
        data.HaveWorldBossLevelData = true;
        data.m_worldBossExtraData.m_skillDatas.Clear();
        data.m_worldBossExtraData.m_skillDatas.AddRange(m_curPlayer.WorldBossSelectSkillList);
    }

    /// <summary>Starts the fight; a later call restarts it with the first wave.</summary>
    public override void StartPlaySpecialLevel(bool isReset)
    {
        EndPreparation();
        ApplyStartBuild();
        MonsterMgr.StartSpawn(startWave: 1);
    }

    protected override bool OnStart()
    {
        if (m_startParam.m_worldBossParam is { } param)
        {
            m_reRandomSkillCount = param.WorldBossBuyReRandSkillCnt;
            m_startLevel = param.WorldBossStartSkillCnt;
        }

        return base.OnStart();
    }

    protected override void OnGameStart()
    {
        base.OnGameStart();
        AddBossSkills();
        if (m_curPlayer.WorldBossSelectSkillList.Count == 0)
            ShowStartSkills();

        StartPreparation();
        StartPlaySpecialLevel(isReset: false);
    }

    protected override void OnPlayerEnter(PlayerEntity player)
    {
        var buffId = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.WorldBossAddPlayerBuff);
        if (buffId != 0)
            player.BuffMgr?.AddBuff(buffId, null);

        base.OnPlayerEnter(player);
    }

    /// <summary>Adds the server's skills. One of them is a placeholder for the skill of the player's weapon; without it the weapon's skill is added.</summary>
    private void AddBossSkills()
    {
        var skills = m_cacheSkillParam.SkillList;
        foreach (var skill in m_startParam.m_worldBossParam?.WorldBossSkillList ?? [])
            skills.Add(new LevelBoxSkillData { SkillID = skill.SkillID, SkillLv = skill.SkillLv });

        var weaponSkill = Context.actorMgr.FindPlayerEntityByRoleId(m_curPlayer.roleId)?.WeaponSkillId ?? 0;
        if (weaponSkill == 0)
            return;

        var placeholder = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.WorldBossPlayerWeaponSkillID);
        if (skills.Find(skill => skill.SkillID == placeholder) is { } found)
            found.SkillID = (int)weaponSkill;
        else
            skills.Add(new LevelBoxSkillData { SkillID = (int)weaponSkill, SkillLv = 1 });
    }
}
