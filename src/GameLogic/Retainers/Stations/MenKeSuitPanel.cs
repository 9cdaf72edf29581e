namespace Q9Game;

/// <summary>A rank of a set: its name, progress and bonus.</summary>
public sealed class MenKeSuitPanel : UIWindowWidget
{
    [Child] private AttrChangeList m_attrs;
    private ZorText m_textSuit, m_textProgress, m_textNote;

    /// <returns>The panel's attribute list, emptied, so that the caller can fill it.</returns>
    public AttrChangeList Init(string name, string progress, string note = "")
    {
        m_textSuit.Text = name;
        m_textProgress.Text = progress;
        m_textNote.Text = note;
        m_attrs.ShowLines();
        return m_attrs;
    }

    public void InitNote(string note) => Init("", "", note);
}
