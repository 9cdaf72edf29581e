namespace Q9Game;

/// <summary>Lists the bonuses of all active bonds and completed chapters.</summary>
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
