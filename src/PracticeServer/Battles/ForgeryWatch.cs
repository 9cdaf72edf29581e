using BattleCore;

namespace PracticeServer;

/// <summary>Observes the replay of a record for what a <see cref="CommandFilter"/> can't tell from the commands alone.</summary>
/// <param name="roleId">The hero who submitted the record.</param>
internal sealed class ForgeryWatch(ulong roleId) : IEntityVisual
{
    private readonly Dictionary<uint, List<LevelSkillShopParam>> m_shops = [];
    private Entity m_level = null!;

    /// <summary>Whether the hero has placed more of his own machines round the god tree than his client offers.</summary>
    public bool HasSpareMachine { get; private set; }

    void IEntityVisual.OnEntityEvent(EntityVisualEvent eventId)
    {
        if (m_level.EventParam.GetCurrentParam(eventId) is LevelSkillShopEventParam shop)
            m_shops[shop.GID] = shop.SkillList;
    }

    public ForgeryWatch Observe(Entity level)
    {
        m_level = level;
        return this;
    }

    /// <summary>Checks how many machines the hero has placed. To be called after each frame.</summary>
    public void CheckMachines(BattleContext context)
    {
        if (HasSpareMachine || context.logic is not BattleGodTreeLevelLogic tree || context.actorMgr.FindPlayerEntityByRoleId(roleId) is not { } hero)
            return;

        var own = 0;
        for (var i = 1; tree.GetMapItemBedEntity(i) is { } place; i++)
        {
            if (place.GodTreeShenJiData is { IsFormSys: false } machine && machine.FatherActorId == hero.ActorID)
                own++;
        }

        // His client may have offered a second one before the first has come over the relay.
        HasSpareMachine = own > hero.CreateData.m_playerParam!.GodTreeData.ShenJiList.Count + 1;
    }

    /// <summary>
    /// False for a purchase of what the shop of the immortal path doesn't offer, because the simulation sells any skill while it is open. True for all other
    /// commands.
    /// </summary>
    public bool WasOffered(BattleFrameCmd cmd) => (FrameCmdType)cmd.Type is not FrameCmdType.FRAME_CMD_SELECT_RANDOM_SKILL
        || m_shops.GetValueOrDefault(cmd.Data.SelectRandomSkill!.EventGID) is not { } goods
        || goods.Exists(skill => skill.SkillId == cmd.Data.SelectRandomSkill.SkillID);
}
