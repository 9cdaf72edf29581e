using ZorGame;

namespace BattleCore;

/// <summary>A level in stages. Players collect ore during a stage; after it, they buy skills in a shop until they continue. There is no experience.</summary>
public sealed class BattleXianDaoLevelLogic : NormalLevelLogic
{
    // Values of DamageInfo.magicType: attacks from near and from afar, which have attributes of their own here.
    private const int c_meleeMagicType = 5;
    private const int c_remoteMagicType = 6;

    private readonly XianDaoCfgMgr m_cfgMgr = XianDaoCfgMgr.Instance;
    private readonly FP m_valConst = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.DamageReduceConst);
    private XianDaoShopConfig? m_shopConfig;

    /// <summary>Whether the ore that was left on the ground in this stage has been merged into larger pieces.</summary>
    private bool m_hasMergedOre;

    public BattleXianDaoLevelLogic(BattleContext context)
        : base(context) => m_levelLogicType = LevelLogicType.XianDaoXunDanLevelType;

    public int GetCurStage() => (int)MonsterMgr.GetStageId();

    /// <summary>The highest fight value of the players.</summary>
    public override int GetFightValue() => m_startParam.m_playerCreateParam.Max(player => player.playerFightValue);

    public override void FillPlayRuntimeData(PlayerEntity player, BattlePlayRuntimeData data)
    {
        data.HaveXianDaoLevelData = true;
        data.m_XianDaoXunDanExtraData.StageID = GetCurStage();
    }

    /// <summary>Opens the skill shop for a player.</summary>
    public override void TriggerRandomSkillEvent(ulong roleID) =>
        m_randomSkillCtrl.RequestRandomSkill(roleID, new RandomSkillParam(RandomSkillEventType.RandomSkillShop));

    /// <summary>Opens the shop of the stage for all players.</summary>
    public override void TriggerRandomSkillShopEvent()
    {
        m_shopConfig = m_cfgMgr.GetXianDaoShopConfig(LevelID, (uint)GetCurStage());
        if (m_shopConfig is not null)
            m_randomSkillCtrl.ReInit(m_shopConfig.RandomSkiilPoolID);

        foreach (var player in GetPlayers())
            TriggerRandomSkillEvent(player.m_roleId);
    }

    public override bool OnDoTimeOverEvent()
    {
        TriggerRandomSkillShopEvent();
        if (m_hasMergedOre || m_cfgMgr.GetXianDaoParamConfig(XianDaoFuncID.BattleCurrencyID) is not { } ore
            || m_cfgMgr.GetXianDaoParamConfig(XianDaoFuncID.KuangShiDuiBornLibID) is not { } born)
        {
            return true;
        }

        m_hasMergedOre = true;
        foreach (var player in GetPlayers())
            TriggerForceMergeCollectItem(ore.FuncParam, born.FuncParam, player);

        return true;
    }

    /// <summary>Whether all players have finished shopping, which ends the stage.</summary>
    public override bool CheckIsCompeletedTimeOverEvent() =>
        m_startParam.m_playerCreateParam.TrueForAll(player => m_randomSkillCtrl.CheckReMoveRandomSkillEventCompeleted(player.roleId));

    /// <summary>Closes the shops of all players, which ends the stage.</summary>
    public override void StartPlaySpecialLevel(bool isReset)
    {
        foreach (var player in GetPlayers())
            m_randomSkillCtrl.CheckReMoveRandomSkillShopData(player.m_roleId, forceRemove: true);

        m_hasMergedOre = false;
    }

    /// <summary>Merges all ore on the ground, whatever the id.</summary>
    public override void TriggerForceMergeCollectItem(uint collectItemId, uint bornId, ActorEntity fromTag) =>
        m_collectItemMgr.MergeAllItemByType((uint)CollectItemFuncType.AddKuangShi, bornId, fromTag);

    /// <summary>Buys a skill. Does nothing if the player can't afford it.</summary>
    public override void SelectClientRandomSkill(ActorEntity actor, uint gid, int skillId)
    {
        if (actor is not PlayerEntity { IsDied: false } player || player.GetBootyMgr() is not { } bootyMgr)
            return;

        var price = GetPrice(player, (uint)skillId);
        if (bootyMgr.ShowKuangShi < price || !m_randomSkillCtrl.CheckSkillShopEvent(player.m_roleId, gid, skillId, out var goods))
            return;

        if (!SyncPlayerSkillImpl(player.m_roleId, (uint)skillId))
            return;

        bootyMgr.CalKuangShiNum(-price, isSendEvent: true);
        SendSkillShopEvent(new LevelSkillShopEventParam { RoleId = player.m_roleId, GID = gid, SkillList = goods, skillCount = goods.Count });
    }

    /// <summary>Refreshes the shop. The shop's window has checked that the player can afford it.</summary>
    public override void ClientReRandomSkill(ActorEntity actor, uint gid)
    {
        if (actor is not PlayerEntity { IsDied: false } player)
            return;

        if (!m_randomSkillCtrl.CheckReRandomSkillEvent(player.m_roleId, gid, RandomSkillEventType.RandomSkillShop))
        {
            BLogger.Warning("ClientReRandomSkill error! name:{0}, get gid:{1}", actor.name, gid);
            return;
        }

        player.GetBootyMgr()?.CalKuangShiNum(-(long)(m_shopConfig?.RefreshPrice ?? 0), isSendEvent: true);
        TriggerRandomSkillEvent(player.m_roleId);
    }

    public override void SendSkillShopEvent(LevelSkillShopEventParam eventParam) =>
        SendVisualEvent(EntityVisualEvent.LEVEL_XIANDAOXUNDAN_BUY_SKILL_SHOP, eventParam, canMerged: false);

    public override FP AddActorElementalDamageAddition(ActorEntity? own, DamageInfo? damageInfo) => damageInfo?.magicType switch
    {
        c_remoteMagicType when ActorEntityHelper.Exists(own) => own.ActorData.AttrData.RemoteAttackDamageRatio,
        c_meleeMagicType when ActorEntityHelper.Exists(own) => own.ActorData.AttrData.MeleeAttackDamageRatio,
        _ => FP.Zero,
    };

    public override void CalculateDamageReduction(ref FP damage, FP ratio, FP damageReduceVal, FP targetDamageReduce, FP hurtThrough)
    {
        var reduce = damageReduceVal + targetDamageReduce;
        FP reducedDamage = (damage * (1 - ratio)).AsInt();
        var factor = m_valConst == FP.Zero && reduce == FP.Zero ? FP.Zero : 1 - reduce / (m_valConst + reduce);
        // The attacker's HurtThrough is subtracted from the factor, so here it lowers the damage: the server lets heroes start without it.
        damage = reducedDamage * (factor - hurtThrough);
    }

    protected override LevelExpCalc? CreateExpCalc() => null;

    private IEnumerable<PlayerEntity> GetPlayers() => Context.actorMgr.GetPlayerEntityList().OfType<PlayerEntity>();

    /// <summary>The price in ore of the player's next level of the skill; 0 for a skill without a price.</summary>
    private int GetPrice(PlayerEntity player, uint skillId)
    {
        var level = (uint)(player.RandomSkillCmpt?.GetSkillLv(skillId) ?? 0) + 1;
        if (m_shopConfig is null || m_cfgMgr.GetXianDaoSkillGoodsConfigs(skillId, level) is not { } goods)
            return 0;

        var factor = 1 - player.ActorData.AttrData.SpiritStoneDisCount;
        var price = goods.BaseBuyPrice * m_shopConfig.BuyPriceWeight * factor;
        // A discounted price is rounded up, a raised one to the nearest number. The shop window rounds its prices in the same way.
        return (FP.Abs(factor) > FP.One ? FP.Round(price) : FP.Ceiling(price)).AsInt();
    }
}
