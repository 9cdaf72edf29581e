using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>
/// Interpolates the position of scene objects between the fixed steps of a simulation entity. Height is ignored, as all entities stand on the ground.
/// </summary>
public class EntityTransformBinder : IEntityTransformBinder
{
    private const float c_noSmoothing = 0.0001f;

    /// <summary>Differs from every direction on the ground, so that the first real one counts as a change.</summary>
    private static readonly Quaternion s_noRotation = Angles.LookRotation(Vector3.UnitY);

    private readonly List<Transform> m_listTrans = [];
    private EntityTransform? m_entityTrans;
    private Vector3? m_entityCachePos;
    private float m_smoothDurTime, m_smoothPosSpeed, m_mirrorValue_X;
    private Vector3 m_pos;
    private Quaternion m_rot = s_noRotation;
    private Action<Vector3>? m_chgPosCallBack;
    private Action<Quaternion>? m_chgRotCallBack;

    public EntityTransformBinder() => PoolNode = new(this);

    public LinkedListNode<IEntityTransformBinder> PoolNode { get; }

    protected bool m_ignoreScale { get; private set; }

    protected bool m_ignoreRot { get; private set; }

    /// <param name="smoothDurTime">Seconds of interpolation; 0 for none.</param>
    public void Create(EntityTransform entityTrans, float smoothDurTime, bool ignoreScale = false, bool ignoreRot = false)
    {
        m_entityTrans = entityTrans;
        m_smoothDurTime = smoothDurTime;
        m_ignoreScale = ignoreScale;
        m_ignoreRot = ignoreRot;
        m_mirrorValue_X = 1;
        m_entityCachePos = null;
        m_rot = s_noRotation;
    }

    /// <summary>Sets the callback for a new position of the view.</summary>
    public void SetPosChgCallBack(Action<Vector3>? callBack) => m_chgPosCallBack = callBack;

    public void SetRotChgCallBack(Action<Quaternion>? callBack) => m_chgRotCallBack = callBack;

    /// <summary>Horizontal scale during interpolation; -1 mirrors the object.</summary>
    public void SetMirrorValue_X(float value) => m_mirrorValue_X = value;

    public void AddTrans(Transform? trans)
    {
        if (trans == null)
            return;

        m_listTrans.Add(trans);
        if (m_entityTrans is not null)
            SetTransformPos(isInit: true, EntityPos, EntityScale);
    }

    public void RmvTrans(Transform? trans) => m_listTrans.Remove(trans!);

    /// <summary>Follows the entity when it reports a new position.</summary>
    public void OnEntityEvent(EntityVisualEvent eventId)
    {
        if (eventId == EntityVisualEvent.BASE_TRANSFROM_INIT_POS)
            SyncInit();
        else if (eventId == EntityVisualEvent.BASE_TRANSFROM_CHANGE)
            Sync();
    }

    /// <summary>Moves to the entity's position at once.</summary>
    public void SyncInit()
    {
        if (m_listTrans.Count == 0 || m_entityTrans is null)
            return;

        m_entityCachePos = null;
        SetTransformPos(isInit: true, EntityPos, EntityScale);
        EntityTransformBinderPool.RmvBinder(this);
    }

    /// <summary>Starts the interpolation to the entity's position.</summary>
    /// <param name="needCachePos">Keeps the current position as the target, even if the entity moves on.</param>
    public void Sync(bool needCachePos = false)
    {
        if (m_listTrans.Count == 0 || m_entityTrans is null)
            return;

        m_entityCachePos = null;
        if (needCachePos)
            m_entityCachePos = EntityPos;

        if (m_smoothDurTime <= c_noSmoothing || IsSyncMode)
        {
            SetTransformPos(isInit: false, EntityPos, EntityScale);
            return;
        }

        m_smoothPosSpeed = Vector3.Distance(m_pos, EntityPos) / m_smoothDurTime;
        EntityTransformBinderPool.AddBinder(this);
    }

    /// <summary>Moves the transforms towards the entity. False when they have arrived.</summary>
    public bool UpdateTransformPos()
    {
        if (m_listTrans.Count == 0 || m_entityTrans is null)
            return false;

        var step = m_smoothPosSpeed * GameTime.deltaTime;
        var target = EntityPos;
        var delta = target - m_pos;
        var goesOn = delta.LengthSquared() > step * step && !IsSyncMode;
        var pos = goesOn ? m_pos + Vector3.Normalize(delta) * step : target;
        SetTransformPos(isInit: false, pos, EntityScale * new Vector3(m_mirrorValue_X, 1, 1));
        return goesOn;
    }

    public void Destroy()
    {
        EntityTransformBinderPool.RmvBinder(this);
        m_listTrans.Clear();
        m_entityTrans = null;
        m_entityCachePos = null;
        m_chgPosCallBack = null;
        m_chgRotCallBack = null;
        m_pos = Vector3.Zero;
    }

    protected virtual void DoSetTransformPos(Transform trans, Vector3 pos, Quaternion rot, Vector3 scale, bool isInit)
    {
        trans.Position = pos;
        if (!m_ignoreRot)
            trans.LocalRotation = rot;

        if (!m_ignoreScale)
            trans.LocalScale = scale;
    }

    private static bool IsSyncMode => EntityTransformBinderPool.DebugEntityTransform == DebugEntityTransformMode.Sync;

    private Vector3 EntityPos => m_entityCachePos ?? BattleCoreUtil.TsToVec(m_entityTrans!.position) with { Y = 0 };

    private Vector3 EntityScale => BattleCoreUtil.TsToVec(m_entityTrans!.Scale);

    private void SetTransformPos(bool isInit, Vector3 pos, Vector3 scale)
    {
        var rot = Angles.LookRotation(BattleCoreUtil.TsToVec(m_entityTrans!.forward));
        foreach (var trans in m_listTrans)
        {
            if (trans != null)
                DoSetTransformPos(trans, pos, rot, scale, isInit);
        }

        if (m_pos != pos)
        {
            m_pos = pos;
            m_chgPosCallBack?.Invoke(pos);
        }

        if (m_ignoreRot || (m_rot == rot && !isInit))
            return;

        m_rot = rot;
        m_chgRotCallBack?.Invoke(rot);
    }
}

/// <summary>Applies position and scale but no rotation: actors are flat and get mirrored instead.</summary>
public sealed class ActorEntityTransformBinder : EntityTransformBinder
{
    protected override void DoSetTransformPos(Transform trans, Vector3 pos, Quaternion rot, Vector3 scale, bool isInit)
    {
        trans.Position = pos;
        if (!m_ignoreScale)
            trans.LocalScale = scale;
    }
}
