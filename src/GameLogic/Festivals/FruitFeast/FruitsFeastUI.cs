/*
 * Shows the feast's main window by reading FruitsFeastDataMgr and drawing it anew on each
 * UpdateFruitsFeastInfo event. OnCreate draws once, then sets up the basket and the companion. The
 * side buttons only raise events, which FruitsFeastUIController turns into windows. While a step
 * waits for the server, ShowMask locks input, with a timer as the way out if no MaskShow(false)
 * comes.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The fruit feast: the board, and around it steps, score, items and rewards.</summary>
public sealed class FruitsFeastUI : UIWindow
{
    /// <summary>Longest time for which input is locked while a step waits for the server.</summary>
    private const float c_maskSeconds = 6;

    private readonly List<FruitsFeastPop> m_fruitsFeastPops = [];
    [Child] private FruitBasket m_basket;
    [Child] private FeastCompanion m_companion;
    [Child] private CountBoxRow m_itemAwardPage;
    [Child] private EvaluateTipItem m_itemEvaluateTip;
    [Child] private TimeLeftLabel m_textTime, m_textMucleNum;
    private ZorText m_textrankNum, m_textrankValue;
    private Button m_btnIconRank, m_btnRank, m_btnAchieve, m_btnGift, m_btnTips, m_btnMuscle;
    [Child("m_btnAchieve/m_goRedPoint")] private SceneObject m_goAchieveRed;
    private SceneObject m_tfmask, m_itemPop;
    private RectTransform m_tfAllItem;
    private GameTimer? m_maskTime;
    /// <summary>
    /// Rank at the last full request made by OnOwnRank. It starts at 0, so a player without a rank
    /// causes no such request.
    /// </summary>
    private int m_lastRank;

    public override bool IsFullScreen => true;

    public FruitBasket Basket => m_basket;

    private static FruitsFeastDataMgr Data => FruitsFeastDataMgr.Instance;

    private static IFruitsFeastUI Events => GameEvent.Get<IFruitsFeastUI>();

    protected override void BindMemberProperty()
    {
        m_btnIconRank.Clicked.Add(Events.ShowFruitsFeastRankUI);
        m_btnRank.Clicked.Add(Events.ShowFruitsFeastRankUI);
        m_btnAchieve.Clicked.Add(Events.ShowFruitsFeastAchieveUI);
        m_btnGift.Clicked.Add(Events.ShowFruitsFeastGiftUI);
        m_btnTips.Clicked.Add(Events.ShowFruitsFeastTipUI);
        m_btnMuscle.Clicked.Add(OnClickMuscle);
        m_itemEvaluateTip.Show(false);
        m_basket.Guest = m_companion;
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IFruitsFeastUI_Event.UpdateFruitsFeastInfo, RefreshUIShow);
        AddUIEvent(IPlayerRankUI_Event.OnPlayerRankChanged, RefreshMyRankData);
        AddUIEvent<bool>(IFruitsFeastUI_Event.MaskShow, ShowMask);
    }

    protected override void OnCreate()
    {
        m_textTime.CountTo(ActivityType.ACTIVITY_TYPE_XIANGUO);
        // The request is answered later, so the next line draws the rank already known, and
        // OnPlayerRankChanged redraws it.
        FruitsFeastRankUI.HandRankData();
        RefreshMyRankData();
        RefreshUIShow();
        m_basket.AddCreat();
        m_companion.InitPet();
        // Opening the window counts as the day's visit and refreshes the home screen's red dot.
        Data.SaveOnClickBtnTime();
    }

    protected override void OnDestroy()
    {
        // A timer left running would call ShowMask on a closed window.
        GameTimerMgr.Instance.DestroyTimer(ref m_maskTime);
        m_basket.SaveBoard();
    }

    private static void OnClickMuscle()
    {
        if (Data.IsCheakTodayCanBuyStep())
            Events.ShowFruitsFeastBuyTiLiUI();
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_FEAST_BOUGHT_ALL_STEPS);
    }

    private void RefreshUIShow()
    {
        // Until the first player data push there is nothing to draw. That push raises
        // UpdateFruitsFeastInfo, which leads here again.
        if (Data.XianGuoPlayerData is not { } player)
            return;

        m_textrankValue.Text = $"{player.HistoryScore}";
        m_goAchieveRed.SetActive(Data.IsRedAchieve);
        // With all steps recovered, such as 30 of 30, the target is 0 instead of NextRecoveryTime,
        // and the text without a time applies.
        m_textMucleNum.CountTo(player.CurSteps < player.MaxSteps ? player.NextRecoveryTime : 0, left => left > 0
            ? G.R(TextDefine.ID_LABEL_FEAST_STEPS_AND_TIME, player.CurSteps, player.MaxSteps, TimeUtil.GetFormatTime(left, FormatTimeType.MinSecType, " : "))
            : G.R(TextDefine.ID_LABEL_FEAST_STEPS, player.CurSteps, player.MaxSteps));
        // Boxes go by HistorySteps, not by the steps left. With 60 of them, a box for 50 is
        // reached, and it is taken once its claim time is above 0.
        var boxes = Data.GetXianGuoStepAwardConfigEntryList().ConvertAll(box => new CountBox(
            (uint)box.StepCount,
            box.Icon,
            box.BootyList,
            IsReached: player.HistorySteps >= box.StepCount,
            IsTaken: Data.GetStepAwardEntryTime(box.StepCount) > 0,
            Claim: () => FruitsFeastNetMgr.Instance.ReqXianGuoStepsAward(box.StepCount)));
        m_itemAwardPage.ShowBoxes($"{G.R(TextDefine.ID_LABEL_XIANGUO_STEPS)}\n{player.HistorySteps}", (uint)player.HistorySteps, boxes);
        var items = Data.GetItemCfg().ToList();
        // Zip stops at the shorter list, so the number of buttons must match the items first.
        AdjustIconNum(m_fruitsFeastPops, items.Count, m_tfAllItem, m_itemPop);
        foreach (var (button, item) in m_fruitsFeastPops.Zip(items))
            button.Init(item);

        // Asks for a single entry, because only the player's own rank in the reply matters here.
        PlayerRankNetMgr.Instance.PlayerRankReq(FruitsFeastDataMgr.KingRankListType, num: 1, OnOwnRank);
    }

    /// <summary>Requests the whole leaderboard only if the player's own rank has changed.</summary>
    private void OnOwnRank(CSGetPlayerRankRes res)
    {
        // The window may have closed before the reply came. A score below the minimum leaves
        // m_lastRank as it is, so a later refresh can still make the request once the score
        // suffices.
        if (IsDestroyed || res.SelfData.Ranking == m_lastRank || !Data.IsUpdateRankScoreData())
            return;

        m_lastRank = res.SelfData.Ranking;
        FruitsFeastRankUI.HandRankData();
    }

    private void RefreshMyRankData() => m_textrankNum.Text = FruitsFeastRankUI.GetOwnRank() is > 0 and var rank
        ? G.R(TextDefine.ID_LABEL_XIANGUO_RANK, rank)
        : G.R(TextDefine.ID_LABEL_RANK_NONUM);

    private void ShowMask(bool show)
    {
        // Drops the earlier timer first, so that showing the mask again starts a full six seconds
        // and an old timer can't unlock it early.
        GameTimerMgr.Instance.DestroyTimer(ref m_maskTime);
        m_tfmask.SetActive(show);
        if (show)
            m_maskTime = GameTimerMgr.Instance.CreateOnceTimer("FruitsFeastUIShowMask", c_maskSeconds, () => ShowMask(false));
        else
            m_basket.EndLineFail(); // the chain is over, whether the server has accepted it or not
    }
}
