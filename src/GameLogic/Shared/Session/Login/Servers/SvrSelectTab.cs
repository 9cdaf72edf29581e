/*
 * Keeps the area index of one tab and writes its range of servers on two labels, one for each look
 * that SetState switches between.
 */
using Engine;

namespace Q9Game;

/// <summary>Button of a group of servers.</summary>
public sealed class SvrSelectTab : UIEventItem<SvrSelectTab>
{
    private SceneObject m_selectNode, m_noSelectNode;
    private ZorText m_selectText, m_noSelectText;

    public int AreaIdx { get; private set; }

    public void Refresh(int areaIdx, int beginIdx, int endIdx)
    {
        AreaIdx = areaIdx;
        // Both labels get the same text, so SetState doesn't have to write any.
        m_selectText.Text = m_noSelectText.Text = G.R(TextDefine.ID_LABEL_SELECT_SVR_GROUP, beginIdx, endIdx);
    }

    public void SetState(bool selected)
    {
        m_selectNode.SetActive(selected);
        m_noSelectNode.SetActive(!selected);
    }
}
