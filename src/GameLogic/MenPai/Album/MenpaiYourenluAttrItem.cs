using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A level of affinity and what it adds, on a thread from the level before. Also lives on the back of an album's card.</summary>
public sealed class MenpaiYourenluAttrItem : UILoopItemWidget
{
    private ZorText m_textName, m_textDesc;
    private Image m_imgActive, m_imgActiveLine;
    private SceneObject m_goHasActive;

    public void Init(MenPaiNpcHaoGanConfig level)
    {
        MenPaiHaoGanBar.ShowName(m_textName, level);
        m_textDesc.Text = MenPaiYourenlu.Describe(level.Attr, "   ");
        var isReached = MenPaiDataMgr.Instance.IsReached(level);
        UICommonCfg.SetSprite(m_imgActive, isReached ? "bead" : "bead_off");
        m_imgActiveLine.SceneObject.SetActive(level.HaoGanDuLv > 0);
        m_imgActiveLine.Color = UICommonCfg.ParseColor(isReached ? "b33a2b" : "b8ad98");
        m_goHasActive.SetActive(isReached);
    }
}
