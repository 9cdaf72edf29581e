using ZorGame;

namespace BattleCore;

/// <summary>Base class of the game modes' rules: start, commands and end of a level. This part controls the level's life cycle.</summary>
public abstract partial class BattleLevelLogic : Entity
{
    private readonly BattleLogicData m_battleLogicData = new();

    protected BattleLevelLogic(BattleContext context)
        : base(context) => CreateVisual();

    public override string name => "";

    public uint LevelID { get; private set; }

    /// <summary>Null for a level without a table row.</summary>
    public LevelBaseConfig? m_curLevelBaseCfg { get; private set; }

    public LevelLogicType m_levelLogicType { get; protected init; }

    public LevelStatus m_levelStatus { get; private set; }

    public StartLevelParam m_startParam { get; private set; } = null!;

    public override EntityTypeDefine GetTypeId() => EntityTypeDefine.BattleLevelLogic;

    /// <summary>Prepares the level. False when it can't be played.</summary>
    /// <param name="battle">Not used: the context knows it.</param>
    public bool Init(Battle battle)
    {
        m_levelStatus = LevelStatus.levelInit;
        m_battleLogicData.Reset();
        return OnInit();
    }

    /// <summary>Starts the level. False when it can't be played.</summary>
    public bool Start(uint levelID, StartLevelParam startParam)
    {
        LevelID = levelID;
        m_startParam = startParam;
        m_levelStatus = LevelStatus.levelAppear;
        m_curLevelBaseCfg = LevelCfgMgr.Instance.GetLevelBaseCfg(levelID);
        return OnStart();
    }

    public void GameStart()
    {
        m_levelStatus = LevelStatus.levelStart;
        OnGameStart();
        m_levelStatus = LevelStatus.levelRunning;
    }

    /// <summary>Called once per frame, after all systems.</summary>
    public void Update()
    {
        FlushVisualEvent();
        OnUpdate();
    }

    public void GameEnd()
    {
        m_levelStatus = LevelStatus.levelEnd;
        OnAfterBattleEnd();
    }

    public void Destroy()
    {
        DestoryVisual();
        OnDestroy();
    }

    public virtual BattleLogicData GetBattleLogicData() => m_battleLogicData;

    /// <summary>Adds the mode's data about a player to the battle's result.</summary>
    public virtual void FillPlayRuntimeData(PlayerEntity player, BattlePlayRuntimeData data)
    {
    }

    /// <summary>Revives a dead player with a fraction of his HP, a protecting buff and a skill.</summary>
    /// <param name="cmdReliveType">How the revival was paid for. Not used: all are alike.</param>
    public virtual void RelivePlayer(ActorEntity entity, FP hpPercent, uint cmdReliveType)
    {
        if (!entity.IsDied)
            return;

        var data = entity.ActorData;
        data.TotalReliveCnt++;
        ActorEntityEventHelper.SendStateEvent(entity, ActorStateEvent.Actor_Relive);
        ActorEntityHelper.DirectAddHp(entity, (data.AttrData.MaxHP * hpPercent).AsInt());
        BLogger.Info("relive player id: {0}, frameId:{1} hpPercent:{2} currHP:{3}", entity.ActorID, Context.battle.m_currFrameId, hpPercent, data.HP);
        entity.BuffMgr?.AddBuff(ParamConfigMgr.Instance.GetIntParam(FuncIdDef.UnDeadBuffId), entity);
        entity.SkillCaster?.PlaySkill((uint)ParamConfigMgr.Instance.GetIntParam(FuncIdDef.ActorRelivePlaySkillID), checkCd: false);
        SendVisualEvent(EntityVisualEvent.LEVEL_PLAYER_ENTITY_RELIVE, entity);
    }

    protected virtual bool OnInit() => true;

    protected virtual bool OnStart() => true;

    protected virtual void OnGameStart()
    {
    }

    protected virtual void OnUpdate()
    {
    }

    protected virtual void OnAfterBattleEnd() => SendEndEvent();

    protected void SendEndEvent() =>
        SendVisualEvent(EntityVisualEvent.LEVEL_END, new BattleEndReasonParam { m_endReason = Context.battle.BattleEndReason });

    protected virtual void OnDestroy()
    {
    }
}
