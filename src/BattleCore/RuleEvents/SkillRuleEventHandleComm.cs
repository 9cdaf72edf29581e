namespace BattleCore;

/// <summary>Raises a rule's events for the caster's triggered skills.</summary>
public sealed class SkillRuleEventHandleComm
{
    private readonly List<ActorEntity> m_candidates = [];
    private uint m_skillId;
    private FP m_lastTriggerTime;

    // Set by Init.
    public BattleContext Context { get; private set; } = null!;

    public void Init(BattleContext context, uint skillId)
    {
        Context = context;
        m_skillId = skillId;
        m_lastTriggerTime = FP.Zero;
    }

    /// <summary>Raises the rule's event. Returns whether the skill's global cooldown starts.</summary>
    /// <param name="playData">The cast; null for an event outside of one.</param>
    public bool Trigger(ActorEntity? caster, SkillPlayData? playData, SkillElemRuleEvent elemData)
    {
        if (!ActorEntityHelper.Exists(caster) || caster.SkillCaster?.RepeatTriggerMgr is not { } repeatMgr)
            return false;

        switch (elemData.m_eventType)
        {
            case SkillRuleEventType.RuleLockTargetHitEvent:
                TriggerHitLockTarget(repeatMgr, playData, elemData.m_triggerShootEvent);
                return true;
            case SkillRuleEventType.RuleHitGroundEvnet:
                TriggerHitGroundEvent(repeatMgr, playData, elemData.m_triggerHitScene);
                return true;
            case SkillRuleEventType.RuleSelectRandomEnemy:
                return TriggerSelectEnemy(repeatMgr, elemData.m_selectRandomEnemy);
            case SkillRuleEventType.RuleSelfTrigger:
                TriggerSelfEvent(repeatMgr, elemData.m_selfTriggerEvent);
                return true;
            default:
                return false;
        }
    }

    private void TriggerHitLockTarget(SkillRepeatMgr repeatMgr, SkillPlayData? playData, SkillRuleEventTriggerShoot param)
    {
        var target = playData?.m_targetActor;
        if (!ActorEntityHelper.IsDied(target))
            repeatMgr.TriggerShootEvent(m_skillId, new SkillTriggleShootData(target, param.m_shootId, target.Position - repeatMgr.m_ownActor.Position, null));
    }

    private void TriggerHitGroundEvent(SkillRepeatMgr repeatMgr, SkillPlayData? playData, SkillRuleEventTriggerHitScene param)
    {
        if (!TryGetPoint(repeatMgr.m_ownActor, playData, param, out var point))
            return;

        point.y = MoveUtil.GroundHeight;
        if (param.m_range <= FP.Zero)
        {
            repeatMgr.TriggerHitSceneEvent(m_skillId, param.m_shootId, point);
            return;
        }

        // Choose each point immediately before its event, because the event's effects also use random numbers.
        for (var i = 0; i < param.m_triggerCount; i++)
            repeatMgr.TriggerHitSceneEvent(m_skillId, param.m_shootId, GetRandomPointNear(point, param.m_range));
    }

    private static bool TryGetPoint(ActorEntity caster, SkillPlayData? playData, SkillRuleEventTriggerHitScene param, out TSVector point)
    {
        point = default;
        if (param.m_type == SkillElemRulePositionType.FromLockTargetPos)
            return playData?.TryGetFireTargetPos(out point) == true;

        if (param.m_type != SkillElemRulePositionType.FromCaster)
            return false;

        point = caster.transform.TransformPoint(param.m_posOffset);
        return true;
    }

    /// <summary>Returns a random point nearby, without a wall in between.</summary>
    private TSVector GetRandomPointNear(in TSVector point, FP range)
    {
        var offset = Context.random.RandomInsideCircle(range);
        var displacement = new TSVector(offset.x, FP.Zero, offset.y);
        var distance = displacement.magnitude;
        if (distance < FP.EN3)
            return point + displacement;

        var dir = displacement / distance;
        return Context.world.Raycast(point, dir, distance, ActorEntityLayer.GetAllSceneColliderLayerMask(), out var hit)
            ? point + dir * hit.distance
            : point + displacement;
    }

    /// <summary>Triggers the skill on random enemies. Returns whether that counts as an effect.</summary>
    private bool TriggerSelectEnemy(SkillRepeatMgr repeatMgr, SkillRuleEventSelectRandomEnemy param)
    {
        var caster = repeatMgr.m_ownActor;
        if (caster.IsDied)
            return false;

        // A search within a distance that finds nobody counts as an effect, too: it starts the global cooldown. Other searches don't.
        if (!FindCandidates(caster, param))
            return true;

        if (param.m_randomRate < FP.One)
            RemoveAtRandom(param.m_randomRate);

        if (m_candidates.Count == 0)
            return false;

        // Use a new object for each event, because its receivers can call this method again.
        var shootData = new SkillTriggleShootData();
        shootData.Set(m_candidates, param.m_shootId, caster.Position, null);
        repeatMgr.TriggerShootEvent(m_skillId, shootData);
        return true;
    }

    /// <summary>Searches the enemies. False when there is none within the distance; always true for an unlimited search and in the skill editor.</summary>
    private bool FindCandidates(ActorEntity caster, SkillRuleEventSelectRandomEnemy param)
    {
        m_candidates.Clear();
        var enemies = ActorEntityHelper.GetEnemySide(caster);
        if (param.m_selectRangeType == SkillElemRuleSelectRangeType.SrceenRange)
            return Context.actorMgr.FindNearActorByScreen(caster, enemies, param.m_shootCnt, m_candidates);

        var distance = param.m_distance;
        if (distance != ActorEntityMgr.AnyDistance)
            distance *= FP.One + caster.ActorData.AttrData.SelectTargetRangeIncrease;

        Context.actorMgr.FindNearActor(caster.Position, enemies, distance, param.m_shootCnt, ignoreActor: null, forSkillTarget: true, m_candidates);
        return m_candidates.Count > 0 || distance == ActorEntityMgr.AnyDistance || Context.IsSkillEditor;
    }

    private void RemoveAtRandom(FP rate)
    {
        for (var i = 0; i < m_candidates.Count;)
        {
            if (Context.random.Next(FP.Zero, FP.One) > rate)
                m_candidates.RemoveAt(i);
            else
                i++;
        }
    }

    private void TriggerSelfEvent(SkillRepeatMgr repeatMgr, SkillRuleEventSelfTrigger param)
    {
        if (param.m_randomRate < FP.One && Context.random.Next01() > param.m_randomRate)
            return;

        if (param.m_coolTime > FP.EN3 && m_lastTriggerTime + param.m_coolTime > Context.time)
            return;

        m_lastTriggerTime = Context.time;
        repeatMgr.TriggerSelfEvent(m_skillId, param.m_triggerSelfId);
    }
}
