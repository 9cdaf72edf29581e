using System.Collections;
using System.Globalization;
using System.Numerics;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The money tree: returns a random multiple of the stake. Higher stakes need a higher top-up.</summary>
public sealed class ZhaoCaiUI() : DrawUI(ActivityType.ACTIVITY_TYPE_ZHAOCAI)
{
    /// <summary>The lowest multiple that has a large tag.</summary>
    private const int c_greatMultiple = 2;

    /// <summary>Number of coins that light up one after the other, and the seconds for each. The last is the drawn one.</summary>
    private const int c_hops = 10;
    private const float c_hopTime = 0.15f;

    /// <summary>Seconds between the win and its reward window.</summary>
    private const float c_restTime = 1.05f;

    /// <summary>How far and fast the tree shakes, in degrees and radians a second.</summary>
    private const float c_shakeAngle = 2.5f, c_shakeSpeed = 22;

    /// <summary>Positions of the coins, the smallest multiple first.</summary>
    private static readonly Vector2[] s_boughs =
    [
        new(-240, -20), new(240, -20),
        new(-85, 60), new(85, 60),
        new(-190, 190), new(190, 190),
        new(0, 262), new(0, -110),
    ];

    private RectTransform m_tfTree;
    private SceneObject m_goCoins, m_goOver;

    /// <summary>The multiples on the coins, in the order of the cells.</summary>
    private CSZhaoCaiActRatioCfgEntry[] m_ratios = [];

    protected override DrawOffer[] Offers => Data.CurActData is { IsAllDangWeiFinished: 0 } state
        ? [new(1, Cost.Money(state.MoneyType, state.MoneyCnt))]
        : [];

    protected override int[] Events => [IWelfareUI_Event.RefreshZhaoCaiMaoData, IWelfareUI_Event.RefreshZhaoCaiRecord];

    protected override bool IsSkipping
    {
        get => Data.IsSkipAnim;
        set => Data.IsSkipAnim = value;
    }

    protected override IEnumerable<string> RecentWins => Data.CurActRecordList.Select(static record => G.R(TextDefine.ID_LABEL_ZHAOCAI_RECORD_TIP,
        record.RoleName, record.MoneyCnt, IconOf(record.MoneyType), MathF.Round(record.MoneyCnt * record.ReturnMultiple), IconOf(record.MoneyType)));

    protected override long? EndTime => Data.CurActData?.EndTime;

    protected override DrawControls LockedWhileDrawing => DrawControls.All;

    protected override TextDefine? BusyTip => null;

    protected override CurrencyEffectType GainEffect => CurrencyEffectType.delay;

    /// <summary>Whether the player has topped up enough for the next stake.</summary>
    private static bool IsToppedUp => Data.CurActData is { } state && state.CumuMoneyNum >= state.RequiredChargeMoney;

    private static ZhaoCaiActDataMgr Data => ZhaoCaiActDataMgr.Instance;

    /// <summary>Plans which coins light up until the drawn one, never the same twice in a row.</summary>
    public static List<int> PlanHops(int count, int target)
    {
        List<int> hops = [target];
        while (count > 1 && hops.Count < c_hops)
            hops.Insert(0, (hops[0] + GameRandom.Instance.Next(1, count)) % count);

        return hops;
    }

    protected override void RegisterEvent()
    {
        base.RegisterEvent();
        AddUIEvent<CSZhaoCaiActInputRes>(IWelfareUI_Event.OnRecvZhaoCaiInputRes, res =>
        {
            if (ItemConfigMgr.Instance.GetCurrencyTypeCfg((CurrencyType)res.MoneyType) is not { } money)
                return;

            var coin = Array.FindIndex(m_ratios, ratio => ratio.ReturnMultiple == res.ReturnMultiple);
            RevealRewards(DrawPrizes.MakeList((BootyItemType)money.BootyType, 0, res.MoneyCnt), ShakeTree(coin));
        });
    }

    protected override void ShowState()
    {
        if (Data.CurActData is not { } state)
            return;

        m_ratios = Data.CurTier is { } tier ? [.. tier.RatioCfgList] : [];
        PlaceCells(Math.Min(m_ratios.Length, s_boughs.Length), static i => s_boughs[i]);
        foreach (var (cell, times) in Cells.Zip(m_ratios.Select(static ratio => ratio.ReturnMultiple)))
        {
            var tag = G.R(TextDefine.ID_LABEL_ZHAOCAI_FANLI, times.ToString(CultureInfo.InvariantCulture));
            cell.ShowAmount(AmountOf(state.MoneyCnt, times), tag, times >= c_greatMultiple);
        }

        m_goOver.SetActive(state.IsAllDangWeiFinished != 0);
        RichNote = ChargeNote(state);
    }

    protected override string CaptionOf(DrawOffer offer) => G.R(TextDefine.ID_DRAW_TREE_SHAKE);

    protected override bool IsRed(DrawOffer offer) => IsToppedUp;

    protected override bool CanDraw(DrawOffer offer)
    {
        if (IsToppedUp)
            return base.CanDraw(offer);

        OfferMore();
        return false;
    }

    protected override void Draw(uint count) => AwaitsOutcome = ZhaoCaiActNetMgr.Instance.ReqZhaoCaiActInput(() =>
    {
        AwaitsOutcome = false;
        if (IsCreated)
            Refresh();
    });

    protected override void OpenRules() => UISys.Mgr.ShowWindowAsync<ZhaoCaiChanceUI>();

    private static string IconOf(uint currency) => UICommonCfg.GetCurrencyIconName((CurrencyType)currency, isRichText: true);

    /// <summary>The win without the error that the product has as a float, such as 60.000004.</summary>
    private static string AmountOf(uint stake, float times) => (stake * times).ToString("0.##", CultureInfo.InvariantCulture);

    /// <summary>Text with the highest possible win of the next stake, and the progress of its top-up.</summary>
    private static string ChargeNote(CSNotifyZhaoCaiActData state)
    {
        var icon = IconOf(state.MoneyType);
        var most = AmountOf(state.MoneyCnt, state.MaxReturnMultiple);
        var offer = G.R(TextDefine.ID_LABEL_ZHAOCAI_CHARGE_AWARD_TIP, state.RequiredChargeMoney, icon, most, icon);
        var progress = state.CumuMoneyNum < state.RequiredChargeMoney
            ? TextDefine.ID_LABEL_ZHAOCAI_NEED_CHARGE_UNENOUGH
            : TextDefine.ID_LABEL_ZHAOCAI_NEED_CHARGE_ENOUGH;
        return $"{offer}\n{G.R(progress, state.CumuMoneyNum, state.RequiredChargeMoney)}";
    }

    private IEnumerable ShakeTree(int target)
    {
        if (target < 0 || target >= Cells.Count)
            yield break;

        const float seconds = c_hops * c_hopTime;
        m_goCoins.SetActive(true);
        Tweens.Value(m_tfTree, from: seconds, to: 0, seconds, left =>
        {
            var angle = MathF.Sin(left * c_shakeSpeed) * c_shakeAngle * left / seconds;
            m_tfTree.LocalEuler = new Vector3(0, 0, angle);
        });
        try
        {
            foreach (var hop in PlanHops(Cells.Count, target))
            {
                Cells[hop].Flash();
                yield return Wait.Seconds(c_hopTime);
            }

            PlayWinEffect(Cells[target]);
            yield return Wait.Seconds(c_restTime);
        }
        finally
        {
            m_goCoins.SetActive(false);
        }
    }
}
