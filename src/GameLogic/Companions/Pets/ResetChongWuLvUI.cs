/*
 * Shows the reset price and, once confirmed, sends the request for the pet given to Init and
 * closes without waiting for the response.
 */
using Engine;

namespace Q9Game;

/// <summary>Dialog to reset a pet to its first level.</summary>
public sealed class ResetChongWuLvUI : UIWindow
{
    private Button m_btnMakeSure, m_btnCancel;
    [Child] private CostRow m_costs;
    private uint m_petID;

    public override ModalType GetModalType() => ModalType.NormalType;

    public void Init(uint petID) => m_petID = petID;

    protected override void BindMemberProperty()
    {
        // The price doesn't depend on the pet, so it can be shown before Init sets the id.
        m_costs.ShowCosts(ChongWuConfigMgr.Instance.ResetPrice.Costs);
        m_btnCancel.Clicked.Add(Close);
        m_btnMakeSure.Clicked.Add(() =>
        {
            ChongWuNetMgr.Instance.PetResetLevelReq(m_petID);
            Close();
        });
    }
}
