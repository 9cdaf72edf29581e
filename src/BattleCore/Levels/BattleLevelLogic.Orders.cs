using ZorGame;

namespace BattleCore;

/// <summary>Players' orders: summoning machines and retainers, and changing the view.</summary>
public abstract partial class BattleLevelLogic
{
    /// <summary>Carries out a player's order.</summary>
    /// <param name="operateID">Id of the machine, the retainer or the zoom.</param>
    /// <param name="operateType">An <see cref="ActorOperateType"/>.</param>
    /// <param name="param">Used only by modes with orders of their own.</param>
    public virtual void HandelActorOperateOrder(ActorEntity ownEntity, uint operateID, uint operateType, int param)
    {
        switch ((ActorOperateType)(byte)operateType)
        {
            case ActorOperateType.CreateShenJi:
                HandelCreateShenJiOperate(ownEntity, operateID);
                break;
            case ActorOperateType.ChangeView:
                HandelChaneViewOperate(ownEntity, operateID);
                break;
            case ActorOperateType.CreateMenKe:
                HandelCreateMenKeOperate(ownEntity, operateID);
                break;
        }
    }

    /// <summary>Changes the zoom of the player's view.</summary>
    public virtual void HandelChaneViewOperate(ActorEntity ownEntity, uint viewChgId) =>
        Context.battle.CameraMgr.ChangeActorView(viewChgId, ownEntity.ActorID);

    /// <summary>Summons one of the player's machines for a limited time. It inherits a part of his attributes.</summary>
    public void HandelCreateShenJiOperate(ActorEntity owner, uint shenJiId)
    {
        var cfgMgr = ShenJiCfgMgr.Instance;
        if (owner.IsDied || owner.CreateData.m_playerParam?.GetShenJiEntity(shenJiId) is not { } entry)
            return;

        if (CreatePlayerShenJiParam(owner, entry) is not { } param)
            return;

        if (cfgMgr.GetUpStarCfg(entry.ShenJiID, entry.StageLv) is { } star)
        {
            var own = owner.ActorData.AttrData;
            param.BaseAttrData.SetAttr(ActorAttrDataType.MaxHp, own.MaxHP * star.InheritHpVal);
            param.BaseAttrData.DamageReduce = Inherit(own.DamageReduce);
            param.BaseAttrData.BulletDamageReduce = Inherit(own.BulletDamageReduce);
            param.BaseAttrData.CollisionDamageReduce = Inherit(own.CollisionDamageReduce);
            param.HaveLifeCycle = true;
            param.LifeCycleTime = star.KeepTime;

            FP Inherit(FP defence) => defence * star.InheritDamageReduceVal * (1 + own.ShenJiDamageReduceRatio);
        }

        var offset = new TSVector(
            cfgMgr.GetFloatParam(ShenJiFuncID.SHENJI_FUNC_CREATE_POS_X_OFFSET), 0, cfgMgr.GetFloatParam(ShenJiFuncID.SHENJI_FUNC_CREATE_POS_Y_OFFSET));
        if (CreateHelper(owner, ActorEntityCreateData.CreateShenJiCreateData(param, ActorEntitySide.SideAtk), owner.Position + offset) is null)
            BLogger.EditorFatal("create shenJi fail. 神机ID: {0},改装ID: {1}", entry.ShenJiID, entry.RefitID);
    }

