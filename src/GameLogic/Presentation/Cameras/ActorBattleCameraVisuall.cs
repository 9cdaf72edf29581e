using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>View of a player's camera in the simulation. Only that of the local hero moves the scene's camera.</summary>
public sealed class ActorBattleCameraVisuall : IEntityVisual
{
    private readonly EntityTransformBinder m_binder = new();
    private readonly BattleCameraEntity m_entity;
    private readonly bool m_isCtr;

    private ActorBattleCameraVisuall(BattleCameraEntity entity)
    {
        m_entity = entity;
        m_binder.Create(entity.transform, BattleCoreUtil.SmoothDeltaTime, ignoreScale: true, ignoreRot: true);
        m_isCtr = ActorManager.Instance.CtrlActor is { } hero && hero.ActorID == entity.m_actorId;
    }

    /// <summary>Root of the scene's camera while it follows this view, else null.</summary>
    public Transform? CameraTrans { get; private set; }

    public float OrthographicSize => m_entity.m_cameraBox.m_orthographicSize.AsFloat();

    public float GetScreenWidth() => m_entity.m_cameraBox.m_width.AsFloat();

    /// <summary>Orthographic size of the camera when its view is enlarged by a factor.</summary>
    public float GetCameraOrthographicVisullSize(float enlargedVal) => m_entity.GetCameraOrthographicVisullSize(FP.FromFloat(enlargedVal)).AsFloat();

    public static ActorBattleCameraVisuall Create(BattleCameraEntity entity)
    {
        var visual = new ActorBattleCameraVisuall(entity);
        if (visual.m_isCtr)
            BattleSys.Instance.CameraMgr.SetControllTarget(visual);

        return visual;
    }

    public void Destroy() => m_binder.Destroy();

    public void OnEntityEvent(EntityVisualEvent eventId)
    {
        m_binder.OnEntityEvent(eventId);
        if (eventId == EntityVisualEvent.ACTOR_CAMERA_VIEW_CHG && m_isCtr && m_entity.EventParam.GetCurrentParam(eventId) is FP size)
            BattleSys.Instance.CameraMgr.SetOrthographicSizeFromBattle(size.AsFloat());
    }

    internal void AddTransform()
    {
        CameraTrans = BattleSys.Instance.CameraMgr.Root;
        if (CameraTrans is not null)
            m_binder.AddTrans(CameraTrans);
    }

    internal void RmvTransform()
    {
        if (CameraTrans is not null)
            m_binder.RmvTrans(CameraTrans);

        CameraTrans = null;
    }
}
