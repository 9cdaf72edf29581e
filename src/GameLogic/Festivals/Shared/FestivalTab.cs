/*
 * Puts the same title on the off and on labels, so it reads alike whichever of the two is
 * displayed.
 */
using Engine;

namespace Q9Game;

/// <summary>A tab of <see cref="FestivalTabs"/>.</summary>
public sealed class FestivalTab : UIEventItem<FestivalTab>
{
    private ZorText m_textOff, m_textOn;
    private SceneObject m_goOn, m_goRed;

    public void ShowTab(string title, bool isChosen, bool isRed)
    {
        m_textOff.Text = m_textOn.Text = title;
        m_goOn.SetActive(isChosen);
        m_goRed.SetActive(isRed);
    }
}
