/*
 * Draws the overlay of a bounty battle and leaves the progress itself to subclasses through
 * GetProgress. Wave arrows are moved each frame, while the bar, hint, goal arrow and countdown are
 * refreshed ten times a second. Wave events add arrows, which are freed when their time is up and
 * then reused. The leaderboard is drawn from PlayerRankDataMgr at once and again whenever the
 * ranks change.
 */
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Base of the overlays for both kinds of bounty battles: progress, best times, and arrows to the next wave.</summary>
public abstract class BountyBattlePage : UIWindowWidget
{
    private const float c_refreshInterval = 0.1f;
    private const int c_shownRanks = 6;
    /// <summary>
    /// Height of the panel without rows, and of one row: folded with one rank it is 52 + 32 = 84,
    /// unfolded with six it is 52 + 192 = 244.
    /// </summary>
    private const float c_rankHead = 52, c_rankHeight = 32;
    private const net.CSRankIDCommonList c_board = net.CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_JIANGHU_BIAO;

    private readonly List<CommonArrowItem> m_waveArrows = [];
    private readonly List<EscortRankItem> m_rankItemList = [];
    [Child] private CommonArrowItem m_itemGoalArrow;
    private Slider m_sliderTask;
    private RectTransform m_itemEscort, m_goEscortIcon, m_rectRankBg, m_rectRankDown, m_rectRankContent;
    private ZorText m_textHint, m_textCountdown, m_textEscortCarDis;
    private Button m_btnRankDown;
    private SceneObject m_goHint, m_itemArrow, m_itemRank;
    /// <summary>
    /// Compared with unscaled time, so the refresh rate doesn't follow the game's speed. It starts
    /// at 0, so the first frame with a level refreshes.
    /// </summary>
    private float m_nextRefreshTime;
    private bool m_isOpenRank;

    protected abstract TextDefine Hint { get; }

    /// <summary>Whether a countdown shows the last seconds of the time limit.</summary>
    protected virtual bool CountsDown => false;

    /// <summary>
    /// Null while no entity is controlled or it has no level logic; callers must then skip their
    /// work.
    /// </summary>
    private static BattleLevelLogic? Level => BattleCoreSys.Instance.GetCurrCtrlEntity()?.Context.logic;

    /// <returns>The progress from 0 to 1, the place that the arrow points to, and whether the hero is too far from the goal.</returns>
    protected abstract (float Done, TSVector2? Goal, bool IsAway) GetProgress(BattleLevelLogic level, TSVector2 hero);

    protected override void BindMemberProperty()
    {
        m_textHint.Text = G.R(Hint);
        m_btnRankDown.Clicked.Add(() =>
        {
            m_isOpenRank = !m_isOpenRank;
            ShowRanks();
        });
        // Draws what is already known; the request below brings newer ranks, and the change event
        // draws them.
        ShowRanks();
        if (GameClient.Instance.IsEntered)
            PlayerRankNetMgr.Instance.PlayerRankReq(c_board, c_shownRanks);
    }

    protected override void RegisterEvent()
    {
        AddUIEvent<LevelMonsterWaveParam>(IBattleLogic_Event.ShowMonsterWaveInfo, PointAtWave);
        // The task bar gives way while a boss's health bar is shown.
        AddUIEvent<bool, bool>(IBattleLogic_Event.ShowBossHpBar, (isBoss, _) => m_sliderTask.SceneObject.SetActive(!isBoss));
        WatchUIEvents(ShowRanks, IPlayerRankUI_Event.OnPlayerRankChanged);
    }

