/*
 * Draws one Tier as a list row and turns a click on its button into the tier's action. ShowTier
 * sets everything from the tier's state and keeps the tier, which the click handler reads later.
 */
using Engine;

namespace Q9Game;

/// <summary>A <see cref="Tier"/> in a list: how far the player is, what it brings, and the button that claims it.</summary>
public sealed class TierRow : UIWindowWidget
{
    [Child] private RewardRow m_rewards;
    private ZorText m_textName, m_textProgress, m_textClaim;
    private Slider m_sliderProgress;
    private SceneObject m_goTaken, m_goRedDot;
    private Button m_btnClaim;
    private Tier? m_tier;

    /// <summary>
    /// Sorts by the enum's order: Claimable, Open, Waiting, Taken. OrderBy is stable, so tiers in
    /// the same state keep the order they came in.
    /// </summary>
    public static void Fill(RowList<TierRow> list, IEnumerable<Tier> tiers) => list.SetItems(tiers.OrderBy(static tier => tier.State), static (row, tier) => row.ShowTier(tier));

    public void ShowTier(Tier tier)
    {
        var (isClaimable, isTaken) = (tier.State == TierState.Claimable, tier.State == TierState.Taken);
        (m_tier, m_textName.Text, m_textClaim.Text) = (tier, tier.Title, G.R(isClaimable ? TextDefine.ID_LABEL_ACHIEVE_GET : tier.Until));
        m_rewards.ShowRewards(tier.Rewards, tier.AreRewardsTaken);
        m_goTaken.SetActive(isTaken);
        m_goRedDot.SetActive(isClaimable);
        m_btnClaim.SceneObject.SetActive(!isTaken);
        UICommonCfg.SetSprite(gameObject.Get<Image>(), isClaimable ? "panel_row_on" : "panel_row");
        UICommonCfg.SetSprite(m_btnClaim.Get<Image>(), tier.State switch { TierState.Claimable => "btn_red", TierState.Open => "common_btn_big_yellow", _ => "btn_gray" });
        m_sliderProgress.SceneObject.SetActive(tier.Progress is not null && !isTaken);
        // Without progress there is nothing to count, and the slider was hidden just above.
        if (tier.Progress is not var (have, need)) return;
        m_textProgress.Text = $"{Math.Min(have, need)}/{need}";
        // The first branch caps the bar and also avoids 0 / 0 when need is 0. With 7 of 5 the text
        // reads 5/5 and the bar is full; with 2 of 5 it stands at 0.4.
        m_sliderProgress.Value = have >= need ? 1 : (float)have / need;
    }

    /// <summary>
    /// Bound once, but it reads m_tier at the click, so a refilled row acts for its newest tier.
    /// With no tier, or no Meanwhile, a click does nothing.
    /// </summary>
    protected override void BindMemberProperty() => m_btnClaim.Clicked.Add(() => (m_tier?.State == TierState.Claimable ? m_tier.Claim : m_tier?.Meanwhile)?.Invoke());
}
