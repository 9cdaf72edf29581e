/*
 * Kills the hero of the role named in the command, which need not be the actor passed to OnRun.
 * Nothing happens without a level logic or if that hero no longer exists.
 */
namespace BattleCore;

/// <summary>A teammate has left the battle for good: the hero dies.</summary>
public sealed class BattleCmdTeammateFinLevel : BattleCmdRunTemplate<BattleCmdTeammateFinLevel>
{
    protected override void OnRun(ActorEntity? entity)
    {
        if (Context.logic is null)
            return;

        var teammate = Context.actorMgr.FindPlayerEntityByRoleId(CmdData.Data.TeammateFinLevel!.RoleID);
        if (!ActorEntityHelper.Exists(teammate))
            return;

        // HP and the automatic revivals are set to 0 before the death event, so whatever handles
        // the event already finds a hero with no revival left.
        teammate.ActorData.SetHp(0, 0);
        teammate.ActorData.AutoReliveCnt = 0;
        ActorEntityEventHelper.SendStateEvent(teammate, ActorStateEvent.Actor_Die);
    }
}
