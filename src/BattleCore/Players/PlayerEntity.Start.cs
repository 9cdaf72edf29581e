/*
 * Equips a player for battle from CreateParam and the level's logic. AfterCreated runs the steps
 * one after another: weapon skill, chosen skills, equipment buffs, mount, elements,
 * transformations, level skills and buffs, treasure skills, and finally HP and the command
 * manager. Library skills go through LearnSkill or LearnFiveElemSkill, other skills are cast
 * directly by SkillCaster, and buffs go to BuffMgr. AddFaBaoBuffs stands apart: OnEnterMap calls
 * it once the skill caster has been added.
 */
using ZorGame;

namespace BattleCore;

/// <summary>A player's skills and buffs at the start of the battle. Their order is part of the simulation.</summary>
public sealed partial class PlayerEntity
{
    /// <summary>Type of the effects of a level that players get.</summary>
    private const int c_levelEffectForOwner = 2;

    protected override void AfterCreated()
    {
        // In the skill editor the player starts bare, without even the weapon skill or a command
        // manager.
        if (Context.IsSkillEditor)
            return;

        ProcessWeaponAttackSkill();
        ProcessLearnSkill();
        foreach (var buffId in CreateParam.EquipBuffList)
            Addbuff(buffId);

        ProcessHorseSkill();
        foreach (var skillId in CreateParam.m_activeFiveElemSkillIdList)
        {
            if (skillId != 0)
                LearnFiveElemSkill(skillId, needRecord: true, forceCalcByClient: true);
        }

        ProcessBianShenSkill();
        ProcessJianghuBossSkill();
        ProcessElementTowerBuff();
        AddFaBaoSkills();
        // A player who enters dead still goes through the steps above, but gets no recovery,
        // damage or damage reduction buff.
        if (!IsDied)
            AddLevelBuffs();

        // Comes after all skills and buffs, so that the HP set here replaces whatever they left.
        InitHpByRoyalBattle();
        Context.input.CreatePlayerCmdMgr(ActorID);
    }

    /// <summary>
    /// Without level logic the comparison is with null, hence false for every type.
    /// </summary>
    private bool IsLevelType(LevelLogicType type) => Context.logic?.m_levelLogicType == type;

    private void ProcessWeaponAttackSkill()
    {
        // The level's replacement wins over the weapon. With neither, WeaponSkillId keeps its
        // value.
        if (Context.logic?.IsReplacePlayerMainSkill(out var replacement) == true)
            WeaponSkillId = replacement;
        else if (CreateParam.weaponID != 0)
            SetWeaponSkill();

        // There the hero fights without his weapon's skill: the server gives him his first one.
        if (!IsLevelType(LevelLogicType.XianDaoXunDanLevelType) && !IsLevelType(LevelLogicType.GodTreeLevelType))
            LearnSkill(WeaponSkillId);
    }

    private void SetWeaponSkill()
    {
        if (ItemConfigMgr.Instance.GetEquipCfg(CreateParam.weaponID) is not { } equip)
            return;

        if (ItemConfigMgr.Instance.GetWeaponConfig(equip.EquipModelID) is { } weapon)
            WeaponSkillId = weapon.AttackSkillID;
        else
            BLogger.EditorFatal("invalid weapon confg, modleId:{0}. weapon ID: {1}", CreateParam.ModelID, CreateParam.weaponID);
    }

    private void ProcessLearnSkill()
    {
        // The mini-game has only its own skill.
        if (IsLevelType(LevelLogicType.MiniGameOneType) || CreateParam.SelectSkillList.Count == 0)
            return;

        // Each call asks for the current level plus one, so an id listed twice requests level 1
        // and then level 2. A level without a library row is ignored.
        foreach (var skillId in CreateParam.SelectSkillList)
            LearnSkill(skillId);

        // Sub-skills and pets are handled once the whole list is learned; an empty list returns
        // above and skips both.
        SkillCaster?.SubSkillMgr?.ApplyAllSubSkill();
        m_petMgr?.ProcessLearnSkill();
    }

    private void ProcessHorseSkill()
    {
        var horse = CreateParam.horse;
        if (horse.HorseID == 0 || horse.FashionStar == 0)
            return;

        foreach (var skillId in ItemConfigMgr.Instance.GetFashionUpQualityConfig(horse.HorseID, horse.FashionStar)?.PassiveSkillID ?? [])
        {
            // A zero ends the list here, whereas the other loops only skip it: of 501, 0, 502 only
            // 501 is cast.
            if (skillId == 0)
                return;

            BLogger.Info("start learn horse skill, horseId:{0}, fashionStar:{1}, Skill:{2}", horse.HorseID, horse.FashionStar, skillId);
            SkillCaster?.PlaySkill((uint)skillId);
        }
    }

