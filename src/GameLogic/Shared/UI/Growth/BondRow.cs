using Engine;

namespace Q9Game;

/// <summary>A bond between collected items: its bonus, and what its next level requires.</summary>
public abstract class BondRow : UILoopItemWidget
{
    private ZorText m_textName, m_textAttr, m_textActive;
    private Transform m_tfFashionNode;
    private SceneObject m_itemYuanFenFashionItem, m_goMaxTip, m_tfRedNode;
    private Button m_btnActive;

    protected abstract void LevelUp();

    protected override void BindMemberProperty() => m_btnActive.Clicked.Add(LevelUp);

    /// <param name="now">Bonus of the current level; null before the first.</param>
    /// <param name="next">Bonus of the next level; null at the last.</param>
    protected void ShowBond(string title, string? now, string? next, bool canLevelUp)
    {
        m_textName.Text = title;
        var coming = now is null ? TextDefine.ID_LABEL_FASHION_ACTIVE_ATTR_TIP : TextDefine.ID_LABEL_FASHION_YUANFEN_NEXT_ATTR_TIP;
        m_textAttr.Text = $"{FormatLine(TextDefine.ID_LABEL_FASHION_YUANFEN_CUR_ATTR_TIP, now)}\n{FormatLine(coming, next)}".Trim();
        m_goMaxTip.SetActive(next is null);
        m_btnActive.SceneObject.SetActive(next is not null);
        m_btnActive.Enable(canLevelUp);
        m_tfRedNode.SetActive(canLevelUp);
        m_textActive.Text = G.R(now is null ? TextDefine.ID_LABEL_FASHION_YUANFEN_BTN_NAME_ACTIVE : TextDefine.ID_LABEL_FASHION_YUANFEN_BTN_NAME_UPLV);
    }

    protected void ShowNeeds<TCell, TNeed>(List<TCell> cells, TNeed[] needs, Action<TCell, TNeed> fill) where TCell : BondNeedCell, new()
    {
        AdjustIconNum(cells, needs.Length, m_tfFashionNode, m_itemYuanFenFashionItem);
        foreach (var (cell, need) in cells.Zip(needs))
            fill(cell, need);
    }

    private static string FormatLine(TextDefine line, string? bonus) => bonus is null ? "" : G.R(line, bonus);
}

/// <summary>An item that a bond requires, with the star level that it must have.</summary>
public abstract class BondNeedCell : UIWindowWidget
{
    [Child] private EquipItem m_tfEquipNode;
    private ZorText m_textFashionName, m_textStarNum;
    private SceneObject m_goStar, m_goNoActive;

    protected EquipItem Slot => m_tfEquipNode;

    /// <param name="stars">Null while the player doesn't own it.</param>
    protected void ShowNeed(string title, uint? stars, uint needed)
    {
        m_textFashionName.Text = title;
        m_goStar.SetActive(stars is not null);
        m_goNoActive.SetActive(stars is null);
        m_textStarNum.Text = stars >= needed ? $"{needed}" : G.R(TextDefine.ID_LABEL_FASHION_YUANFEN_UNENOUGH_STAR_TIP, needed);
    }
}
