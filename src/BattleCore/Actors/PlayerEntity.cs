/*
 * Adds the role id that ActorEntityMgr.FindPlayerEntityByRoleId compares to find a player.
 */
namespace BattleCore;

/// <summary>A player's hero.</summary>
public sealed class PlayerEntity(BattleContext context) : ActorEntity(context)
{
    public ulong m_roleId;

    public override ActorEntityType ActorType => ActorEntityType.eGamePlayer;
}
