/*
 * Creates a line effect when the element starts, keeps its id, and destroys it by that id when the
 * element stops. If the element follows the caster's facing, a loop timer writes a new rotation to
 * the effect between those two points. The base class calls OnStop only after OnStart, so the id
 * has been assigned by then.
 */
using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Line effect that starts at the caster and can turn with him.</summary>
public sealed class SkillLineEffectHandleVisual(uint handleId, SkillPlayDataVisual play, SkillElemLineEffect elem) : SkillHandleVisual(handleId, play)
{
    /// <summary>Seconds of real time between two updates of the direction.</summary>
    private const float c_fixedTime = 0.05f;

    private ulong m_lineEffectId;
    private GameTimer? m_gameTimer;

    protected override void OnStart()
    {
        var info = elem.m_effectInfo;
        var place = new EffectPos();
        place.Init(CasterActor, elem.m_dummyParam.ToVisual());
        var scale = info.GetScale();
        m_lineEffectId = EffectSys.Instance.CreateLineRenderEffect(
            info.m_prefabPath, place, GetRotation(), scale.X, scale.Y, scale.Z, info.m_lifeTime.AsFloat(), info.m_delayDestroyTime.AsFloat(), syncRot: true,
            elem.m_checkRaycast ? ActorLayer.GetSceneColliderLayerMask(elem.m_raycastMask) : 0, elem.m_maxCheckReflectCount,
            elem.m_maxDistance.AsFloat(), info.m_sortlayer, new(EffectNumLimitType.SkillEffect));
        // Without this flag the rotation is computed just once, at creation.
        if (elem.m_isFollowForward)
            GameTimerMgr.Instance.CreateUnscaleLoopTimer(ref m_gameTimer, "SkillEffectStartFollowForward", c_fixedTime, FollowForward);
    }

    protected override void OnStop()
    {
        EffectSys.Instance.DestroyEffect(m_lineEffectId);
        // The loop timer doesn't end with the effect, so it has to be stopped here too.
        GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);
    }

    /// <summary>
    /// The object is looked up on each tick instead of being kept; if none is found, the tick does
    /// nothing.
    /// </summary>
    private void FollowForward() => EffectSys.Instance.GetEffectObject(m_lineEffectId)?.m_followLocalRot = GetRotation();

    /// <summary>
    /// Turns the caster's facing by a fixed angle about the vertical axis: a level facing of 90
    /// degrees with m_rotateDegree 30 gives 120.
    /// </summary>
    private Quaternion GetRotation() =>
        Angles.FromEuler(new(0, elem.m_rotateDegree.AsFloat(), 0)) * Angles.LookRotation(EffectUtil.GetFacing(CasterActor));
}
