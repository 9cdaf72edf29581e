namespace BattleCore;

/// <summary>How skills are learned, replaced and lost.</summary>
public sealed partial class RandomSkillCmpt
{
    private bool IsSkillShopLevel => Context.logic?.m_levelLogicType == LevelLogicType.XianDaoXunDanLevelType;

    /// <summary>Learns the next level; false when it can't be learned.</summary>
    public bool ProcessLibrarySkill(uint libSkillId, bool forceCalcByClient)
    {
        int level = GetSkillLv(libSkillId);
        if (OwnActor.SkillCaster == null || GetConfig(libSkillId, level + 1) is not { } config)
            return false;

        if (GetConfig(libSkillId, level) is { } old)
        {
            RemoveOldSkill(old);
            if ((RandomSkillType)old.FuncType == RandomSkillType.EffectIDType && IsSkillShopLevel)
                ForEachEffectBuff(old, buffId => OwnActor.BuffMgr?.RmvBuff(buffId));
        }

        return Learn(config, forceCalcByClient, withEffects: true);
    }

    /// <summary>Learns it at a level, whatever was learned before.</summary>
    public void ProcessLibrarySkill(uint libSkillId, int level, bool forceCalcByClient)
    {
        if (OwnActor is not PlayerEntity player || player.SkillCaster == null || GetConfig(libSkillId, level) is not { } config)
            return;
        if (player.WeaponSkillId == libSkillId && GetConfig(libSkillId, 1) is { } first)
            RemoveOldSkill(first);
        Learn(config, forceCalcByClient, withEffects: false);
    }

    /// <summary>Learns it at a level because a buff puts it in another skill's place.</summary>
    public void ProcessLibrarySkillEx(uint libSkillId, int level, bool needRmvOldSkill)
    {
        if (OwnActor.SkillCaster == null || GetConfig(libSkillId, level) is not { } config)
            return;
        if (needRmvOldSkill && GetConfig(libSkillId, GetSkillLv(libSkillId)) is { } old)
            RemoveOldSkill(old);
        Learn(config, forceCalcByClient: false, withEffects: false);
    }

    public void RemoveLibrarySkill(uint libSkillId) => RemoveLibrarySkill(libSkillId, GetSkillLv(libSkillId));

    /// <summary>Does nothing when less than that level is learned. The buff of a super weapon stays.</summary>
    public void RemoveLibrarySkill(uint libSkillId, int level)
    {
        if (OwnActor.SkillCaster is not { } caster || GetSkillData(libSkillId) is not { } data || data.m_level < level)
            return;
        if (GetConfig(libSkillId, level) is { } config)
        {
            switch ((RandomSkillType)config.FuncType)
            {
                case RandomSkillType.AttachSkillIDType:
                    HandelRemoveSkillEvent(config, true);
                    break;
                case RandomSkillType.SubSkillIDType:
                    caster.SubSkillMgr?.LoseSubSkill((uint)config.SkillID);
                    caster.SubSkillMgr?.ApplyAllSubSkill();
                    break;
                case RandomSkillType.BuffIDType:
                    OwnActor.BuffMgr?.RmvBuff(config.BuffID);
                    break;
            }
        }

        m_learnSkillsList.Remove(data);
        SendLearnEvent(EntityVisualEvent.LEVEL_PLAYER_REMOVE_LEARN_SKILL, libSkillId);
    }

    /// <summary>Stops the attached skills; a player takes them up again with <see cref="ResetAllSkill"/>.</summary>
    public void StopAllSkill()
    {
        for (int i = 0; i < m_learnSkillsList.Count;)
        {
            RandomSkillData data = m_learnSkillsList[i];
            if (GetConfig(data.m_randomSkillId, data.m_level) is not { FuncType: (byte)RandomSkillType.AttachSkillIDType } config)
            {
                i++;
                continue;
            }

            HandelRemoveSkillEvent(config, true);
            m_learnSkillsList.Remove(data);
            if (IsPlayer)
                m_deathLearnSkillsList.Add(data);
        }
    }

    public void ResetAllSkill()
    {
        foreach (RandomSkillData data in m_deathLearnSkillsList)
        {
            if (GetConfig(data.m_randomSkillId, data.m_level) is not { } config)
                continue;

            // The same record goes on, so that later damage still counts for the skill.
            if (!IsLearnSkillByID(data.m_randomSkillId))
                m_learnSkillsList.Add(data);
            Context.bulletMgr.RemoveForceDestroySkillBullet(OwnActor.ActorID, GetAttachSkillId(config));
            ProcessLibrarySkillByRelive(config);
        }

        m_deathLearnSkillsList.Clear();
    }

    /// <summary>Plays the skill, or the one that stands for it, and returns which it was.</summary>
    public uint HandelPlaySkillEvent(RandomSkillLibraryConfig config)
    {
        uint skillId = GetAttachSkillId(config);
        if (SkillConfigMgr.Instance.GetSkillBaseConfig(skillId) == null)
            skillId = (uint)config.SkillID;
        OwnActor.SkillCaster?.PlaySkill(skillId);
        return skillId;
    }

    public void HandelRemoveSkillEvent(uint skillId, int skillLv, bool needRvmSkillAdd)
    {
        if (GetConfig(skillId, skillLv) is { } config)
            HandelRemoveSkillEvent(config, needRvmSkillAdd);
    }

