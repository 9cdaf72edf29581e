/*
 * Draws the pagoda as one row of prize cells for each floor, with a climber and a light on the
 * player's floor. YongPanDataMgr holds the state, and its UpdateYongPanData event is the one this
 * window names for refreshing. Draw sends the request; the reply yields the hit slot, notes in
 * m_isPromoted whether it leads upwards, and passes PlayDraw's running light to RevealRewards.
 * OpenRewards then picks the reward window from that note. Cells and Data.Slots share one order,
 * which ShowState sets up and PlayDraw relies on to find the cells of a row.
 */
using System.Collections;
using System.Numerics;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The prize pagoda. One prize of each floor also lifts the player to the next floor; at the top is a prize that he can choose.</summary>
public sealed class YongPanUI() : DrawUIWithSavedSkip(ActivityType.ACTIVITY_TYPE_PEAK_ACT)
{
    /// <summary>The server draws once, or these numbers of times.</summary>
    private const uint c_smallBatch = 5, c_largeBatch = 10;
    private const float c_firstFloorY = -318, c_floorHeight = 118, c_cellSpacing = 84;

    /// <summary>Half the width of the first floor's roof, and by how much that of each higher floor is less.</summary>
    private const float c_firstEave = 306, c_eaveStep = 34;

    /// <summary>Seconds and height of the climber's jump to another floor.</summary>
    private const float c_leapTime = 0.6f, c_leapHeight = 70;

    private const CSRankIDCommonList c_winners = CSRankIDCommonList.RANKID_PLAYER_PEAKACT_DATA;

    private RectTransform m_tfClimber, m_tfFloorLight;
    private Button m_btnChangeAward, m_btnHuoJiangMingDan;
    /// <summary>
    /// Written by the draw's reply before the reveal starts, and read by OpenRewards.
    /// </summary>
    private bool m_isPromoted;

    /// <summary>0 until the climber's picture is placed.</summary>
    private uint m_climberFloor;

    /// <summary>
    /// Empty until both the config and the player's state are there. Five draws have no price in
    /// the config, so five times the single price is shown. The largest offer displays the config's
    /// count but requests c_largeBatch.
    /// </summary>
    protected override DrawOffer[] Offers => Data is { YongPanCfg: { } cfg, YongPanData: not null } ?
    [
        new(1, Cost.Money(cfg.CostType, cfg.OneCostCnt), Data.FreeAt) { FreeText = "" }, // its caption says that it is free
        new(c_smallBatch, Cost.Money(cfg.CostType, cfg.OneCostCnt * c_smallBatch)),
        new(cfg.MultiDrawCnt, Cost.Money(cfg.CostType, cfg.TenCostCnt)) { RequestedCount = c_largeBatch },
    ] : [];

    protected override int[] Events => [IWelfareUI_Event.UpdateYongPanData];

    /// <summary>The player's own wins; those of others are in a window of their own.</summary>
    protected override IEnumerable<string> RecentWins => (Data.YongPanData?.RecordList ?? []).Select(static awardNo =>
        G.R(TextDefine.ID_LABEL_YONGPAN_AWARD_RESULT, DataCenterSys.Instance.m_curPlayerData?.roleName ?? "", FormatPrize(Data.GetRewardIDByOrderID(awardNo))));

    protected override CurrencyEffectType GainEffect => CurrencyEffectType.delay;

    private static YongPanDataMgr Data => YongPanDataMgr.Instance;

    /// <summary>
    /// Counts from 1, which also stands in until the state arrives, so 0 stays free to mark an
    /// unplaced climber.
    /// </summary>
    private static uint Floor => Data.YongPanData?.FloorCnt ?? 1;

    protected override void RegisterEvent()
    {
        base.RegisterEvent();
        m_btnChangeAward.Clicked.Add(ChoosePrize);
        m_btnHuoJiangMingDan.Clicked.Add(ShowWinners);
    }

