/*
 * Shows one quality level as a checkbox; a click flips the state and then reports the item to its
 * owner, which can read Level and IsChosen.
 */
using Engine;

namespace Q9Game;

/// <summary>A checkbox for a quality level.</summary>
public sealed class ChooseItem : UIWindowWidget
{
    private Button m_btnGou;
    private SceneObject m_imgGou;
    private ZorText m_textName;

    public int Level { get; private set; }

    public bool IsChosen { get; private set; }

    /// <param name="onToggled">Called after each change by the player.</param>
    public void Init(string name, int level, Action<ChooseItem> onToggled)
    {
        Level = level;
        m_textName.Text = name;
        m_textName.Color = UICommonCfg.GetQualityColor(level);
        // Without this, a second Init would leave two handlers, and one click would toggle twice.
        m_btnGou.Clicked.Clear();
        m_btnGou.Clicked.Add(() =>
        {
            RefreshChoose(!IsChosen);
            onToggled(this);
        });
    }

    /// <summary>
    /// Doesn't call onToggled, so owners can set the state from code.
    /// </summary>
    public void RefreshChoose(bool state)
    {
        IsChosen = state;
        m_imgGou.SetActive(state);
    }
}
