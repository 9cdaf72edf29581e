using Engine;

namespace Q9Game;

/// <summary>The rules of a draw, and how likely each of its prizes is.</summary>
public sealed class ChanceUI : UIWindow
{
    [Child] private TextPairList m_odds;
    private SceneObject m_goRules;
    private ZorText m_textRules;
    private Toggle m_toggleOdds;
    private Button m_btnClose;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    public static void Open(string rules, IEnumerable<TextPair> odds) => UISys.Mgr.ShowWindowAsync<ChanceUI>(window =>
    {
        window.m_textRules.Text = rules;
        window.m_odds.ShowLines(odds);
    });

    protected override void BindMemberProperty()
    {
        m_btnClose.Clicked.Add(Close);
        m_toggleOdds.Changed.Add(isOn =>
        {
            m_odds.Show(isOn);
            m_goRules.SetActive(!isOn);
        });
    }
}
