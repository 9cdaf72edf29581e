namespace BattleCore;

/// <summary>Knows the part of the ground that each player sees, which is part of the simulation.</summary>
public sealed class BattleCameraMgr : BattleSystem
{
    // The view on a screen of 750 x 1334 pixels, in units of 100 pixels.
    public static readonly FP DesignWidth = 750 * FP.EN2;
    public static readonly FP DesignHeight = 1334 * FP.EN2;
    public static readonly FP DesignOrthographicSize = DesignHeight / 2;

    private readonly List<BattleCameraEntity> m_cameraEntityList = [];
    private BoundaryBoxData? m_viewBoxData;

    /// <summary>Sets the border of the visible area. Before that the cameras aren't updated.</summary>
    public void Start(BoundaryBoxData? viewBoxData) => m_viewBoxData = viewBoxData;

    public BattleCameraEntity? GetBattleCameraEntity(uint actorId)
    {
        foreach (var camera in m_cameraEntityList)
        {
            if (camera.m_actorId == actorId)
                return camera;
        }

        return null;
    }

    public void AddCameraBox(ActorEntity? actor)
    {
        if (ActorEntityHelper.Exists(actor) && GetBattleCameraEntity(actor.ActorID) is null)
            m_cameraEntityList.Add(new BattleCameraEntity(Context, actor, m_viewBoxData ?? new BoundaryBoxData()));
    }

    public void RemCameraBox(uint actorId)
    {
        if (GetBattleCameraEntity(actorId) is not { } camera)
            return;

        m_cameraEntityList.Remove(camera);
        camera.Destroy();
    }

    public override void FixedUpdate()
    {
        if (m_viewBoxData is null)
            return;

        foreach (var camera in m_cameraEntityList)
            camera.UpdateViewChange();

        foreach (var camera in m_cameraEntityList)
            camera.UpdateCameraPos();
    }

    public override void OnDestroy()
    {
        foreach (var camera in m_cameraEntityList)
            camera.Destroy();

        m_cameraEntityList.Clear();
    }

    /// <summary>The lower left corner of the view on the ground; false without a camera.</summary>
    public bool GetCurScreenViewMinPos(uint actorId, out TSVector2 minPos)
    {
        var min = GetBattleCameraEntity(actorId)?.m_cameraBox.GetMinPos();
        minPos = min is { } pos ? new TSVector2(pos.x, pos.z) : TSVector2.zero;
        return min != null;
    }

    /// <summary>The upper right corner of the view on the ground; false without a camera.</summary>
    public bool GetCurScreenViewMaxPos(uint actorId, out TSVector2 maxPos)
    {
        var max = GetBattleCameraEntity(actorId)?.m_cameraBox.GetMaxPos();
        maxPos = max is { } pos ? new TSVector2(pos.x, pos.z) : TSVector2.zero;
        return max != null;
    }

    /// <summary>Changes the zoom of all players.</summary>
    public void ChangeLevelView(uint viewChgId)
    {
        foreach (var player in Context.actorMgr.GetPlayerEntityList())
            ChangeActorView(viewChgId, player.ActorID);
    }

    public void ChangeActorView(uint viewChgId, uint actorId)
    {
        if (LevelCfgMgr.Instance.GetViewChangeCfg(viewChgId) is { } record)
            GetBattleCameraEntity(actorId)?.StartChangeView(record);
    }
}