    protected override void OnUpdate()
    {
        // Runs before the throttle below, so that the arrows follow smoothly in every frame.
        foreach (var arrow in m_waveArrows)
        {
            if (!arrow.IsFree())
                arrow.UpdatePos();
        }

        // Without a level the next refresh time isn't moved, so each frame tries again until there
        // is one.
        if (GameTime.unscaledTime < m_nextRefreshTime || Level is not { } level)
            return;

        m_nextRefreshTime = GameTime.unscaledTime + c_refreshInterval;
        // Not null here, because Level is read through the same entity.
        var hero = BattleCoreSys.Instance.GetCurrCtrlEntity()!.transform.position2d;
        var (done, goal, isAway) = GetProgress(level, hero);
        m_sliderTask.Value = done;
        // The marker travels along the bar: at 0.5 on a bar 400 wide, X is 200. This relies on
        // GetProgress keeping Done between 0 and 1.
        m_itemEscort.AnchoredPosition = m_itemEscort.AnchoredPosition with { X = done * m_sliderTask.Rect.Rect.Width };
        m_goHint.SetActive(isAway);
        PointAtGoal(goal, hero);
        if (CountsDown)
            ShowCountdown((int)level.GetCurBattleLimitTime().AsFloat());

        foreach (var arrow in m_waveArrows)
        {
            // Passes the nominal interval, not the time that really went by, so at a low frame
            // rate the arrows last longer than their table time.
            arrow.UpdateLeftTime(c_refreshInterval);
            if (arrow.GetLeftTime() <= 0)
                arrow.Free();
        }
    }

    /// <summary>Shows the best times, or only the first while the list is folded.</summary>
    private void ShowRanks()
    {
        // Both folded and unfolded take from the same stored list, so toggling needs no new
        // request.
        var ranks = PlayerRankDataMgr.Instance.GetCurTypeRankList(c_board).Take(m_isOpenRank ? c_shownRanks : 1).ToList();
        // Must come before the loop, which indexes m_rankItemList up to ranks.Count.
        AdjustIconNum(m_rankItemList, ranks.Count, m_rectRankContent, m_itemRank);
        for (var i = 0; i < ranks.Count; i++)
            m_rankItemList[i].Init(i + 1, ranks[i]);

        m_rectRankBg.SizeDelta = m_rectRankBg.SizeDelta with { Y = c_rankHead + (ranks.Count * c_rankHeight) };
        m_rectRankDown.LocalEuler = new(0, 0, m_isOpenRank ? 90 : -90);
    }

    private void ShowCountdown(int left)
    {
        // The table sets from how many seconds on the countdown is shown. If that is 10, then 10
        // to 0 are shown, while 11 and negative values leave the text empty.
        var from = BountyConfigMgr.Instance.GetEscortCarFuncParam(ResDef.JiangHuRewardFuncID.JIANGHUBATTLECOUNTDOWNTIME);
        m_textCountdown.Text = left >= 0 && left <= from ? G.R(TextDefine.ID_LABEL_BOUNTY_SECONDS_LEFT, left) : "";
    }

    private void PointAtGoal(TSVector2? goal, TSVector2 hero)
    {
        if (goal is not { } place)
        {
            m_itemGoalArrow.Free();
            return;
        }

        m_itemGoalArrow.InitPos(place.x.AsFloat(), place.y.AsFloat());
        // The arrow may be free even after it was given a place; then there is no icon to turn and
        // no distance to write.
        if (m_itemGoalArrow.IsFree())
            return;

        // Turns the icon against the arrow's own rotation, so that it stays upright while the
        // arrow swings round.
        m_goEscortIcon.LocalEuler = -m_itemGoalArrow.transform.LocalEuler;
        m_textEscortCarDis.Text = $"{TSVector2.Distance(hero, place).AsFloat():0.#}m";
    }

    /// <summary>Adds the arrows to a new wave. Those of earlier waves stay until their time is up or their target is in view.</summary>
    private void PointAtWave(LevelMonsterWaveParam wave)
    {
        if (Level is not { } level)
            return;

        var car = level.GetCurEscortCarPosition();
        // A wave missing from the table asks for arrow id 0.
        foreach (var row in BountyConfigMgr.Instance.GetArrowConfigs(LevelCfgMgr.Instance.GetLevelWaves(level.LevelID, wave.waveID)?.ArrowID ?? 0))
        {
            // Freed arrows are taken again before new ones are made, so the list grows only to the
            // largest number in use at once.
            var arrow = m_waveArrows.Find(static old => old.IsFree());
            if (arrow is null)
                m_waveArrows.Add(arrow = CreateWidgetByPrefab<CommonArrowItem>(m_itemArrow, transform));

            arrow.InitData(row.LeftTime);
            // The table places the arrows relative to the car.
            arrow.InitPos(car.x.AsFloat() + row.ArrowPos.X, car.z.AsFloat() + row.ArrowPos.Y);
        }
    }
}
