using System.Collections;
using Engine;

namespace Q9Game;

/// <summary>The child widgets of a window or widget, and access to the nodes of its template.</summary>
public abstract partial class UIWindowBase
{
    private readonly List<UIWindowBase> m_listChild = [];

    /// <summary>Children that must be updated every frame.</summary>
    private readonly List<UIWindowBase> m_listUpdateChild = [];

    private bool m_updateListValid;

    public void AddChild(UIWindowBase child)
    {
        m_listChild.Add(child);
        MarkListChanged();
    }

    public void RmvChild(UIWindowBase child)
    {
        if (!m_destroyed && m_listChild.Remove(child))
            MarkListChanged();
    }

    public void DestroyAllChild()
    {
        foreach (var child in m_listChild.ToArray())
            child.Destroy();

        m_listChild.Clear();
        MarkListChanged();
    }

    /// <summary>Makes this and its parents check again which children must be updated every frame.</summary>
    public void MarkListChanged()
    {
        for (var at = this; at is not null; at = at.m_parent)
            at.m_updateListValid = false;
    }

    /// <summary>Finds a node by its path, with names separated by slashes.</summary>
    public Transform? FindChild(string path) => m_transform?.Find(path);

    public static Transform? FindChild(Transform transform, string path) => transform.Find(path);

    public T? FindChildComponent<T>(string path) where T : Component => FindChild(path)?.Get<T>();

    public static T? FindChildComponent<T>(Transform transform, string path) where T : Component => transform.Find(path)?.Get<T>();

    /// <summary>Starts a coroutine that stops when this closes.</summary>
    public GameCoroutine? StartCoroutine(string name, IEnumerator routine) => CoroutineMgr.Instance.StartCoroutine(name, routine, m_go);

    public void StopCoroutine(GameCoroutine routine) => CoroutineMgr.Instance.StopCoroutine(routine);

    // The methods below return null if the node or the template is missing. Their result is declared as not null, because a test checks that
    // the templates have what the windows ask for. For a node that can be missing, call FindChild first.

    /// <summary>Creates a widget on a node of the template.</summary>
    public T CreateWidget<T>(string childPath, bool visible = true) where T : UIWindowWidget, new() =>
        FindChild(childPath) is { } child ? CreateWidget<T>(child.SceneObject, visible) : null!;

    /// <inheritdoc cref="CreateWidget{T}(string, bool)"/>
    public T CreateWidget<T>(SceneObject go, bool visible = true) where T : UIWindowWidget, new() => CreateOrNull<T>(w => w.Create(this, go, visible));

    /// <summary>Creates a widget on a copy of a node.</summary>
    /// <param name="parent">Parent of the copy; by default this object.</param>
    public T CreateWidgetByPrefab<T>(SceneObject goPrefab, Transform? parent = null, bool visible = true) where T : UIWindowWidget, new() =>
        CreateOrNull<T>(w => w.CreateByPrefab(this, goPrefab, parent, visible));

    /// <summary>Creates a widget from a template of its own.</summary>
    public T CreateWidgetByResPath<T>(string resPath, Transform? parent = null, bool visible = true) where T : UIWindowWidget, new() =>
        CreateOrNull<T>(w => w.CreateByPath(resPath, this, parent ?? m_transform, visible));

    /// <summary>Creates a widget from the template named after its class, below a node of this.</summary>
    public T CreateWidgetByType<T>(string childPath, bool visible = true) where T : UIWindowWidget, new() =>
        CreateWidgetByType<T>(transform, childPath, visible);

    /// <summary>Creates a widget from the template named after its class.</summary>
    public T CreateWidgetByType<T>(Transform parent, bool visible = true) where T : UIWindowWidget, new() =>
        CreateWidgetByResPath<T>(UIManager.GetUIResourcePath(typeof(T).Name), parent, visible);

    /// <inheritdoc cref="CreateWidgetByType{T}(string, bool)"/>
    public T CreateWidgetByType<T>(Transform parent, string childPath, bool visible = true) where T : UIWindowWidget, new() =>
        parent.Find(childPath) is { } child ? CreateWidgetByType<T>(child, visible) : null!;

    /// <summary>Creates a widget of a class that is only known at runtime.</summary>
    /// <param name="prefab">Object to copy; null uses the template named after the class.</param>
    public T? CreateWidgetOfClass<T>(Type type, Transform parent, SceneObject? prefab = null) where T : UIWindowWidget
    {
        var widget = (T)Activator.CreateInstance(type)!;
        var isMade = prefab is null ? widget.CreateByPath(UIManager.GetUIResourcePath(type.Name), this, parent) : widget.CreateByPrefab(this, prefab, parent);
        return isMade ? widget : null;
    }

    /// <summary>Adds visible widgets or destroys the last ones until there are <paramref name="tarNum"/>.</summary>
    /// <param name="prefab">Object to copy; null uses the template named after the class.</param>
    public void AdjustIconNum<T>(List<T> listIcon, int tarNum, Transform parent, SceneObject? prefab = null) where T : UIWindowWidget, new()
    {
        // Many counts come from the server. No window needs more, and a wrong count must not exhaust the memory.
        const int max = 500;
        if (tarNum > max)
            DLogger.Warning("{0} of {1} are asked for, {2} are made", tarNum, typeof(T).Name, max);

        tarNum = Math.Clamp(tarNum, 0, max);
        while (listIcon.Count < tarNum)
            listIcon.Add(prefab is null ? CreateWidgetByType<T>(parent) : CreateWidgetByPrefab<T>(prefab, parent));

        RemoveUnuseItem(listIcon, tarNum);
    }

    public static void RemoveUnuseItem<T>(List<T> listIcon, int tarNum) where T : UIWindowWidget
    {
        if (listIcon.Count <= tarNum)
            return;

        for (var i = tarNum; i < listIcon.Count; i++)
            listIcon[i].Destroy();

        listIcon.RemoveRange(tarNum, listIcon.Count - tarNum);
    }

    protected void SetParent(UIWindowBase parent)
    {
        m_parent = parent;
        parent.AddChild(this);
    }

    private static T CreateOrNull<T>(Predicate<T> create) where T : UIWindowWidget, new()
    {
        var widget = new T();
        return create(widget) ? widget : null!;
    }

    /// <returns>True if a child must be updated every frame.</returns>
    private bool UpdateChildren()
    {
        if (m_updateListValid)
        {
            for (var i = 0; i < m_listUpdateChild.Count; i++)
                m_listUpdateChild[i].Update();

            return m_listUpdateChild.Count > 0;
        }

        // Set before the loop: a child may show or add another one meanwhile, which must be checked in the next frame.
        m_updateListValid = true;
        m_listUpdateChild.Clear();
        for (var i = 0; i < m_listChild.Count; i++)
        {
            var child = m_listChild[i];
            if (child.Update())
                m_listUpdateChild.Add(child);
        }

        return m_listUpdateChild.Count > 0;
    }
}
