namespace BattleCore;

/// <summary>
/// A player's camera. It follows the player smoothly, stays within the level's border and zooms out when the level says so. Its
/// view is part of the simulation.
/// </summary>
public sealed class BattleCameraEntity : Entity
{
    /// <summary>Seconds in which the camera catches up with the player.</summary>
    private static readonly FP s_smoothTime = 2 * FP.EN1;
    /// <summary>How far the camera may lag behind the player along an axis.</summary>
    private static readonly FP s_maxDeltaDistance = 5 * FP.EN1;

    private readonly BoundaryBoxData m_border;
    // The camera's speed along the z axis and the x axis.
    private FP m_currVel;
    private FP m_currVelX;

    // State of the current zoom change.
    private ViewChgStateType m_curViewChgStateType = ViewChgStateType.End;
    private ViewChgParam m_curViewChgParam;
    private FP m_tempViewChgVal = FP.One; // present zoom
    private FP m_lastViewChgVal = FP.One; // zoom at the start of the change
    private FP m_viewStartChgTime;
    private FP m_tempTime; // seconds in the present stage

    public BattleCameraEntity(BattleContext context, ActorEntity actor, BoundaryBoxData border)
        : base(context)
    {
        m_border = border;
        m_cameraBox = new CameraBox(actor);
        m_actorId = actor.ActorID;
        m_roldId = (actor as PlayerEntity)?.m_roleId ?? 0;
        CreateVisual();
        UpdateCameraFollowPos();
    }

    public override string name => "";

    public CameraBox m_cameraBox { get; }

    public uint m_actorId { get; }

    /// <summary>The player's role id; 0 when it follows no player.</summary>
    public ulong m_roldId { get; }

    /// <summary>Current zoom relative to the one before the current change.</summary>
    public FP RateOfChangeVal { get; private set; } = FP.One;

    public override EntityTypeDefine GetTypeId() => EntityTypeDefine.EntityBattleCamera;

    public void Destroy() => DestoryVisual();

    /// <summary>Whether a position is in the camera's view.</summary>
    public bool CheckPosInBox(in TSVector pos, bool containBoundary)
    {
        var min = m_cameraBox.GetMinPos();
        var max = m_cameraBox.GetMaxPos();
        return containBoundary
            ? pos.x >= min.x && pos.x <= max.x && pos.z >= min.z && pos.z <= max.z
            : pos.x > min.x && pos.x < max.x && pos.z > min.z && pos.z < max.z;
    }

    /// <summary>Returns the orthographic size of the host's camera after such a zoom change.</summary>
    public FP GetCameraOrthographicVisullSize(FP enlargedVal) =>
        m_cameraBox.m_initOrthographicSize * m_cameraBox.CalViewVal(enlargedVal, m_border);

    /// <summary>Starts a zoom change. A row without a zoom value starts none, but its times replace those of the current change.</summary>
    public void StartChangeView(ViewChangeConfig record)
    {
        m_curViewChgParam = new ViewChgParam(record);
        if (!m_curViewChgParam.CheckNeedChgView())
            return;

        m_tempTime = FP.Zero;
        m_lastViewChgVal = m_tempViewChgVal;
        m_viewStartChgTime = Context.time;
        m_curViewChgStateType = ViewChgStateType.Start;
    }

    public void UpdateViewChange()
    {
        if (m_curViewChgStateType == ViewChgStateType.End)
            return;

        var state = GetViewChgState();
        if (state != m_curViewChgStateType)
            m_tempTime = FP.Zero;

        m_curViewChgStateType = state;

        FP value;
        switch (state)
        {
            case ViewChgStateType.Start:
                value = GetNewViewChgValue(m_curViewChgParam.ChgTime, m_lastViewChgVal, m_curViewChgParam.ViewChgValue);
                break;
            case ViewChgStateType.Keep:
                value = m_curViewChgParam.ViewChgValue;
                break;
            case ViewChgStateType.Revert:
                value = GetNewViewChgValue(m_curViewChgParam.RevertTime, m_curViewChgParam.ViewChgValue, FP.One);
                break;
            default:
                // The box keeps its current size: a change without a time to revert is permanent.
                m_curViewChgParam = default;
                m_tempViewChgVal = FP.One;
                return;
        }

        if (value == m_tempViewChgVal)
            return;

        m_tempViewChgVal = value;
        if (m_cameraBox.ChangeViewInfo(value, m_border))
            SendVisualEvent(EntityVisualEvent.ACTOR_CAMERA_VIEW_CHG, m_cameraBox.m_orthographicSize, syncSend: true);
    }

    public void UpdateCameraPos()
    {
        var follow = m_cameraBox.m_target.Position;
        var center = m_cameraBox.m_centerPos;
        var width = m_cameraBox.m_width;
        var height = m_cameraBox.m_height;

        var x = Follow(center.x, follow.x, ref m_currVelX);
        // Without a border the camera moves freely. If the view is larger than the area between the borders, the limit is 0.
        var fits = width < m_border.m_width;
        var low = !m_border.IsLimitLeft ? -FP.MaxValue : fits ? m_border.m_leftX + width / 2 : FP.Zero;
        var high = !m_border.IsLimitRight ? FP.MaxValue : fits ? m_border.m_rightX - width / 2 : FP.Zero;
        x = TSMath.Clamp(x, low, high);

        var z = Follow(center.z, follow.z, ref m_currVel);
        fits = height < m_border.m_height;
        low = !m_border.IsLimitDown ? -FP.MaxValue : fits ? m_border.m_downY + height / 2 : FP.Zero;
        high = !m_border.IsLimitUp ? FP.MaxValue : fits ? m_border.m_upY - height / 2 : FP.Zero;
        z = TSMath.Clamp(z, low, high);

        if (m_cameraBox.MoveTo(new TSVector(x, 0, z)))
            UpdateCameraFollowPos();
    }

    private FP Follow(FP center, FP target, ref FP velocity)
    {
        var behind = TSMath.SmoothDamp(center - target, FP.Zero, ref velocity, s_smoothTime, FP.MaxValue, Context.deltaTime);
        return target + TSMath.Clamp(behind, -s_maxDeltaDistance, s_maxDeltaDistance);
    }

    private void UpdateCameraFollowPos()
    {
        transform.position = m_cameraBox.m_centerPos;
        transform.SetForwardNormal(TSVector.down);
        SendVisualEvent(EntityVisualEvent.BASE_TRANSFROM_CHANGE, syncSend: true);
    }

    private ViewChgStateType GetViewChgState()
    {
        var end = m_viewStartChgTime + m_curViewChgParam.ChgTime;
        if (Context.time < end)
            return ViewChgStateType.Start;

        end += m_curViewChgParam.KeepTime;
        if (Context.time < end)
            return ViewChgStateType.Keep;

        return Context.time < end + m_curViewChgParam.RevertTime ? ViewChgStateType.Revert : ViewChgStateType.End;
    }

    /// <summary>Advances the stage by one frame, and returns the zoom that it has reached.</summary>
    private FP GetNewViewChgValue(FP needTime, FP from, FP to)
    {
        m_tempTime += Context.deltaTime;
        var value = m_tempTime < needTime ? TSMath.Lerp(from, to, m_tempTime / needTime) : to;
        RateOfChangeVal = value / m_lastViewChgVal;
        return value;
    }
}
