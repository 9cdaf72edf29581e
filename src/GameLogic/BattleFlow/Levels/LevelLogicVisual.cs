using BattleCore;

namespace Q9Game;

/// <summary>Turns what happens in the level into what the player sees and hears of it. One serves all battles.</summary>
public sealed class LevelLogicVisual : IEntityVisual
{
    private BattleLevelLogic? m_owner;

    /// <summary>A recorded battle is being watched.</summary>
    public bool m_isVisitMode { get; set; }

    public void SetOwner(Entity entity) => m_owner = (BattleLevelLogic)entity;

    public void Destroy() => m_owner = null;

    public void OnEntityEvent(EntityVisualEvent eventId)
    {
        if (eventId == EntityVisualEvent.LEVEL_END && m_owner!.EventParam.m_currEventParam is BattleEndReasonParam end)
            BattleSys.Instance.m_levelMgr.OnLevelEnd(end.m_endReason);
    }
}
