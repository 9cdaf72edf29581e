/*
 * Builds the attributes of a monster in layers: base values come first, then named impacts that
 * are registered on ActorData on top of them. OnInitActorAttr runs the layers in order: the row,
 * the wave's factors, the row's extra attributes with the wave's correction, the level with its
 * game mode, and the model. Two cases write the base values directly instead: the chatelain's
 * level, and a world boss, whose values AfterCreated takes over through SetWorldBossAttr.
 */
namespace BattleCore;

/// <summary>A monster's attributes, from its row, its wave and its level. The order of the steps determines the rounding.</summary>
public sealed partial class MonsterEntity
{
    protected override bool OnInitActorAttr()
    {
        InitBaseAttr();
        // The first entry decides for the whole list: data type 0 there means that the row has no
        // default attributes. The array must have at least one entry.
        if (Cfg.DefaultAttr[0].DataType != 0)
            AddImpact("MonsterDefault", Cfg.DefaultAttr);

        AddImpact("MonsterExtAddAttr", Cfg.AddAttr);
        InitMonsterParamAddAttr();
        // Needs the base values from InitBaseAttr, because the chatelain's level overwrites them
        // and some modes scale the base HP.
        if (!Context.IsSkillEditor && Context.logic is { } logic)
            InitLevelAttr(logic);

        InitModelAttr(Cfg.ModelID);
        ConfigData.m_diedDestroyTime = Cfg.DiedDestroyTime;
        ConfigData.m_noMove = Cfg.NoMove != 0;
        ConfigData.m_noPushMoved = Cfg.NoPushMoved != 0;
        ConfigData.m_hasColliderDamage = Cfg.CanColliderDamage != 0;
        ConfigData.m_colliderDamageAttr = Cfg.ColliderDamage;
        return true;
    }

    private void InitBaseAttr()
    {
        InitLevelHpAndDamage(Cfg.Hp, Cfg.Atk);
        var attr = ActorData.m_baseData;
        attr.HpCount = Cfg.HpCount;
        attr.MoveSpeed = Cfg.MoveSpeed;
        // The wave's factors count only if both are set.
        if (CreateData.m_monsterParam is not { } param || param.m_hpAddRate == FP.Zero || param.m_atkAddRate == FP.Zero)
            return;

        // Both results lose their fraction: 101 HP with a factor of 1.5 become 151, not 151.5.
        attr.MaxHP = (attr.MaxHP * param.m_hpAddRate).AsInt();
        attr.Damage = FP.Floor(attr.Damage * param.m_atkAddRate);
    }

    /// <summary>Multiplies the row's damage reduction by the wave's rate; a rate of 0 removes it.</summary>
    private void InitMonsterParamAddAttr()
    {
        if (CreateData.m_monsterParam is not { } param)
            return;

        // The row's AddAttr has already been registered in full, so only the difference is added
        // here. With a rate of 1.5 an entry of 0.2 gets another 0.1, together 0.3; with a rate of
        // 0 it gets -0.2 and cancels out. Negative rates count as 0. Entries in DefaultAttr are
        // not scaled.
        var change = TSMath.Max(FP.Zero, param.m_damageReduceRate) - 1;
        var impact = new ActorAttrImpactMgr("MonsterParamAddAttr");
        foreach (var entry in Cfg.AddAttr)
        {
            // The correction keeps the add type of the entry, so that it is summed in the same way
            // as the value that it corrects.
            if (entry.DataType == (int)ActorAttrDataType.DamageReduce)
                impact.AddAttrImpact(ActorAttrDataType.DamageReduce, (ActorAttrAddType)entry.AddType, change * entry.Value);
        }

        ActorData.RegAttrImpact(impact);
    }