    protected override void ShowState()
    {
        // Places one cell per slot in the order of Data.Slots, so that the Zip below pairs each
        // cell with its own slot.
        PlaceCells(Data.Slots.Length, PlaceOf);
        foreach (var (cell, slot) in Cells.Zip(Data.Slots))
        {
            // TopSlot can't be null here, because the loop body runs only if there is a slot.
            var isTop = cell.IsGrand = slot.DangWei == Data.TopSlot!.DangWei;
            cell.ShowPrize(Data.PrizeOf(slot)?.BootyAwardList, slot.IsEnterNext == 1 && !isTop ? G.R(TextDefine.ID_DRAW_PAGODA_UP) : "");
            if (isTop)
                cell.ShowFrame(static _ => "yypd_bk_kuang");
        }

        // A choice needs a top slot marked optional with at least two prizes, and a state that
        // counts at least one optional prize.
        m_btnChangeAward.SceneObject.SetActive(Data is { TopSlot: { IsOptional: > 0, OptionalBootyCfgCnt: > 1 }, YongPanData.OptionalBootyCnt: > 0 });
        MoveClimber();
        m_tfFloorLight.AnchoredPosition = new(0, HeightOf(Floor));
        // The eave's X is negative, so subtracting it widens the light: 2 * (84 + 306) = 780 on
        // floor 1, and 2 * (84 + 272) = 712 on floor 2.
        m_tfFloorLight.Width = 2 * (c_cellSpacing - EaveOf(Floor).X);
    }

    protected override void ShowClaims()
    {
        if (Data.YongPanData is not { Rounds: var rounds })
            return;

        // With 3 climbs, a box for 2 is reached and one for 5 is not. A box for 0 climbs never
        // counts as reached, the same rule that IsRed uses for the red dot.
        ShowBoxes(G.R(TextDefine.ID_DRAW_PAGODA_CLIMBS, rounds), (uint)rounds, [.. Data.Boxes.Select(box => new CountBox(
            (uint)box.Rounds, box.ICON, box.BootyAwardList, box.Rounds > 0 && rounds >= box.Rounds, Data.IsTaken(box), () =>
                YongPanNetMgr.Instance.TakeRoundsAwardReq(box.Rounds))
        {
            Label = G.R(TextDefine.ID_LABEL_YONGPAN_ROUNDS_AWARD_TEXT, box.Rounds),
        })]);
    }

    protected override string CaptionOf(DrawOffer offer) =>
        offer.RequestedCount > 1 ? base.CaptionOf(offer) : G.R(offer.IsFree ? TextDefine.ID_BTN_PAGODA_FREE_DRAW : TextDefine.ID_BTN_PAGODA_DRAW_ONE);

    /// <summary>Checks the money, except for five draws: the server doesn't send their price, and checks it itself.</summary>
    protected override bool CanDraw(DrawOffer offer) => offer.RequestedCount == c_smallBatch || base.CanDraw(offer);

    protected override void Draw(uint count)
    {
        // Reads the floor before sending, because a data push may already have raised it when the
        // reply comes, and the light must run on the floor that was drawn from.
        var floor = Floor;
        YongPanNetMgr.Instance.PeakActDrawReq(count, res =>
        {
            // The window may have been closed while the request was under way.
            if (!IsCreated)
                return;

            var hit = Data.GetRewardIDByOrderID(res.AwardNO);
            // An unknown slot number gives a null hit, which counts as no promotion.
            m_isPromoted = hit?.IsEnterNext == 1;
            RevealRewards(res.BootyAwardList, PlayDraw(floor, hit));
        });
    }

    protected override void OpenRewards(Action<GetRewardUI> fill)
    {
        // Closes the other kind of reward window, so that one left from an earlier draw doesn't
        // stay open beside the new one.
        UISys.Mgr.CloseWindow(m_isPromoted ? nameof(GetRewardUI) : nameof(GetRewardUIYongPanJinJi));
        if (m_isPromoted)
            UISys.Mgr.ShowWindowAsync<GetRewardUIYongPanJinJi>(fill);
        else
            base.OpenRewards(fill);
    }

    protected override void OpenRules()
    {
        var chances = Data.Slots.Select(static slot => (Data.PrizeOf(slot)?.BootyAwardList).WithChance(slot.ShowRate));
        ChanceUI.Open(G.R(TextDefine.ID_LABEL_YONGPAN_RULE_TEXT), chances);
    }

    /// <summary>Formats the first prize of a won slot. The server names a chosen prize by a slot of its own.</summary>
    private static string FormatPrize(CSPeakRewardCfgEntry? won)
    {
        var prizes = won?.OptionalBootyCfgList.FirstOrDefault()?.BootyAwardList;
        return prizes.FirstAward() is { } prize ? prizes.ColourByQuality($"{prizes.Name()} *{BootyHelper.GetBaseShowData(prize).Num}") : "";
    }

