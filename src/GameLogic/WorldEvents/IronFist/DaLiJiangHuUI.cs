using System.Numerics;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Lets the player strike a dummy for points: once with a tap, repeatedly while he holds the button.</summary>
public sealed class DaLiJiangHuUI() : ActivityWindow(ActivityType.ACTIVITY_TYPE_POWER_JIANGHU, TextDefine.ID_LABEL_DLJH_RULE)
{
    private const float c_swing = -40, c_shortestInterval = 0.1f;

    /// <summary>Greatest distance from the dummy's middle at which a spark starts.</summary>
    private const float c_scatter = 65;

    /// <summary>Ids of effects. Each kind of strike has its own, from <see cref="c_firstFist"/> on.</summary>
    private const uint c_firstFist = 281, c_light = 284, c_firecrackers = 289, c_spark = 290;

    /// <summary>Kinds of strikes, from weak to strong: how far the dummy swings, as a share of the strongest, and the line in the history.</summary>
    private static readonly (float Power, TextDefine Line)[] s_kinds =
        [(0.25f, TextDefine.ID_LABEL_DLJH_NOT_CRITICAL), (0.45f, TextDefine.ID_LABEL_DLJH_CRITICAL), (1, TextDefine.ID_LABEL_DLJH_SUPER_CRITICAL)];

    [Child] private RowList<TierRow> m_tiers;
    [Child] private ZorButton m_btnPunch;
    [Child] private UIEffectSortingLayer m_tfEffRoot, m_tfFirecrackerEffRoot;
    private Slider m_sliderPower;
    private Transform m_tfDummy;
    private ZorText m_textVal, m_textPowerCoinCnt, m_textFistScore, m_textOverallScore;
    private Image m_imgCurrencyIcon;
    private Button m_btnRecord, m_btnAddCurrency;
    private SceneObject m_goRedDot;
    private readonly List<UIEffectGo> m_sparks = [];
    private UIEffectGo? m_fistEffect, m_firecrackerEffect;
    private Press m_press;
    private float m_nextStrike;

    /// <summary>Score after the last strike. The shown total follows when the sparks arrive.</summary>
    private int m_scoreAfterStrike = -1;

    /// <summary>How the player presses the dummy now. A long press strikes again and again.</summary>
    private enum Press
    {
        None,
        Short,
        Long,
    }

    protected override int[] Events => [IDaLiJiangHuUI_Event.UpdateData];

    private static DaLiJiangHuDataMgr Dummy => DaLiJiangHuDataMgr.Instance;

    private static float StrikeInterval => Math.Max(c_shortestInterval, Dummy.GetParam(DaLiJiangHuParamCfgType.LongPress));

    private static float RollTime => Dummy.GetParam(DaLiJiangHuParamCfgType.ScrollingComplete);

