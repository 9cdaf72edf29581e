namespace BattleCore;

public sealed class BattleCmdBianShen : BattleCmdRunTemplate<BattleCmdBianShen>
{
    protected override void OnRun(ActorEntity? entity)
    {
        if (ActorEntityHelper.Exists(entity))
            ActorEntityEventHelper.SetActorBianShenStart(entity, CmdData.Data.BianShen!.BianShenType);
    }
}
