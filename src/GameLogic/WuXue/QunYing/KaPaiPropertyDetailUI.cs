using Engine;

namespace Q9Game;

/// <summary>What all bonds and completed chapters add to the hero.</summary>
public sealed class KaPaiPropertyDetailUI : UIWindow
{
    private ZorText m_textFight, m_textBonuses;
    private Button m_btnClose;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);

    protected override void OnCreate() =>
        (m_textFight.Text, m_textBonuses.Text) = (QunYingChapterUI.Score, ImpactText.Sums(QunYingDataMgr.Instance.GetAllActivedAttrImpactDataList(), "\n"));
}
