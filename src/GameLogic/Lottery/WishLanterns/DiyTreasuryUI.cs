/*
 * Runs the wish lantern board, from the start panel to the draw animation. Until State has IsClick
 * set, there are no offers and the start panel replaces the board. A draw request goes out through
 * TimeLuckNetMgr; its result event starts PlayDraw and hands the prizes to RevealRewards. Settings
 * and progress are read from TimeLuckDataMgr each time. Cells and Data.Cells are matched by index
 * in ShowState and PlayDraw, so their order must agree.
 */
using System.Collections;
using System.Numerics;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Wish lanterns: a draw whose prizes the player chooses. The lanterns that are drawn rise into the air.</summary>
public sealed class DiyTreasuryUI() : DrawUI(ActivityType.ACTIVITY_TYPE_TIME_LUCK_ACT)
{
    private const int c_cells = 13, c_laps = 3;
    private const float c_middleScale = 1.45f, c_spacingX = 168, c_spacingY = 178;

    /// <summary>Seconds in which the light runs its laps, and in which the drawn lanterns then rise and sink.</summary>
    private const float c_turnTime = 3.1f, c_liftTime = 2.3f;

    /// <summary>How far the drawn lanterns rise and how much they grow meanwhile.</summary>
    private const float c_lift = 14, c_swell = 0.04f;

    /// <summary>Column and row of each lantern: the middle one first, then the others clockwise.</summary>
    private static readonly Vector2[] s_places =
    [
        new(1.5f, 1.4f),
        new(0, 0), new(1, 0), new(2, 0), new(3, 0),
        new(3, 1), new(3, 2), new(3, 3),
        new(2, 3), new(1, 3), new(0, 3),
        new(0, 2), new(0, 1),
    ];

    private static readonly string[] s_frames =
    [
        "zxzp_board_quality_01_white", "zxzp_board_quality_02_green", "zxzp_board_quality_03_blue", "zxzp_board_quality_04_purple",
        "zxzp_board_quality_05_orange", "zxzp_board_quality_06_red", "zxzp_board_quality_07_cai",
    ];

    private SceneObject m_goStart, m_goBoard, m_goWinner;
    private ZorText m_textWinner, m_textAward;
    private Button m_btnStart, m_btnDiy, m_btnRecord;

    /// <summary>None until the player has pressed the start button, which sets IsClick.</summary>
    protected override DrawOffer[] Offers => Data.State is { IsClick: > 0 } ? [.. Data.Lotteries.Select(OfferOf)] : [];

    protected override int[] Events => [IDiyTreasuryUI_Event.RefreshTimeLuckDataInfo, IDiyTreasuryUI_Event.RefreshTimeLuckGlobalDataInfo];

    /// <summary>
    /// The choice lives in TimeLuckDataMgr, not in this window, so it doesn't depend on how or when
    /// the window closes.
    /// </summary>
    protected override bool IsSkipping
    {
        get => Data.JumpAnimation;
        set => Data.JumpAnimation = value;
    }

    protected override DrawControls LockedWhileDrawing => DrawControls.Skip;

    protected override TextDefine? BusyTip => null;

    protected override CurrencyEffectType GainEffect => CurrencyEffectType.Hide;

    private static TimeLuckDataMgr Data => TimeLuckDataMgr.Instance;

    protected override void RegisterEvent()
    {
        base.RegisterEvent();
        BindWhileIdle(m_btnDiy, OpenPrizeSelection);
        // Reversed so that the last entry of Winners comes first, the same one that ShowState puts
        // on the board.
        m_btnRecord.Clicked.Add(static () =>
            WinnersUI.Open(Enumerable.Reverse(Data.Winners).Select(static winner => new TextPair(winner.Name, winner.AwardList.Name()))));
        // The selection opens without waiting for the server's answer. The board replaces the
        // start panel only once State arrives with IsClick set.
        m_btnStart.Clicked.Add(static () =>
        {
            TimeLuckNetMgr.Instance.TimeLuckActClickReq();
            OpenPrizeSelection();
        });
        // The hit ids are copied into an array at once, whereas the body of PlayDraw runs later,
        // when it is enumerated.
        AddUIEvent<CSTimeLuckActLotteryRes>(IDiyTreasuryUI_Event.ShowDiyTreasuryAwardResult, res =>
            RevealRewards(res.BootyAwardList, PlayDraw([.. res.HitGridData.HitGridList])));
    }

