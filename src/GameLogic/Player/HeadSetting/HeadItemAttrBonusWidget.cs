using Engine;
using ResDef;

namespace Q9Game;

/// <summary>What wearing a frame or title adds to the player, and the buttons to get, wear and take it off.</summary>
public sealed class HeadItemAttrBonusWidget : UIWindowWidget
{
    private readonly List<HeadItemAttrBonusItem> m_attrBonusItems = [];

    private Transform m_rectItemRoot;
    private SceneObject m_itemAttr;
    private Button m_btnUse, m_btnUnlock, m_btnDelete;

    public void BindButtonEvent(Action useAction, Action unlockAction, Action delAction)
    {
        m_btnUse.Clicked.Add(useAction);
        m_btnUnlock.Clicked.Add(unlockAction);
        m_btnDelete.Clicked.Add(delAction);
    }

    public void ChangeBtnState(bool unlock, bool canUse, bool canDel)
    {
        m_btnUnlock.SceneObject.SetActive(!unlock);
        m_btnUse.SceneObject.SetActive(canUse);
        m_btnDelete.SceneObject.SetActive(canDel);
    }

    public void RefreshUI(List<ResAttrImpactData> bonuses)
    {
        AdjustIconNum(m_attrBonusItems, bonuses.Count, m_rectItemRoot, m_itemAttr);
        for (var i = 0; i < bonuses.Count; i++) m_attrBonusItems[i].RefreshInfo(bonuses[i]);
    }
}

public sealed class HeadItemAttrBonusItem : UIWindowWidget
{
    private ZorText m_textAtrr, m_textAtrrValue;

    /// <summary>The value is shown as the table has it.</summary>
    public void RefreshInfo(ResAttrImpactData data)
    {
        m_textAtrr.Text = $"{AttrHelper.GetAttributeNameByAttrId(data.DataType)}:";
        m_textAtrrValue.Text = $"{data.Value:G7}";
    }

    /// <summary>As a gain, in percent where it is one.</summary>
    public void RefreshAdded(ResAttrImpactData data)
    {
        var shown = AttrHelper.GetAttrDisplayInfo(data);
        m_textAtrr.Text = shown?.attrName ?? "";
        m_textAtrrValue.Text = (data.Value > 0 ? "+" : "") + shown?.strVal;
    }
}
