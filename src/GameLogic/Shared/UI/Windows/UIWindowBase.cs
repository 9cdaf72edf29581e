using Engine;

namespace Q9Game;

public enum UIWindowBaseType
{
    None = 0,
    Window = 1,
    Widget = 2,
}

/// <summary>
/// Base class of windows and widgets. Classes override the hooks that they need; docs/windows.md tells when each is called.
/// </summary>
public abstract partial class UIWindowBase : UIBase
{
    protected UIManager? m_ownUIManager;
    private UIWindowBase? m_parent;
    private bool m_visible, m_firstVisible;

    /// <summary>The sorting order changed while this was hidden.</summary>
    private bool m_sortingDirty;

    /// <summary>Whether the class overrides <see cref="OnUpdate"/>: only the base method sets this to false.</summary>
    private bool m_hasOverrideUpdate = true;

    public virtual UIWindowBaseType BaseType => UIWindowBaseType.None;

    /// <summary>Null for a window.</summary>
    public UIWindowBase? Parent => m_parent;

    public UIManager? UIMgr => m_ownUIManager ?? m_parent?.UIMgr;

    public bool Visible => m_visible;

    /// <summary>Called first: binds the fields of the class to the controls, see <see cref="ChildAttribute"/>.</summary>
    protected virtual void ScriptGenerator() => ControlBinder.Bind(this);

    /// <summary>Sets up the controls: clicks, lists, fixed texts.</summary>
    protected virtual void BindMemberProperty()
    {
    }

    /// <summary>Adds the listeners, with <see cref="UIBase.AddUIEvent(int, Action)"/>.</summary>
    protected virtual void RegisterEvent()
    {
    }

    /// <summary>Called every frame while this is visible. Overrides don't call the base.</summary>
    protected virtual void OnUpdate() => m_hasOverrideUpdate = false;

    protected virtual void OnCreate()
    {
    }

    protected virtual void OnDestroy()
    {
    }

    /// <summary>Called instead of all other hooks when this closes while it is still loading.</summary>
    protected virtual void OnLoadingDestroy()
    {
    }

    protected virtual void OnFirstVisible()
    {
    }

    protected virtual void OnVisible()
    {
    }

    protected virtual void OnHidden()
    {
    }

    /// <summary>Called when the window's sorting order has changed; if this is hidden, as soon as it is shown again.</summary>
    protected virtual void OnSortingOrderChg()
    {
    }

    /// <returns>False if there is no object, or if this has been created already.</returns>
    public bool CreateBase(SceneObject? go)
    {
        if (!m_destroyed)
        {
            DLogger.Fatal("UIBase has created: {0}", name);
            return false;
        }

        if (go == null)
            return false;

        m_destroyed = false;
        m_go = go;
        m_transform = go.Transform as RectTransform;
        DLogger.EditorAssert(m_transform is not null, "{0} ui base element need to be RectTransform", name);
        return true;
    }

    /// <summary>Shows or hides this. While the template loads, the last value is remembered and then applied.</summary>
    public void Show(bool visible)
    {
        if (m_isInLoading)
            m_visibleInLoading = visible;

        if (m_destroyed || m_isInLoading || m_visible == visible)
            return;

        m_visible = visible;
        gameObject.SetActive(visible);
        if (visible)
            CallVisible();
        else
            OnHidden();

        MarkListChanged();
    }

    /// <returns>False if neither this nor a child must be updated every frame.</returns>
    public bool Update()
    {
        if (!m_visible || m_destroyed || m_isInLoading)
            return false;

        var hasUpdatingChild = UpdateChildren();
        m_hasOverrideUpdate = true;
        OnUpdate();
        return hasUpdatingChild || m_hasOverrideUpdate;
    }

    /// <summary>Destroys this with its listeners, effects and children. An exception in one hook doesn't keep the others from running.</summary>
    public void Destroy()
    {
        if (m_freed)
            return;

        if (m_isInLoading)
            EndLoading();

        m_freed = true;
        m_loadUIOper.Cancel();
        m_isInLoading = false;
        ClearPreloadResource();
        if (!m_destroyed)
            TearDown();

        RunCloseActions();
    }

    private void TearDown()
    {
        m_destroyed = true;
        ClearAllRegistEvent();
        Guard.Run(this, static w => w.OnDestroy());
        DestroyEffects();
        DestroyAllChild();
        m_parent?.RmvChild(this);
        m_parent = null;

        // The engine destroys it at the end of the frame; until then it must neither be visible nor take room in a layout.
        ZorUtil.SetActive(m_go, false);
        DResources.DestroyObject(m_go);
        m_go = null;
        m_transform = null;
    }

    /// <summary>Calls the creation hooks in their order.</summary>
    protected void CallCreated()
    {
        ScriptGenerator();
        BindMemberProperty();
        RegisterEvent();
        OnCreate();
    }

    /// <summary>Notifies the visible children and then this that the sorting order has changed.</summary>
    protected void NotifySortingOrderChg()
    {
        if (!m_visible)
        {
            m_sortingDirty = true;
            return;
        }

        foreach (var child in m_listChild)
            child.NotifySortingOrderChg();

        OnSortingOrderChg();
    }

    private void CallVisible()
    {
        if (!m_firstVisible)
        {
            m_firstVisible = true;
            OnFirstVisible();
        }

        if (m_sortingDirty)
        {
            m_sortingDirty = false;
            NotifySortingOrderChg();
        }

        OnVisible();
    }
}
