namespace Q9Game;

/// <summary>A page of the main window, which the player also reaches by swiping.</summary>
public abstract class HomeChildPage : UIWindowWidget
{
    public GameMainButton m_type;
    public int m_idx;

    /// <summary>A swipe has ended, with this page in the middle or with another.</summary>
    public virtual void OnCenterOn(bool isSelf)
    {
    }

    public virtual void OnChangeViewTab(int index)
    {
    }
}
