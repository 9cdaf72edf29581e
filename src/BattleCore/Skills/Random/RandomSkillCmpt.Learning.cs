namespace BattleCore;

/// <summary>Learning, replacing and losing skills.</summary>
public sealed partial class RandomSkillCmpt
{
    private bool IsSkillShopLevel => Context.logic?.m_levelLogicType == LevelLogicType.XianDaoXunDanLevelType;

    /// <summary>Learns the next level of a library skill. False when that isn't possible.</summary>
    public bool ProcessLibrarySkill(uint libSkillId, bool forceCalcByClient)
    {
        var level = GetSkillLv(libSkillId);
        if (OwnActor.SkillCaster is null || GetConfig(libSkillId, level + 1) is not { } config)
            return false;

        if (GetConfig(libSkillId, level) is { } old)
        {
            RemoveOldSkill(old);
            if ((RandomSkillType)old.FuncType == RandomSkillType.EffectIDType && IsSkillShopLevel)
                ForEachEffectBuff(old, buffId => OwnActor.BuffMgr?.RmvBuff(buffId));
        }

        return Learn(config, forceCalcByClient, withEffects: true);
    }

    /// <summary>Learns a library skill at the given level, whatever was learned before.</summary>
    public void ProcessLibrarySkill(uint libSkillId, int level, bool forceCalcByClient)
    {
        if (OwnActor is not PlayerEntity player || player.SkillCaster is null || GetConfig(libSkillId, level) is not { } config)
            return;

        if (player.WeaponSkillId == libSkillId && GetConfig(libSkillId, 1) is { } first)
            RemoveOldSkill(first);

        Learn(config, forceCalcByClient, withEffects: false);
    }

    /// <summary>Learns a library skill at the given level because a buff replaces another skill by it.</summary>
    public void ProcessLibrarySkillEx(uint libSkillId, int level, bool needRmvOldSkill)
    {
        if (OwnActor.SkillCaster is null || GetConfig(libSkillId, level) is not { } config)
            return;

        if (needRmvOldSkill && GetConfig(libSkillId, GetSkillLv(libSkillId)) is { } old)
            RemoveOldSkill(old);

        Learn(config, forceCalcByClient: false, withEffects: false);
    }

    public void RemoveLibrarySkill(uint libSkillId) => RemoveLibrarySkill(libSkillId, GetSkillLv(libSkillId));

