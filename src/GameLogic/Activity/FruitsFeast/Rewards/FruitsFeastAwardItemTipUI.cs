/*
 * Shows the rewards of the box that belongs to a step count, once Init has been called with that
 * count.
 */
using Engine;

namespace Q9Game;

/// <summary>What lies in one of the feast's boxes.</summary>
public sealed class FruitsFeastAwardItemTipUI : UIWindow
{
    [Child] private RewardRow m_rewards;
    private RectTransform m_rectPanel;
    private Button m_btnClose;

    /// <summary>
    /// Only the panel's height changes. If no box is configured for this count, the window closes
    /// itself.
    /// </summary>
    public void Init(int stepCount, float offset)
    {
        m_rectPanel.AnchoredPosition = m_rectPanel.AnchoredPosition with { Y = offset };
        if (FruitsFeastDataMgr.Instance.GetXianGuoStepAwardConfigEntry(stepCount) is { } cfg) m_rewards.ShowRewards(cfg.BootyList);
        else Close();
    }

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);
}
