namespace BattleCore;

public sealed class BattleCmdBianShen : BattleCmdRunTemplate<BattleCmdBianShen>
{
    protected override void OnRun(ActorEntity? entity)
    {
        if (ActorEntityHelper.IsAlive(entity))
            ActorEntityEventHelper.SetActorBianShenStart(entity, CmdData.Data.BianShen!.BianShenType);
    }
}
