/*
 * Keeps a place and a target for both ends of a line and writes the places to the added
 * controllers. Create sets the targets from an entity or from two positions and jumps to them.
 * Sync and SetTargetDestPos set new targets and start an interpolation, which registers the binder
 * in EntityTransformBinderPool. UpdateTransformPos then moves both ends by one frame's share, and
 * Destroy takes the binder out of the pool and drops its lines and entity.
 */
using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Interpolates the ends of lines, either between given positions or from an entity's source to the entity.</summary>
public sealed class LineRenderTransformBinder : IEntityTransformBinder
{
    /// <summary>
    /// Durations up to this count as none, which also keeps End.Start from dividing by zero.
    /// </summary>
    private const float c_noSmoothing = 0.0001f;

    private readonly List<ILineRenderController> m_listTrans = [];
    private EntityTransform? m_entityTrans;
    private float m_smoothDurTime;
    /// <summary>
    /// End is a mutable struct, so these fields must not become readonly: Start and Move would then
    /// change a copy.
    /// </summary>
    private End m_source, m_dest;

    public LineRenderTransformBinder() => PoolNode = new(this);

    public LinkedListNode<IEntityTransformBinder> PoolNode { get; }

    /// <param name="smootDurTime">Seconds of interpolation; 0 for none.</param>
    public void Create(EntityTransform entityTrans, float smootDurTime)
    {
        m_entityTrans = entityTrans;
        m_smoothDurTime = smootDurTime;
        FollowEntity();
        MoveToTargets();
    }

    /// <param name="smootDurTime">Seconds of interpolation; 0 for none.</param>
    public void Create(Vector3 sourcePos, Vector3 destPos, float smootDurTime)
    {
        // Without an entity, FollowEntity leaves the targets alone, so the given positions stay.
        m_entityTrans = null;
        m_smoothDurTime = smootDurTime;
        m_source.Target = sourcePos;
        m_dest.Target = destPos;
        MoveToTargets();
    }

    public void AddTrans(SceneObject go)
    {
        if (go.GetInChildren<ILineRenderController>(true) is not { } line)
            return;

        m_listTrans.Add(line);
        line.SetPosition(m_source.Place, m_dest.Place);
    }

    /// <summary>
    /// Lasts only for fixed positions; with an entity, the next FollowEntity overwrites the target.
    /// </summary>
    public void SetTargetDestPos(Vector3 targetDestPos)
    {
        m_dest.Target = targetDestPos;
        StartInterpolation();
    }

    public void SyncInit()
    {
        FollowEntity();
        MoveToTargets();
    }

    public void Sync()
    {
        FollowEntity();
        StartInterpolation();
    }

    /// <summary>Moves the ends of the line. False when both have arrived.</summary>
    public bool UpdateTransformPos()
    {
        if (m_listTrans.Count == 0)
            return false;

        // Reads the entity again on each update, so the ends head for its present position, still
        // at the speed set by the last Start.
        FollowEntity();
        m_source.Move(GameTime.deltaTime);
        m_dest.Move(GameTime.deltaTime);
        Show();
        return !m_source.HasArrived || !m_dest.HasArrived;
    }

    public void Destroy()
    {
        EntityTransformBinderPool.RmvBinder(this);
        m_listTrans.Clear();
        m_entityTrans = null;
    }

    private void FollowEntity()
    {
        if (m_entityTrans is not { } entity)
            return;

        m_source.Target = BattleCoreUtil.TsToVec(entity.SourcePosition);
        m_dest.Target = BattleCoreUtil.TsToVec(entity.position);
    }

    private void StartInterpolation()
    {
        if (m_smoothDurTime <= c_noSmoothing)
        {
            MoveToTargets();
            return;
        }

        m_source.Start(m_smoothDurTime);
        m_dest.Start(m_smoothDurTime);
        EntityTransformBinderPool.AddBinder(this);
    }

    private void MoveToTargets()
    {
        m_source.Place = m_source.Target;
        m_dest.Place = m_dest.Target;
        Show();
    }

    private void Show()
    {
        foreach (var line in m_listTrans)
            line.SetPosition(m_source.Place, m_dest.Place);
    }

    private struct End
    {
        private float m_speed;

        public Vector3 Place { get; set; }

        public Vector3 Target { get; set; }

        public readonly bool HasArrived => Place == Target;

        public void Start(float time) => m_speed = Vector3.Distance(Place, Target) / time;

        public void Move(float seconds)
        {
            var way = Target - Place;
            var step = m_speed * seconds;
            // Lands exactly on the target once the step covers the rest, so HasArrived can test
            // for equality and a zero vector is never normalized. With 1 unit left, speed 2 and
            // 0.1 seconds, the step is 0.2; as 1 > 0.04, the place moves by 0.2.
            Place = way.LengthSquared() <= step * step ? Target : Place + (Vector3.Normalize(way) * step);
        }
    }
}
