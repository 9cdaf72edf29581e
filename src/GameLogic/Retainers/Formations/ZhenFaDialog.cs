namespace Q9Game;

/// <summary>Base of the small windows about one formation. Refreshes when the formation or the player's belongings change.</summary>
public abstract class ZhenFaDialog : UIWindow
{
    private uint m_id;

    protected ZhenFaInfo? Info => ZhenFaDataMgr.Instance.GetZhenFaData(m_id);

    public void Init(uint zhenFaId)
    {
        m_id = zhenFaId;
        Refresh();
    }

    protected abstract void RefreshView(ZhenFaInfo info);

    protected override void RegisterEvent()
    {
        AddUIEvent(IZhenFaUI_Event.ZhenFaDataChange, Refresh);
        this.OnBelongingsChange(Refresh);
    }

    private void Refresh()
    {
        if (Info is { } info)
            RefreshView(info);
    }
}
