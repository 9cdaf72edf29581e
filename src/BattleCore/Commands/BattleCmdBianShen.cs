/*
 * Passes the command's BianShenType on to the actor event helper; if the actor doesn't exist, the
 * command has no effect.
 */
namespace BattleCore;

/// <summary>Starts one of the player's transformations.</summary>
public sealed class BattleCmdBianShen : BattleCmdRunTemplate<BattleCmdBianShen>
{
    protected override void OnRun(ActorEntity? entity)
    {
        if (ActorEntityHelper.Exists(entity))
            ActorEntityEventHelper.SetActorBianShenStart(entity, CmdData.Data.BianShen!.BianShenType);
    }
}
