/*
 * Keeps the spatial state of an entity and passes changes on to the map grid and the view. The
 * setters ignore an equal value; otherwise they store it and queue a change event through the
 * entity. A new position also updates the ground position and the collider, and notifies an actor.
 * The direction is the leading value, from which the rotation is calculated when it is read.
 * Between EnableGridRecord and DisableGridRecord the collider follows each change of position.
 */
namespace BattleCore;

/// <summary>Position, direction and scale of an entity, and its optional collider in the map grid.</summary>
public sealed class EntityTransform(Entity entity)
{
    private TSVector m_sourcePosition;
    private TSVector2 m_position2d;
    private TSVector m_position;
    private TSQuaternion m_rotation = TSQuaternion.identity;
    /// <summary>
    /// True while m_rotation is older than m_forward.
    /// </summary>
    private bool m_rotationDirty;
    private TSVector m_forward = TSVector.forward;
    private TSVector m_scale = TSVector.one;
    private bool m_enableGridRecord;
    /// <summary>
    /// Id of the collider in the map grid; 0 means that there is none.
    /// </summary>
    private ulong m_colliderObjUid;
    private TSVector2 m_gridInfoSize;
    private FP m_gridFootOffset;
    private int m_gridInfoLayer;
    private int m_gridInfoTag;

    public Entity entity { get; } = entity;

    public TSVector position
    {
        get => m_position;
        set
        {
            if (m_position == value)
                return;

            m_position = value;
            // The ground position takes x and z, so (3, 1, 5) becomes (3, 5). It must be set
            // before UpdateGrid, which reads it.
            m_position2d = new TSVector2(value.x, value.z);
            UpdateGrid();
            (entity as ActorEntity)?.EntityPosChg();
            SendChange();
        }
    }

    /// <summary>The position on the ground plane.</summary>
    public TSVector2 position2d => m_position2d;

    /// <summary>An additional position for the view, for example the start of a bullet.</summary>
    public TSVector SourcePosition
    {
        get => m_sourcePosition;
        set
        {
            if (m_sourcePosition == value)
                return;

            m_sourcePosition = value;
            SendChange();
        }
    }

    public TSVector forward => m_forward;

    public TSQuaternion rotation
    {
        get
        {
            if (m_rotationDirty)
            {
                m_rotation = TSQuaternion.LookRotation(m_forward);
                m_rotationDirty = false;
            }

            return m_rotation;
        }
    }

    public TSVector Scale
    {
        get => m_scale;
        set
        {
            if (m_scale == value)
                return;

            m_scale = value;
            SendChange();
        }
    }

    public void SetScale(FP scale) => Scale = new TSVector(scale);

    public void SetScale(FP x, FP y, FP z) => Scale = new TSVector(x, y, z);

    /// <summary>Takes a unit vector.</summary>
    public void SetForwardNormal(in TSVector forwardNormal)
    {
        if (m_forward == forwardNormal)
            return;

        m_forward = forwardNormal;
        m_rotationDirty = true;
        SendChange();
    }

    /// <summary>Sets position and direction without calling EntityPosChg. The view is notified immediately.</summary>
    public void SetInitPos(in TSVector pos, in TSVector initForward)
    {
        // The fields are written directly because the position setter would call EntityPosChg.
        m_position = pos;
        m_position2d = new TSVector2(pos.x, pos.z);
        UpdateGrid();
        SetForwardNormal(TSVecterNormalizeUtil.TSVectorNormalized(initForward));
        entity.SendVisualEvent(EntityVisualEvent.BASE_TRANSFROM_INIT_POS, syncSend: true);
    }

    /// <summary>
    /// Turns a local point by the rotation and adds the position; the scale is not applied.
    /// </summary>
    public TSVector TransformPoint(in TSVector point) => m_position + rotation * point;

    /// <summary>
    /// Adds a collider to the map grid and moves it with the entity. On the ground plane it begins <paramref name="footOffset"/>
    /// below the position.
    /// </summary>
    public void EnableGridRecord(in TSVector2 size, FP footOffset, int layer, int tag)
    {
        if (entity.Context.IsSkillEditor)
            return;

        // If a collider already exists, UpdateGrid just moves it. A new size, layer or tag takes
        // effect after DisableGridRecord has removed the old one.
        m_gridInfoSize = size;
        m_gridFootOffset = footOffset;
        m_gridInfoLayer = layer;
        m_gridInfoTag = tag;
        m_enableGridRecord = true;
        UpdateGrid();
    }

    public void DisableGridRecord()
    {
        if (entity.Context.IsSkillEditor)
            return;

        m_enableGridRecord = false;
        if (m_colliderObjUid == 0)
            return;

        entity.Context.levelMapGrid2dMgr.RmvCollider(m_colliderObjUid);
        // Without this reset, enabling again would move a removed collider instead of adding one.
        m_colliderObjUid = 0;
    }

    private void UpdateGrid()
    {
        if (!m_enableGridRecord || entity.Context.IsSkillEditor)
            return;

        var grid = entity.Context.levelMapGrid2dMgr;
        // With a ground y of 5 and a foot offset of 2, the collider is placed at 3.
        var footY = m_position2d.y - m_gridFootOffset;
        if (m_colliderObjUid != 0)
        {
            grid.ChgActorColliderPos(m_colliderObjUid, m_position2d.x, footY);
        }
        else
        {
            m_colliderObjUid = grid.AddActorCircleCollider(
                m_position2d.x, footY, m_gridInfoSize.x, m_gridInfoSize.y, m_gridInfoLayer, entity as ActorEntity, m_gridInfoTag);
        }
    }

    /// <summary>
    /// The event can be merged, so several changes before a flush reach the view as one.
    /// </summary>
    private void SendChange() => entity.SendVisualEvent(EntityVisualEvent.BASE_TRANSFROM_CHANGE);
}
