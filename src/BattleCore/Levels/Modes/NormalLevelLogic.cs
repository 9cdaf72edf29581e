namespace BattleCore;

/// <summary>An ordinary level. Its waves decide when it is won.</summary>
public class NormalLevelLogic : GrowthLevelLogic
{
    public NormalLevelLogic(BattleContext context)
        : base(context) => m_levelLogicType = LevelLogicType.NormalLevelType;

    public override bool IsMultiPlayer() => Context.actorMgr.IsMultiPlayer();

    protected override void OnGameStart()
    {
        base.OnGameStart();
        OnPlayersReady();
        MonsterMgr.StartSpawn(startWave: 1);
    }

    /// <summary>Called once all players have entered, before the first wave. Modes give the players their buffs and skills here.</summary>
    protected virtual void OnPlayersReady()
    {
    }

    protected override void OnPlayerEnter(PlayerEntity player)
    {
        base.OnPlayerEnter(player);
        SyncPlayerSkillByInitSkillCntAttr(player);
    }

    protected override void OnActorDie(ActorEntity actor)
    {
        if (actor.ActorType != ActorEntityType.eGamePlayer)
            m_itemMgr.OnActorDie(actor);

        base.OnActorDie(actor);
    }

    protected override void UpdateLevel()
    {
        UpdateMap();
        m_randomSkillCtrl.OnUpdate();
    }
}