    private void ProcessBianShenSkill()
    {
        if (IsLevelType(LevelLogicType.MiniGameOneType))
            return;

        foreach (var skillId in CreateParam.m_learnBianShenSkillIdList)
        {
            if (skillId != 0)
                LearnBianShenSkill(skillId, needRecord: true, forceCalcByClient: true);
        }

        // Goes through all transformations, not just the equipped ones; IsActive decides per skill
        // which of them count.
        foreach (var entry in CreateParam.m_allBianShenList)
        {
            foreach (var skillId in entry.m_allSkillIdList)
            {
                if (BianShenCfgMgr.Instance.GetBianShenSkillIDConfig(skillId) is { } config && IsActive(config, entry))
                    ApplyBianShenSkill(config);
            }
        }
    }

    /// <summary>
    /// ActiveTrigger skills apply whether or not the transformation is equipped, FightingTrigger
    /// ones only if it is fighting. Other trigger types are not applied at the start.
    /// </summary>
    private static bool IsActive(BianShenSkillIDConfig config, BianShenEntry entry) => (BianShenSkillTriggerType)config.BianShenSkillTriggerType switch
    {
        BianShenSkillTriggerType.ActiveTrigger => true,
        BianShenSkillTriggerType.FightingTrigger => entry.m_isFighting,
        _ => false,
    };

    /// <summary>
    /// The three ids are independent, and 0 means none, so one row can teach a skill, add a buff
    /// and cast another skill. Nothing is noted as learned.
    /// </summary>
    private void ApplyBianShenSkill(BianShenSkillIDConfig config)
    {
        if (config.SkillID != 0)
            LearnBianShenSkill(config.SkillID, needRecord: false, forceCalcByClient: false);

        if (config.BuffID != 0)
            Addbuff((int)config.BuffID);

        if (config.ActiveSkillID != 0)
            SkillCaster?.PlaySkill(config.ActiveSkillID);
    }

    private void ProcessJianghuBossSkill()
    {
        if (!IsLevelType(LevelLogicType.JiangHuBossNormalLevelType) && !IsLevelType(LevelLogicType.JiangHuBossLevelType))
            return;

        // The level check above has already proved that logic isn't null. These skills are learned
        // at the given level, not at the next one.
        foreach (var skill in Context.logic!.m_startParam.m_jianghuBossParam?.SkillList ?? [])
        {
            if (skill.SkillID > 0)
                LearnSkill((uint)skill.SkillID, skill.SkillLv);
        }
    }

    private void ProcessElementTowerBuff()
    {
        var buffIds = new List<uint>();
        // Fills buffIds. Missing logic yields null, which also counts as no buffs.
        if (Context.logic?.GetLevelEffectBuff(c_levelEffectForOwner, buffIds) != true)
            return;

        foreach (var buffId in buffIds)
            Addbuff((int)buffId);
    }

    private void AddFaBaoBuffs()
    {
        foreach (var effect in FaBaoEffects())
        {
            // Passes no caster, unlike Addbuff, which would name the player.
            if (effect.BuffID != 0)
                BuffMgr?.AddBuff((int)effect.BuffID, null);
        }
    }

    private void AddFaBaoSkills()
    {
        foreach (var effect in FaBaoEffects())
        {
            if (effect.SkillID != 0)
                SkillCaster?.PlaySkill(effect.SkillID);
        }
    }

    /// <summary>The effects of the magic treasures, each followed by its resonance.</summary>
    private IEnumerable<SkillEffectFuncConfg> FaBaoEffects()
    {
        // Runs lazily, so each caller looks the effects up again and filters them for buffs or
        // skills itself. A treasure or resonance without effects contributes nothing.
        var configs = SkillConfigMgr.Instance;
        foreach (var faBao in CreateParam.m_fabaoList)
        {
            foreach (var effect in configs.GetSkillEffectFuncCfgs(configs.GetSkillEffectId(faBao.FaBaoID, faBao.Star)) ?? [])
                yield return effect;

            foreach (var effect in configs.GetSkillEffectFuncCfgs(configs.GetSkillEffectId(faBao.ResonanceID, faBao.ResonanceStar)) ?? [])
                yield return effect;
        }
    }

    private void AddLevelBuffs()
    {
        Addbuff(ParamConfigMgr.Instance.GetIntParam(FuncIdDef.ActorBattleHPRecoveryBuffId));
        // Without level logic the id becomes 0, and ids below 1 mean no buff.
        var damageBuff = Context.logic?.GetAddDamageBuffID() ?? 0;
        if (damageBuff >= 1)
            Addbuff(damageBuff);

        var reduceBuff = Context.logic?.GetAddDamageReduceBuffID() ?? 0;
        if (reduceBuff >= 1)
            Addbuff(reduceBuff);
    }

    /// <summary>Sets the HP with which the player came, in the chatelain's level.</summary>
    private void InitHpByRoyalBattle()
    {
        if (!IsLevelType(LevelLogicType.RoyalBattleLevelType))
            return;

        if (Context.logic!.LevelID != RoyalBattleCfgMgr.Instance.GetIntParam(RoyalBattleFuncID.ChatelainLevelID))
            return;

        ActorData.HP = CreateParam.HP;
        ActorData.HpCount = 1;
    }
}
