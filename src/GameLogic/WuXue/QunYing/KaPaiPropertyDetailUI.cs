namespace Q9Game;

/// <summary>What all bonds and completed chapters add to the hero.</summary>
public sealed class KaPaiPropertyDetailUI : UIWindow
{
    [Child] private AttrChangeList m_attrs;
    private ZorText m_textFight;

    protected override void OnCreate()
    {
        m_textFight.Text = QunYingChapterUI.Score;
        m_attrs.ShowAttrs(QunYingDataMgr.Instance.GetAllActivedAttrImpactDataList());
    }
}
