using Engine;
using ResDef;
using ZorGame;

namespace Q9Game;

/// <summary>Controls the look of a skeletal model. In windows it also loads the model.</summary>
public sealed class ActorSpineWidget : ActorBaseModelWidget
{
    private readonly BAsyncOper m_loadModelOper = new();
    private int m_forward;

    /// <summary>Parent of the loaded model.</summary>
    public Transform? m_root;

    public SceneObject? SpineModel => m_modelGo.OrNull();

    /// <summary>Loads a model in place of the current one, or of one that is still loading.</summary>
    public void AsyncCreateModel(SkeloModelConfig config, Action<SceneObject>? onCreate)
    {
        ReleaseModel();
        m_loadModelOper.Begin();
        DResources.AllocGameObjectAsync(
            config.ModelFile,
            model =>
            {
                if (model is null)
                    return;

                m_modelGo = model;
                InitShader();
                SetForward(m_forward);
                onCreate?.Invoke(model);
            },
            m_root,
            m_loadModelOper);
    }

    /// <param name="x">A negative number mirrors the model; 0 changes nothing.</param>
    public void SetForward(int x)
    {
        m_forward = x;
        if (x != 0)
            OnTransRotChg(Math.Sign(x));
    }

    public void SetAnimTimeScale(float timeScale)
    {
        if (SpineModel?.GetInChildren<Animator>() is { } animator)
            animator.Speed = timeScale;
        else
            DSpine.SetAnimationTimeScale(SpineModel, timeScale);
    }

    public override void ReleaseModel()
    {
        base.ReleaseModel();
        m_loadModelOper.Cancel();
        DResources.DestroyObject(m_modelGo);
        m_modelGo = null;
    }

    public override void OnTransRotChg(int orientation) => DSpine.SetSkeletonScale(SpineModel, orientation, 1);

    /// <summary>Heroes have an animator for each type of weapon, and another for windows, which a browser is spared to download.</summary>
    public override string GetAnimatorPath()
    {
        if (m_displayInfo is not { } info || info.GetBodyType() == RoleBodyType.ROLE_BODY_NONE)
            return "";

        var weaponType = ItemConfigMgr.Instance.GetEquipCfg(info.Source.m_weaponID)?.WeaponType ?? 0;
        if (ItemConfigMgr.Instance.GetWeaponConfig(info.BodyResId, (WeaponType)weaponType) is not { } paths)
            return "";

        return info.IsShowInUI && !DPlatform.IsWebGLMode() ? paths.UIAnimPath : paths.AnimPath;
    }
}
