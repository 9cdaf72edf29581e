namespace Q9Game;

/// <summary>Keeps track of the character models in all windows.</summary>
public sealed class UIActorCameraMgr
{
    private readonly List<UIActorWidget> m_listActorWidget = [];

    /// <summary>The character model in the topmost visible window.</summary>
    public UIActorWidget? m_currWidget => m_listActorWidget.MaxBy(static widget => (
        widget.OwnerWindow?.Visible ?? false, widget.gameObject.ActiveInHierarchy, widget.OwnerWindow?.SortingOrder ?? 0));

    public void RegUIActorModel(UIActorWidget widget) => m_listActorWidget.Add(widget);

    public void UnRegUIActorModel(UIActorWidget widget) => m_listActorWidget.Remove(widget);
}