    /// <summary>Summons one of the player's retainers for a limited time. It inherits a part of his damage.</summary>
    public void HandelCreateMenKeOperate(ActorEntity owner, uint menKeId)
    {
        var cfgMgr = MenKeConfigMgr.Instance;
        if (owner.IsDied || owner.CreateData.m_playerParam?.GetMenKeEntity((int)menKeId) is not { } entry
            || cfgMgr.GetMenKeUpgradeConfig(entry.m_menKeID, entry.m_level) is not { } cfg)
        {
            return;
        }

        var param = new NpcCreateParam
        {
            ID = (uint)cfg.MenKeID,
            AITaskID = (uint)cfg.AI,
            ModelID = (uint)(cfgMgr.GetMenKeBaseConfig(cfg.MenKeID)?.ModelID ?? 0),
            Speed = (uint)cfg.Speed.AsInt(),
            m_menKeParam = entry,
            HaveLifeCycle = true,
            LifeCycleTime = cfg.DurationTime,
        };
        foreach (var skillId in cfg.SKillIDList)
            param.AddSkillId((uint)skillId);

        var quality = cfgMgr.GetStationQualitySuitConfig(entry.m_qualitySuitID)?.AtkRatio ?? FP.Zero;
        var equip = cfgMgr.GetStationEquipSuitConfig(entry.m_slotID, entry.m_slotEquipSuitLevel)?.Ratio ?? FP.Zero;
        param.BaseAttrData.Damage = owner.ActorData.AttrData.Damage * (cfg.InheritAtkVal + equip + quality);

        // The retainer's own attributes take precedence over inherited ones.
        foreach (var attr in cfg.Attr)
            param.BaseAttrData.SetAttr((ActorAttrDataType)attr.DataType, attr.Value);

        var offsetX = cfgMgr.GetMenKeParamConfig(MEN_KE_FUNC_PARAM_DEF.EN_MEN_KE_FUNC_CREATE_POS_X_OFFSET);
        var offsetY = cfgMgr.GetMenKeParamConfig(MEN_KE_FUNC_PARAM_DEF.EN_MEN_KE_FUNC_CREATE_POS_Y_OFFSET);
        var offset = new TSVector(offsetX, 0, offsetY);
        if (CreateHelper(owner, ActorEntityCreateData.CreateMenKeCreateData(param, ActorEntitySide.SideAtk), owner.Position + offset) is null)
            BLogger.EditorFatal("create menke fail. 门客ID: {0},门客Level: {1}", entry.m_menKeID, entry.m_level);
    }

    /// <summary>Creates the parameters of a player's machine, with its fraction of the owner's damage. Null if the table has no row for it.</summary>
    protected static NpcCreateParam? CreatePlayerShenJiParam(ActorEntity owner, ShenJiEntry entry)
    {
        var cfgMgr = ShenJiCfgMgr.Instance;
        if (cfgMgr.GetBaseCfg(entry.ShenJiID) is not { } baseCfg)
            return null;

        var refitStar = cfgMgr.GetRefitUpStarCfg(entry.RefitID, entry.RefitStarLv);
        var param = new NpcCreateParam
        {
            ID = refitStar?.RefitID ?? baseCfg.ShenJiID,
            AITaskID = refitStar?.AITaskID ?? baseCfg.AITaskID,
            ModelID = cfgMgr.GetRefitCfg(entry.RefitID)?.ModelID ?? baseCfg.ModelID,
            m_shenJiParam = entry,
        };
        param.AddSkillId(refitStar?.SkillID ?? baseCfg.SkillID);
        if (cfgMgr.GetUpStarCfg(entry.ShenJiID, entry.StageLv) is { } star)
            param.BaseAttrData.Damage = GetShenJiDamage(owner, star.InheritAtkVal);

        return param;
    }

    protected static FP GetShenJiDamage(ActorEntity owner, FP inherit)
    {
        var own = owner.ActorData.AttrData;
        return own.Damage * inherit * (1 + own.ShenJiDamageRatio);
    }

    /// <summary>Creates a machine or a retainer at a position. Null when that fails.</summary>
    protected NpcEntity? CreateHelper(ActorEntity owner, ActorEntityCreateData createData, in TSVector pos)
    {
        createData.SetBornPos(pos, TSVector.forward);
        if (Context.actorMgr.CreateActorEntity(createData, isStartActor: false) is not NpcEntity npc)
            return null;

        npc.SetOwnerEntity(owner);
        return npc;
    }
}
