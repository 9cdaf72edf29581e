/*
 * Keeps a chosen and a plain look of the tab in two child nodes and shows one at a time.
 * SwitchPageMgr creates the tab, names it and binds its click, then calls SetState on its tabs
 * when another one opens. Names and backgrounds go to both nodes, so a later switch needs no
 * update.
 */
using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>A tab with two states and a red dot.</summary>
public class SwitchTabItem : UIEventItem<SwitchTabItem>
{
    private const uint c_redDotEffect = 8;
    private const float c_textMarginX = 20, c_textMarginY = 16.8f;

    [Child("SelectNode")] protected Image? m_selectBg;
    [Child("NoSelectNode")] protected Image? m_noSelectBg;
    [Child("SelectNode/SelectText")] protected ZorText m_selectText;
    [Child("NoSelectNode/NoSelectText")] protected ZorText m_noSelectText;
    [Child("SelectNode")] private SceneObject m_selectNode;
    [Child("NoSelectNode")] private SceneObject m_noSelectNode;
    [Child] private SceneObject? m_goRedNote, m_goLock;

    public bool IsSelect { get; private set; }

    /// <summary>Sets the icon of the page with this id, for tabs that have icons.</summary>
    public virtual void SetTabImage(int initChildID)
    {
    }

    public virtual void SetTabImage(string selectIcon, string notSelectIcon)
    {
    }

    public virtual void SetState(bool select)
    {
        IsSelect = select;
        m_selectNode.SetActive(select);
        m_noSelectNode.SetActive(!select);
    }

    /// <param name="setSizeDelta">Fits the width of the texts to the name.</param>
    public void UpdateTabName(string tabName, bool setSizeDelta)
    {
        // The text must be set before the width is read, since PreferredWidth depends on it.
        foreach (var text in (ReadOnlySpan<ZorText>)[m_selectText, m_noSelectText])
        {
            text.Text = tabName;
            if (setSizeDelta)
                text.Rect.Width = text.PreferredWidth;
        }
    }

    public void SetRedNote(bool show) => ZorUtil.SetActive(m_goRedNote, show);

    public void SetLocked(bool isLocked) => ZorUtil.SetActive(m_goLock, isLocked);

    public void SetITabTextFontSize(int fontSize) => m_selectText.FontSize = m_noSelectText.FontSize = fontSize;

    /// <summary>
    /// Changes the chosen state's text alone; a later UpdateTabName overwrites it.
    /// </summary>
    public void SetTabSeletText(string text) => m_selectText.Text = text;

    /// <summary>Sets the background sprites; an empty name changes nothing.</summary>
    public void SetTabBg(string selectBg, string noSelectBg)
    {
        UICommonCfg.SetSprite(m_selectBg, selectBg);
        UICommonCfg.SetSprite(m_noSelectBg, noSelectBg);
    }

    public void ResetTextOffset()
    {
        foreach (var text in (ReadOnlySpan<ZorText>)[m_selectText, m_noSelectText])
        {
            text.Rect.OffsetMin = new Vector2(c_textMarginX, c_textMarginY);
            // The upper right offset is negated to point inwards: (20, 16.8) becomes (-20, -16.8),
            // which gives opposite sides equal margins.
            text.Rect.OffsetMax = -text.Rect.OffsetMin;
        }
    }

    protected override void BindMemberProperty()
    {
        // Creates the dot's effect only if the template has no child of that name, which would
        // otherwise be doubled. A tab without a dot node skips this.
        if (m_goRedNote is not null && m_goRedNote.Transform.Find("eff_RedPoint") is null)
            CreateUIEffect(c_redDotEffect, m_goRedNote.Transform);
    }
}
