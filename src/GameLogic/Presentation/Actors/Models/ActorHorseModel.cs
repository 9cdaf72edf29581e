/*
 * Seats a player's body on a mount and keeps the two together. OnShow leads to Mount, which
 * gathers both under MountRoot, takes a bind agent from the pool and ties the rider's dummy point
 * to the saddle. Facing is applied to MountRoot alone, by the sign of its X scale. When a model of
 * the actor is destroyed the binding is dropped, and the next show builds it again.
 */
using System.Numerics;
using BattleCore;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>
/// The mount. The rider's body is bound to its saddle; both hang on one point, which mirrors them together. Whenever one of the actor's models has changed,
/// all are shown again, and so the rider mounts anew.
/// </summary>
public sealed class ActorHorseModel : ActorFashionModel
{
    private ActorBindTransformAgent? m_bindAgent;
    private ActorBaseModelWidget? m_actorModelWidget;

    /// <summary>Parent of the rider's body, beside the mount.</summary>
    private Transform? m_mountPlayer;

    /// <summary>The direction that mount and rider face: 1 or -1; 0 before it is known.</summary>
    private int m_setRot;

    private Transform? MountRoot => m_ownActor.Display.ActorDummy.GetDummyPoint(DummyPoint.DM_ACTOR_S_ROOT_HORSE);

    /// <summary>Position of the rider's body type on this mount.</summary>
    private ModelHorseConfig? PlaceConfig => m_displayInfo.GetBodyType() == RoleBodyType.ROLE_BODY_NONE
        ? null
        : ModelConfigMgr.Instance.GetHorseModelConfig(m_displayInfo.GetBodyType(), m_displayInfo.HorseResId);

    public override void OnModelCreate(ModelType modelType, SceneObject go)
    {
        if (modelType != ModelType.HorseModelType || m_displayInfo.BodyModelConfig is not { } config)
            return;

        // The widget is created once and then initialised again for each newly loaded mount.
        var widget = m_actorModelWidget ??= ActorBaseModelWidget.Create(config);
        widget.Init(config, go, m_trans, m_displayInfo);
        widget.InitShader();
        widget.SetGray(false);
    }

    public override void OnModelDestroy(ModelType modelType)
    {
        if (modelType == ModelType.HorseModelType)
            Dismount();

        // The rider's body is already gone at this point, while the mount may still be loaded.
        if (modelType == ModelType.MainModelType)
            OnRiderDestroyed();

        m_actorModelWidget?.DisableHighLight();
        m_actorModelWidget?.DisableOutLine();
        DestroyBind();
        base.OnModelDestroy(modelType);
    }

    public override void OnTransRotChg(Quaternion rotation)
    {
        // Remembered even if there is nothing to turn yet; Mount applies it later.
        m_setRot = BattleCoreUtil.GetOrientation(rotation);
        SetHorseRot(m_setRot);
    }

    public override void SetGray(bool isGray) => m_actorModelWidget?.SetGray(isGray);

    /// <summary>Moves mount and rider to their positions in a window.</summary>
    public void ResetUiPos()
    {
        if (PlaceConfig is not { } place || m_mountPlayer.OrNull() is not { } seat || m_trans is null)
            return;

        seat.LocalPosition = Vector3.Zero;
        m_trans.LocalPosition = new(place.UIModelPosX, place.UIModelPosY, 0);
        if (BodyGo is not { } body)
            return;

        body.Transform.LocalPosition = Vector3.Zero;
        body.Transform.LocalScale = Vector3.One;
    }

    public void ResetUiScale() => m_trans?.LocalScale = new(m_displayInfo.HorseModelConfig?.UIScale ?? 1);

    /// <summary>
    /// An empty path makes CheckDirty destroy the loaded mount, which in turn makes the rider
    /// dismount.
    /// </summary>
    protected override string GetModelResPath() => m_displayInfo.HorseModelConfig?.ModelFile ?? "";

    protected override Quaternion GetModelLocalRotation() => UprightRotation;

    protected override void OnShow(bool show)
    {
        if (!show || BodyGo is not { } body)
            return;

        if (MountRoot is { } root)
            Mount(root, body.Transform);

        m_ownActor.Animator?.ReBindHorseAnim();
        ResetEffects(m_displayInfo.HorseModelConfig?.SelfEffectID ?? 0);
    }