    protected override void ShowState()
    {
        // The cap matches the 13 entries of s_places; with more cells, PlaceOf would index past
        // the end.
        PlaceCells(Math.Min(Data.Cells.Length, c_cells), PlaceOf);
        foreach (var (cell, grid) in Cells.Zip(Data.Cells))
        {
            cell.ShowPrize(Data.PrizeOf(grid));
            // The middle frame goes by GridID 1, but the middle place and the larger scale go by
            // index 0. They meet on one lantern only if GridID 1 is first in Data.Cells.
            cell.ShowFrame(grid.GridID == 1 ? MiddleFrameOf : FrameOf);
            cell.Prize.ActiveNum(true);
        }

        if (Cells.Count > 0)
            Cells[0].transform.LocalScale = new Vector3(c_middleScale);

        m_goStart.SetActive(Data.State is not { IsClick: > 0 });
        // Reads the state set just before, so exactly one of the two panels is active; keep this
        // order.
        m_goBoard.SetActive(!m_goStart.ActiveSelf);
        ShowWinner(m_goBoard.ActiveSelf ? Data.Winners.LastOrDefault() : null);
        if (Data.State is { IsClick: > 0 } state)
            Note = G.R(TextDefine.ID_LABEL_TIME_LUCK_TXT2, state.LuckValue);
    }

    protected override void ShowClaims()
    {
        if (Data.State is { IsClick: > 0 } state)
            ShowBoxes(G.R(TextDefine.ID_LABEL_WISHES_DRAWN, state.AllLotteryCnt), state.AllLotteryCnt, [.. Data.Boxes.Select(BoxOf)]);
    }

    protected override void Draw(uint count) => TimeLuckNetMgr.Instance.TimeLuckActLotteryReq(count);

    protected override void OpenRules() => ChanceUI.Open(G.R(TextDefine.ID_LABEL_TIME_LUCK_TXT6), Data.Cells.Select(ChanceOf));

    /// <summary>
    /// Only the first lottery type can be free; the others get no free time.
    /// </summary>
    private static DrawOffer OfferOf(CSTimeLuckLotteryTypeCfgEntry lottery, int index) =>
        new(lottery.LotteryCnt, Cost.Money(lottery.MoneyType, lottery.MoneyCnt), index == 0 ? Data.FreeAt : null);

    private static TextPair ChanceOf(CSTimeLuckActBaseCfgEntry cell)
    {
        var prizes = Data.PrizeOf(cell);
        var caption = prizes.FirstAward() is { } prize ? G.R(TextDefine.ID_LABEL_TIME_LUCK_TXT9, prizes.Name(), prize.AwardItemCnt) : "";
        return new(caption, cell.ShowRate);
    }

    /// <summary>
    /// Qualities count from 1 and the array from 0. Quality 3 gives index 2; values below 1 use the
    /// first frame and values above 7 the last.
    /// </summary>
    private static string FrameOf(ColorQuality quality) => s_frames[Math.Clamp((int)quality, 1, s_frames.Length) - 1];

    private static string MiddleFrameOf(ColorQuality quality) => quality switch
    {
        ColorQuality.COLOR_HONG => "zxzp_center_quality_06_red",
        ColorQuality.COLOR_GOLD => "zxzp_center_quality_07_cai",
        _ => "zxzp_center_quality_05_orange",
    };

