/*
 * Moves the actors that a skill hits over several frames, away from the caster or towards it.
 * OnShootTarget adds one MoveData for each living target and starts a frame timer. UpdateMoves
 * then advances the entries, and EndMove takes out those that are over and returns them to the
 * pool. The timer stops once the list is empty, and OnDestroy ends the moves that are still
 * running.
 */
namespace BattleCore;

/// <summary>Pushes hit actors away from the caster or pulls them closer.</summary>
public sealed class SkillRepeatTranslateHandle(SkillElemTranslate elemData) : SkillTemplateRepeatHandle<SkillElemTranslate>(elemData)
{
    private readonly SkillTranslateParam m_param = elemData.m_transParam;
    /// <summary>
    /// A configured distance of zero or less becomes 1.
    /// </summary>
    private readonly FP m_maxDis = elemData.m_transParam.m_maxDis > FP.Zero ? elemData.m_transParam.m_maxDis : FP.One;
    private readonly List<MoveData> m_moveDatas = [];
    private FTimer? m_transTimer;

    public override void OnShootTarget(ActorEntity caster, SkillTriggleShootData shootData)
    {
        if (m_param.m_actorType != SkillMoveActorType.SKILL_MOVE_TARGET)
            return;

        foreach (var target in shootData.m_listTarget)
        {
            // An actor that is already being moved keeps its move: a second hit neither restarts
            // nor extends it.
            if (!ActorEntityHelper.IsDied(target.m_target) && !m_moveDatas.Exists(data => data.Target!.ActorID == target.m_target.ActorID))
                m_moveDatas.Add(CreateMove(caster, target.m_target));
        }

        if (m_moveDatas.Count > 0 && FTimer.IsNull(m_transTimer))
            Context.timerMgr.CreateLoopFrameTimer(ref m_transTimer, "TranslateAway", UpdateMoves);
    }

    public override void OnDestroy()
    {
        for (var i = m_moveDatas.Count - 1; i >= 0; i--)
            EndMove(i);

        Context.timerMgr.DestroyTimer(ref m_transTimer);
    }

    private MoveData CreateMove(ActorEntity caster, ActorEntity target)
    {
        // The direction is fixed at the moment of the hit and doesn't follow the caster later.
        var away = TSVecterNormalizeUtil.TSVectorNormalized(MoveUtil.Flat(target.Position - caster.Position));
        var data = Context.pools.Alloc<MoveData>();
        data.Target = target;
        data.CurSpeed = m_param.m_initSpeed;
        data.Dir = m_param.m_destType == SkillMoveDestType.SKILL_MOVE_TO_CASTER ? TSVector.zero - away : away;
        return data;
    }

    private void UpdateMoves()
    {
        // Runs backwards because EndMove removes the entry at i, which shifts those behind it.
        for (var i = m_moveDatas.Count - 1; i >= 0; i--)
        {
            if (!UpdateMove(m_moveDatas[i]))
                EndMove(i);
        }

        if (m_moveDatas.Count == 0)
            Context.timerMgr.DestroyTimer(ref m_transTimer);
    }

    /// <summary>Moves an actor by one step. False when its move is over.</summary>
    private bool UpdateMove(MoveData data)
    {
        if (ActorEntityHelper.IsDied(data.Target) || data.Target.MoveCmpt is not { } moveCmpt)
            return false;

        // The last step is cut to the distance left: with a limit of 1 and 0.9 covered, a step of
        // 0.3 becomes 0.1.
        var step = TSMath.Min(data.CurSpeed * Context.deltaTime, m_maxDis - data.SumDis);
        if (!moveCmpt.StartTranslateDir(data.Dir, step, m_param.m_colliderStopWithActor, colliderWallReflect: false))
            return false;

        data.SumDis += step;
        // With a negative acceleration the move also ends when the speed falls to zero.
        data.CurSpeed += m_param.m_accelSpeed * Context.deltaTime;
        return data.CurSpeed > FP.Zero && data.SumDis < m_maxDis;
    }

    private void EndMove(int index)
    {
        var data = m_moveDatas[index];
        m_moveDatas.RemoveAt(index);
        if (!ActorEntityHelper.IsDied(data.Target))
            data.Target.MoveCmpt?.MoveToGround();

        Context.pools.Free(data);
    }

    /// <summary>An actor that is being moved.</summary>
    private sealed class MoveData : FMemPoolObject
    {
        public ActorEntity? Target;
        public FP CurSpeed;
        public TSVector Dir;
        public FP SumDis;

        /// <summary>
        /// A reused object still holds the distance of its previous move; CreateMove sets the other
        /// fields.
        /// </summary>
        public void InitFromPool() => SumDis = FP.Zero;

        public void Destroy() => Target = null;
    }
}
