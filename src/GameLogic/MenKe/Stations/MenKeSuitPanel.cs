/*
 * Shows a rank's name, progress and note, and hands the caller its attribute list to fill.
 */
namespace Q9Game;

/// <summary>One rank of a harmony.</summary>
public sealed class MenKeSuitPanel : UIWindowWidget
{
    [Child] private AttrChangeList m_attrs;
    private ZorText m_textSuit, m_textProgress, m_textNote;

    /// <returns>Its list, emptied.</returns>
    public AttrChangeList Init(string name, string progress, string note = "")
    {
        m_textSuit.Text = name;
        m_textProgress.Text = progress;
        m_textNote.Text = note;
        // Called without lines, this empties the list, so that nothing from an earlier Init stays.
        m_attrs.ShowLines();
        return m_attrs;
    }

    public void InitNote(string note) => Init("", "", note);
}
