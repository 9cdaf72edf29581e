/*
 * Fills a podium of three steps from a list of the best, then lets the player close the window
 * once a timer has run out. Init hands each step its place and rival, and LineupTopItem draws the
 * name line and the figure. On its way out the window may queue the season wish of the royal
 * battle.
 */
using Engine;

namespace Q9Game;

/// <summary>Shows the three best of the last season. It can't be closed in the first two seconds.</summary>
public abstract class LineupTopShowUI(LineupMode mode) : UIWindow
{
    private const float c_secondsUntilClosable = 2;

    [Child] private LineupTopItem m_first, m_second, m_third;
    private Button m_btnMask;
    private ZorText m_textMode, m_textHint;
    private GameTimer? m_countDownTimer;

    public override bool NeedBlur() => true;

    public void Init(List<LineupRival> best)
    {
        // A list of fewer than three gives null for the missing places, and InitData hides their
        // name lines.
        foreach (var (index, item) in new[] { m_first, m_second, m_third }.Index())
            item.InitData(mode, index + 1, best.ElementAtOrDefault(index));
    }

    protected override void OnCreate()
    {
        m_textMode.Text = G.R(mode.IsRoyal ? TextDefine.ID_LABEL_ROYAL_BATTLE_TOP_THREE_NAME : TextDefine.ID_TITLE_WUGUAN);
        // The mask gets its handler only when the timer fires, so earlier taps on it do nothing.
        m_countDownTimer = GameTimerMgr.Instance.CreateOnceTimer("WuGuanTopShowTime", c_secondsUntilClosable, () =>
        {
            m_textHint.SetActive(true);
            m_btnMask.Clicked.Add(Close);
        });
    }

    protected override void OnDestroy()
    {
        // The timer may still be running here, and its callback would touch the widgets of a
        // destroyed window.
        GameTimerMgr.Instance.DestroyTimer(ref m_countDownTimer);
        if (!mode.IsRoyal || RoyalBattleDataMgr.Instance.StarMapBuffID == 0)
            return;

        UISys.Mgr.ShowNext(static () => UISys.Mgr.ShowWindowAsync<RoyalBattleSeasonWishUI>());
    }
}

/// <summary>A step of the podium, with its player.</summary>
public sealed class LineupTopItem : UIWindowWidget
{
    [Child] private LineupFigure m_figure;
    [Child] private LineupRivalLine m_who;

    public void InitData(LineupMode mode, int place, LineupRival? rival)
    {
        m_who.Show(rival is not null);
        if (rival is null)
            return;

        m_who.ShowRival(mode, rival);
        // Without a table row for the place, the name line stays filled but the figure isn't set
        // up.
        if (mode.Tables.GetPodium(place) is not { } cfg)
            return;

        m_figure.ShowRival(rival, isMounted: true, showFaBao: false);
        m_figure.transform.LocalScale = new(rival.IsRobot ? cfg.NpcScale : cfg.PlayerScale);
        m_figure.transform.AnchoredPosition = rival.IsRobot ? new(cfg.NpcPosX, cfg.NpcPosY) : new(cfg.PlayerPosX, cfg.PlayerPosY);
    }
}
