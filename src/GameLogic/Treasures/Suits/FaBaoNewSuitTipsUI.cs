/*
 * Looks up the set of the treasure given to Init and draws it with touches and red dots off.
 */
namespace Q9Game;

/// <summary>Shows the set that a treasure belongs to.</summary>
public sealed class FaBaoNewSuitTipsUI : UIWindow
{
    [Child] private FaBaoNewSuitItem m_suitItem;
    private uint m_faBaoId;

    public override ModalType GetModalType() => ModalType.NormalType;

    public void Init(uint faBaoId)
    {
        // Kept so that FaBaoDataChange can run Init again for the same treasure.
        m_faBaoId = faBaoId;
        m_suitItem.RefreshView(FaBaoNewConfigMgr.Instance.GetFaBaoBaseConfig(faBaoId)?.SuitID ?? 0, isOpenClick: false);
    }

    protected override void RegisterEvent() => AddUIEvent(IFaBaoNewUI_Event.FaBaoDataChange, () => Init(m_faBaoId));
}
