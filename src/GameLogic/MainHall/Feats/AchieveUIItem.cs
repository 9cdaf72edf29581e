/*
 * Fills a row of the list from an AchieveInfo. Exactly one state shows at a time: locked, awarded,
 * claimable, or still in progress with either the jump button or the text for undone feats. The
 * click handlers are bound once, so the row remembers the ID of the feat it currently shows.
 */
using Engine;

namespace Q9Game;

/// <summary>A feat in the list, with its progress and its reward.</summary>
public sealed class AchieveUIItem : UILoopItemWidget
{
    /// <summary>Type of the feat for redeeming a gift code, which gets a button that opens the form.</summary>
    private const int c_giftCode = 16;

    private const ulong c_abbreviatedAbove = 9999;

    private ZorText m_textTitle, m_textUndone, m_textLocked;
    [Child("m_sliderProgress/text")] private ZorText m_textProgress;
    private Slider m_sliderProgress;
    private Button m_btnGet, m_btnJump;
    private SceneObject m_goLock, m_goAwarded;
    [Child] private RewardRow m_rewards;
    private uint m_id;

    public void Refresh(AchieveInfo info)
    {
        var cfg = info.Config;
        var isOngoing = info.Unlock && !info.HaveDrawn;
        // Progress past the goal counts as the goal, so 12 of 10 shows as 10/10.
        var progress = Math.Clamp(info.AchieveEntry.Progress, 0L, cfg.MaxProgress);
        m_id = cfg.ID;
        m_textTitle.Text = cfg.Name;
        // The divisor is at least 1, so a goal of 0 gives an empty slider and no division by zero.
        m_sliderProgress.Value = (float)progress / Math.Max(1, cfg.MaxProgress);
        m_textProgress.Text = $"{progress}/{TextConfigMgr.Instance.GetThousandFormatStr(cfg.MaxProgress, c_abbreviatedAbove, decimals: 0)}";
        m_sliderProgress.SceneObject.SetActive(isOngoing && cfg.ShowProgress != 0);
        m_rewards.ShowRewards(LevelRewards.OfBooty(cfg.BootyID), info.HaveDrawn);
        m_goLock.SetActive(!info.Unlock);
        m_textLocked.SetActive(!info.Unlock);
        m_goAwarded.SetActive(info.Unlock && info.HaveDrawn);
        m_btnGet.SceneObject.SetActive(info.IsDone);
        m_btnJump.SceneObject.SetActive(isOngoing && !info.IsDone && cfg.Behavior.Type == c_giftCode);
        m_textUndone.SetActive(isOngoing && !info.IsDone && cfg.Behavior.Type != c_giftCode);
    }

    protected override void BindMemberProperty()
    {
        // Reads m_id at the time of the tap, so a refilled row claims the feat it shows now.
        m_btnGet.Clicked.Add(() => AchieveNetMgr.Instance.RequestDrawnAchieveAward(m_id));
        m_btnJump.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<ExChangeGiftUI>());
    }
}
