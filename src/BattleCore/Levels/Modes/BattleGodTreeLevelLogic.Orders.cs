/*
 * Turns a player's order into a change on one building place: the order type selects building,
 * upgrading or removal, and other types go to the base class. A place is found by its index and
 * checked before ore or entities are touched. The machine's lasting state is the GodTreeShenJiData
 * of its place: building sets it, an upgrade changes it and swaps the entity inside it, and
 * removal clears it. Both building and upgrading make their entity through CreateShenJiEntity.
 */
using ZorGame;

namespace BattleCore;

/// <summary>The players' orders: building, upgrading and removing machines. A refused order costs nothing.</summary>
public sealed partial class BattleGodTreeLevelLogic
{
    /// <summary>Carries out a player's order.</summary>
    /// <param name="operateID">Index of the place, or id of the machine to build.</param>
    /// <param name="param">Index of the place to build on.</param>
    public override void HandelActorOperateOrder(ActorEntity ownEntity, uint operateID, uint operateType, int param)
    {
        // This also holds back the order types that the base class would handle.
        if (!MonsterMgr.HasWaves || ownEntity.IsDied)
            return;

        switch ((ActorOperateType)(byte)operateType)
        {
            case ActorOperateType.UpgradeActor:
                UpgradeShenJi(ownEntity, (int)operateID);
                break;
            case ActorOperateType.DestroyActor:
                DestroyShenJi(ownEntity, (int)operateID);
                break;
            // The player's own machine: it costs no ore, can't be upgraded and gives no refund,
            // since its IsFormSys stays false.
            case ActorOperateType.CreateShenJi:
                CreateShenJi(ownEntity, operateID, param, isFromLevel: false);
                break;
            case ActorOperateType.CreateShenJiFromSys:
                CreateShenJi(ownEntity, operateID, param, isFromLevel: true);
                break;
            default:
                base.HandelActorOperateOrder(ownEntity, operateID, operateType, param);
                break;
        }
    }

    /// <summary>
    /// Checks the place, looks up the machine, takes the ore, creates the entity and then records
    /// it on the place. An unknown id is logged; an unsuitable place or too little ore ends the
    /// order silently.
    /// </summary>
    private void CreateShenJi(ActorEntity owner, uint shenJiId, int bedIndex, bool isFromLevel)
    {
        // An unknown index gives null, which fails the pattern just as an occupied place does.
        if (GetMapItemBedEntity(bedIndex) is not { HaveChild: false } bed || !bed.CheckCanOperate(owner))
            return;

        uint cost = 0;
        NpcCreateParam? param;
        if (isFromLevel)
        {
            if (FindLibraryRow(shenJiId) is not { } row)
            {
                ReportUnknown(owner, shenJiId);
                return;
            }

            cost = row.BuildCost;
            // A new machine starts with the values of level 1. If either config is missing, param
            // becomes null and the order ends below.
            param = ShenJiCfgMgr.Instance.GetRefitCfg(shenJiId) is { } refit && m_cfgMgr.GetBuildDevelopCfg(shenJiId, 1) is { } cfg
                ? CreateSystemShenJiParam(owner, cfg, refit.ModelID)
                : null;
        }
        else
        {
            if (FindOwnEntry(owner, shenJiId) is not { } entry)
            {
                ReportUnknown(owner, shenJiId);
                return;
            }

            param = CreatePlayerShenJiParam(owner, entry);
        }

        // The null test must come first, so that a missing config costs no ore. A cost of 0 still
        // needs a player with a booty manager.
        if (param is null || !HandelPlayerMoneyCost(owner, cost))
            return;

        var offsetX = m_cfgMgr.GetFloatParam(GodTreeFuncID.CREATE_TA_POS_X_OFFSET);
        var offsetY = m_cfgMgr.GetFloatParam(GodTreeFuncID.CREATE_TA_POS_Y_OFFSET);
        // The configured Y offset goes to z, because places lie in the x-z plane. The height of
        // the place is dropped below: center (3, 2, 5) with offsets 0.5 and 1 gives (3.5, 0, 6).
        var offset = new TSVector(offsetX, 0, offsetY);
        var center = bed.GetCenterPos();
        if (CreateShenJiEntity(owner, param, new TSVector(center.x, FP.Zero, center.z) + offset) is not { } npc)
        {
            ReportUnknown(owner, shenJiId);
            return;
        }

        // AllCostMoney is the base of the later refund, and IsFormSys decides whether upgrades and
        // refunds are possible. For an own machine, CreatePlayerShenJiParam must have filled
        // m_shenJiParam, or reading RefitID throws.
        bed.SetGodTreeShenJiData(new GodTreeShenJiData(npc)
        {
            ID = shenJiId,
            RefitID = isFromLevel ? shenJiId : param.m_shenJiParam!.RefitID,
            MaxStrongLv = isFromLevel ? (uint)m_cfgMgr.GetBuildMaxStrongLv(shenJiId) : 1,
            AllCostMoney = cost,
            IsFormSys = isFromLevel,
            FatherActorId = owner.ActorID,
        });
        // Counted only after the machine stands; upgrades and removals leave these numbers alone.
        // The source is part of the entry, so an own machine and a level machine with the same id
        // are told apart.
        if (owner is PlayerEntity player && GetPlayerData(player.m_roleId) is { } info)
        {
            info.BuildingTaCnt++;
            info.UseTaTypeList.Add((isFromLevel, shenJiId));
        }
    }

