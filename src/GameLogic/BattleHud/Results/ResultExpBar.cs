using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Animates the experience and levels that the player has gained.</summary>
public sealed class ResultExpBar : UIWindowWidget
{
    /// <summary>Share of the bar that is filled at the highest level. A full bar would begin anew.</summary>
    private const float c_highest = 0.999f;

    private const float c_delay = 0.1f; // seconds until the bar begins to fill

    private Image m_imgBar;
    private ZorText m_textHeroLevel, m_textExp;
    private GameTimer? m_onceGameTimer;
    private float m_barMaxWidth;
    private uint m_pBarAnimeID;

    public void ShowGain(PlayerData player, CSBootyAwardList rewards)
    {
        var gained = rewards.Awards().LastOrDefault(static item => item.AwardItemType == (int)BootyItemType.BOOTY_ITEM_TYPE_EXP)?.AwardItemCnt ?? 0;

        // Without a gain, LastLevel and LastExp belong to an earlier change.
        var (level, exp) = gained > 0 ? (player.LastLevel, player.LastExp) : (player.Level, player.Exp);
        m_textHeroLevel.Text = $"{level}";
        if (PlayerExpConfigMgr.Instance.GetPlayerExpConfig(level) is not { } first)
        {
            m_imgBar.Rect.SizeDelta = m_imgBar.Rect.SizeDelta with { X = m_barMaxWidth };
            return;
        }

        var (levelsGained, rest, needed) = ApplyExp(first, (long)exp + gained);
        m_textExp.Text = needed == 0 ? "" : $"{rest}/{needed}";
        var shown = level;
        var run = new ProgressBarAnimeParam
        {
            PBarImage = m_imgBar,
            MaxWidth = m_barMaxWidth,
            BeginValue = (float)exp / first.Exp,
            TargetValue = needed == 0 ? c_highest : (float)rest / needed,
            // At the highest level the bar stays full instead of starting again.
            Count = needed == 0 ? levelsGained - 1 : levelsGained,
            isUnscale = true,
            CBWhenNext = _ => m_textHeroLevel.Text = $"{++shown}",
        };
        GameTimerMgr.Instance.DestroyTimer(ref m_onceGameTimer);
        m_onceGameTimer = GameTimerMgr.Instance.CreateUnscaleOnceTimer("BattleResultUIExp", c_delay, () =>
        {
            Stop();
            m_pBarAnimeID = ProgressBarAnime.Instance.StartProgressBarAnime(run);
        });
    }

    protected override void BindMemberProperty() => m_barMaxWidth = m_imgBar.Rect.SizeDelta.X;

    protected override void OnDestroy()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_onceGameTimer);
        Stop();
    }

    /// <returns>The number of levels gained, and the experience that the player has and needs in the new one; the highest level needs 0.</returns>
    private static (int LevelsGained, long Left, uint Needed) ApplyExp(PlayerExpConfig level, long exp)
    {
        for (var gained = 0;;)
        {
            if (exp < level.Exp)
                return (gained, exp, level.Exp);

            exp -= level.Exp;
            gained++;
            if (PlayerExpConfigMgr.Instance.GetPlayerExpConfig(level.Level + 1) is not { } next)
                return (gained, 0, 0);

            level = next;
        }
    }

    private void Stop()
    {
        ProgressBarAnime.Instance.StopProgressBarAnime(m_pBarAnimeID);
        m_pBarAnimeID = 0;
    }
}
