namespace Q9Game;

/// <summary>A page of the main window. The player also opens it by swiping.</summary>
public abstract class HomeChildPage : UIWindowWidget
{
    public GameMainButton m_type;
    public int m_idx;

    /// <summary>Called when a swipe has ended.</summary>
    /// <param name="isSelf">Whether this page is the one in the middle now.</param>
    public virtual void OnCenterOn(bool isSelf)
    {
    }

    public virtual void OnChangeViewTab(int index)
    {
    }
}