    private void InitLevelAttr(BattleLevelLogic logic)
    {
        if (logic.m_curLevelBaseCfg is { } level)
        {
            var impact = new ActorAttrImpactMgr("LevelAddAttrToMonster");
            impact.AddAttrImpact(ActorAttrDataType.DamageReduce, ActorAttrAddType.ABSOLUTE_VAL, level.DamageReduceAddRate);
            ActorData.RegAttrImpact(impact);
        }

        var param = logic.m_startParam;
        // A mode whose start parameters are missing matches no case, so its monsters get no bonus
        // from the mode. The guard of a combined case applies to both modes.
        switch (logic.m_levelLogicType)
        {
            case LevelLogicType.RoyalBattleLevelType when param.m_royalBattleParam is { } royal:
                InitRoyalAttr(logic, royal);
                break;
            case LevelLogicType.WuGuanZhengBaLevelType when param.m_wuGuanZhengBaParam is { } wuGuan:
                AddPercents(wuGuan.AtkAddRatio, wuGuan.HPAddRatio, wuGuan.ReduceDamageRatio);
                break;
            case LevelLogicType.MysticalGrottoLevelType when param.m_mysticalGrottoCsParam is { } grotto:
                InitMysticalGrottoAttr(grotto);
                break;
            case LevelLogicType.XianDaoXunDanLevelType:
                AddImpact("XianDaoAddAttrToMonster", XianDaoCfgMgr.Instance.GetXianDaoFightRatioCfg(logic.LevelID, logic.GetFightValue())?.AdditionAttrList);
                break;
            case LevelLogicType.GodTreeLevelType:
                InitGodTreeAttr(param);
                break;
            case LevelLogicType.JianghuEscortLevelType or LevelLogicType.JiangHuDemonType when param.m_ecortBattleParam is { } bounty:
                AddPercents(bounty.AtkAddRatio, bounty.HPAddRatio, bounty.ReduceDamageRatio);
                ScaleBaseHp(logic.GetMonsterHpRatio());
                break;
            case LevelLogicType.ElementTowerLevelType when logic.GetLevelAttr(out var atk, out var hp, out var reduce):
                AddPercents(atk, hp, reduce);
                break;
            case LevelLogicType.JiangHuTask when param.m_jianghuTaskParam is { } task:
                AddPercents(task.AtkAddRatio, task.HPAddRatio, task.ReduceDamageRatio);
                break;
        }

        // This depends on the level's row, not on the game mode.
        var isBossLevel = logic.m_curLevelBaseCfg?.LogicType == (int)LevelLogicType.JiangHuBossNormalLevelType;
        // Comes on top of whatever the switch added. The player count is checked first because the
        // fight value is read from player 0; further players have no influence.
        if (isBossLevel && param.m_jianghuBossParam is { } boss && param.GetPlayerCnt() > 0)
            InitJianghuBossNormalAttr(boss, param.GetPlayerParam(0).playerFightValue);
    }

    /// <summary>In the chatelain's level the monsters are as strong as the rival himself. Elsewhere the server's ratios strengthen them.</summary>
    private void InitRoyalAttr(BattleLevelLogic logic, RoyalBattleParam royal)
    {
        if (logic.m_curLevelBaseCfg is not { } level)
            return;

        if (level.LevelID != RoyalBattleCfgMgr.Instance.GetIntParam(RoyalBattleFuncID.ChatelainLevelID))
        {
            AddPercents(royal.AtkAddRatio, royal.HPAddRatio, royal.ReduceDamageRatio);
            return;
        }

        // Replaces the HP and damage from InitBaseAttr, including the wave's factors. The HP count
        // stays that of the row, and impacts that are already registered stay in effect.
        var attr = ActorData.m_baseData;
        attr.MaxHP = royal.RivalMaxHP;
        attr.Damage = royal.RivalDamage;
        attr.DamageReduce = royal.RivalDamageReduce;
        transform.SetScale(Cfg.ModelScale);
    }

    private void InitMysticalGrottoAttr(MysticalGrottoCsParam grotto)
    {
        var configs = MysticalGrottoCfgMgr.Instance;

        // In one object, so that both percentages are added up.
        var impact = new ActorAttrImpactMgr("MysticalGrottoAddAttrToMonster");
        if (grotto.Tier != 0 && configs.GetGrottoTierHpRatioCfg(grotto.Tier) is { } tier)
            AddPercents(impact, tier.AtkAddRatio, tier.HPAddRatio, tier.DamageReduceAddRatio);

        // A missing row gives a null list, which adds nothing; the tier's percentages are still
        // registered by this call.
        AddImpact(impact, grotto.FightRatioID != 0 ? configs.GetGrottoFightRatioCfg(grotto.FightRatioID)?.AdditionAttrList : null);
    }

