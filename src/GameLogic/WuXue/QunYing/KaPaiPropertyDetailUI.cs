using Engine;

namespace Q9Game;

/// <summary>What all bonds and completed chapters add to the hero.</summary>
public sealed class KaPaiPropertyDetailUI : UIWindow
{
    [Child] private AttrChangeList m_attrs;
    private ZorText m_textFight;
    private Button m_btnClose;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);

    protected override void OnCreate()
    {
        m_textFight.Text = QunYingChapterUI.Score;
        m_attrs.ShowAttrs(QunYingDataMgr.Instance.GetAllActivedAttrImpactDataList());
    }
}
