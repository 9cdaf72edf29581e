using Engine;

namespace Q9Game;

/// <summary>A small window about one formation, which follows its changes.</summary>
public abstract class ZhenFaDialog : UIWindow
{
    private Button m_btnClose;
    private uint m_id;

    protected ZhenFaInfo? Info => ZhenFaDataMgr.Instance.GetZhenFaData(m_id);

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    public void Init(uint zhenFaId)
    {
        m_id = zhenFaId;
        Refresh();
    }

    protected abstract void RefreshView(ZhenFaInfo info);

    protected override void RegisterEvent()
    {
        m_btnClose.Clicked.Add(Close);
        AddUIEvent(IZhenFaUI_Event.ZhenFaDataChange, Refresh);
        this.OnBelongingsChange(Refresh);
    }

    private void Refresh()
    {
        if (Info is { } info) RefreshView(info);
    }
}
