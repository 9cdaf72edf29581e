/*
 * Draws one tier in a list and runs its button. The fill methods pass each row its tier through
 * ShowTier, which stores it, sets rewards and background, and leaves the rest to ShowButton and
 * ShowProgress. The click handler looks up the stored tier only when the button is pressed, so a
 * row that is given another tier acts on the new one.
 */
using Engine;

namespace Q9Game;

/// <summary>The row of a <see cref="Tier"/>: progress, rewards, and the button that claims them.</summary>
public sealed class TierRow : UIWindowWidget
{
    private const string c_shortColor = "b33a2b";
    private const float c_missedAlpha = 0.55f;

    /// <summary>Highest needed count that is never shortened.</summary>
    private const ulong c_mostInFull = 9999;

    [Child] private RewardRow m_rewards;
    [Child("m_sliderProgress/text")] private ZorText m_textProgress;
    private ZorText m_textName, m_textClaim, m_textMissed;
    private Slider m_sliderProgress;
    private Image m_imgCounted;
    private SceneObject m_goTaken, m_goRedDot, m_goCover, m_goCurrent;
    private Button m_btnClaim;
    private Tier? m_tier;

    /// <summary>Fills the list, sorted by state: claimable tiers first, claimed ones last.</summary>
    public static void Fill(RowList<TierRow> list, IEnumerable<Tier> tiers) => FillInOrder(list, tiers.OrderBy(static tier => tier.State));

    /// <summary>Like <see cref="Fill"/>, but keeps the order when a reward is claimed.</summary>
    public static void FillSteadily(RowList<TierRow> list, IEnumerable<Tier> tiers) =>
        list.SetSteadyItems(tiers, static tier => tier.State, static (row, tier) => row.ShowTier(tier));

    /// <summary>
    /// For tiers that are already in the wanted order, as nothing is sorted here.
    /// </summary>
    public static void FillInOrder(RowList<TierRow> list, IEnumerable<Tier> tiers) => list.SetItems(tiers, static (row, tier) => row.ShowTier(tier));

    public void ShowTier(Tier tier)
    {
        m_tier = tier;
        m_textName.Text = tier.Title;
        if (tier.ShowRewards is { } show)
            show(m_rewards);
        else
            m_rewards.ShowRewards(tier.Rewards, tier.State == TierState.Taken);

        if (tier.State == TierState.Claimable)
            UICommonCfg.SetSprite(gameObject.Get<Image>(), "panel_row_on");
        else
            RowSkin.SetBackground(gameObject);

        m_goCurrent.SetActive(tier.IsCurrent);
        m_goCover.SetActive(tier.IsCovered);
        gameObject.GetOrAdd<CanvasGroup>().Alpha = tier.IsMissed ? c_missedAlpha : 1;
        ShowButton(tier);
        ShowProgress(tier);
    }

    /// <summary>
    /// A claimable tier runs Claim. Any other state, Taken included, runs WaitingAction, and
    /// without one the press does nothing.
    /// </summary>
    protected override void BindMemberProperty() =>
        m_btnClaim.Clicked.Add(() => (m_tier?.State == TierState.Claimable ? m_tier.Claim : m_tier?.WaitingAction)?.Invoke());

    private void ShowButton(Tier tier)
    {
        // A missed tier has no button, even with KeepsButton. A row without a button shows either
        // the taken mark or the missed text, not both.
        var hasButton = !tier.IsMissed && (tier.KeepsButton || tier.State != TierState.Taken);
        m_goTaken.SetActive(!hasButton && !tier.IsMissed);
        m_textMissed.Text = tier.IsMissed ? G.R(tier.WaitingText) : "";
        m_btnClaim.SceneObject.SetActive(hasButton);
        m_goRedDot.SetActive(tier.State == TierState.Claimable);
        m_textClaim.Text = G.R(tier.State switch
        {
            TierState.Claimable => tier.ClaimText,
            TierState.Taken => TextDefine.ID_LABEL_REWARD_TAKEN,
            _ => tier.WaitingText,
        });
        UICommonCfg.SetSprite(m_btnClaim.Get<Image>(), tier.State switch
        {
            TierState.Claimable => "btn_red",
            TierState.Open => "common_btn_big_yellow",
            _ => "btn_gray",
        });
    }

    private void ShowProgress(Tier tier)
    {
        m_sliderProgress.SceneObject.SetActive(tier.Progress is { Need: > 0 });
        // A needed count of zero or less is treated like no progress: the slider is hidden, and
        // the division by need below isn't reached.
        if (tier.Progress is not { Need: > 0 } progress)
            return;

        var (have, need) = progress;

        var needed = tier.ShortensNeed ? TextConfigMgr.Instance.GetThousandFormatStr((ulong)need, c_mostInFull, decimals: 0) : $"{need / tier.Unit}";
        // With a Unit of 1, 150 of 100 is shown as 100/100, or as 150/100 with ShowsSurplus. For
        // 30 of 100 the 30 is coloured and the slider stands at 0.3.
        var shown = have < need || tier.ShowsSurplus ? $"{have / tier.Unit}" : needed;
        var count = have < need ? $"<color=#{c_shortColor}>{shown}</color>" : shown;
        m_textProgress.Text = tier.ProgressText is { } words ? G.R(words, count, needed) : $"{count}/{needed}";
        // The cast must come before the division, as dividing two longs would give 0 until the
        // goal is reached.
        m_sliderProgress.Value = Math.Min(1, (float)have / need);
        m_imgCounted.SceneObject.SetActive(tier.Icon is not null);
        UICommonCfg.SetSprite(m_imgCounted, tier.Icon);
    }
}
