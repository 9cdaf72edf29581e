/*
 * Lets the player strike the dummy and shows what it brings. A tap strikes once; a long press sets
 * m_nextStrike, and OnUpdate then strikes on each Beat until he lets go or can't go on. The reply
 * to a strike comes back as UpdateFistScore, which plays the swing, while new player data lead to
 * Refresh, which rolls the total and refills the tiers.
 */
using System.Numerics;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>A dummy that the player strikes for points, once with a tap and again and again while he holds.</summary>
public sealed class DaLiJiangHuUI() : WelfareWindow(ActivityType.ACTIVITY_TYPE_POWER_JIANGHU, TextDefine.ID_LABEL_DLJH_RULE)
{
    private const float c_swing = -40;
    private const uint c_sparks = 26;

    /// <summary>
    /// Indexed by the kind that the server sends, so the order matters. Power scales the slider,
    /// the swing and the size of the score.
    /// </summary>
    private static readonly (float Power, TextDefine Line)[] s_kinds =
        [(0.25f, TextDefine.ID_LABEL_DLJH_NOT_CRITICAL), (0.45f, TextDefine.ID_LABEL_DLJH_CRITICAL), (1, TextDefine.ID_LABEL_DLJH_SUPER_CRITICAL)];

    [Child] private RowList<TierRow> m_tiers;
    [Child] private ZorButton m_btnPunch;
    [Child] private UIEffectSortingLayer m_tfEffRoot;
    private Slider m_sliderPower;
    private Transform m_tfDummy;
    private ZorText m_textVal, m_textFistScore, m_textOverallScore;
    private Button m_btnRecord, m_btnAddCurrency;
    private SceneObject m_goRedDot;
    private UIEffectGo? m_fistEffect;
    /// <summary>
    /// The game time of the next repeated strike: float.MaxValue means none, and 0 means at once.
    /// </summary>
    private float m_nextStrike = float.MaxValue;
    private int m_shownScore;

    protected override int[] Events => [IDaLiJiangHuUI_Event.UpdateData];

    private static DaLiJiangHuDataMgr Dummy => DaLiJiangHuDataMgr.Instance;

    private static float Beat => Dummy.GetParam(DaLiJiangHuDataMgr.LongPress);

    protected override void BindMemberProperty()
    {
        // Starts from the present score, so that the total doesn't roll up from 0 when the window
        // opens.
        m_shownScore = Dummy.PlayerData.Score;
        m_btnPunch.durationThreshold = Beat;
        m_btnPunch.onClick.Add(() => Strike());
        m_btnPunch.onLongPress.Add(() => m_nextStrike = 0);
        m_btnPunch.onLongPressCancel.Add(() => m_nextStrike = float.MaxValue);
        m_btnAddCurrency.Clicked.Add(Offers.TopUp);
        // The cast to uint turns a negative kind into a huge number, so one comparison drops kinds
        // on both sides of the table.
        m_btnRecord.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<DaLiJiangHuScoreInfoUI>(static window => window.InitContent(string.Join(
            '\n', Enumerable.Reverse(Dummy.Strikes).Where(static strike => (uint)strike.Kind < s_kinds.Length).Select(static strike => G.R(s_kinds[strike.Kind].Line, strike.Score))))));
        AddUIEvent<int, int>(IDaLiJiangHuUI_Event.UpdateFistScore, UpdateFistScore);
    }

    protected override void OnUpdate()
    {
        if (GameTime.time >= m_nextStrike) m_nextStrike = Strike() ? GameTime.time + Beat : float.MaxValue;
    }

    protected override void Refresh()
    {
        m_banner.Line = G.R(TextDefine.ID_LABEL_DLJH_POWER, Dummy.GetParam(DaLiJiangHuDataMgr.RedemptionQuantity));
        m_textVal.Text = $"{Dummy.PlayerData.PowerCoin}/{Dummy.GetParam(DaLiJiangHuDataMgr.FistPowerCoinCnt)}";
        m_goRedDot.SetActive(Dummy.CanStrike);
        UISpriteHelper.Instance.SetGray(m_btnPunch.Get<Image>()!, Dummy.IsAtTop);
        // A running roll is stopped before a new one starts from the number now on screen. If 260
        // arrives while a roll from 100 to 200 stands at 150, it goes on from 150.
        Tweens.CancelAll(m_textOverallScore.SceneObject);
        Tweens.Value(m_textOverallScore.SceneObject, m_shownScore, Dummy.PlayerData.Score, Dummy.GetParam(DaLiJiangHuDataMgr.ScrollingComplete), score =>
            m_textOverallScore.Text = G.R(TextDefine.ID_LABEL_DUMMY_POINTS, m_shownScore = (int)MathF.Round(score)));
        TierRow.Fill(m_tiers, Dummy.Tiers.Select(TierOf));
    }

    private static Tier TierOf(CSPowerJiangHuBootyConfigEntry tier)
    {
        var rewards = tier.BootyList.Awards().Concat(tier.SpecialBootyList.Awards()).ToAwardList();
        return new(G.R(TextDefine.ID_LABEL_DUMMY_POINTS, tier.NeedScore), rewards, Dummy.StateOf(tier), () => DaLiJiangHuNetMgr.Instance.PowerJiangHuAwardReq(tier.DangWei))
        {
            Progress = (Dummy.PlayerData.Score, (int)tier.NeedScore),
        };
    }

    private static bool Strike()
    {
        if (Dummy.CanStrike) DaLiJiangHuNetMgr.Instance.PowerJiangHuFistReq();
        else UISys.Mgr.ShowTipMsg(Dummy.IsAtTop ? TextDefine.LabelId21180695 : TextDefine.LabelId21180697);
        if (!Dummy.CanStrike && !Dummy.IsAtTop) Offers.TopUp();
        // The request has only just gone out, so this judges by the coins from before its reply.
        // False ends the repetition, so holding on doesn't raise the tip again and again.
        return Dummy.CanStrike;
    }

    private void UpdateFistScore(int addScore, int kind)
    {
        var power = s_kinds[Math.Clamp(kind, 0, s_kinds.Length - 1)].Power;
        m_textFistScore.Text = $"+{addScore}";
        DestroyUIEffect(m_fistEffect);
        m_fistEffect = CreateUIEffect(c_sparks, m_tfEffRoot.Transform, m_tfEffRoot);
        // Without this, two quick strikes would have two tweens pulling at the same dummy.
        Tweens.CancelAll(m_tfDummy.SceneObject);
        Tweens.Value(m_tfDummy.SceneObject, 0, 1, Beat, time =>
        {
            m_sliderPower.Value = power * time;
            // The sine is 0 at both ends, so the dummy starts and stops upright, and it swings
            // less as time runs. At time 1/6 a power of 1 gives -40 * 5/6, about -33 degrees, and
            // 0.25 about -8.
            m_tfDummy.LocalEuler = new(0, 0, c_swing * power * (1 - time) * MathF.Sin(time * 3 * MathF.PI));
            m_textFistScore.Transform.LocalScale = new Vector3(1 + (power * (1 - time)));
        });
    }
}
