using Engine;
using ResDef;

namespace Q9Game;

public sealed class MenpaiYourenluAttrItem : UILoopItemWidget
{
    private ZorText m_textName, m_textDesc;
    private Image m_imgActive;
    private SceneObject m_goHasActive;

    public void Init(MenPaiNpcHaoGanConfig level)
    {
        MenPaiHaoGanBar.ShowName(m_textName, level);
        m_textDesc.Text = MenPaiYourenlu.Describe(level.Attr, "   ");
        UICommonCfg.SetSprite(m_imgActive, level.Icon);
        m_goHasActive.SetActive(MenPaiDataMgr.Instance.IsReached(level));
    }
}
