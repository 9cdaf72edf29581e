/*
 * Creates two rings around the escorted car and a guide line, then adjusts them on each loop
 * update from the car's runtime info. Awake keeps the config and the effect ids, Update hands the
 * car's info to UpdateRings and UpdateLine, and OnDestroy gives the ids back to the effect system.
 * Both update steps look up the scene objects by id each time and skip their work while one is
 * missing.
 */
using System.Numerics;
using BattleCore;
using Engine;
using BountyEscortCarConfig = ResDef.BountyEscortCarConfig;

namespace Q9Game;

/// <summary>
/// Effects of the escorted car: a ring for the range in which players drive it, which differs while it is empty, and a line to the car's next target.
/// </summary>
public sealed class EscortCarEffectCmpt : ActorCmpt
{
    private readonly EffectPos m_rangePos = new();
    private BountyEscortCarConfig? m_escortCarConfig;
    private ulong m_EffectRangeInId, m_EffectRangeOutId, m_EffectLineId;

    private EscortCarEntity? Car => m_actor.BindEntity as EscortCarEntity;

    protected override void Awake()
    {
        // Without a car or its battle logic the lookup uses level 0. If it finds no config, no
        // effect is created and no loop update is requested.
        m_escortCarConfig = BountyConfigMgr.Instance.GetEscortCarConfigByLevelID(Car?.Context.logic?.LevelID ?? 0);
        if (m_escortCarConfig is not { } config)
            return;

        var offset = new Vector3(config.DriveRangeEffectOffsetX, 0, config.DriveRangeEffectOffsetY);
        // Must come before CreateRing, which passes m_rangePos to the effect as the position to
        // follow.
        m_rangePos.Init(m_actor, new EffectVisualDummyParam(DummyPoint.DM_ACTOR_S_ROOT, offset));
        m_EffectRangeInId = CreateRing(config.DriveRangeInEffectPath);
        // The second ring is tried only if the first exists, since UpdateRings needs both to
        // switch between them.
        if (m_EffectRangeInId != 0)
            m_EffectRangeOutId = CreateRing(config.DriveRangeOutEffectPath);

        m_EffectLineId = EffectSys.Instance.CreateCommonEffect(
            (uint)config.DriveGuideLine, m_actor.Position, Vector3.UnitZ, SkillEffectSortlayer.SORTLAYER_ACTOR_BACK);
        RequestLoopUpdate();
    }

    protected override void Update()
    {
        if (Car is not { } car || car.GetEscortCarRuntimeInfo() is not { } info)
            return;

        UpdateRings(car, info);
        UpdateLine(info);
    }

    protected override void OnDestroy()
    {
        // The effects go first, because the rings follow m_rangePos, which is cleared after them.
        foreach (var id in (ReadOnlySpan<ulong>)[m_EffectRangeInId, m_EffectRangeOutId, m_EffectLineId])
            EffectSys.Instance.DestroyEffect(id);

        m_rangePos.Clear();
    }

    private static SceneObject? GetEffectGo(ulong id) => EffectSys.Instance.GetEffectObject(id)?.m_effectGo.OrNull();

    /// <summary>Whether the car is stopped at a numbered point, which has a ring of its own.</summary>
    private static bool IsWaiting(EscortCarEntity car, EscortCarRuntimeInfo info) =>
        info.m_state == EscortPointState.OCCUPY_RUNNING
        && car.Context.logic?.GetTotleEscortPointInfo()?.Exists(point => point.m_Index == info.m_curTargetIndex && point.m_diaplayIndex != 0) == true;

    /// <summary>
    /// Returns 0 if the effect has no config. The size passed is twice the drive range, so a range
    /// of 3 gives 6. Awake must have set m_escortCarConfig before.
    /// </summary>
    private ulong CreateRing(int effectId) => CommonEffectConfigMgr.Instance.GetCommonEffectConfig((uint)effectId) is { } effect
        ? EffectSys.Instance.CreateFollowingEffect(
            effect.EffectPath, m_rangePos, Vector3.UnitZ, 2 * m_escortCarConfig!.DriveRange, effect.DurTime, effect.DelayDestroyTime, syncRot: false,
            SkillEffectSortlayer.SORTLAYER_ACTOR_BACK, default)
        : 0;

    private void UpdateRings(EscortCarEntity car, EscortCarRuntimeInfo info)
    {
        if (GetEffectGo(m_EffectRangeInId) is not { } inRange || GetEffectGo(m_EffectRangeOutId) is not { } outOfRange)
            return;

        var isWaiting = IsWaiting(car, info);
        var isDriven = car.CheckEscortCarMove();
        // At most one ring is active: both are hidden while the car waits, otherwise its movement
        // check picks one.
        inRange.SetActive(!isWaiting && isDriven);
        outOfRange.SetActive(!isWaiting && !isDriven);
    }

    private void UpdateLine(EscortCarRuntimeInfo info)
    {
        if (m_escortCarConfig is not { } config || GetEffectGo(m_EffectLineId)?.GetInChildren<ILineRenderController>(true) is not { } line)
            return;

        // The target is a point on the ground, so its Y becomes the world's Z at height 0. A
        // target of (4, 7) with end offsets 1 and 0.5 ends the line at (5, 0, 7.5).
        var target = BattleCoreUtil.TsToVec2(info.m_targetPosition);
        line.SetPosition(
            m_actor.Position + new Vector3(config.DriveLineEffectStartOffsetX, 0, config.DriveLineEffectStartOffsetY),
            new Vector3(target.X + config.DriveLineEffectEndOffsetX, 0, target.Y + config.DriveLineEffectEndOffsetY));
    }
}
