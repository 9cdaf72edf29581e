/*
 * Fills a window in the callback that receives it, either with rules and odds on two tabs or with
 * odds alone; one toggle decides which of the two is visible.
 */
using Engine;

namespace Q9Game;

/// <summary>Shows the rules of a draw and the probability of each prize.</summary>
public sealed class ChanceUI : UIWindow
{
    private const float c_titleHeight = 90;

    [Child] private TextPairList m_odds;
    private SceneObject m_goRules, m_goTabs;
    private ZorText m_textRules, m_textTitle;
    private Toggle m_toggleOdds;

    public static void Open(string rules, IEnumerable<TextPair> odds) => UISys.Mgr.ShowWindowAsync<ChanceUI>(window =>
    {
        window.m_textRules.Text = rules;
        window.m_odds.ShowLines(odds);
    });

    /// <summary>Shows the probabilities of a draw without rules.</summary>
    public static void Open(IEnumerable<TextPair> odds) => UISys.Mgr.ShowWindowAsync<ChanceUI>(window =>
    {
        window.m_textTitle.Text = G.R(TextDefine.ID_LABEL_SHOP_CHANCE_TITLE);
        // Only this toggle's handler hides the rules, so the page is switched through it.
        window.m_toggleOdds.IsOn = true;
        window.m_goTabs.SetActive(false);
        // Moves the top edge to 90 below its anchor and keeps the right edge.
        window.m_odds.transform.OffsetMax = window.m_odds.transform.OffsetMax with { Y = -c_titleHeight };
        window.m_odds.ShowLines(odds);
    });

    protected override void BindMemberProperty() => m_toggleOdds.Changed.Add(isOn =>
    {
        m_odds.Show(isOn);
        m_goRules.SetActive(!isOn);
    });
}
