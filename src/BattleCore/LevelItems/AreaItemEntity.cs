namespace BattleCore;

/// <summary>Base of map items that affect the actors standing on them. Checked by a timer.</summary>
public abstract class AreaItemEntity(BattleContext context) : LevelItemEntity(context)
{
    /// <summary>The players' side: players, pets, helpers and allies.</summary>
    protected static readonly ActorEntitySideFilter s_players = new(ActorEntitySide.SideAtk, filterEnemy: false);
    protected static readonly ActorEntitySideFilter s_monsters = new(ActorEntitySide.SideDef, filterEnemy: false);

    /// <summary>All sides except the monsters.</summary>
    protected static readonly ActorEntitySideFilter s_monstersEnemies = new(ActorEntitySide.SideDef, filterEnemy: true);

    private readonly List<ActorEntity> m_listHit = [];
    private FTimer? m_updateTimer;

    /// <summary>The centre of the affected area. The position is the middle of its first square unit.</summary>
    protected virtual TSVector AreaCenter =>
        transform.position + new TSVector((m_itemCfg.Width - FP.One) * FP.Half, FP.Zero, (m_itemCfg.Height - FP.One) * FP.Half);

    protected override void OnInit() => StartTimer();

    protected override void OnDestroy() => Context.timerMgr.DestroyTimer(ref m_updateTimer);

    /// <summary>Starts the timer: in every frame, or ten times per second.</summary>
    protected void StartTimer(bool everyFrame = true)
    {
        if (everyFrame)
            Context.timerMgr.CreateLoopFrameTimer(ref m_updateTimer, GetType().Name, OnTimer);
        else
            Context.timerMgr.CreateLoopTimer(ref m_updateTimer, GetType().Name, FP.EN1, OnTimer);
    }

    protected abstract void OnUpdate();

    /// <summary>Returns the actors in the area. The list is reused by the next call.</summary>
    protected List<ActorEntity> FindActors(ActorEntitySideFilter side)
    {
        Context.actorMgr.Physics.BoxOverlapActor(AreaCenter, m_itemCfg.Width, m_itemCfg.Height, transform.forward, m_listHit, side, isMoveType: true);
        return m_listHit;
    }

    protected void DestroyItem() => Context.logic?.DestroyItem(this);

    private void OnTimer()
    {
        FlushVisualEvent();
        OnUpdate();
    }
}
