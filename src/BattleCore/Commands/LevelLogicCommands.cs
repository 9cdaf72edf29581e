using ZorGame;

namespace BattleCore;

/// <summary>Base of commands that call the level logic. They do nothing without a level or an actor.</summary>
public abstract class BattleCmdLogicRun<TRun> : BattleCmdRunTemplate<TRun> where TRun : BattleCmdLogicRun<TRun>, new()
{
    protected sealed override void OnRun(ActorEntity? entity)
    {
        if (Context.logic is not null && ActorEntityHelper.Exists(entity))
            Run(Context.logic, entity, CmdData.Data);
    }

    protected abstract void Run(BattleLevelLogic logic, ActorEntity entity, BattleFrameData data);
}

/// <summary>Revives the player with full HP.</summary>
public sealed class BattleCmdReliveRun : BattleCmdLogicRun<BattleCmdReliveRun>
{
    protected override void Run(BattleLevelLogic logic, ActorEntity entity, BattleFrameData data)
    {
        BLogger.Info("run relive cmd");
        if (entity.IsDied)
            entity.ActorData.AskedReliveCnt++;

        logic.RelivePlayer(entity, FP.One, data.Relive!.ReliveType);
    }
}

/// <summary>Learns a skill that the player has chosen from an offer, or buys it in a shop.</summary>
public sealed class BattleCmdSelectRandomSkill : BattleCmdLogicRun<BattleCmdSelectRandomSkill>
{
    protected override void Run(BattleLevelLogic logic, ActorEntity entity, BattleFrameData data) =>
        logic.SelectClientRandomSkill(entity, data.SelectRandomSkill!.EventGID, data.SelectRandomSkill.SkillID);
}

/// <summary>Learns the skills of a box.</summary>
public sealed class BattleCmdSelectBoxSkill : BattleCmdLogicRun<BattleCmdSelectBoxSkill>
{
    protected override void Run(BattleLevelLogic logic, ActorEntity entity, BattleFrameData data) =>
        logic.SelectClientBoxRandomSkill(entity, data.SelectBoxSkill!.BoxGID, data.SelectBoxSkill.LearnCount);
}

/// <summary>Redraws the initial skills.</summary>
public sealed class BattleCmdReSelectRandomSkill : BattleCmdLogicRun<BattleCmdReSelectRandomSkill>
{
    protected override void Run(BattleLevelLogic logic, ActorEntity entity, BattleFrameData data)
    {
        logic.RandomStartSkillList();
        logic.RecordReRandomSkillCount(data.ReSelectRandomSkill!.RollCnt);
    }
}

/// <summary>Tells the level that the player is ready: see <see cref="BattleLevelLogic.StartPlaySpecialLevel"/>.</summary>
public sealed class BattleCmdReSetWaveStartPlay : BattleCmdLogicRun<BattleCmdReSetWaveStartPlay>
{
    protected override void Run(BattleLevelLogic logic, ActorEntity entity, BattleFrameData data) =>
        logic.StartPlaySpecialLevel(data.ReSetWaveStartPlay!.ReSetWave == 1);
}

/// <summary>Replaces an offer of skills by another one.</summary>
public sealed class BattleCmdReRandomSkill : BattleCmdLogicRun<BattleCmdReRandomSkill>
{
    protected override void Run(BattleLevelLogic logic, ActorEntity entity, BattleFrameData data) =>
        logic.ClientReRandomSkill(entity, data.RerandomSkill!.EventGID);
}

/// <summary>Gives an order: see <see cref="ActorOperateType"/>.</summary>
public sealed class BattleCmdActorOperateOrder : BattleCmdLogicRun<BattleCmdActorOperateOrder>
{
    protected override void Run(BattleLevelLogic logic, ActorEntity entity, BattleFrameData data)
    {
        var order = data.ActorOperateOrder!;
        BLogger.Info("run ActorOperateOrder cmd");
        logic.HandelActorOperateOrder(entity, order.ID, order.OperateType, order.Param);
    }
}
