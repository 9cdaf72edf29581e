/*
 * Starts draws through BoxDraws and plays their result, which comes back separately as the event
 * PlayXunBaoAnimation. PlayAnim holds back the window with the rewards and starts a chain of
 * one-shot timers: ShowNextEffect adds an effect and schedules itself again until there is one for
 * each reward, then schedules StopAnim. StopAnim clears the effects and the timer and releases the
 * rewards, and the skip button calls it early. The steps share the timer, the award list and the
 * list of effects, so one animation runs at a time.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The page for drawing treasures, one or ten at a time. An animation with an effect for each reward comes before the rewards.</summary>
public sealed class FaBaoNewXunBaoPageUI : FaBaoPage
{
    private const uint c_pageEffect = 241, c_firstRewardEffect = 144;
    private const int c_spreadX = 320, c_spreadY = 240;

    /// <summary>
    /// Effects of the running animation. An effect that could not be created is kept as null,
    /// because the count is also the index of the next reward.
    /// </summary>
    private readonly List<UIEffectGo?> m_effectGoList = [];
    private RectTransform m_tfPageEffect, m_tfEffectList;
    private Button m_btnRecord, m_btnDetail, m_btnRemain, m_btnLeft, m_btnRight, m_btnSkipAnim;
    private ZorText m_textTip1, m_textRemain, m_textFreeTime;
    [Child("m_btnLeft/label")] private ZorText m_textBtnLeft;
    private GameTimer? m_updateFreeTimer, m_updateAnimTimer;

    /// <summary>Rewards of the running animation.</summary>
    private CSBootyAwardList? m_awardList;

    /// <summary>
    /// Releases the rewards that PlayAnim held back. Null until the first animation, so the
    /// StopAnim at its start has nothing to release.
    /// </summary>
    private Action? m_showRewards;

    private static BoxDraws Draws => BoxDraws.Treasures;

    private static GameTimerMgr Timers => GameTimerMgr.Instance;

    /// <summary>The effect for a reward. Each quality up to red has one for fragments, followed by one for a whole treasure.</summary>
    public static uint GetRewardEffect(int itemId)
    {
        var goods = ItemConfigMgr.Instance.GetGoodsConfig(itemId);
        // An unknown item or a quality outside the range has no effect of its own and gets the
        // first one.
        if (goods is not { Quality: >= (int)ColorQuality.COLOR_ZI and <= (int)ColorQuality.COLOR_HONG })
            return c_firstRewardEffect;

        // A whole treasure is an item with the treasure function whose first parameter is its own
        // id. The parameter is read only after the function matches.
        var isBig = goods.Func.FuncValue == (int)GoodsFuncType.GOODS_FUNCTYPE_FABAONEW && goods.Func.ArrFuncParam[0] == itemId;
        // Two ids per quality: fragments of COLOR_ZI give 144, its whole treasure 145, and a whole
        // treasure one quality higher 144 + 2 * 1 + 1 = 147.
        return c_firstRewardEffect + (uint)((2 * ((int)goods.Quality - (int)ColorQuality.COLOR_ZI)) + (isBig ? 1 : 0));
    }

    protected override void BindMemberProperty()
    {
        m_btnRecord.Clicked.Add(static () => UI.ShowFaBaoNewRecordUI());
        m_btnDetail.Clicked.Add(static () => UI.ShowFaBaoNewLotteryExplainUI());
        m_btnRemain.Clicked.Add(static () => EquipItem.SimpleClickFunc(Draws.TokenId, count: ActorHelper.GetItemNum(Draws.TokenId)));
        m_btnLeft.AddSingleClick(static () => Draws.DrawOne());
        m_btnRight.AddSingleClick(static () => Draws.DrawTen());
        m_btnSkipAnim.Clicked.Add(StopAnim);
    }

    protected override void RegisterEvent()
    {
        base.RegisterEvent();
        AddUIEvent(IFaBaoNewUI_Event.FaBaoXunBaoEnsureCountChange, RefreshCurrentChildPage);
        AddUIEvent(IShopLogicEvent_Event.OnBuyBoxSrvDataChange, RefreshCurrentChildPage);
        AddUIEvent<CSBootyAwardList>(IFaBaoNewUI_Event.PlayXunBaoAnimation, PlayAnim);
    }

    protected override void OnCreate()
    {
        CreateUIEffect(c_pageEffect, m_tfPageEffect);
        // The countdown to the free draw moves with time and raises no event, so a timer repeats
        // the refresh.
        Timers.CreateLoopTimer(ref m_updateFreeTimer, "FreeCatchUpdate", 1, RefreshCurrentChildPage);
    }

    protected override void OnDestroy()
    {
        // Both timers call back into this page and must not outlive it.
        Timers.DestroyTimer(ref m_updateFreeTimer);
        Timers.DestroyTimer(ref m_updateAnimTimer);
    }

    protected override void RefreshUI()
    {
        var isFree = Draws.IsOneFree;
        m_textTip1.Text = G.R(TextDefine.ID_LABEL_FABAO_SURE_WITHIN, Data.XunBaoEnsureCount);
        m_textRemain.Text = $"{ActorHelper.GetItemNum(Draws.TokenId)}";
        m_textBtnLeft.Text = G.R(isFree ? TextDefine.ID_BTN_FABAO_FREE_HUNT : TextDefine.ID_BTN_FABAO_HUNT_ONE);
        m_textFreeTime.Text = FreeBoxText.FormatCountdown(BuyBoxType.BOX_TYPE_FABAONEW);
        m_btnLeft.ShowWithDot(isShown: true, isFree);
        m_btnRight.ShowWithDot(isShown: true, Draws.CanPayTen);
    }

    private void PlayAnim(CSBootyAwardList awardList)
    {
        // Ends an animation that is still running, so that its effects, timer and rewards are
        // dealt with before the fields are overwritten.
        StopAnim();
        m_awardList = awardList;
        // Captures the parameter and not m_awardList, which StopAnim sets to null before it
        // releases the rewards.
        m_showRewards = HoldRewards(() => UISys.Mgr.ShowWindowAsync<GetRewardUI>(window => window.Init(awardList)));
        m_btnSkipAnim.SceneObject.SetActive(true);
        RunAfter(Configs.XunBaoFirstEffectAppearPreTime + Configs.XunBaoEffectInterval, ShowNextEffect);
    }

    private void ShowNextEffect()
    {
        // With ten rewards, the calls at counts 0 to 9 each add an effect, and the eleventh call
        // leaves the last one visible for a while before the end.
        if (m_effectGoList.Count >= m_awardList!.AwardItemCnt)
        {
            RunAfter(Configs.XunBaoLastEffectDisappearTime, StopAnim);
            return;
        }

        var effect = CreateUIEffect(GetRewardEffect(m_awardList.AwardItem[m_effectGoList.Count].AwardItemID), m_tfEffectList);
        effect?.localPosition = new(GameRandom.Instance.Next(-c_spreadX, c_spreadX), GameRandom.Instance.Next(-c_spreadY, c_spreadY), 0);
        m_effectGoList.Add(effect);
        RunAfter(Configs.XunBaoEffectInterval, ShowNextEffect);
    }

    /// <summary>
    /// Keeps the pending step in the field, where StopAnim and OnDestroy can cancel it.
    /// </summary>
    private void RunAfter(float seconds, Action step) => m_updateAnimTimer = Timers.CreateOnceTimer("XunBaoAnim", seconds, step);

    private void StopAnim()
    {
        m_btnSkipAnim.SceneObject.SetActive(false);
        m_effectGoList.ForEach(DestroyUIEffect);
        m_effectGoList.Clear();
        // A step left pending would run ShowNextEffect without an award list, so the timer goes
        // before the list is cleared.
        Timers.DestroyTimer(ref m_updateAnimTimer);
        m_awardList = null;
        m_showRewards?.Invoke();
    }
}
