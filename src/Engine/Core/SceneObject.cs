namespace Engine;

/// <summary>A named node of the scene: a transform and the components that make it something.</summary>
public sealed class SceneObject : EngineObject
{
    private readonly List<Component> m_components = [];
    private bool m_active = true;
    private int m_layer;

    /// <summary>Creates an object, on the layer of its parent.</summary>
    public SceneObject(string name = "", Transform? parent = null, bool isRect = false)
        : this(name, parent, isRect, active: true)
    {
    }

    private SceneObject(string name, Transform? parent, bool isRect, bool active)
    {
        m_active = active;
        Name = name;
        Transform = isRect ? new RectTransform() : new Transform();
        Transform.Attach(this);
        m_components.Add(Transform);
        if (parent == null)
        {
            Scene.AddRoot(this);
        }
        else
        {
            Transform.SetParent(parent, keepWorld: false);
            Layer = parent.SceneObject.Layer;
        }
    }

    /// <summary>Creates an inactive object, so that it can be set up before its components wake with SetActive.</summary>
    public static SceneObject CreateInactive(string name, Transform? parent, bool isRect) => new(name, parent, isRect, active: false);

    public Transform Transform { get; }

    public ReadOnlyItems<Component> Components => new(m_components);

    /// <summary>The object's own flag; it shows only while all its parents are active too.</summary>
    public bool ActiveSelf => m_active;

    public bool ActiveInHierarchy { get; private set; }

    /// <summary>When the object came into view.</summary>
    internal Arrival Arrival { get; private set; } = Arrival.Now;

    /// <summary>Whether the player has had the time to read it before he pressed a key in this frame.</summary>
    public bool WasRead => Arrival.WasSeen(Pointer.EarliestPress, pays: true, hasMoved: false);

    public string Tag { get; set; } = "";

    public int Layer
    {
        get => m_layer;
        set
        {
            m_layer = Transform.Layer = value;
            Transform.MarkChanged();
        }
    }

    /// <summary>Whether the object survives the loading of another scene. Only roots can.</summary>
    public bool IsKept { get; private set; }

    /// <summary>Whether the object is being destroyed.</summary>
    internal bool IsLeaving { get; private set; }

    /// <summary>The template that the object was created from, if any.</summary>
    public Template? Source { get; internal set; }

    /// <summary>Lets the object survive the loading of another scene.</summary>
    public void KeepAcrossScenes() => IsKept = true;

    public void SetActive(bool active)
    {
        if (m_active == active)
            return;

        m_active = active;
        Transform.MarkSubtreeChanged();
        RefreshActive();
    }

    public T Add<T>() where T : Component => (T)Add(typeof(T));

    public Component Add(Type type)
    {
        var component = (Component)Activator.CreateInstance(type)!;
        component.Attach(this);
        m_components.Add(component);
        component.UpdateLifecycle();
        return component;
    }

    public T? Get<T>() where T : class
    {
        foreach (var component in m_components)
        {
            if (component is T found && !component.IsDestroyed)
                return found;
        }

        return null;
    }

    public T GetOrAdd<T>() where T : Component => Get<T>() ?? Add<T>();

    /// <summary>The first component of its kind on this object or below it, depth first.</summary>
    public T? GetInChildren<T>(bool includeInactive = false) where T : class
    {
        if (!includeInactive && !ActiveInHierarchy)
            return null;

        if (Get<T>() is { } own)
            return own;

        foreach (var child in Transform.Children)
        {
            if (child.SceneObject.GetInChildren<T>(includeInactive) is { } found)
                return found;
        }

        return null;
    }

    public List<T> GetAllInChildren<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        Collect(found, includeInactive);
        return found;
    }

    /// <summary>The nearest component of its kind on this object or its parents.</summary>
    public T? GetInParents<T>() where T : class
    {
        for (var at = Transform; at is not null; at = at.Parent)
        {
            if (at.SceneObject.Get<T>() is { } found)
                return found;
        }

        return null;
    }

    /// <summary>Sets the layer of the whole subtree; objects on <paramref name="except"/> keep theirs, their children don't.</summary>
    public void SetLayerDeep(int layer, int except = -1)
    {
        if (Layer != except)
            Layer = layer;

        foreach (var child in Transform.Children)
            child.SceneObject.SetLayerDeep(layer, except);
    }

    /// <summary>A copy with all children and components. Under a parent it keeps its local placement.</summary>
    public SceneObject Copy(Transform? parent = null) => SceneCopy.Make(this, parent);

    protected internal override void Release()
    {
        if (IsDestroyed || IsLeaving)
            return;

        IsLeaving = true;
        RefreshActive();
        while (Transform.ChildCount > 0)
            Transform.Children[Transform.ChildCount - 1].SceneObject.Release();

        Routine.StopAll(this);
        for (var i = m_components.Count - 1; i >= 0; i--)
            Guard.Run(m_components[i], static c => c.Release());

        Transform.Detach();
        Scene.RemoveRoot(this);
        base.Release();
    }

    internal void Remove(Component component) => m_components.Remove(component);

    /// <summary>Updates the active state of this subtree, and calls the callbacks of its components.</summary>
    internal void RefreshActive()
    {
        var parent = Transform.Parent;
        var active = m_active && !IsLeaving && (parent is null || parent.SceneObject.ActiveInHierarchy);
        if (active == ActiveInHierarchy)
            return;

        ActiveInHierarchy = active;
        if (active)
            Arrival = Arrival.Now;
        else
            Routine.StopAll(this);

        for (var i = 0; i < m_components.Count; i++)
            m_components[i].UpdateLifecycle();

        for (var i = 0; i < Transform.ChildCount; i++)
            Transform.Children[i].SceneObject.RefreshActive();

        Transform.MarkChanged();
    }

    /// <summary>Adds the components of a kind on this object and below it to the list.</summary>
    private void Collect<T>(List<T> found, bool includeInactive) where T : class
    {
        if (!includeInactive && !ActiveInHierarchy)
            return;

        foreach (var component in m_components)
        {
            if (component is T match)
                found.Add(match);
        }

        foreach (var child in Transform.Children)
            child.SceneObject.Collect(found, includeInactive);
    }
}
