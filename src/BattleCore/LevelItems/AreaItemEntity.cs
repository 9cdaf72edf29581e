namespace BattleCore;

/// <summary>Acts on the actors who stand on it, whenever its timer ticks.</summary>
public abstract class AreaItemEntity(BattleContext context) : LevelItemEntity(context)
{
    /// <summary>Players and who fights with them.</summary>
    protected static readonly ActorEntitySideFilter s_players = new(ActorEntitySide.SideAtk, false);
    protected static readonly ActorEntitySideFilter s_monsters = new(ActorEntitySide.SideDef, false);

    /// <summary>Everybody but monsters.</summary>
    protected static readonly ActorEntitySideFilter s_monstersEnemies = new(ActorEntitySide.SideDef, true);

    private readonly List<ActorEntity> m_listHit = [];
    private FTimer? m_updateTimer;

    /// <summary>The middle of the ground on which it works.</summary>
    protected virtual TSVector AreaCenter =>
        transform.position + new TSVector((m_itemCfg.Width - FP.One) * FP.Half, FP.Zero, (m_itemCfg.Height - FP.One) * FP.Half);

    protected override void OnInit() => StartTimer();

    protected override void OnDestroy() => Context.timerMgr.DestroyTimer(ref m_updateTimer);

    /// <summary>In every frame, or ten times a second.</summary>
    protected void StartTimer(bool everyFrame = true)
    {
        if (everyFrame)
            Context.timerMgr.CreateLoopFrameTimer(ref m_updateTimer, GetType().Name, OnTimer);
        else
            Context.timerMgr.CreateLoopTimer(ref m_updateTimer, GetType().Name, FP.EN1, OnTimer);
    }

    protected abstract void OnUpdate();

    /// <summary>The list is used again by the next call.</summary>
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
