using Engine;

namespace Q9Game;

/// <summary>A part of a window with a class of its own: a row of a list, an icon, a page.</summary>
public abstract class UIWindowWidget : UIWindowBase
{
    /// <summary>Range of sorting orders that belongs to one window.</summary>
    private const int c_orderStep = UIWindowStack.OrderStep;

    public override UIWindowBaseType BaseType => UIWindowBaseType.Widget;

    /// <summary>The window that contains this widget.</summary>
    public UIWindow? OwnerWindow
    {
        get
        {
            var at = Parent;
            while (at is not null && at.BaseType != UIWindowBaseType.Window)
                at = at.Parent;

            return at as UIWindow;
        }
    }

    /// <summary>Binds the widget to an existing object.</summary>
    public bool Create(UIWindowBase parent, SceneObject? widgetRoot, bool visible = true) => CreateImp(parent, widgetRoot, visible);

    /// <summary>Binds the widget to a copy of <paramref name="goPrefab"/>.</summary>
    public bool CreateByPrefab(UIWindowBase parent, SceneObject goPrefab, Transform? parentTrans = null, bool visible = true) =>
        CreateImp(parent, goPrefab.Copy(parentTrans ?? parent.transform), visible);

    /// <summary>Creates the objects of a template in the middle of the parent, and binds the widget to them.</summary>
    public bool CreateByPath(string resPath, UIWindowBase parent, Transform? parentTrans = null, bool visible = true)
    {
        if (DResources.AllocGameObject(resPath, parentTrans) is not { } go)
        {
            DLogger.EditorFatal("AllocGameObject failed: {0}, preload status:{1}", resPath, DWebGLHelper.IsCurrInPreload(resPath));
            return false;
        }

        if (!CreateImp(parent, go, visible))
            return false;

        transform.LocalScale = System.Numerics.Vector3.One;
        transform.LocalPosition = System.Numerics.Vector3.Zero;
        return true;
    }

    /// <summary>Binds the widget to its objects. False without a root object.</summary>
    protected bool CreateImp(UIWindowBase parent, SceneObject? widgetRoot, bool visible)
    {
        if (!CreateBase(widgetRoot))
            return false;

        RestChildCanvas(parent);
        SetParent(parent);
        CallCreated();
        if (visible)
            Show(true);
        else
            gameObject.SetActive(false);

        return true;
    }

    /// <summary>Moves the widget's canvases into the window's range of sorting orders, at the same offset as in their old range.</summary>
    private void RestChildCanvas(UIWindowBase parent)
    {
        if (parent.gameObject.GetInParents<Canvas>() is not { } above)
            return;

        foreach (var canvas in gameObject.GetAllInChildren<Canvas>(true))
            canvas.SortingOrder = above.SortingOrder + (canvas.SortingOrder % c_orderStep);
    }
}
