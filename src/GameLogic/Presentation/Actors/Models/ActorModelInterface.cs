using System.Numerics;
using Engine;
using ZorGame;

namespace Q9Game;

public delegate void OnModelCreateDelegate(ModelType modelType, SceneObject go);

public delegate void OnModelDestroyDelegate(ModelType modelType);

/// <summary>
/// One of the models that make up an actor, such as his body or weapon. It loads its asset and attaches it. All models of the actor are notified when one of
/// them is created or destroyed.
/// </summary>
public abstract class ActorModelInterface
{
    private readonly BAsyncOper m_loadModelOper = new();
    private OnModelCreateDelegate m_OnModelCreateDelegate = null!;
    private OnModelDestroyDelegate m_OnModelDestroyDelegate = null!, m_OnBeforeModelDestroyDelegate = null!;
    private SceneObject? m_go;
    private string m_curResPath = "";

    /// <summary>The asset may have changed and must be checked.</summary>
    public bool IsDirty { get; set; }

    /// <summary>The actor stays hidden until this model is loaded.</summary>
    public bool IsLoading { get; protected set; }

    public SceneObject? ModelGo => m_go.OrNull();

    protected Transform? m_trans => ModelGo?.Transform;

    protected GameActor m_ownActor { get; private set; } = null!;

    protected ActorDisplayInfo m_displayInfo { get; private set; } = null!;

    protected ModelType m_modelType { get; private set; }

    /// <summary>Whether the model's variant for windows is used, if it has one.</summary>
    protected bool m_isFromUI { get; private set; }

    protected Transform DisplayRoot => m_ownActor.DisplayRoot!;

    /// <summary>The body, to which the other models are attached; null until it is loaded.</summary>
    protected SceneObject? BodyGo => m_ownActor.Display.GetModelGo(ModelType.MainModelType);

    /// <summary>Rotation in which a model appears upright. In battles, which are seen from above, it lies on its back.</summary>
    protected Quaternion UprightRotation => m_displayInfo.IsShowInUI ? Quaternion.Identity : Angles.FromEuler(new(90, 0, 0));

    public void Init(
        GameActor ownActor, ActorDisplayInfo displayInfo, OnModelCreateDelegate onCreate, OnModelDestroyDelegate onDestroy,
        OnModelDestroyDelegate onBeforeDestroy, ModelType modelType, bool showInUi)
    {
        m_ownActor = ownActor;
        m_displayInfo = displayInfo;
        m_modelType = modelType;
        m_isFromUI = showInUi;
        m_OnModelCreateDelegate = onCreate;
        m_OnModelDestroyDelegate = onDestroy;
        m_OnBeforeModelDestroyDelegate = onBeforeDestroy;
    }

    public ModelType GetModelType() => m_modelType;

    /// <summary>Loads the asset if it may have changed since it was last loaded.</summary>
    public void CheckDirty()
    {
        if (!IsDirty)
            return;

        DoCreateModel(GetModelResPath());
        IsDirty = false;
    }

    public void Show(bool show)
    {
        if (ModelGo is not { } go)
            return;

        go.SetActive(show);
        OnShow(show);
        if (show)
            ActorEventHelper.SendModelShow(m_ownActor, m_modelType);
    }

    public void Destroy()
    {
        DestroyModel();
        OnDestroy();
    }

    public void DestroyModel()
    {
        m_loadModelOper.Cancel();
        IsLoading = false;
        if (m_go is { } go)
        {
            m_OnBeforeModelDestroyDelegate(m_modelType);
            m_go = null;
            ZorUtil.SafeDestroy(go, bDetach: true);
            m_OnModelDestroyDelegate(m_modelType);
        }

        m_curResPath = "";
    }

    public virtual List<UIEffectGo>? GetUIEffectGo() => null;

    public virtual void SetModelVisibleByType(bool visible, ModelType modelType)
    {
    }

    /// <summary>Called when the actor is shown or hidden. Only wings and the effects of sets are hidden; all others are merely checked again.</summary>
    public virtual void OnVisibleChg(bool visible) => IsDirty = true;

    public virtual void OnModelCreate(ModelType modelType, SceneObject go)
    {
    }

    public virtual void OnBeforeModelDestroy(ModelType modelType)
    {
    }

    public virtual void OnModelDestroy(ModelType modelType)
    {
    }

    public virtual void OnTransRotChg(Quaternion rotation)
    {
    }

    public virtual void DisableHighLight()
    {
    }

    public virtual void UpdateHighLight(float highLightPhase)
    {
    }

    public virtual void EnableHighLight(Color highLightColor, float highLightPhase)
    {
    }

    public virtual void SetActorColor(Color color)
    {
    }

    public virtual void SetGray(bool isGray)
    {
    }

    public virtual void SetEffectActive(bool isActive)
    {
    }

    /// <summary>Called when the simulation shows or hides the actor.</summary>
    public virtual void Enable(bool show)
    {
    }

    /// <summary>Undoes the mirroring, when the body is seated on a mount.</summary>
    public virtual void ResetTransScale()
    {
    }

    /// <summary>Path of the asset; empty for none.</summary>
    protected virtual string GetModelResPath() => "";

    protected virtual Quaternion GetModelLocalRotation() => Quaternion.Identity;

    /// <summary>Called when the model is hidden, and when it is shown after all models of the actor have loaded.</summary>
    protected virtual void OnShow(bool show)
    {
    }

    protected virtual void OnDestroy()
    {
    }

    private void DoCreateModel(string resPath)
    {
        if (resPath.Length == 0)
        {
            DestroyModel();
            return;
        }

        if (resPath == m_curResPath)
            return;

        m_curResPath = resPath;
        m_loadModelOper.Begin();
        IsLoading = true;
        DResources.AllocGameObjectAsync(resPath, go => OnLoaded(resPath, go), m_ownActor.DisplayRoot, initEnable: false, m_loadModelOper);
    }

    /// <summary>Replaces the previous model, which stays until the new one is loaded.</summary>
    private void OnLoaded(string resPath, SceneObject? go)
    {
        DestroyModel();
        m_curResPath = resPath;
        if (go is null)
            return;

        m_go = go;
        go.SetLayerDeep(m_ownActor.LogicObj!.Layer);
        go.Transform.LocalScale = Vector3.One;
        go.Transform.LocalRotation = GetModelLocalRotation();
        m_OnModelCreateDelegate(m_modelType, go);
    }
}
