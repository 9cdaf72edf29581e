using ZorGame;

namespace BattleCore;

/// <summary>Base of levels on a map with monster waves and a time limit. It owns the map, the waves and the items on the ground.</summary>
public abstract class MapLevelLogic : BattleLevelLogic
{
    private readonly LevelPlayerBornPosMgr m_playerBornPosMgr = new();

    protected MapLevelLogic(BattleContext context)
        : base(context)
    {
        m_monsterMgr = MonsterMgr = new LevelMonsterMgr(this);
        m_mapCtrl = new LevelMapCtrl(context);
        m_collectItemMgr = new LevelCollectItemMgr(this);
    }

    protected LevelMonsterMgr MonsterMgr { get; }

    protected LevelMapCtrl m_mapCtrl { get; }

    protected LevelCollectItemMgr m_collectItemMgr { get; }

    /// <summary>The level's table row; set at the start.</summary>
    protected LevelBaseConfig m_levelBaseConfig { get; private set; } = null!;

    /// <summary>Battle time at which the players lose by time.</summary>
    protected virtual FP BattleEndTime => m_battleEndTime;

    /// <summary><see cref="BattleEndTime"/> without the extra time of the mode.</summary>
    protected FP m_battleEndTime { get; private set; }

    protected FP LeftTime => BattleEndTime - Context.time;

    /// <summary>The only player, in single-player modes.</summary>
    protected PlayerCreateParam m_curPlayer => m_startParam.GetPlayerParam(0);

    public override TSVector2 GetRangeConfig() => m_mapCtrl.GetRangeConfig();

    public override bool IsBulletInView(in TSVector2 bulletPos, in TSVector2 casterPos, uint castActorId) =>
        GetViewBorder(casterPos, castActorId).Contains(bulletPos);

    public override bool GetIntersectionPoint(
        in TSVector2 pointOne, in TSVector2 pointTwo, in TSVector2 castPos, uint castActorId, out TSVector reflectNormal) =>
        GetViewBorder(castPos, castActorId).Reflect(pointOne, pointTwo, out reflectNormal);

    public override void TriggerSkillEvent(ActorEntity actor, uint skill) => MonsterMgr.TriggerSkillEvent(actor, skill);

    public override void TriggerOccupyStartEvent(ActorEntity? actor, uint pointIndex) => MonsterMgr.TriggerOccupyStartEvent(actor, pointIndex);

    public override void TriggerOccupyEndEvent(ActorEntity? actor, uint pointIndex) => MonsterMgr.TriggerOccupyEndEvent(actor, pointIndex);

    public override void TriggerOccupyAllEndEvent() => MonsterMgr.TriggerOccupyAllEndEvent();

    public override void CreateCollectItem(uint itemId, in TSVector endpos, ActorEntity target, uint bornID) =>
        m_collectItemMgr.CreateCollectItem(itemId, endpos, target, bornID);

    public override void CollectItem(ActorEntity actor, int num, uint[] types) => m_collectItemMgr.CollectItem(actor, num, types);

    protected override bool OnInit()
    {
        Context.actorMgr.OnActorCreate += MonsterMgr.OnActorCreate;
        Context.actorMgr.OnActorDieAction += OnActorDie;
        return true;
    }

    /// <summary>Doesn't start the level if it has no table row or no players.</summary>
    protected override bool OnStart()
    {
        if (m_curLevelBaseCfg is not { } cfg || m_startParam.GetPlayerCnt() == 0)
        {
            BLogger.Warning("level {0} has no row or no players", LevelID);
            return false;
        }

        m_levelBaseConfig = cfg;
        m_battleEndTime = Context.time + cfg.TimeLimit;
        m_mapCtrl.Init(LevelID);
        m_collectItemMgr.Init(LevelID);
        m_collectItemMgr.BeginTimer();
        return InitWaves();
    }

    /// <summary>Initializes the waves. False when the level can't be played without them.</summary>
    protected virtual bool InitWaves()
    {
        MonsterMgr.Init(LevelID);
        return true;
    }

