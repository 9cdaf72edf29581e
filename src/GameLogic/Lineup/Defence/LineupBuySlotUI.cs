using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Unlocks a slot: free of charge when its condition is met, else for its price.</summary>
public abstract class LineupBuySlotUI(LineupMode mode) : UIWindow
{
    [Child] private PriceTag m_price;
    private RichTextItem m_textTips;
    private ZorText m_textTitle;
    private Button m_btnUse, m_btnCancel;
    private uint m_slotId;

    public override ModalType GetModalType() => ModalType.NormalType;

    public void RefreshUI(WuGuanDefenceSlotConfig slot)
    {
        m_slotId = slot.SlotID;
        m_textTips.UpdateLabel(mode.Roster.GetSlotUnLockDesc(slot));
        if (mode.Roster.CheckSlotIsCanUnLock(slot))
            m_price.ShowPrice(G.R(TextDefine.ID_BTN_OPEN));
        else
            m_price.ShowPrice(Cost.Money(slot.CurrencyType, slot.CurrencyCnt));
    }

    protected override void BindMemberProperty()
    {
        m_textTitle.Text = G.R(TextDefine.ID_LINEUP_NEW_SLOT);
        m_btnCancel.Clicked.Add(Close);
        m_btnUse.Clicked.Add(() =>
        {
            // Only the server checks the price. Its refusal shows as a tip.
            mode.Net.UnlockSlotReq(m_slotId);
            Close();
        });
    }
}
