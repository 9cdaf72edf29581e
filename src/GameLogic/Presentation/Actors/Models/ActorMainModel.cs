using System.Numerics;
using BattleCore;
using Engine;
using ZorGame;
using ModelConfig = ResDef.ModelConfig;

namespace Q9Game;

/// <summary>The body of an actor, with the animator for it and its weapon.</summary>
public sealed class ActorMainModel : ActorFashionModel
{
    private readonly BAsyncOper m_animLoadOper = new();
    private ActorBaseModelWidget? m_actorModelWidget;
    private string m_currAnimPath = "";

    /// <summary>The way in which the body faces: 1 as it was drawn, -1 mirrored, 0 before it has turned.</summary>
    private int m_setRot;

    public override void OnModelCreate(ModelType modelType, SceneObject go)
    {
        if (modelType != ModelType.MainModelType || m_displayInfo.BodyModelConfig is not { } config)
            return;

        var widget = m_actorModelWidget ??= ActorBaseModelWidget.Create(config);
        widget.Init(config, go, m_trans, m_displayInfo);
        widget.InitShader();
        widget.SetGray(false);
        CheckAnimator();
        InitActorOutLine();
        widget.SetActorColor(Color.White);
        widget.DisableHighLight();

        // A pooled object may still be mirrored.
        widget.OnTransRotChg(m_setRot == 0 ? 1 : m_setRot);
    }

    public override void OnModelDestroy(ModelType modelType)
    {
        m_actorModelWidget?.DisableHighLight();
        m_actorModelWidget?.DisableOutLine();
        base.OnModelDestroy(modelType);
        if (modelType == ModelType.WeaponModelType)
            CheckAnimator();

        if (modelType != ModelType.MainModelType)
            return;

        m_setRot = 0;
        m_animLoadOper.Cancel();
        m_currAnimPath = "";
    }

    /// <summary>Mirrors the body instead of rotating it. A rider is mirrored together with his mount.</summary>
    public override void OnTransRotChg(Quaternion rotation)
    {
        if (m_ownActor.IsWorldBoss() || m_displayInfo.IsMount())
            return;

        m_setRot = BattleCoreUtil.GetOrientation(rotation);
        if (ModelGo is not null)
            m_actorModelWidget?.OnTransRotChg(m_setRot);
    }

    public override void DisableHighLight() => m_actorModelWidget?.DisableHighLight();

    public override void UpdateHighLight(float highLightPhase) => m_actorModelWidget?.UpdateHighLight(highLightPhase);

    public override void EnableHighLight(Color highLightColor, float highLightPhase) =>
        m_actorModelWidget?.EnableHighLight(highLightColor, highLightPhase);

    public override void SetActorColor(Color color) => m_actorModelWidget?.SetActorColor(color);

    public override void SetGray(bool isGray) => m_actorModelWidget?.SetGray(isGray);

    public override void ResetTransScale() => m_actorModelWidget?.OnTransRotChg(1);

    protected override string GetModelResPath() => m_displayInfo.BodyModelConfig?.ModelFile ?? "";

    protected override Quaternion GetModelLocalRotation() => UprightRotation;

    protected override void OnShow(bool show)
    {
        CheckHorseIndex();
        if (!show)
            return;

        CheckAnimator();
        CheckHorseAnimator();

        if (BattleSys.Instance.IsInBattle() && m_displayInfo.BodyModelConfig is { } config)
            PlaceInBattle(config);

        ResetEffects(m_displayInfo.BodyModelConfig?.SelfEffectID ?? 0);
        if (!CanRide)
            return;

        ActorDummyBones.FollowBone(m_ownActor.Display, DummyPoint.DM_ACTOR_ROOT);
        ActorDummyBones.FollowBone(m_ownActor.Display, DummyPoint.DM_ACTOR_BIND);
    }

    /// <summary>Whether the actor can ride a mount.</summary>
    private bool CanRide => m_ownActor.GetActorType() is ActorType.eGamePlayer or ActorType.eUIActor;

    private void PlaceInBattle(ModelConfig config)
    {
        // Setting a scale of 1 would undo the mirroring of a frame-by-frame model.
        if (config.ModelScale is not (0 or 1))
            m_trans!.LocalScale = new(config.ModelScale);

        // A flyer is lowered together with its shadow, until its body is where the simulation has it: blows and beams start there and strike there.
        if (config.ShadowHeight < 0 && !m_displayInfo.IsShowInUI)
            m_trans!.LocalPosition = new(0, 0, config.ShadowHeight);
    }

    private void InitActorOutLine()
    {
        if (m_ownActor.GetActorType() != ActorType.eMonster)
            return;

        if (MonsterCfgMgr.Instance.GetMonsterCfg(m_ownActor.GetActorConfigId()) is { OutLineWidth: not 0 } config)
            m_actorModelWidget!.EnableOutLine(config.OutLineWidth, config.OutLineColor);
        else
            m_actorModelWidget!.DisableOutLine();
    }

    private void CheckAnimator()
    {
        if (ModelGo is not { } go || m_actorModelWidget is not { } widget)
            return;

        var path = widget.GetAnimatorPath();
        if (path.Length == 0 || path == m_currAnimPath)
            return;

        m_currAnimPath = path;
        if (widget is ActorFrameAnimationWidget)
        {
            if (m_ownActor.Animator is not { } animator)
                return;

            IsLoading = true;
            animator.ReBindAnimationClip(path, () => IsLoading = false);
            return;
        }

        // In a browser the animator must be downloaded, so the model counts as loading until then.
        if (DPlatform.IsWebGLMode() && m_displayInfo.IsShowInUI)
        {
            IsLoading = true;
            m_animLoadOper.Begin();
            ModelConfigMgr.SetGoAnimator(go, path, m_animLoadOper, aysnLoadAnim: true, _ => IsLoading = false);
            return;
        }

        ModelConfigMgr.SetGoAnimator(go, path, oper: null, aysnLoadAnim: false);
    }

    /// <summary>Sets the animator's values for riding. They are set on each show, as the body isn't reloaded when its mount changes.</summary>
    private void CheckHorseAnimator()
    {
        if (!CanRide || m_ownActor.Animator is not { } animator)
            return;

        var isMount = m_displayInfo.IsMount() && m_ownActor.BindEntity is not { IsDied: true };
        animator.SetLayerWeight(ActorAnimLayer.MountLayer, isMount ? 1 : 0);
        animator.SetLayerWeight(ActorAnimLayer.HorseLayer, isMount ? 1 : 0);
        animator.SetBool(AnimatorParamDefine.Mount, isMount);
        if (isMount)
            CheckHorseIndex();
    }

    private void CheckHorseIndex()
    {
        if (CanRide)
            m_ownActor.Animator?.SetInteger(AnimatorParamDefine.MountIndex, (int)m_displayInfo.MountIndex);
    }
}