    /// <summary>Ends the skill, or the one that stands for it, with its bullets and, if asked, all that it brings along.</summary>
    public void HandelRemoveSkillEvent(RandomSkillLibraryConfig config, bool needRvmSkillAdd)
    {
        if (OwnActor.SkillCaster is not { } caster)
            return;
        uint skillId = GetAttachSkillId(config);
        caster.RemoveAttachSkill(skillId);
        if (needRvmSkillAdd)
            caster.SkillBuffFuncMgr.RemoveSkillAdditionalByFatherSkill(skillId);
    }

    private static RandomSkillLibraryConfig? GetConfig(uint libSkillId, int level) =>
        SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById(libSkillId, level);

    private static void ForEachEffectBuff(RandomSkillLibraryConfig config, Action<int> action)
    {
        foreach (SkillEffectFuncConfg func in SkillConfigMgr.Instance.GetSkillEffectFuncCfgs((uint)config.EffectID) ?? [])
        {
            if (func.BuffID != 0)
                action((int)func.BuffID);
        }
    }

    private uint GetAttachSkillId(RandomSkillLibraryConfig config) =>
        OwnActor.SkillCaster?.SkillBuffFuncMgr.GetNewSkillIdFromAttachSkill(config.ID, config.Level) is > 0 and var replacement
            ? replacement
            : (uint)config.SkillID;

    private void RemoveOldSkill(RandomSkillLibraryConfig old)
    {
        if ((RandomSkillType)old.FuncType == RandomSkillType.AttachSkillIDType)
            HandelRemoveSkillEvent(old, true);
    }

    /// <param name="forceCalcByClient">
    /// Adds the skill's own buff without its ticks, counters and shields; otherwise this applies to the super weapon's buff.
    /// </param>
    /// <param name="withEffects">Effect skills work in one mode and in one way of learning only.</param>
    private bool Learn(RandomSkillLibraryConfig config, bool forceCalcByClient, bool withEffects)
    {
        foreach (RandomSkillDependEntry depend in config.DependSkills)
        {
            if (depend.ID == 0 || depend.IsRemove != 1)
                continue;
            RemoveLibrarySkill(depend.ID, depend.Lv);
            m_removeSkillsList.Add(depend.ID);
        }

        RandomSkillData data = UpdateSkillData(config);
        switch ((RandomSkillType)config.FuncType)
        {
            case RandomSkillType.AttachSkillIDType:
                data.m_skillID = (int)HandelPlaySkillEvent(config);
                break;
            case RandomSkillType.SubSkillIDType:
                data.m_skillID = config.SkillID;
                break;
            case RandomSkillType.BuffIDType:
                data.m_buffID = config.BuffID;
                break;
            case RandomSkillType.EffectIDType when withEffects:
                if (!IsSkillShopLevel)
                    return false;
                ForEachEffectBuff(config, buffId => OwnActor.BuffMgr?.AddBuff(buffId, null));
                break;
        }

        ApplyEffect(config, forceCalcByClient);
        return true;
    }

    private void ProcessLibrarySkillByRelive(RandomSkillLibraryConfig config)
    {
        RandomSkillData data = UpdateSkillData(config);
        if ((RandomSkillType)config.FuncType == RandomSkillType.AttachSkillIDType)
            data.m_skillID = (int)HandelPlaySkillEvent(config);
        ApplyEffect(config, forceCalcByClient: false);
    }

    /// <summary>What the skill does besides being played.</summary>
    private void ApplyEffect(RandomSkillLibraryConfig config, bool forceCalcByClient)
    {
        switch ((RandomSkillType)config.FuncType)
        {
            case RandomSkillType.SubSkillIDType:
                OwnActor.SkillCaster?.SubSkillMgr?.AddSubSkillId((uint)config.SkillID);
                break;
            case RandomSkillType.BuffIDType:
                // Levels that share a stacking buff are its stacks, also when the lower ones were never learned here. A supply adds one each time.
                bool isSupply = config.ClasifyType == (int)RandomSkillClasifyType.RandomSkillFuncSupplyType;
                OwnActor.BuffMgr?.AddBuff(config.BuffID, OwnActor, forceCalcByClient, isSupply ? 0 : config.Level);
                break;
            case RandomSkillType.RewardIDType:
                OwnActor.GetBootyMgr()?.OnActorDrop(config.RewardID, true);
                break;
        }

        if (config.IsSuperWeapon == 1 && config.BuffID > 0)
            OwnActor.BuffMgr?.AddBuff(config.BuffID, OwnActor, !forceCalcByClient);
        SendLearnEvent(EntityVisualEvent.LEVEL_PLAYER_LEARN_SKILL, config.ID);
    }

    private RandomSkillData UpdateSkillData(RandomSkillLibraryConfig config)
    {
        RandomSkillData? data = GetSkillData(config.ID);
        if (data == null)
            m_learnSkillsList.Add(data = new RandomSkillData(config.ID));
        data.Update(config);
        return data;
    }

    private void SendLearnEvent(EntityVisualEvent eventId, uint libSkillId) =>
        Context.logic?.SendVisualEvent(eventId, new LearnSkillParam((OwnActor as PlayerEntity)?.m_roleId ?? 0, [(int)libSkillId]), false);
}
