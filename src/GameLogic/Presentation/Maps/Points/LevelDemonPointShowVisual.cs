/*
 * Draws a red ring that fills while a demon's point is being captured, and swaps the occupying
 * effect for a success effect once it is taken. The base class calls Update on a timer; it polls
 * the entity's state and leads either to the ring or to ShowSuccess.
 */
using System.Numerics;
using BattleCore;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Shows the progress of capturing one of the demon's points.</summary>
public sealed class LevelDemonPointShowVisual : LevelItemInfoShowVisual
{
    private readonly DemonPointEntity m_demonPointEntity;
    private readonly JiangHuDemonConfig? m_config;
    private ulong m_OccupySuccessEffectId, m_OccupyingEffectId;
    private bool m_hasSucess;

    public LevelDemonPointShowVisual(DemonPointEntity entity, Transform fatherRoot)
        : base(fatherRoot)
    {
        m_demonPointEntity = entity;
        m_config = BountyConfigMgr.Instance.GetJiangHuDemonConfigByLevelID(entity.Context.logic?.LevelID ?? 0);
        if (m_config is null)
            return;

        m_occupyCircleProgress.OnInit(m_config.CheckPointRangeEffect, RingPos);
        m_OccupyingEffectId = EffectSys.Instance.CreateCommonEffect(
            (uint)m_config.OccupyingEffect, fatherRoot.Position, Vector3.UnitZ, SkillEffectSortlayer.SORTLAYER_ACTOR_BACK);
    }

    /// <summary>
    /// Needs m_config: callers must have checked it for null first.
    /// </summary>
    private Vector3 RingPos => m_fatherRoot.Position + new Vector3(m_config!.CheckPointRangeEffectOffsetX, 0, m_config.CheckPointRangeEffectOffsetY);

    public override void Destroy()
    {
        base.Destroy();
        EffectSys.Instance.DestroyEffect(m_OccupyingEffectId);
        EffectSys.Instance.DestroyEffect(m_OccupySuccessEffectId);
    }

    protected override void Update()
    {
        var info = m_demonPointEntity.GetOccupyRuntimeInfo();
        if (info.m_state == OccupyState.OCCUPYSUCCESS)
        {
            ShowSuccess();
            return;
        }

        // A time of 3 out of 12 gives 0.25; a total of 0 gives 0 instead of a division by zero.
        // The ring's scale is a diameter, so a range of 1.5 becomes 3.
        var progress = info.m_occupyTotleTime > 0 ? Math.Clamp((info.m_occupyTime / info.m_occupyTotleTime).AsFloat(), 0, 1) : 0;
        m_occupyCircleProgress.OnSetProgress(OccupyCircleState.CIRCLE_RED, progress, 2 * m_demonPointEntity.GetArriveRange().AsFloat());
    }

    private void ShowSuccess()
    {
        // Hidden on every tick, before the flag is checked, because the call has no effect until
        // the ring is loaded, which may be after the capture.
        m_occupyCircleProgress.OnSetProgress(OccupyCircleState.CIRCLE_Hide, 0, 1);
        if (m_hasSucess)
            return;

        // Update keeps coming here after success; without this flag, each tick would create
        // another effect.
        m_hasSucess = true;
        EffectSys.Instance.DestroyEffect(m_OccupyingEffectId);
        if (m_config is not { OccupyEffect: > 0 } config)
            return;

        m_OccupySuccessEffectId = EffectSys.Instance.CreateCommonEffect(
            (uint)config.OccupyEffect, RingPos, Vector3.UnitZ, SkillEffectSortlayer.SORTLAYER_ACTOR);
    }
}
