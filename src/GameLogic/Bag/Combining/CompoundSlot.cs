using Engine;

namespace Q9Game;

/// <summary>Slot for an ingredient or the result of crafting.</summary>
public sealed class CompoundSlot : UIWindowWidget
{
    [Child] private EquipItem m_itemEquip;
    private Image m_imgMark;
    private UIEffectSortingLayer m_tfEffects;

    public UIEffectSortingLayer Effects => m_tfEffects;

    /// <param name="mark">Sprite that is shown while the slot is empty.</param>
    public void Init(uint itemId, string count, string mark, Action onTouch)
    {
        UICommonCfg.SetSprite(m_imgMark, mark);
        m_itemEquip.RefreshData(itemId == 0 ? null : ItemTips.MakeInfo(itemId, 0));
        m_itemEquip.SetTextNumString(count);
        m_itemEquip.BindClickEvent(_ => onTouch());
    }
}