    protected override void BindMemberProperty()
    {
        BindPunch();
        m_btnAddCurrency.Clicked.Add(Offers.OpenTopUp);
        m_btnRecord.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<DaLiJiangHuScoreInfoUI>(static window => window.InitContent(FormatHistory())));
        AddUIEvent<int, int>(IDaLiJiangHuUI_Event.UpdateFistScore, UpdateFistScore);
        CreateUIEffect(c_light, m_tfFirecrackerEffRoot.Transform, m_tfFirecrackerEffRoot);
        Dummy.SaveOnClickBtnTime();
        RunOnClose(GameEvent.Get<IDaLiJiangHuUI>().UpdateData);
    }

    protected override void OnUpdate()
    {
        if (m_press == Press.Long && GameTime.time >= m_nextStrike && !Strike())
            m_press = Press.None;
    }

    protected override void Refresh()
    {
        var price = Dummy.StrikePrice;
        m_banner.Line = G.R(TextDefine.ID_LABEL_DLJH_POWER, Dummy.GetParam(DaLiJiangHuParamCfgType.RedemptionQuantity));
        m_textVal.Text = $"{price.Have}";
        m_textPowerCoinCnt.Text = G.R(TextDefine.ID_LABEL_IRON_FIST_PRICE, price.Need);
        UICommonCfg.SetSprite(m_imgCurrencyIcon, UICommonCfg.GetCurrencyIconName(price.Currency));
        m_goRedDot.SetActive(price.Have > 0 && !Dummy.IsAtTop);
        UISpriteHelper.Instance.SetGray(m_btnPunch.Get<Image>()!, Dummy.IsAtTop);
        if (m_scoreAfterStrike != Dummy.Score)
        {
            m_scoreAfterStrike = Dummy.Score;
            AnimateTotal(Dummy.Score, addScore: 0);
        }

        TierRow.Fill(m_tiers, Dummy.Tiers.Select(CreateTier));
    }

    private static string FormatHistory() => string.Join('\n', Enumerable.Reverse(Dummy.Strikes)
        .Where(static strike => (uint)strike.Kind < s_kinds.Length).Select(static strike => G.R(s_kinds[strike.Kind].Line, strike.Score)));

    private static void AnimateNumber(ZorText text, int from, int to, Func<int, string> write, Action? then = null)
    {
        Tweens.CancelAll(text.SceneObject);
        Tweens.Value(text.SceneObject, from, to, RollTime, value => text.Text = write((int)MathF.Round(value))).Then(() => then?.Invoke());
    }

    /// <summary>Creates the row of a tier. Its special rewards need no claim: they show as received once the score is reached.</summary>
    private static Tier CreateTier(CSPowerJiangHuBootyConfigEntry tier)
    {
        var state = Dummy.GetState(tier);
        var rewards = tier.BootyList.Awards().Select(static award => (Award: award, IsSpecial: false))
            .Concat(tier.SpecialBootyList.Awards().Select(static award => (Award: award, IsSpecial: true)));
        var row = new Tier(
            G.R(TextDefine.ID_LABEL_DUMMY_POINTS, tier.NeedScore), null, state, () => DaLiJiangHuNetMgr.Instance.PowerJiangHuAwardReq(tier.DangWei))
        {
            Progress = (Dummy.Score, tier.NeedScore),
            ShowsSurplus = true,
            ShowRewards = list => list.SetSlots(rewards, (slot, reward) =>
            {
                slot.ShowAward(reward.Award, reward.IsSpecial ? Dummy.Score >= tier.NeedScore : state == TierState.Taken);
                slot.IsSpecial = reward.IsSpecial;
            }),
        };
        return row.WithoutOldProgress;
    }

    /// <summary>Binds the strike button. A press is ignored until the last strike is over. A short one strikes on release, even outside the button.</summary>
    private void BindPunch()
    {
        m_btnPunch.durationThreshold = StrikeInterval;
        m_btnPunch.onLongPressStart.Add(() => m_press = GameTime.time < m_nextStrike ? Press.None : Press.Short);
        m_btnPunch.onLongPress.Add(() => m_press = m_press == Press.Short ? Press.Long : Press.None);
        m_btnPunch.onLongPressCancel.Add(() =>
        {
            var wasShort = m_press == Press.Short;
            m_press = Press.None;
            if (wasShort)
                Strike();
        });
    }

    /// <summary>Strikes the dummy. False, with a message, when the player can't pay or the score is the highest.</summary>
    private bool Strike()
    {
        if (Dummy.IsAtTop || !Dummy.StrikePrice.IsMet)
        {
            UISys.Mgr.ShowTipMsg(Dummy.IsAtTop ? TextDefine.ID_TIPS_IRON_FIST_HIGHEST_SCORE : TextDefine.ID_TIPS_IRON_FIST_NOT_ENOUGH_COINS);
            if (!Dummy.IsAtTop)
                Offers.OpenTopUp();

            return false;
        }

        // A waiting overlay would interrupt the long press.
        DaLiJiangHuNetMgr.Instance.PowerJiangHuFistReq(needShowWaitUI: m_press != Press.Long);
        m_nextStrike = GameTime.time + StrikeInterval;
        return true;
    }

    /// <summary>Shows a strike's score. A single one counts up before its sparks fly; while the button is held, the sparks fly at once.</summary>
    private void UpdateFistScore(int addScore, int kind)
    {
        kind = Math.Clamp(kind, 0, s_kinds.Length - 1);
        var before = Dummy.Score;
        var isHeld = m_press == Press.Long;
        m_scoreAfterStrike = before + addScore;
        var isLast = m_scoreAfterStrike >= Dummy.MaxScore;
        if (isHeld)
            PlayFlyEffect(kind + 1, before, addScore);

        if (!isHeld || !isLast)
            AnimateNumber(m_textFistScore, isHeld ? addScore : 0, addScore, Added, isHeld ? null : () => PlayFlyEffect(kind + 1, before, addScore));

        if (!isLast)
        {
            ShowFistEffect(kind);
        }
        else if (isHeld)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_IRON_FIST_HIGHEST_SCORE);
            m_press = Press.None;
        }
        else
        {
            m_sliderPower.Value = 0;
        }

        static string Added(int score) => $"{score:00}";
    }

    private void ShowFistEffect(int kind)
    {
        DestroyUIEffect(m_fistEffect);
        DestroyUIEffect(m_firecrackerEffect);
        m_fistEffect = CreateUIEffect(c_firstFist + (uint)kind, m_tfEffRoot.Transform, m_tfEffRoot);
        m_firecrackerEffect = CreateUIEffect(c_firecrackers, m_tfFirecrackerEffRoot.Transform, m_tfFirecrackerEffRoot);
        SwingDummy(s_kinds[kind].Power);
    }

    private void SwingDummy(float power)
    {
        Tweens.CancelAll(m_tfDummy.SceneObject);
        Tweens.Value(m_tfDummy.SceneObject, 0, 1, StrikeInterval, time =>
        {
            m_sliderPower.Value = power * time;
            m_tfDummy.LocalEuler = new(0, 0, c_swing * power * (1 - time) * MathF.Sin(time * 3 * MathF.PI));
            m_textFistScore.Transform.LocalScale = new Vector3(1 + (power * (1 - time)));
        }).Then(() => DestroyUIEffect(m_firecrackerEffect));
    }

    /// <summary>Lets sparks fly from the dummy to the total, which then counts up.</summary>
    private void PlayFlyEffect(int sparks, int before, int addScore)
    {
        m_sparks.ForEach(DestroyUIEffect);
        m_sparks.Clear();
        Tweens.CancelAll(m_tfEffRoot.SceneObject);
        var goal = m_tfEffRoot.Transform.WorldToLocal(m_textOverallScore.Transform.Position);
        for (var i = 0; i < sparks; i++)
        {
            if (CreateUIEffect(c_spark, m_tfEffRoot.Transform, m_tfEffRoot) is not { } spark)
                return;

            var start = new Vector3(Scatter(), Scatter(), 0);
            m_sparks.Add(spark);
            Tweens.Value(m_tfEffRoot.SceneObject, 0, 1, StrikeInterval, time => spark.localPosition = Vector3.Lerp(start, goal, time)).Then(() =>
            {
                spark.SetActive(false);
                AnimateTotal(before, addScore);
            });
        }

        static float Scatter() => c_scatter * ((2 * GameRandom.Instance.NextSingle()) - 1);
    }

    private void AnimateTotal(int from, int addScore) =>
        AnimateNumber(m_textOverallScore, from, from + addScore, static score => G.R(TextDefine.ID_LABEL_DUMMY_POINTS, score));
}
