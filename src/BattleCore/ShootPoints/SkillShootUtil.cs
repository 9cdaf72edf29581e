namespace BattleCore;

/// <summary>Finds the actors in an area, and decides which hits trigger a skill.</summary>
public sealed class SkillShootUtil(BattleContext context)
{
    public BattleContext Context { get; } = context;

    /// <summary>Fills <paramref name="listResult"/> with the actors in the area.</summary>
    /// <param name="gainVal">Fraction by which the shape is enlarged.</param>
    public void CheckShootPointTarget(
        TSVector center, in TSVector forward, SkillShootTestParam param, ActorEntitySideFilter side, List<ActorEntity> listResult, FP gainVal)
    {
        var ahead = param.m_centerParam.m_distance;
        if (FP.Abs(ahead) > FP.EN2)
            center += TSVecterNormalizeUtil.TSVectorNormalized(forward) * ahead;

        var physics = Context.actorMgr.Physics;
        var scale = FP.One + gainVal;
        switch (param.m_type)
        {
            case SkillShootTestType.SHOOTTEST_RADIUS:
                physics.SphereOverlapActor(center, param.m_range.m_radiusOut * scale, listResult, side, isMoveType: false);
                break;
            case SkillShootTestType.SHOOTTEST_RANGE:
                physics.RangeOverlapActor(center, param.m_range.m_radiusOut * scale, forward, param.m_range.m_angle, listResult, side, isMoveType: false);
                break;
            case SkillShootTestType.SHOOTTEST_RECT or SkillShootTestType.SHOOTTEST_DYNAMIC_RAY:
                physics.BoxOverlapActor(center, param.m_rect.m_width * scale, param.m_rect.m_length * scale, forward, listResult, side, isMoveType: false);
                break;
        }
    }

    public bool CanTriggerTarget(SkillRepeatTriggleParam triggleParam, in SkillShootTargetData targetData) =>
        (!targetData.m_isMiss || triggleParam.m_isMissTriggle) && (!targetData.m_isDead || triggleParam.m_isDeadTriggle);

    /// <summary>
    /// Whether a kill triggers the element. Some elements require that the victim was in a certain state. One that is already destroyed always triggers them.
    /// </summary>
    public bool CanTriggerKillTarget(SkillRepeatTriggleParam triggleParam, ActorEntity? target) =>
        triggleParam.m_buffStateIdTrigger == 0
        || !ActorEntityHelper.Exists(target)
        || target.CheckSetBuffStateId((BuffStateID)triggleParam.m_buffStateIdTrigger);
}