    /// <summary>Upgrades a machine. Those that the level offers can be upgraded by all players; the one who orders it pays.</summary>
    private void UpgradeShenJi(ActorEntity player, int bedIndex)
    {
        // The payment is the last condition, so a failed check before it takes no ore. The price
        // stands in the row of the current level: going from 2 to 3 costs the BuildCost of row 2.
        // A missing row for the next level marks the end of the upgrades.
        if (GetMapItemBedEntity(bedIndex) is not { GodTreeShenJiData: { IsFormSys: true } data } bed
            || m_cfgMgr.GetBuildDevelopCfg(data.ID, data.StrongLv) is not { } current
            || m_cfgMgr.GetBuildDevelopCfg(data.ID, data.StrongLv + 1) is not { } next
            || !HandelPlayerMoneyCost(player, current.BuildCost))
        {
            return;
        }

        data.AllCostMoney += current.BuildCost;
        data.StrongLv++;
        // The old entity is replaced, not changed. Its reference is kept because its model and
        // position are still needed for the new one, whose damage is computed from the player who
        // ordered the upgrade.
        var old = data.Entity;
        var param = CreateSystemShenJiParam(player, next, old.ModelID);
        param.NeedCreateEffect = false;
        if (ActorEntityHelper.Exists(old))
        {
            old.ClearAllSkill();
            old.UseDestroyEffect = false;
            old.KillMe();
        }

        if (CreateShenJiEntity(player, param, old.Position) is { } npc)
            data.Entity = npc;
        else
            BLogger.EditorFatal("Upgrade（CreateNew） shenJi fail. playerKey: {0},神机ID: {1}", player.name, bedIndex);

        // The record was changed in place, without SetGodTreeShenJiData, so the place has to
        // report the new state here.
        bed.SendUpdateEvent();
    }

    /// <summary>Removes a machine and refunds a part of its ore.</summary>
    private void DestroyShenJi(ActorEntity player, int bedIndex)
    {
        if (GetMapItemBedEntity(bedIndex) is not { GodTreeShenJiData: { } data } bed || !bed.CheckCanOperate(player))
            return;

        // The entity may be gone already; the refund and the clearing of the place follow all the
        // same.
        if (ActorEntityHelper.Exists(data.Entity))
            data.Entity.KillMe();

        if (data.IsFormSys && player.GetBootyMgr() is { } bootyMgr)
        {
            // The base is the building price plus all upgrades paid: 100 for building and 50 for
            // an upgrade give 75 back at a factor of 0.5. The ore goes to the player who orders
            // the removal.
            var refund = data.AllCostMoney * m_cfgMgr.GetFloatParam(GodTreeFuncID.DESTROY_TA_PROVIDE_LINGQI_VAL);
            bootyMgr.CalKuangShiNum(refund.AsInt(), isSendEvent: true);
        }

        bed.SetGodTreeShenJiData(null);
    }

    /// <summary>
    /// Null without level parameters, without a library or if the library doesn't list the machine.
    /// Id 0 never matches, even if a row contains it.
    /// </summary>
    private GodTreeShenJiLibraryConfig? FindLibraryRow(uint shenJiId) => m_startParam.m_godTreeParam is { } param
        ? m_cfgMgr.GetShenJiLibraryCfg(param.ShenJiLibraryID)?.Find(row => row.ShenJiID == shenJiId && shenJiId != 0)
        : null;

    /// <summary>Returns the player's own machine; null if he hasn't brought it into this level.</summary>
    private static ShenJiEntry? FindOwnEntry(ActorEntity owner, uint shenJiId) =>
        owner.CreateData.m_playerParam is { } param && shenJiId != 0 && param.GodTreeData.ShenJiList.Exists(entry => entry.ShenJiID == shenJiId)
            ? param.GetShenJiEntity(shenJiId)
            : null;

    /// <summary>
    /// Building passes the model of the refit config, upgrading that of the old entity, so a
    /// machine keeps its look through all levels.
    /// </summary>
    private static NpcCreateParam CreateSystemShenJiParam(ActorEntity owner, GodTreeBuildDevelopConfig cfg, uint modelId)
    {
        var param = new NpcCreateParam { ID = cfg.BuildID, AITaskID = cfg.AiID, ModelID = modelId, m_shenJiParam = new ShenJiEntry { RefitID = cfg.BuildID } };
        param.AddSkillId(cfg.SkillID);
        param.BaseAttrData.Damage = GetShenJiDamage(owner, cfg.InheritAtk);
        return param;
    }

    private NpcEntity? CreateShenJiEntity(ActorEntity owner, NpcCreateParam param, in TSVector pos) =>
        CreateHelper(owner, ActorEntityCreateData.CreateShenJiCreateData(param, ActorEntitySide.SideAtk), pos);

    private static void ReportUnknown(ActorEntity owner, uint shenJiId) =>
        BLogger.EditorFatal("create shenJi fail. playerKey: {0},神机ID: {1}", owner.name, shenJiId);
}