    protected override void OnGameStart()
    {
        Context.battle.CameraMgr.Start(m_mapCtrl.ViewBoxData);
        var playerCnt = m_startParam.GetPlayerCnt();
        m_playerBornPosMgr.InitLevel(m_levelBaseConfig.PlayerBornPosId, playerCnt);
        for (var i = 0; i < playerCnt; i++)
        {
            var createData = ActorEntityCreateData.CreatePlayerCreateData(m_startParam.GetPlayerParam(i), ActorEntitySide.SideAtk);
            createData.SetBornPos(GetPlayerBornPos(i), TSVector.forward);
            if (Context.actorMgr.CreateActorEntity(createData, isStartActor: true) is PlayerEntity player)
                OnPlayerEnter(player);
        }
    }

    protected virtual TSVector GetPlayerBornPos(int index) => m_playerBornPosMgr.GetPlayerBornPos(index);

    protected virtual void OnPlayerEnter(PlayerEntity player)
    {
        player.RefreshPetSkill();
        ActorEntityEventHelper.SendStateEvent(player, ActorStateEvent.Actor_EnterAppear);
        m_mapCtrl.BindPlayer(player);
        Context.battle.CameraMgr.AddCameraBox(player);
    }

    /// <param name="buffId">0 for none.</param>
    protected void AddBuffToPlayers(int buffId)
    {
        if (buffId == 0)
            return;

        foreach (var player in Context.actorMgr.GetPlayerEntityList())
            player.BuffMgr?.AddBuff(buffId, null);
    }

    protected override void OnUpdate()
    {
        if (Context.IsBattleFinish)
            return;

        if (Context.time >= BattleEndTime)
            Context.battle.BattleFinsh(BattleEndReason.Reason_TimeOver);
        else if (Context.actorMgr.GetPlayerEntityList().Exists(static player => !ActorEntityHelper.IsDied(player)))
            UpdateLevel();
        else
            OnAllPlayersDead();
    }

    protected virtual void UpdateLevel() => UpdateMap();

    protected void UpdateMap()
    {
        m_mapCtrl.Update();
        MonsterMgr.OnUpdate();
        m_collectItemMgr.OnUpdate();
    }

    /// <summary>Called in every frame while all players are dead. By default the level pauses until somebody is revived; modes can end it here.</summary>
    protected virtual void OnAllPlayersDead()
    {
    }

    protected virtual void OnActorDie(ActorEntity actor)
    {
        if (actor.ActorType == ActorEntityType.eGamePlayer)
        {
            BLogger.Info("player is died, Frame[{0}], roleId[{1}]", Context.battle.m_currFrameId, (actor as PlayerEntity)?.m_roleId);
            OnPlayerDie(actor);
            return;
        }

        m_collectItemMgr.OnActorDie(actor);
        MonsterMgr.OnActorDie(actor);
    }

    /// <summary>Removes the fences when a boss has died, for modes with fenced bosses.</summary>
    protected void FreeFences(ActorEntity actor)
    {
        if (actor is MonsterEntity monster && monster.IsBoss())
            MonsterMgr.FreeMonstersByMonsterType((uint)MonsterType.MonsterFenceType);
    }

    protected virtual void OnPlayerDie(ActorEntity actor)
    {
    }

    /// <summary>Ends the level after a delay, so that players see the last monster die and its drops.</summary>
    protected override void OnAfterBattleEnd()
    {
        var param = ParamConfigMgr.Instance;
        Context.timerMgr.CreateOnceTimer(
            "LevelEndAllItemFlyVisuall", param.GetFloatParam(FuncIdDef.ColletPickEndDelayTime), m_collectItemMgr.LevelEndAllItemFlyVisuall);
        Context.timerMgr.CreateOnceTimer("OnAfterBattleEndTimer", param.GetFloatParam(FuncIdDef.BattleEndTime), SendEndEvent);
    }

    protected override void OnDestroy()
    {
        m_mapCtrl.Destroy();
        MonsterMgr.DestroyAll();
        m_collectItemMgr.StopTimer();
        m_collectItemMgr.DestroyAll();
        GetBattleLogicData().Reset();
    }

    private ViewBorder GetViewBorder(in TSVector2 casterPos, uint castActorId) =>
        new(m_mapCtrl.GetMapLimitPos(casterPos, castActorId, max: false), m_mapCtrl.GetMapLimitPos(casterPos, castActorId, max: true));
}
