namespace BattleCore;

/// <summary>Whether a building place belongs to one player or to all.</summary>
public enum GodTreePositionPlanType
{
    GODTREE_PLAN_NONPUBLIC = 1,
    GODTREE_PLAN_PUBLIC = 2,
}

/// <summary>A place for building machines. Some places belong to one player.</summary>
public sealed class MapItemBedEntity(BattleContext context) : LevelItemEntity(context)
{
    private GodTreePositionPlanType m_positionPlanType = GodTreePositionPlanType.GODTREE_PLAN_PUBLIC;
    private PlayerEntity? m_ownEntity;

    public int Index { get; private set; }

    public GodTreeShenJiData? GodTreeShenJiData { get; private set; }

    public bool HaveChild => GodTreeShenJiData is not null;

    public TSVector GetDataEntityWorldPos =>
        ActorEntityHelper.Exists(GodTreeShenJiData?.Entity) ? GodTreeShenJiData.Entity.Position : transform.position;

    /// <param name="playerType">The owner's position in the team, from 1; only for places that aren't public.</param>
    public void UpdateDataInfo(GodTreePositionPlanType planType, int playerType)
    {
        m_positionPlanType = planType;
        m_ownEntity = planType == GodTreePositionPlanType.GODTREE_PLAN_NONPUBLIC ? FindOwner(playerType) : null;
    }

    private PlayerEntity? FindOwner(int playerType) => Context.actorMgr.GetPlayerEntityList()
        .OfType<PlayerEntity>()
        .LastOrDefault(player => player.CreateData.m_playerParam!.GodTreeData.TeamIndex + 1 == playerType);

    /// <summary>Whether the player can use this place. A machine on a public place belongs to the player who built it.</summary>
    public bool CheckCanOperate(ActorEntity actor) => m_positionPlanType switch
    {
        GodTreePositionPlanType.GODTREE_PLAN_NONPUBLIC => actor is PlayerEntity player && player.m_roleId == m_ownEntity?.m_roleId,
        GodTreePositionPlanType.GODTREE_PLAN_PUBLIC => GodTreeShenJiData is not { } data || data.FatherActorId == actor.ActorID,
        _ => false,
    };

    public void SetGodTreeShenJiData(GodTreeShenJiData? data)
    {
        GodTreeShenJiData = data;
        SendUpdateEvent();
    }

    /// <summary>Updates the view immediately, because players expect an answer to their order.</summary>
    public void SendUpdateEvent()
    {
        SendVisualEvent(EntityVisualEvent.LEVEL_MAP_ITEM_VISUAL_UPDATE);
        FlushVisualEvent();
    }

    /// <summary>Takes over the machine of the entity that this one replaces after the tile was unloaded.</summary>
    public void TakeOver(MapItemBedEntity old) => GodTreeShenJiData = old.GodTreeShenJiData;

    protected override void OnBeforeVisual()
    {
        Index = m_data.m_Params[0].AsInt();
        (Context.logic as BattleGodTreeLevelLogic)?.AddMapItemBedEntity(this);
    }
}
