using Engine;
using ResDef;
using ZorGame;

namespace Q9Game;

/// <summary>How a figure of bones looks. In windows it also loads the figure, one at a time.</summary>
public sealed class ActorSpineWidget : ActorBaseModelWidget
{
    private readonly BAsyncOper m_loadModelOper = new();
    private int m_forward;

    /// <summary>Figures are put below it.</summary>
    public Transform? m_root;

    public SceneObject? SpineModel => m_modelGo.OrNull();

    /// <summary>Takes the place of the figure before, even of one that hasn't come yet.</summary>
    public void AsyncCreateModel(SkeloModelConfig config, Action<SceneObject>? onCreate)
    {
        ReleaseModel();
        m_loadModelOper.Begin();
        DResources.AllocGameObjectAsync(
            config.ModelFile,
            model =>
            {
                if (model is null) return;
                m_modelGo = model;
                InitShader();
                SetForward(m_forward);
                onCreate?.Invoke(model);
            },
            m_root,
            m_loadModelOper);
    }

    /// <param name="x">Below 0 mirrors the figure; 0 leaves it.</param>
    public void SetForward(int x)
    {
        m_forward = x;
        if (x != 0) OnTransRotChg(Math.Sign(x));
    }

    public void SetAnimTimeScale(float timeScale)
    {
        if (SpineModel?.GetInChildren<Animator>() is { } animator) animator.Speed = timeScale;
        else DSpine.SetAnimationTimeScale(SpineModel, timeScale);
    }

    public override void ReleaseModel()
    {
        base.ReleaseModel();
        m_loadModelOper.Cancel();
        DResources.DestroyObject(m_modelGo);
        m_modelGo = null;
    }

    public override void OnTransRotChg(int orientation) => DSpine.SetSkeletonScale(SpineModel, orientation, 1);

    /// <summary>Heroes move as their weapon asks for.</summary>
    public override string GetAnimatorPath()
    {
        if (m_displayInfo is not { } info || info.GetBodyType() == RoleBodyType.ROLE_BODY_NONE) return "";
        var weaponType = ItemConfigMgr.Instance.GetEquipCfg(info.Source.m_weaponID)?.WeaponType ?? 0;
        if (ItemConfigMgr.Instance.GetWeaponConfig(info.BodyResId, (WeaponType)weaponType) is not { } paths) return "";
        return info.IsShowInUI && !DPlatform.IsWebGLMode() ? paths.UIAnimPath : paths.AnimPath;
    }
}
