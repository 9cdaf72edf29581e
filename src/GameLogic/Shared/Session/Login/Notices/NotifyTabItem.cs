/*
 * Draws a tab by switching between a selected and an unselected node, while LoginNotifyUI decides
 * which tab is selected.
 */
using Engine;

namespace Q9Game;

/// <summary>The tab of an announcement.</summary>
public sealed class NotifyTabItem : UIEventItem<NotifyTabItem>
{
    private SceneObject m_goSelectNode, m_goNoSelectNode, m_goHotNote, m_goNewNote;
    private ZorText m_textSelect, m_textNoSelect;

    /// <param name="status">"hot" and "new" show a badge.</param>
    public void SetValue(string title, string status)
    {
        m_textSelect.Text = m_textNoSelect.Text = title;
        // Another status, such as "", hides both badges, which also clears them when an item is
        // filled again.
        m_goHotNote.SetActive(status == "hot");
        m_goNewNote.SetActive(status == "new");
    }

    public void SelectTab(bool isSelected)
    {
        m_goSelectNode.SetActive(isSelected);
        m_goNoSelectNode.SetActive(!isSelected);
    }
}
