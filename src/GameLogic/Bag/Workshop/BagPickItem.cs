/*
 * Shows one item as an icon with selected, barred and red marks, and passes clicks to the callback
 * that Init receives. The cell never changes its own selection: IsSelected and the mark hold what
 * Init was last given, so a new state needs another Init.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Selectable item. A long press shows its details.</summary>
public sealed class BagPickItem : UIEventItem<BagPickItem>
{
    [Child] private EquipItem m_itemEquip;
    private SceneObject m_goSelect, m_goBarred, m_goRed;
    private GoodsInfo m_info = new();

    public EquipItem Icon => m_itemEquip;

    public bool IsSelected { get; private set; }

    public void Init(GoodsInfo info, bool isSelected, Action onPick, bool isBarred = false, bool isRed = false)
    {
        m_info = info;
        IsSelected = isSelected;
        gameObject.Name = $"Item{info.ItemID}"; // tours find it by this name
        m_itemEquip.RefreshData(info);
        m_goSelect.SetActive(isSelected);
        m_goBarred.SetActive(isBarred);
        m_goRed.SetActive(isRed);
        BindClickEventEx(_ => onPick());
    }

    /// <summary>
    /// The handler reads m_info when the press fires, so this one binding follows whichever item
    /// Init stored last. When isHeld is false, the tips get null instead of the item.
    /// </summary>
    protected override void BindMemberProperty() => BindPressEventEx(
        (_, isHeld) => ItemTips.Open(isHeld ? m_info : null, new(YOffset: -100)),
        durationThreshold: ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.EquipDecomposeUIShowTipTime));
}