    private void Mount(Transform root, Transform body)
    {
        m_mountPlayer = m_mountPlayer.OrNull() ?? new SceneObject("Player", root).Transform;
        m_trans!.SetParent(root, false);
        m_trans.LocalPosition = Vector3.Zero;
        MoveBodyTo(body, m_mountPlayer);
        // MountRoot mirrors the rider from now on. If the body kept its own mirroring, the two
        // would cancel out: -1 * -1 = 1.
        m_ownActor.Display.GetModel(ModelType.MainModelType)!.ResetTransScale();
        // Returns the previous agent to the pool before the field is overwritten.
        DestroyBind();
        m_bindAgent = ActorBindTransformPool.CreateBindTransform();
        var scale = m_displayInfo.HorseModelConfig?.ModelScale ?? 0;
        // A scale of 0, also used when there is no configuration, leaves the size as it is.
        if (BattleSys.Instance.IsInBattle() && scale != 0)
            m_trans.LocalScale = new(scale);

        if (PlaceConfig is { } place)
            BindToSaddle(place);

        if (m_setRot != 0)
            SetHorseRot(m_setRot);
    }

    private void BindToSaddle(ModelHorseConfig place)
    {
        // Replaces the zero position set by Mount. ModelPosY goes to Z, as battles are seen from
        // above: 0.2 and 0.5 give (0.2, 0, 0.5). ResetUiPos uses Y for windows instead.
        m_trans!.LocalPosition = new(place.ModelPosX, 0, place.ModelPosY);
        var dummies = m_ownActor.Display.ActorDummy;
        var riderId = AvatarDefine.GetDummyPointByName(place.BindHorseNode);
        // If either point is missing, the agent stays unbound and the rider remains at the origin
        // of his seat.
        if (dummies.GetDummyPoint(riderId) is not { } rider || dummies.GetDummyPoint(DummyPoint.DM_HORSE_ACTOR) is not { } saddle)
            return;

        m_bindAgent!.SetBindTransform(rider, saddle);
        // FreeBones reverts exactly these two points, so a point added here must be added there
        // too.
        if (riderId is DummyPoint.DM_ACTOR_BIND or DummyPoint.DM_ACTOR_ROOT)
            ActorDummyBones.DriveBone(m_ownActor.Display, riderId);
    }

    private void Dismount()
    {
        if (BodyGo is { } body)
            MoveBodyTo(body.Transform, DisplayRoot);

        FreeBones();
        // With 0, a later Mount leaves the root's scale alone until a new rotation arrives.
        m_setRot = 0;
    }

    private void OnRiderDestroyed()
    {
        if (m_trans is { } mount && m_mountPlayer.OrNull() is { } seat)
        {
            // Keeps the mount at the seat until the next Mount moves it back to the root.
            mount.SetParent(seat, false);
            mount.LocalPosition = Vector3.Zero;
        }

        FreeBones();
    }

    /// <summary>Moves the body below another parent. It keeps its size, but not its mirroring.</summary>
    private static void MoveBodyTo(Transform body, Transform parent)
    {
        body.SetParent(parent, false);
        body.LocalPosition = Vector3.Zero;
        // X sets the size on all axes: (-2, 1, 1) becomes (2, 2, 2).
        body.LocalScale = new(MathF.Abs(body.LocalScale.X));
    }

    private void FreeBones()
    {
        ActorDummyBones.FollowBone(m_ownActor.Display, DummyPoint.DM_ACTOR_ROOT);
        ActorDummyBones.FollowBone(m_ownActor.Display, DummyPoint.DM_ACTOR_BIND);
    }

    private void SetHorseRot(int facing)
    {
        // Taking the absolute value first makes repeated calls harmless: -2 facing 1 gives 2, and
        // facing -1 gives -2 again. A facing of 0 would flatten everything below the root, so
        // Mount skips it.
        if (MountRoot is { } root)
            root.LocalScale = root.LocalScale with { X = MathF.Abs(root.LocalScale.X) * facing };
    }

    private void DestroyBind()
    {
        // Also reached when no agent is held, as on the first mounting. Clearing the field keeps
        // an agent from being returned twice.
        ActorBindTransformPool.DestroyBindTranform(m_bindAgent);
        m_bindAgent = null;
    }
}
