namespace Q9Game;

/// <summary>A page of the main window. The player also opens it by swiping.</summary>
public abstract class HomeChildPage : UIWindowWidget
{
    public GameMainButton m_type;

    /// <summary>Position among the pages, from the left.</summary>
    public int m_idx;

    /// <summary>Called when the player turns to another page, by a button or a swipe.</summary>
    /// <param name="isSelf">True for the new page, false for the one that he leaves.</param>
    public virtual void OnCenterOn(bool isSelf)
    {
    }

    /// <summary>Called when the page is opened at one of its tabs.</summary>
    public virtual void OnChangeViewTab(int index)
    {
    }
}
