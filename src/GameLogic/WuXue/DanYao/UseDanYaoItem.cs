/*
 * Lets buttons and slider all go through Choose, which keeps the count within the stock and brings
 * slider and text into line with it. RefreshInfo sets the pill and its stock, and starts with all
 * of them chosen.
 */
using Engine;

namespace Q9Game;

/// <summary>Lets the player choose how many of a pill he takes: all, unless he says otherwise.</summary>
public sealed class UseDanYaoItem : UIWindowWidget
{
    [Child] private RewardItemNew m_itemReward;
    private Button m_btnJian, m_btnZeng, m_btnMax;
    private ZorText m_textCnt;
    private Slider m_sliderCnt;
    private uint m_itemCnt;

    public uint ItemId { get; private set; }

    public uint UseCnt { get; private set; }

    public void RefreshInfo(uint itemId)
    {
        (ItemId, m_itemCnt) = (itemId, ActorHelper.GetItemNum(itemId));
        m_itemReward.InitItem(itemId, (int)m_itemCnt);
        m_sliderCnt.Interactable = m_itemCnt > 1;
        Choose(m_itemCnt);
    }

    protected override void BindMemberProperty()
    {
        // The long literal keeps 0 - 1 at -1, which Choose raises to 0; unsigned arithmetic would
        // wrap to a huge count.
        m_btnJian.Clicked.Add(() => Choose(UseCnt - 1L));
        m_btnZeng.Clicked.Add(() => Choose(UseCnt + 1L));
        m_btnMax.Clicked.Add(() => Choose(m_itemCnt));
        // The slider gives a share of the stock: 0.3 of 7 pills is 2.1, so 2.
        m_sliderCnt.Changed.Add(share => Choose((long)MathF.Round(m_itemCnt * share)));
    }

    private void Choose(long count)
    {
        UseCnt = (uint)Math.Clamp(count, 0, m_itemCnt);
        // Set silently, so that the slider does not call Choose again. An empty stock is taken
        // apart to avoid dividing by zero.
        m_sliderCnt.SetSilently(m_itemCnt == 0 ? 0 : (float)UseCnt / m_itemCnt);
        m_textCnt.Text = G.R(TextDefine.ID_PILL_CHOSEN, UseCnt, m_itemCnt);
    }
}