    /// <summary>Removes a library skill if it is learned at this level or higher. The buff of a super weapon remains.</summary>
    public void RemoveLibrarySkill(uint libSkillId, int level)
    {
        if (OwnActor.SkillCaster is not { } caster || GetSkillData(libSkillId) is not { } data || data.m_level < level)
            return;

        if (GetConfig(libSkillId, level) is { } config)
        {
            switch ((RandomSkillType)config.FuncType)
            {
                case RandomSkillType.AttachSkillIDType:
                    HandelRemoveSkillEvent(config, needRvmSkillAdd: true);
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

    /// <summary>Stops the attached skills. <see cref="ResetAllSkill"/> starts a player's skills again.</summary>
    public void StopAllSkill()
    {
        for (var i = 0; i < m_learnSkillsList.Count;)
        {
            var data = m_learnSkillsList[i];
            if (GetConfig(data.m_randomSkillId, data.m_level) is not { FuncType: (byte)RandomSkillType.AttachSkillIDType } config)
            {
                i++;
                continue;
            }

            HandelRemoveSkillEvent(config, needRvmSkillAdd: true);
            m_learnSkillsList.Remove(data);
            if (IsPlayer)
                m_deathLearnSkillsList.Add(data);
        }
    }

    public void ResetAllSkill()
    {
        foreach (var data in m_deathLearnSkillsList)
        {
            if (GetConfig(data.m_randomSkillId, data.m_level) is not { } config)
                continue;

            // Keep using the same object, so that later damage is still added to the skill.
            if (!IsLearnSkillByID(data.m_randomSkillId))
                m_learnSkillsList.Add(data);

            ProcessLibrarySkillByRelive(config);
        }

        m_deathLearnSkillsList.Clear();
    }

    /// <summary>Casts the skill or its replacement, and returns the id of the one that was cast.</summary>
    public uint HandelPlaySkillEvent(RandomSkillLibraryConfig config)
    {
        var skillId = GetAttachSkillId(config);
        if (SkillConfigMgr.Instance.GetSkillBaseConfig(skillId) is null)
            skillId = (uint)config.SkillID;

        OwnActor.SkillCaster?.PlaySkill(skillId);
        return skillId;
    }

    public void HandelRemoveSkillEvent(uint skillId, int skillLv, bool needRvmSkillAdd)
    {
        if (GetConfig(skillId, skillLv) is { } config)
            HandelRemoveSkillEvent(config, needRvmSkillAdd);
    }

    /// <summary>Ends the skill or its replacement with its bullets, optionally also the additional skills that are cast with it.</summary>
    public void HandelRemoveSkillEvent(RandomSkillLibraryConfig config, bool needRvmSkillAdd)
    {
        if (OwnActor.SkillCaster is not { } caster)
            return;

        var skillId = GetAttachSkillId(config);
        caster.RemoveAttachSkill(skillId);
        if (needRvmSkillAdd)
            caster.SkillBuffFuncMgr.RemoveSkillAdditionalByFatherSkill(skillId);
    }

    private static RandomSkillLibraryConfig? GetConfig(uint libSkillId, int level) =>
        SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById(libSkillId, level);

    private static void ForEachEffectBuff(RandomSkillLibraryConfig config, Action<int> action)
    {
        foreach (var func in SkillConfigMgr.Instance.GetSkillEffectFuncCfgs((uint)config.EffectID) ?? [])
        {
            if (func.BuffID != 0)
                action((int)func.BuffID);
        }
    }

    /// <summary>Returns the skill that this library skill casts: the replacement by a buff if there is one, otherwise its own.</summary>
    private uint GetAttachSkillId(RandomSkillLibraryConfig config)
    {
        var replacement = OwnActor.SkillCaster?.SkillBuffFuncMgr.GetNewSkillIdFromAttachSkill(config.ID, config.Level) ?? 0;
        return replacement > 0 ? replacement : (uint)config.SkillID;
    }

    private void RemoveOldSkill(RandomSkillLibraryConfig old)
    {
        if ((RandomSkillType)old.FuncType == RandomSkillType.AttachSkillIDType)
            HandelRemoveSkillEvent(old, needRvmSkillAdd: true);
    }

    /// <summary>Learns a level of a skill. The skills that it replaces are removed.</summary>
    /// <param name="forceCalcByClient">
    /// Adds the skill's own buff without its ticks, counters and shields; otherwise this applies to the super weapon's buff.
    /// </param>
    /// <param name="withEffects">Whether to learn skills of the type EffectIDType, which work in levels with a skill shop only.</param>
    private bool Learn(RandomSkillLibraryConfig config, bool forceCalcByClient, bool withEffects)
    {
        foreach (var depend in config.DependSkills)
        {
            if (depend.ID == 0 || depend.IsRemove != 1)
                continue;

            RemoveLibrarySkill(depend.ID, depend.Lv);
            m_removeSkillsList.Add(depend.ID);
        }

        var data = UpdateSkillData(config);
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
        var data = UpdateSkillData(config);
        if ((RandomSkillType)config.FuncType == RandomSkillType.AttachSkillIDType)
            data.m_skillID = (int)HandelPlaySkillEvent(config);

        ApplyEffect(config, forceCalcByClient: false);
    }

    /// <summary>Applies the skill's effects besides casting it.</summary>
    private void ApplyEffect(RandomSkillLibraryConfig config, bool forceCalcByClient)
    {
        switch ((RandomSkillType)config.FuncType)
        {
            case RandomSkillType.SubSkillIDType:
                OwnActor.SkillCaster?.SubSkillMgr?.AddSubSkillId((uint)config.SkillID);
                break;
            case RandomSkillType.BuffIDType:
                // Levels with the same stacking buff are its stacks, even if the lower levels were never learned here. A supply adds one stack each time.
                var isSupply = config.ClasifyType == (int)RandomSkillClasifyType.RandomSkillFuncSupplyType;
                OwnActor.BuffMgr?.AddBuff(config.BuffID, OwnActor, fromRandomSkill: forceCalcByClient, isSupply ? 0 : config.Level);
                break;
            case RandomSkillType.RewardIDType:
                OwnActor.GetBootyMgr()?.OnActorDrop(config.RewardID, isSendEvent: true);
                break;
        }

        if (config.IsSuperWeapon == 1 && config.BuffID > 0)
            OwnActor.BuffMgr?.AddBuff(config.BuffID, OwnActor, fromRandomSkill: !forceCalcByClient);

        SendLearnEvent(EntityVisualEvent.LEVEL_PLAYER_LEARN_SKILL, config.ID);
    }

    private RandomSkillData UpdateSkillData(RandomSkillLibraryConfig config)
    {
        var data = GetSkillData(config.ID);
        if (data is null)
            m_learnSkillsList.Add(data = new RandomSkillData(config.ID));

        data.Update(config);
        return data;
    }

    private void SendLearnEvent(EntityVisualEvent eventId, uint libSkillId) =>
        Context.logic?.SendVisualEvent(eventId, new LearnSkillParam((OwnActor as PlayerEntity)?.m_roleId ?? 0, [(int)libSkillId]), canMerged: false);
}
