namespace Q9Game;

/// <summary>Knows the figures in all windows, and the one that is in front.</summary>
public sealed class UIActorCameraMgr
{
    private readonly List<UIActorWidget> m_listActorWidget = [];

    /// <summary>The player's figure in the visible window that lies highest.</summary>
    public UIActorWidget? m_currWidget => m_listActorWidget.MaxBy(static widget => (
        widget.OwnerWindow?.Visible ?? false, widget.gameObject.ActiveInHierarchy, widget.OwnerWindow?.SortingOrder ?? 0));

    public void RegUIActorModel(UIActorWidget widget) => m_listActorWidget.Add(widget);

    public void UnRegUIActorModel(UIActorWidget widget) => m_listActorWidget.Remove(widget);
}
