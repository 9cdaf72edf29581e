namespace BattleCore;

/// <summary>High grass. It adds buffs to monsters, and players who stand in it are harder to see.</summary>
public sealed class GrassEntity(BattleContext context) : AreaItemEntity(context)
{
    private const int c_visible = 1;
    private const int c_hidden = 0;

    private readonly Dictionary<uint, FP> m_dotActorDic = [];
    private bool m_havePlayerEnter;

    protected override void OnInit() => StartTimer(everyFrame: false);

    protected override void OnUpdate()
    {
        var hasActed = AddMonsterBuffs();
        if (m_havePlayerEnter)
            ShowPlayers(Context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideAtk), c_visible);

        m_havePlayerEnter = ShowPlayers(FindActors(s_players), c_hidden);
        if ((hasActed || m_havePlayerEnter) && m_itemCfg.AutoDestroy == 1)
            DestroyItem();
    }

    /// <summary>Shows or hides the players among the actors. Returns whether there is any.</summary>
    private static bool ShowPlayers(List<ActorEntity> actors, int intensity)
    {
        var hasPlayer = false;
        foreach (var actor in actors)
        {
            if (!ActorEntityHelper.IsPlayerActor(actor))
                continue;

            hasPlayer = true;
            actor.SendVisualEvent(EntityVisualEvent.ACTOR_GRASS_INTENSITY, intensity);
        }

        return hasPlayer;
    }

    /// <summary>Adds the buff to the monsters in the grass, at intervals to each. Returns whether any was due.</summary>
    private bool AddMonsterBuffs()
    {
        var hasActed = false;
        foreach (var actor in FindActors(s_monsters))
        {
            if (m_dotActorDic.TryGetValue(actor.ActorID, out var lastTime) && Context.time - lastTime < m_itemCfg.DotTime)
                continue;

            m_dotActorDic[actor.ActorID] = Context.time;
            hasActed = true;
            if (actor.ActorType == ActorEntityType.eMonster && m_itemCfg.ForMonsterBuffId != 0)
                actor.BuffMgr?.AddBuff((int)m_itemCfg.ForMonsterBuffId, null);
        }

        return hasActed;
    }
}
