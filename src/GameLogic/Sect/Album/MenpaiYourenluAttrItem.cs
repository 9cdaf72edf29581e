using Engine;
using ResDef;

namespace Q9Game;

/// <summary>An affinity level and its attributes, with a line from the level before. Also used on the back of the album's cards.</summary>
public sealed class MenpaiYourenluAttrItem : UILoopItemWidget
{
    private ZorText m_textName, m_textDesc;
    private Image m_imgActive, m_imgActiveLine;
    private SceneObject m_goHasActive;

    public void Init(MenPaiNpcHaoGanConfig level)
    {
        MenPaiHaoGanBar.ShowName(m_textName, level);
        m_textDesc.Text = MenPaiYourenlu.DescribeAttrs(level.Attr, "   ");
        var isReached = MenPaiDataMgr.Instance.IsReached(level);
        UICommonCfg.SetSprite(m_imgActive, isReached ? "bead" : "bead_off");
        m_imgActiveLine.SceneObject.SetActive(level.HaoGanDuLv > 0);
        m_imgActiveLine.Color = UICommonCfg.ParseColor(isReached ? "4f7d5c" : "b8ad98");
        m_goHasActive.SetActive(isReached);
    }
}