    private void InitGodTreeAttr(StartLevelParam param)
    {
        // A special fence of the attacking side gets only the map's HP ratio. If the map has no
        // row it gets nothing, since the tree's ratios belong to the other branch.
        if (IsSpercialFenceMonster() && ActorEntitySide == ActorEntitySide.SideAtk)
        {
            if (GodTreeConfigMgr.Instance.GetMapBaseCfg(param.m_levelID, param.m_levelDiffcult) is { } map)
                AddPercents(FP.Zero, map.FenceHpRatio, FP.Zero);
        }
        else if (param.m_godTreeParam is { } tree)
        {
            AddPercents(tree.AtkRatio, tree.HPRatio, tree.ReduceDamageRatio);
        }
    }

    /// <summary>Increases the boss's attributes with the player's fight value. Only whole steps count, as defined by the boss's parameters.</summary>
    private void InitJianghuBossNormalAttr(JianghuBossParam boss, int fightValue)
    {
        if (JianghuBossCfgMgr.Instance.GetDifficultConfig(fightValue) is not { } cfg)
            return;

        AddPercents(
            Steps(cfg.FightValExchangeDamage) * cfg.DamageAddRate * boss.DamageRate,
            Steps(cfg.FightValExchangeHp) * cfg.HpAddRate * boss.HpRate,
            Steps(cfg.FightValExchangeReduce) * cfg.ReduceAddRate * boss.DamageReduceRate);

        // The division is between whole numbers, so a started step is dropped: a fight value of
        // 2500 with an exchange of 1000 gives 2 steps, and with an add rate of 0.1 and a server
        // rate of 1 an increase of 0.2. An exchange of 0 turns the attribute's increase off
        // instead of dividing by zero.
        FP Steps(uint exchange) => exchange == 0 ? 0 : fightValue / exchange;
    }

    private void AddPercents(FP damage, FP maxHp, FP damageReduce)
    {
        var impact = new ActorAttrImpactMgr("LevelModeAddAttrToMonster");
        AddPercents(impact, damage, maxHp, damageReduce);
        ActorData.RegAttrImpact(impact);
    }

    /// <summary>
    /// Only fills the given object. The caller must register it, which lets a caller collect
    /// several sources in it first.
    /// </summary>
    private static void AddPercents(ActorAttrImpactMgr impact, FP damage, FP maxHp, FP damageReduce)
    {
        impact.AddAttrImpact(ActorAttrDataType.Damage, ActorAttrAddType.SUM_PERCENT_VAL, damage);
        impact.AddAttrImpact(ActorAttrDataType.MaxHp, ActorAttrAddType.SUM_PERCENT_VAL, maxHp);
        impact.AddAttrImpact(ActorAttrDataType.DamageReduce, ActorAttrAddType.SUM_PERCENT_VAL, damageReduce);
    }

    private void AddImpact(string name, ResAttrImpactData[]? entries) => AddImpact(new ActorAttrImpactMgr(name), entries);

    private void AddImpact(ActorAttrImpactMgr impact, ResAttrImpactData[]? entries)
    {
        foreach (var entry in entries ?? [])
            impact.AddAttrImpact(entry);

        ActorData.RegAttrImpact(impact);
    }

    /// <summary>Takes a world boss's attributes and its remaining HP from the server's data.</summary>
    private void SetWorldBossAttr()
    {
        if (Context.IsSkillEditor || !IsWorldBoss())
            return;

        if (Context.logic is not { m_levelLogicType: LevelLogicType.WorldBossLevelType, m_startParam.m_worldBossParam: { } boss })
            return;

        var attr = ActorData.m_baseData;
        attr.MaxHP = boss.MaxHP;
        attr.HpCount = boss.MaxHpMaxRecordCnt;
        attr.Damage = boss.Damage;
        attr.DamageReduce = boss.DamageReduce;
        // The maxima were written straight into the base data, so they are marked as changed
        // before the current HP and count are set.
        ActorData.MarkBaseImpactDirty();
        ActorData.HP = boss.HP;
        ActorData.HpCount = boss.HpMaxRecordCnt;
        RememberServerHP();
    }

    /// <summary>
    /// Reads the values back from ActorData, so it must be called after they have been set there.
    /// </summary>
    private void RememberServerHP()
    {
        m_BossLastUpdateHP = ActorData.HP;
        m_BossLastUpdateHPCnt = ActorData.HpCount;
    }
}
