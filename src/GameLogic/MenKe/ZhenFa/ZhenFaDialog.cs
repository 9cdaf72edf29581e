/*
 * Keeps a formation's id and looks its data up anew at each refresh, which Init, a formation
 * change or a change of belongings sets off. Subclasses draw in RefreshView.
 */
namespace Q9Game;

/// <summary>A small window about one formation, which follows its changes.</summary>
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
        // Without data for the id RefreshView isn't called, so subclasses never get null.
        if (Info is { } info) RefreshView(info);
    }
}
