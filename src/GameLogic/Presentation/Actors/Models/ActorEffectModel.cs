/*
 * Hangs the equipment effect on a dummy point of the body, restarts it from a looping timer and
 * keeps its trail widths in step with the actor's world scale. OnShow records the trails' own
 * widths and starts the timer, which runs Update. The recorded widths are put back before the
 * model is destroyed and before they are recorded again.
 */
using BattleCore;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Effect of a full set of equipment. It restarts at intervals, and its trails scale with the actor.</summary>
public sealed class ActorEffectModel : ActorModelInterface
{
    /// <summary>
    /// Width is the trail's own, unscaled value. Scaling always starts from it, so changes don't
    /// add up: a width of 0.5 becomes 1 at scale 2 and is 0.5 again at scale 1.
    /// </summary>
    private readonly List<(TrailRenderer Trail, float Width)> m_trailRendererList = [];
    private GameTimer? m_effectGapShowTimer;
    private float m_lastScale, m_lastRefreshTime;
    private bool m_effectVisible = true;

    public override void OnVisibleChg(bool visible)
    {
        m_effectVisible = visible;
        ModelGo?.SetActive(visible);
    }

    /// <summary>Reloads the effect for a new body of a hero, as after a transformation.</summary>
    public override void OnModelCreate(ModelType modelType, SceneObject go)
    {
        if (modelType != ModelType.MainModelType || m_displayInfo.GetBodyType() == RoleBodyType.ROLE_BODY_NONE)
            return;

        IsDirty = true;
        CheckDirty();
    }

    public override void OnBeforeModelDestroy(ModelType modelType)
    {
        if (modelType == m_modelType)
            RestoreTrails();
    }

    /// <summary>Destroys the effect together with the body.</summary>
    public override void OnModelDestroy(ModelType modelType)
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_effectGapShowTimer);
        if (modelType == ModelType.MainModelType)
            DestroyModel();
    }

    protected override string GetModelResPath() => m_displayInfo.EffectCfg?.Path ?? "";

    protected override void OnShow(bool show)
    {
        if (!show || BodyGo is null || m_displayInfo.EffectCfg is not { } config || ModelGo is not { } go)
            return;

        if (m_ownActor.Display.ActorDummy.GetDummyPoint(AvatarDefine.GetDummyPointByName(config.Dummy)) is not { } point)
            return;

        go.Transform.SetParent(point);
        // Without this, showing the same model again would record widths that are already scaled.
        RestoreTrails();
        foreach (var trail in go.GetAllInChildren<TrailRenderer>(true))
            m_trailRendererList.Add((trail, trail.WidthMultiplier));

        // Makes CheckTrails see a changed scale and set the widths at once, unless the actor's
        // scale is itself 0.
        m_lastScale = 0;
        CheckTrails();
        GameTimerMgr.Instance.DestroyTimer(ref m_effectGapShowTimer);
        GameTimerMgr.Instance.CreateLoopFrameTimer(ref m_effectGapShowTimer, nameof(ActorEffectModel), Update);
        if (!BattleSys.Instance.IsInBattle())
            go.SetLayerDeep(GameLayer.UIShenqiLayer);
    }

    private void Update()
    {
        // A hidden effect must not get past this check, since the restart below would activate it
        // again.
        if (ModelGo is not { } go || !m_effectVisible || m_displayInfo.EffectCfg is not { } config)
            return;

        // Switching the object off and on restarts the effect. With a gap of 2 and a play time of
        // 3, that happens once more than 5 have passed since the last restart.
        if (GameTime.time - m_lastRefreshTime > config.EffectGapTime + config.EffectPlayTime)
        {
            go.SetActive(false);
            go.SetActive(true);
            m_lastRefreshTime = GameTime.time;
        }

        CheckTrails();
    }

    private void CheckTrails()
    {
        var scale = m_trans!.WorldScale.X;
        if (scale == m_lastScale)
            return;

        m_lastScale = scale;
        foreach (var (trail, width) in m_trailRendererList)
            trail.WidthMultiplier = scale * width;
    }

    private void RestoreTrails()
    {
        foreach (var (trail, width) in m_trailRendererList)
            trail.WidthMultiplier = width;

        m_trailRendererList.Clear();
    }
}