    /// <summary>
    /// The 1f makes this float arithmetic. MoveClimber also passes floor 0 before the first
    /// placement, which gives -436, where uint arithmetic would wrap around to a huge number.
    /// </summary>
    private static float HeightOf(uint floor) => c_firstFloorY + ((floor - 1f) * c_floorHeight);

    private static Vector2 EaveOf(uint floor) => new(-c_firstEave + ((floor - 1f) * c_eaveStep), HeightOf(floor));

    private static Vector2 PlaceOf(int index)
    {
        var slot = Data.Slots[index];
        var row = Array.FindAll(Data.Slots, other => other.DangWei == slot.DangWei);
        // Centres the row on x = 0: three slots lie at -84, 0 and 84, four at -126, -42, 42 and
        // 126.
        return new((Array.IndexOf(row, slot) - ((row.Length - 1) / 2f)) * c_cellSpacing, HeightOf(slot.DangWei));
    }

    private static void ChoosePrize()
    {
        // TopSlot is set whenever this runs from the button, which ShowState shows only for a top
        // slot with several prizes.
        var top = Data.TopSlot!;
        var prizes = top.OptionalBootyCfgList.Select(static prize => new PropSelectData(prize.BootyID, prize.BootyAwardList));
        PropSelectUI.Open(Data.PrizeOf(top)!.BootyID, [.. prizes], bootyId =>
            YongPanNetMgr.Instance.PeakActSetOptionalBootyReq(top, bootyId), marksChosen: false);
    }

    private static void ShowWinners()
    {
        // Without a rank config, 0 places are requested.
        var places = (int)(RankConfigMgr.Instance.GetRankCfgById(c_winners)?.MaxShow ?? 0);
        PlayerRankNetMgr.Instance.PlayerRankReq(c_winners, places, static res => WinnersUI.Open([.. res.RankList.Select(Describe)]));

        static TextPair Describe(CSPlayerRankData winner) => new(
            G.R(TextDefine.ID_LABEL_DRAW_FOUND_BY, winner.BaseData.RoleName),
            winner.SpecParam is [var awardNo, ..] ? FormatPrize(Data.GetRewardIDByOrderID(awardNo)) : "");
    }

    private IEnumerable PlayDraw(uint from, CSPeakRewardCfgEntry? hit)
    {
        // Index() comes before the filter, so each slot keeps its position in Data.Slots for the
        // lookup in Cells, while target counts within the row. If floor 2 has slots 4 to 6 and
        // slot 5 is hit, target is 1 and its cell is Cells[5].
        var row = Data.Slots.Index().Where(slot => slot.Item.DangWei == from).ToList();
        var target = row.FindIndex(slot => slot.Item == hit);
        // Happens if the hit is null or lies on another floor. The light still runs, with -1 as
        // its target.
        if (target < 0)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_YONGPAN_PLAY_ANIMATOR_FAILED);

        foreach (var wait in RunLight(RunningLight.Usual, [.. row.Select(slot => Cells[slot.Index])], target))
            yield return wait;
    }

    /// <summary>Moves the climber to the player's floor, with a jump unless he is placed for the first time.</summary>
    private void MoveClimber()
    {
        // Refreshes without a change of floor end here, so they don't disturb a leap in progress.
        if (m_climberFloor == Floor)
            return;

        var (start, end) = (EaveOf(m_climberFloor), EaveOf(Floor));
        // A leap still running would go on overwriting the position set below.
        Tweens.CancelAll(m_tfClimber.SceneObject);
        if (m_climberFloor == 0)
        {
            m_tfClimber.AnchoredPosition = end;
        }
        else
        {
            Tweens.Value(m_tfClimber, 0, 1, c_leapTime, time =>
            {
                // The sine is 0 at both ends, so the leap starts and lands exactly on the eaves.
                // Halfway it adds its most, 35 to the left and 70 up.
                var leap = new Vector2(-0.5f, 1) * c_leapHeight * MathF.Sin(MathF.PI * time);
                m_tfClimber.AnchoredPosition = Vector2.Lerp(start, end, time) + leap;
            });
        }

        // Stored at once rather than on landing, so a refresh during the leap doesn't start it
        // again.
        m_climberFloor = Floor;
    }
}
