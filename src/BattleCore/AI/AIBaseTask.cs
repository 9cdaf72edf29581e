namespace BattleCore;

/// <summary>
/// A node of an actor's AI tree. Its parent enters it and updates it while it runs; most tasks end by themselves. A task can be entered again
/// and keeps its fields until then.
/// </summary>
public abstract class AIBaseTask
{
    protected List<AIBaseTask> m_taskList { get; } = [];

    protected ActorEntity m_owner { get; private set; } = null!;

    protected BattleContext Context => m_owner.Context;

    protected AITaskConfig m_cfg { get; private set; } = null!;

    public bool IsRunning { get; private set; }

    /// <summary>Creates the task of a table row with all its children. Null for an unknown type.</summary>
    public static AIBaseTask? CreateAIProcesser(AITaskConfig cfg, ActorEntity ownActor)
    {
        var task = Create((AITaskType)cfg.Type);
        task?.Init(cfg, ownActor);
        return task;
    }

    public void Enter()
    {
        IsRunning = true;
        OnEnter();
    }

    /// <summary>Does nothing while the actor is stunned.</summary>
    public void Update()
    {
        if (m_owner.BuffMgr?.IsBuffStateSet(BuffStateID.BUFF_STATE_STUN) != true)
            OnUpdate();
    }

    protected virtual void OnInit()
    {
    }

    protected virtual void OnEnter()
    {
    }

    protected virtual void OnUpdate()
    {
    }

    protected void End() => IsRunning = false;

    protected FP Param(int index) => m_cfg.Param[index];

    private static AIBaseTask? Create(AITaskType type) => type switch
    {
        AITaskType.MoveToPosType => new AIMoveTask(),
        AITaskType.AttackType => new AIAttackTask(),
        AITaskType.WaitType => new AIWaitTask(),
        AITaskType.MoveFollowType => new AIMoveFollowTask(),
        AITaskType.AttackSelectPos => new AIAttackSelectPosTask(),
        AITaskType.AttackLockDir => new AIAttackAttackLockDir(),
        AITaskType.PetAttackTask => new AIPetAttackTask(),
        AITaskType.PetFollowTask => new AIPetFollowTask(),
        AITaskType.MoveByDir => new AIMoveByDirTask(),
        AITaskType.MoveReoundDir => new AIMoveReboundDirTask(),
        AITaskType.PlayerAttackTask or AITaskType.PlayerNoTargetAttackTask => new AIPlayerAttackTask(),
        AITaskType.SelectTargetTask => new AISelectTargetTask(),
        AITaskType.ShadowPlayerTask => new AIShadowPlayerTask(),
        AITaskType.MoveFixDirDistance => new AIMoveFixDirDistanceTask(),
        AITaskType.CheckBattleIsEnd => new AICheckBattleIsEnd(),
        AITaskType.ChargeToPlayerAI => new AIChargeToPlayerAITask(),
        AITaskType.BasedPlayerDistance => new AIBasedPlayerDistanceTask(),
        AITaskType.PlaySkillByDistance => new AIPlaySkillByDistanceTask(),
        AITaskType.MoveByAreaPath => new AIMoveByAreaPath(),
        AITaskType.MenKeFollowTask => new AIMenKeFollowTask(),
        AITaskType.MoveRangeDriveToEscortPoint => new AIEscortCarDriveMove(),
        AITaskType.SequeneceType => new AISequeneceTask(),
        AITaskType.RandomSelectType => new AIRandomSelectTask(),
        _ => null,
    };

    /// <summary>Creates the children. The first id that is 0 or missing ends the list; unknown types are left out.</summary>
    private void Init(AITaskConfig cfg, ActorEntity ownActor)
    {
        m_cfg = cfg;
        m_owner = ownActor;
        foreach (var id in cfg.SubAIList)
        {
            if (id == 0 || MonsterCfgMgr.Instance.GetAITaskConfig(id) is not { } child)
                break;

            if (CreateAIProcesser(child, ownActor) is { } task)
                m_taskList.Add(task);
        }

        OnInit();
    }
}
