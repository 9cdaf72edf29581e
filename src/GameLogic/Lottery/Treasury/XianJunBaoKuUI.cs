/*
 * Shows the treasury's ring of prizes, the luck bar, the weekly boxes and the draw animation. The
 * window reads its data from XianJunBaoKuDataMgr and keeps no copy. A draw goes out through
 * XianJunBaoKuNetMgr, and its answer comes back as the turn result event, which starts PlayDraw
 * and the reward display. Cells on screen and entries in Data.Cells are matched by index, so both
 * must keep the same order.
 */
using System.Collections;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The immortal's treasury: a draw among prizes on clouds. Each draw adds luck, and full luck guarantees the best prize.</summary>
public sealed class XianJunBaoKuUI() : DrawUIWithSavedSkip(ActivityType.ACTIVITY_TYPE_XIANJUN_ACT)
{
    private const float c_radius = 286;

    /// <summary>How many draws the progress bar reaches beyond the last box.</summary>
    private const uint c_turnsBeyondBoxes = 50;

    private static readonly string[] s_clouds = ["draw_cloud", "draw_cloud_wide", "draw_cloud_high"];
    /// <summary>
    /// With eight cells and a start on cell 0, PlanSteps yields 16 steps of 0.01 s. The slow steps
    /// then begin at 0.005 s and grow by 0.005 s each, up to the target on the following lap.
    /// </summary>
    private static readonly RunningLight s_light = new(FastPasses: 3, FastWait: 0.01f, Growth: 0.005f);

    [Child] private TimeLeftLabel m_weekLeft;
    private Slider m_sliderLuck;
    private ZorText m_textLuck;
    private Button m_btnChange;
    private SceneObject m_goStirred;

    protected override DrawOffer[] Offers
    {
        get
        {
            // Prices and cells come from the server's config, so without cells there is nothing to
            // offer yet.
            if (Data.Cells.Length == 0)
                return [];

            // Only the single draw carries the time of the next free turn; the multiple draw
            // always has its price.
            var one = new DrawOffer(1, Cost.Money(Data.CostMoneyType, Data.OneCostMoneyCnt), Data.FreeAt);
            var many = new DrawOffer(Data.MultipTurnCnt, Cost.Money(Data.CostMoneyType, Data.MultipCostMoneyCnt));
            return [one, many];
        }
    }

    protected override int[] Events =>
    [
        IWelfareUI_Event.OnXianJunBaoKuActCfgChange,
        IWelfareUI_Event.OnXianJunBaoKuActDataChange,
        IWelfareUI_Event.OnXianJunbaoKuActRecordChange,
    ];

    protected override IEnumerable<string> RecentWins => Data.Records.Where(static record => record is { Name.Length: > 0, AwardList.AwardItemCnt: > 0 })
        .Select(static record => G.R(TextDefine.ID_LABEL_XIANJUNBAOKU_BIG_AWARD_RECORD_TEXT, record.Name, record.AwardList.Name()));

    protected override CurrencyEffectType GainEffect => CurrencyEffectType.delay;

    private static XianJunBaoKuDataMgr Data => XianJunBaoKuDataMgr.Instance;

    protected override void RegisterEvent()
    {
        base.RegisterEvent();
        Boxes.Tail = c_turnsBeyondBoxes;
        m_btnChange.Clicked.Add(static () => GameEvent.Get<IActivityExchangeUI>().ShowActivityExchangeUI(ExchangeShopType.EXCHANGE_SHOP_XIANJUN_ACT));
        // PlayDraw is an iterator: this call only creates it, and its body starts when the
        // sequence is enumerated.
        AddUIEvent<CSXianJunActTurnRes>(IWelfareUI_Event.OnXianJunBaoKuTurnResult, res => RevealRewards(res.BootyAwardList, PlayDraw(res.HitCellList)));
    }

    protected override void ShowState()
    {
        var state = Data.State;
        PlaceCells(Data.Cells.Length, static i => OnCircle(i, Data.Cells.Length, c_radius));
        foreach (var (i, (cell, prize)) in Cells.Zip(Data.Cells).Index())
        {
            // The three cloud pictures repeat round the ring: cell 4 gets picture 1, because 4 % 3
            // = 1.
            cell.Holder = s_clouds[i % s_clouds.Length];
            cell.ShowPrize(prize.BootyList);
            cell.ShowGlowFrom(ColorQuality.COLOR_GOLD);
        }

        // The cast keeps the fraction, so 30 of 120 gives 0.25. The lower bound of 1 prevents a
        // division by zero while the guarantee parameter is absent and reads as 0.
        m_sliderLuck.Value = (float)state.XianYunValue / Math.Max(1, Data.GuaranteedCnt);
        m_textLuck.Text = $"{G.R(TextDefine.ID_LABEL_XIANJUNBAOKU_XIANYUN_TEXT)} {state.XianYunValue}/{Data.GuaranteedCnt}";
        m_weekLeft.CountTo(state.NextWeekTime, static left => left == 0
            ? G.R(TextDefine.ID_LABEL_WELFARE_ACTIVE_TIME_END)
            : G.R(TextDefine.ID_LABEL_XIANJUNBAOKU_CUMU_CLEAR_TIME_TEXT, TimeUtil.GetFormatTime(left, FormatTimeType.DayHourMinSecType, " : ")));
    }

    protected override void ShowClaims()
    {
        var state = Data.State;
        // CumuCnt is the threshold, the key in the taken list and the id of the claim. After 30
        // draws, boxes at 10 and 30 are reached and one at 50 is not.
        var boxes = Data.Boxes.Select(box => new CountBox(
            box.CumuCnt,
            box.Icon,
            box.BootyList,
            IsReached: state.TotalTurnCnt >= box.CumuCnt,
            IsTaken: Data.CheckCumuAwardIsTake(box.CumuCnt),
            Claim: () => XianJunBaoKuNetMgr.Instance.ReqGetXianJunActBoxAward(box.CumuCnt)));
        ShowBoxes(G.R(TextDefine.ID_LABEL_XIANJUNBAOKU_WEEK_CUMU_TEXT, state.TotalTurnCnt), state.TotalTurnCnt, [.. boxes]);
    }

    protected override void Draw(uint count) => XianJunBaoKuNetMgr.Instance.ReqXianJunActTurn(count);

    protected override void OpenRules()
    {
        var chances = Data.Cells.Select(static cell => cell.BootyList.WithChance(cell.ShowRate));
        ChanceUI.Open(G.R(TextDefine.ID_LABEL_XIANJUNBAOKU_UI_HELP_CONTENT), chances);
    }

    private IEnumerable PlayDraw(CSXianJunActHitCellList hits)
    {
        m_goStirred.SetActive(true);
        try
        {
            // The light runs to the first hit only, even if a multiple draw hit several cells.
            // Checking the count first avoids reading an empty list; FindIndex then gives -1.
            var target = Array.FindIndex(Data.Cells, cell => hits.HitCellCnt > 0 && cell.CellID == hits.HitCellID[0]);
            foreach (var wait in RunLight(s_light, Cells, Math.Max(0, target)))
                yield return wait; // an unknown cell counts as the first
        }
        finally
        {
            // The finally block also runs if the enumerator is disposed midway, so an aborted
            // animation doesn't leave the effect switched on.
            m_goStirred.SetActive(false);
        }
    }
}