    /// <summary>
    /// Builds a box on the progress bar. LotteryCnt is both the threshold and the id sent with the
    /// claim. Touch is null only for a box that is reached and not taken; an unreached or taken box
    /// shows its prize's details instead. Without a prize, the box has a gift icon and an empty
    /// count.
    /// </summary>
    private static CountBox BoxOf(CSTimeLuckProgressCfgEntry box)
    {
        var prize = box.BootyAwardList.FirstAward();
        var isReached = Data.IsReached(box);
        var isTaken = Data.IsTaken(box);
        var icon = prize is null ? "icon_gift" : BootyHelper.GetBaseShowData(prize).Icon;
        return new(box.LotteryCnt, icon, null, isReached, isTaken, () => TimeLuckNetMgr.Instance.TimeLuckActRecvAwardReq(box.LotteryCnt))
        {
            Label = G.R(isReached ? TextDefine.ID_LABEL_WISHES_BOX_REACHED : TextDefine.ID_LABEL_WISHES_BOX, box.LotteryCnt),
            Count = $"{prize?.AwardItemCnt}",
            Touch = isReached && !isTaken ? null : () => EquipItem.ClickItemFunc(null, prize),
        };
    }

    private static void OpenPrizeSelection() => GameEvent.Get<IDiyTreasuryUI>().ShowDiyTreasurySelectUI();

    /// <summary>
    /// Measures from the grid's centre at 1.5, 1.5 and flips y, because rows count downwards. The
    /// corner 0, 0 lands at -252, 267; the middle lantern at 1.5, 1.4 lands at 0, 17.8.
    /// </summary>
    private static Vector2 PlaceOf(int index) => (s_places[index] - new Vector2(1.5f)) * new Vector2(c_spacingX, -c_spacingY);

    private void ShowWinner(CSGlobalTimeLuckActDataEntry? winner)
    {
        var prize = winner?.AwardList.FirstAward();
        // Hidden before the early return, so that an earlier winner doesn't stay on screen when
        // there is none to show.
        m_goWinner.SetActive(prize is not null);
        if (winner is null || prize is null)
            return;

        m_textWinner.Text = G.R(TextDefine.ID_LABEL_TIME_LUCK_TXT5, winner.Name);
        m_textAward.Text = winner.AwardList.Name();
        var quality = (int)BootyHelper.GetBaseShowData(prize).Quality;
        var (top, bottom) = (UICommonCfg.GetHasOutlineQualityColor(quality), UICommonCfg.GetHasOutlineQualityColor(quality, isTop: false));
        DUIUitl.SetGradientColor(m_textAward.Rect, splitTextGradient: false, top, bottom, Color.White, Color.White);
    }

    private IEnumerable PlayDraw(uint[] hitIds)
    {
        // 13 lanterns and 3 laps make 39 steps. Without lanterns there are 0, so the loop with its
        // modulo and division never runs.
        var steps = Cells.Count * c_laps;
        var start = Clock.Time;
        for (var step = 0; step < steps; step++)
        {
            Cells[step % Cells.Count].Flash();
            // Each step has a deadline counted from the common start: of 39 steps, the first ends
            // at about 0.08 s and the last at 3.1 s. Frame delays therefore don't add up, and
            // after a long frame several steps run at once to catch up.
            while (Clock.Time - start < c_turnTime * (step + 1) / steps)
                yield return null;
        }

        // The hits are in the board's order, so the burst plays on the best one.
        var hits = Cells.Where((_, i) => hitIds.Contains(Data.Cells[i].GridID)).ToList();
        foreach (var cell in hits)
        {
            cell.Pulse(c_liftTime, c_swell);
            // The rise takes half of c_liftTime, 1.15 s, and the way back the other half, so the
            // movement ends together with the pulse and the wait below.
            Tweens.MoveAnchored(cell.transform, cell.transform.AnchoredPosition + new Vector2(0, c_lift), c_liftTime / 2).Eased(Ease.OutQuad).PingPong(1);
        }

        // Without a match, hits[0] would throw, so the burst is left out.
        if (hits.Count > 0)
            PlayBurst(hits[0]);

        yield return Wait.Seconds(c_liftTime);
    }
}
