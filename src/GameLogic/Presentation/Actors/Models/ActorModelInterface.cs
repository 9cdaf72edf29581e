using System.Numerics;
using Engine;
using ZorGame;

namespace Q9Game;

public delegate void OnModelCreateDelegate(ModelType modelType, SceneObject go);

public delegate void OnModelDestroyDelegate(ModelType modelType);

/// <summary>
/// A part of an actor's figure: it loads what its kind names and says where that goes. All parts hear when one of them
/// comes or goes.
/// </summary>
public abstract class ActorModelInterface
{
    private readonly BAsyncOper m_loadModelOper = new();
    private OnModelCreateDelegate m_OnModelCreateDelegate = null!;
    private OnModelDestroyDelegate m_OnModelDestroyDelegate = null!, m_OnBeforeModelDestroyDelegate = null!;
    private SceneObject? m_go;
    private string m_curResPath = "";

    /// <summary>What it shows may have changed.</summary>
    public bool IsDirty { get; set; }

    /// <summary>The figure waits for it.</summary>
    public bool IsLoading { get; protected set; }

    public SceneObject? ModelGo => m_go.OrNull();

    protected Transform? m_trans => ModelGo?.Transform;

    protected GameActor m_ownActor { get; private set; } = null!;

    protected ActorDisplayInfo m_displayInfo { get; private set; } = null!;

    protected ModelType m_modelType { get; private set; }

    protected bool m_isFromUI { get; private set; }

    protected Transform DisplayRoot => m_ownActor.DisplayRoot!;

    /// <summary>What the other parts hang on; none until it has come.</summary>
    protected SceneObject? BodyGo => m_ownActor.Display.GetModelGo(ModelType.MainModelType);

    /// <summary>Battles are seen from above, so figures lie on their backs there.</summary>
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

    public void CheckDirty()
    {
        if (!IsDirty) return;
        DoCreateModel(GetModelResPath());
        IsDirty = false;
    }

    public void Show(bool show)
    {
        if (ModelGo is not { } go) return;
        go.SetActive(show);
        OnShow(show);
        if (show) ActorEventHelper.SendModelShow(m_ownActor, m_modelType);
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
            ZorUtil.SafeDestroy(go, true);
            m_OnModelDestroyDelegate(m_modelType);
        }

        m_curResPath = "";
    }

    public virtual List<UIEffectGo>? GetUIEffectGo() => null;

    public virtual void SetModelVisibleByType(bool visible, ModelType modelType)
    {
    }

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

    /// <param name="highLightColor">Of 255 each.</param>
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

    public virtual void Enable(bool show)
    {
    }

    public virtual void ResetTransScale()
    {
    }

    /// <summary>Empty for nothing.</summary>
    protected virtual string GetModelResPath() => "";

    protected virtual Quaternion GetModelLocalRotation() => Quaternion.Identity;

    /// <summary>All parts are there.</summary>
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

        if (resPath == m_curResPath) return;
        m_curResPath = resPath;
        m_loadModelOper.Begin();
        IsLoading = true;
        DResources.AllocGameObjectAsync(resPath, go => OnLoaded(resPath, go), m_ownActor.DisplayRoot, false, m_loadModelOper);
    }

    /// <summary>What was shown stays until its successor is there.</summary>
    private void OnLoaded(string resPath, SceneObject? go)
    {
        DestroyModel();
        m_curResPath = resPath;
        if (go is null) return;
        m_go = go;
        go.SetLayerDeep(m_ownActor.LogicObj!.Layer);
        go.Transform.LocalScale = Vector3.One;
        go.Transform.LocalRotation = GetModelLocalRotation();
        m_OnModelCreateDelegate(m_modelType, go);
    }
}
