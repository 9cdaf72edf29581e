using System.Collections;
using Engine;

namespace Q9Game;

/// <summary>The widgets in a window, and the nodes of its template.</summary>
public abstract partial class UIWindowBase
{
    private readonly List<UIWindowBase> m_listChild = [];

    /// <summary>The children that want to be called every frame.</summary>
    private readonly List<UIWindowBase> m_listUpdateChild = [];

    private bool m_updateListValid;

    public void AddChild(UIWindowBase child)
    {
        m_listChild.Add(child);
        MarkListChanged();
    }

    public void RmvChild(UIWindowBase child)
    {
        if (!m_destroyed && m_listChild.Remove(child)) MarkListChanged();
    }

    public void DestroyAllChild()
    {
        foreach (var child in m_listChild.ToArray()) child.Destroy();
        m_listChild.Clear();
        MarkListChanged();
    }

    /// <summary>Asks all children of this and of those above anew whether they want to be called every frame.</summary>
    public void MarkListChanged()
    {
        for (var at = this; at is not null; at = at.m_parent) at.m_updateListValid = false;
    }

    /// <summary>A node by its path of names with slashes.</summary>
    public Transform? FindChild(string path) => m_transform?.Find(path);

    public static Transform? FindChild(Transform transform, string path) => transform.Find(path);

    public T? FindChildComponent<T>(string path) where T : Component => FindChild(path)?.Get<T>();

    public static T? FindChildComponent<T>(Transform transform, string path) where T : Component => transform.Find(path)?.Get<T>();

    /// <summary>A routine that ends with this.</summary>
    public GameCoroutine? StartCoroutine(string name, IEnumerator routine) => CoroutineMgr.Instance.StartCoroutine(name, routine, m_go);

    public void StopCoroutine(GameCoroutine routine) => CoroutineMgr.Instance.StopCoroutine(routine);

    // Templates are checked by a test, so the makers below answer as if the widget were always there. Where it can be
    // missing, compare the answer with null.

    /// <summary>Lets a widget live on a node of the template.</summary>
    public T CreateWidget<T>(string childPath, bool visible = true) where T : UIWindowWidget, new() =>
        FindChild(childPath) is { } child ? CreateWidget<T>(child.SceneObject, visible) : null!;

    /// <inheritdoc cref="CreateWidget{T}(string, bool)"/>
    public T CreateWidget<T>(SceneObject go, bool visible = true) where T : UIWindowWidget, new() => Made<T>(w => w.Create(this, go, visible));

    /// <summary>A widget on a copy of a node.</summary>
    /// <param name="parent">This object itself when it is left out.</param>
    public T CreateWidgetByPrefab<T>(SceneObject goPrefab, Transform? parent = null, bool visible = true) where T : UIWindowWidget, new() =>
        Made<T>(w => w.CreateByPrefab(this, goPrefab, parent, visible));

    /// <summary>A widget on a template of its own.</summary>
    public T CreateWidgetByResPath<T>(string resPath, Transform? parent = null, bool visible = true) where T : UIWindowWidget, new() =>
        Made<T>(w => w.CreateByPath(resPath, this, parent ?? m_transform, visible));

    /// <summary>A widget on the template of its name, below a node of this.</summary>
    public T CreateWidgetByType<T>(string childPath, bool visible = true) where T : UIWindowWidget, new() =>
        CreateWidgetByType<T>(transform, childPath, visible);

    /// <summary>A widget on the template of its name.</summary>
    public T CreateWidgetByType<T>(Transform parent, bool visible = true) where T : UIWindowWidget, new() =>
        CreateWidgetByResPath<T>(UIManager.GetUIResourcePath(typeof(T).Name), parent, visible);

    /// <inheritdoc cref="CreateWidgetByType{T}(string, bool)"/>
    public T CreateWidgetByType<T>(Transform parent, string childPath, bool visible = true) where T : UIWindowWidget, new() =>
        parent.Find(childPath) is { } child ? CreateWidgetByType<T>(child, visible) : null!;

    /// <summary>A widget whose class stands in a list.</summary>
    /// <param name="prefab">What is copied; without it the widget has a template of its name.</param>
    public T? CreateWidgetOfClass<T>(Type type, Transform parent, SceneObject? prefab = null) where T : UIWindowWidget
    {
        var widget = (T)Activator.CreateInstance(type)!;
        var isMade = prefab is null ? widget.CreateByPath(UIManager.GetUIResourcePath(type.Name), this, parent) : widget.CreateByPrefab(this, prefab, parent);
        return isMade ? widget : null;
    }

    /// <summary>Adds visible widgets or ends the last ones until there are <paramref name="tarNum"/>.</summary>
    /// <param name="prefab">What is copied; without it they have a template of their name.</param>
    public void AdjustIconNum<T>(List<T> listIcon, int tarNum, Transform parent, SceneObject? prefab = null) where T : UIWindowWidget, new()
    {
        // Many counts come from the server; no window shows more, and a wrong one must not eat the memory.
        const int most = 500;
        if (tarNum > most) DLogger.Warning("{0} of {1} are asked for, {2} are made", tarNum, typeof(T).Name, most);
        tarNum = Math.Clamp(tarNum, 0, most);
        while (listIcon.Count < tarNum) listIcon.Add(prefab is null ? CreateWidgetByType<T>(parent) : CreateWidgetByPrefab<T>(prefab, parent));
        RemoveUnuseItem(listIcon, tarNum);
    }

    public static void RemoveUnuseItem<T>(List<T> listIcon, int tarNum) where T : UIWindowWidget
    {
        if (listIcon.Count <= tarNum) return;
        for (var i = tarNum; i < listIcon.Count; i++) listIcon[i].Destroy();
        listIcon.RemoveRange(tarNum, listIcon.Count - tarNum);
    }

    protected void SetParent(UIWindowBase parent)
    {
        m_parent = parent;
        parent.AddChild(this);
    }

    private static T Made<T>(Predicate<T> create) where T : UIWindowWidget, new()
    {
        var widget = new T();
        return create(widget) ? widget : null!;
    }

    /// <returns>True when a child wants to be called every frame.</returns>
    private bool UpdateChildren()
    {
        if (m_updateListValid)
        {
            for (var i = 0; i < m_listUpdateChild.Count; i++) m_listUpdateChild[i].Update();
            return m_listUpdateChild.Count > 0;
        }

        // Set before the walk: a child may show or add another one meanwhile, which must be asked in the next frame.
        m_updateListValid = true;
        m_listUpdateChild.Clear();
        for (var i = 0; i < m_listChild.Count; i++)
        {
            var child = m_listChild[i];
            if (child.Update()) m_listUpdateChild.Add(child);
        }

        return m_listUpdateChild.Count > 0;
    }
}
