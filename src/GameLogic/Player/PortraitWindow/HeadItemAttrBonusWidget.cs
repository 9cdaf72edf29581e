using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Attribute bonuses of a frame or title, with buttons whose actions the window sets.</summary>
public sealed class HeadItemAttrBonusWidget : UIWindowWidget
{
    [Child] private AttrChangeList m_attrs;
    private Button m_btnUse, m_btnUnlock, m_btnDelete;

    public void BindButtonEvent(Action useAction, Action unlockAction, Action delAction)
    {
        m_btnUse.Clicked.Add(useAction);
        m_btnUnlock.Clicked.Add(unlockAction);
        m_btnDelete.Clicked.Add(delAction);
    }

    public void ChangeBtnState(bool isUnlocked, bool canUse, bool canDel)
    {
        m_btnUnlock.SceneObject.SetActive(!isUnlocked);
        m_btnUse.SceneObject.SetActive(canUse);
        m_btnDelete.SceneObject.SetActive(canDel);
    }

    /// <summary>Lists the bonuses with their values as in the table.</summary>
    public void RefreshUI(List<ResAttrImpactData> bonuses) =>
        m_attrs.ShowLines([.. bonuses.Select(static bonus => (AttrHelper.GetAttributeNameByAttrId(bonus.DataType), $"{bonus.Value:G7}", (string?)null))]);
}
