/*
 * Draws the running tier from MysticalGrottoDataMgr, or a gate when no run is on, and sends the
 * player's wishes through MysticalGrottoNetMgr. RefreshData is the centre: it runs at creation and
 * on data or activity events, redraws boss and board, and restarts a timer. When that fires,
 * ShowGet empties Gains into one window, and ShowFinds then empties Finds into another. Both lists
 * belong to the data manager, and emptying them keeps a find from being told twice.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The board of the tier, with its boss above it and the ways to all else in the grotto.</summary>
public sealed class MysticalGrottoUI : FullScreenUI
{
    /// <summary>Seconds in which the stones crumble before the finds are told.</summary>
    private const float c_findPause = 0.8f;

    private readonly List<GrottoGridItem> m_grottoGridItems = [];
    [Child] private TimeLeftLabel m_time;
    [Child] private RewardRow m_rewards;
    [Child("m_btnGift/m_goRedPoint")] private SceneObject m_goGiftRed;
    [Child("m_btnReSet/m_goRedPoint")] private SceneObject m_goResetRed;
    private SceneObject m_goRun, m_goGate;
    private Transform m_tfGridNode;
    private Image m_imgBoss;
    private ZorText m_textTier, m_textBossName, m_textLeftCnt, m_textActivetips;
    private Button m_btnGift, m_btnSkill, m_btnPack, m_btnRank, m_btnAward, m_btnRule, m_btnChange, m_btnFight, m_btnReSet, m_btnBuyChallengeCnt;
    private GameTimer? m_findTimer;
    /// <summary>
    /// Starts at the current number, so opening the window on an existing board doesn't count as a
    /// new board; a change while it is open does.
    /// </summary>
    private int m_boardNumber = Grotto.BoardNumber;

    protected override TopDisplayItemType[] Money => [TopDisplayItemType.TOP_DIS_ITEM_TYPE_MYSTICALGROTTO];

    private static MysticalGrottoDataMgr Grotto => MysticalGrottoDataMgr.Instance;

    private static MysticalGrottoConfigMgr Cfg => MysticalGrottoConfigMgr.Instance;

    protected override void BindMemberProperty()
    {
        m_btnGift.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<MysticalGrottoGiftUI>());
        m_btnSkill.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<MysticalGrottoSkillUI>());
        m_btnPack.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<MysticalGrottoPackUI>());
        m_btnAward.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<MysticalGrottoAwardUI>());
        m_btnRule.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<CommonRuleUI>(static window => window.InitMysticalGrotto()));
        m_btnRank.Clicked.Add(static () => GameEvent.Get<IPlayerRankUI>().ShowPlayerRankUI((int)CSRankIDCommonList.RANKID_PLAYER_MYSTICAL_GROTTO, true));
        m_btnChange.Clicked.Add(static () => ExchangeShopUI.Open(ExchangeShopType.EXCHANGE_SHOP_MYSTICAL_GROTTO));
        m_btnFight.Clicked.Add(MysticalGrottoNetMgr.Instance.MysticalGrottoStartReq);
        m_btnReSet.Clicked.Add(OfferReset);
        m_btnBuyChallengeCnt.Clicked.Add(OfferStamina);
    }

    protected override void RegisterEvent()
    {
        WatchUIEvents(RefreshData, IMysticalGrottoUI_Event.OnRefreshMysticalGrottoData, ICommUI_Event.OnActivityOpenChg);
        AddUIEvent(IMysticalGrottoUI_Event.OnMysticalGrottoRed, RefreshRed);
    }

    protected override void OnCreate()
    {
        RefreshData();
        HoldRewards(ShowFinds);
    }

    /// <summary>
    /// Otherwise the timer could still call ShowGet after the window is gone.
    /// </summary>
    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_findTimer);

    private void RefreshData()
    {
        var isOpen = MysticalGrottoDataMgr.IsActivityOpen;
        m_goRun.SetActive(Grotto.IsRunning);
        m_goGate.SetActive(!Grotto.IsRunning);
        m_btnFight.Interactable = isOpen;
        m_textActivetips.Text = G.R(isOpen ? TextDefine.LabelId21180301 : TextDefine.LabelId21180299);
        if (isOpen) m_time.CountTo(ActivityType.ACTIVITY_TYPE_MYSTICAL_GROTTO);
        else m_time.Stop();
        RefreshRed();
        // What stands above applies to the gate too. Without a run, board, boss and timer are left
        // alone.
        if (!Grotto.IsRunning) return;
        m_textLeftCnt.Text = $"{Grotto.Data.Stma}";
        RefreshBossInfo();
        RefreshGridItems();
        // Each refresh begins the pause anew: a second one 0.5 s after the first puts the telling
        // at 1.3 s, with whatever the lists hold by then.
        GameTimerMgr.Instance.DestroyTimer(ref m_findTimer);
        m_findTimer = GameTimerMgr.Instance.CreateOnceTimer(name, c_findPause, ShowGet);
    }

    private void RefreshRed()
    {
        m_goGiftRed.SetActive(Grotto.IsGiftRed);
        m_goResetRed.SetActive(Grotto.IsResetRed);
    }

    /// <summary>Until he is found he is a shadow.</summary>
    private void RefreshBossInfo()
    {
        // The boss is the cell of type LEVEL. Without such a cell the lookup uses ID 0, and a null
        // row is what makes him a shadow below.
        var cell = Array.Find(Grotto.Cells, static cell => cell.Type == (uint)MysticalGrottoGridType.MYSTICAL_GROTTO_GRID_TYPE_LEVEL);
        var boss = Cfg.GetGrottoCostCfgByID(cell?.ID ?? 0);
        m_textTier.Text = G.R(TextDefine.ID_LABEL_MYSTICALGROTTO_HOW_TIER, Grotto.Data.Tier);
        // The open way comes first, even if the boss is known. Next comes the text for an unknown
        // boss, and last his name, whose text ID is the first parameter of his row.
        m_textBossName.Text = Grotto.Data.IsSucc != 0 ? G.R(TextDefine.ID_GROTTO_WAY_OPEN) : boss is null ? G.R(TextDefine.LabelId21180303) : TextConfigMgr.Instance.GetText(boss.Param[0]);
        m_imgBoss.Color = boss is null ? new(0.1f, 0.09f, 0.08f, 0.75f) : Color.White;
        if (boss is not null) UICommonCfg.SetSprite(m_imgBoss, boss.GridIcon);
        m_rewards.ShowRewards(LevelRewards.OfBooty((uint)(Cfg.GetGrottoShowBootyByTier((int)Grotto.Data.Tier)?.BootyID ?? 0)));
    }

    private void RefreshGridItems()
    {
        // Compared before m_boardNumber is updated below; afterwards no board would look new.
        var (places, isNewBoard) = (Cfg.GetGrottoGridContentCfgByID(Grotto.Data.GridID), m_boardNumber != Grotto.BoardNumber);
        // True only when a board already drawn is refreshed. At opening the list is empty, so it
        // is false, and a new board makes it false too. It must be read before AdjustIconNum
        // changes the list.
        var isDugFurther = !isNewBoard && m_grottoGridItems.Count > 0;
        m_boardNumber = Grotto.BoardNumber;
        // A grid without a layout row keeps the columns it had.
        if (Cfg.GetGrottoGridWeightcfgByID(Grotto.Data.GridID) is { } layout) m_tfGridNode.SceneObject.Get<GridLayout>()!.Columns = (int)layout.GridNumX;
        AdjustIconNum(m_grottoGridItems, places.Count, m_tfGridNode);
        // Cells and places are paired by position, so the order of the configured places decides
        // where each one appears.
        foreach (var (cell, place) in m_grottoGridItems.Zip(places)) cell.RefreshData(place, isDugFurther, m_btnPack.Transform, m_btnSkill.Transform);
        // The offer needs both a board that changed while this window was open and a tier whose
        // row has IsReset set.
        if (isNewBoard && Cfg.GetGrottoBaseCfgByID(Grotto.Data.Tier) is { IsReset: not 0 }) UISys.Mgr.ShowWindowAsync<MysticalGrottoGetSkillUI>();
    }

    /// <summary>First what makes the hero stronger, then what he takes home.</summary>
    private void ShowGet()
    {
        if (Grotto.Gains.Count > 0)
        {
            // Copied before the list is cleared, because the window is filled in a later callback,
            // when the shared list is already empty.
            RandomSkillFace[] gains = [.. Grotto.Gains];
            Grotto.Gains.Clear();
            // The tip runs this callback as it is destroyed, which puts the finds after the gains.
            UISys.Mgr.ShowWindowAsync<MysticalGrottoSkillUITip>(window => window.Init(gains, static () => OwedWindowsProgress.Show(ShowFinds)));
        }
        else
        {
            ShowFinds();
        }
    }

    private static void ShowFinds()
    {
        // Several paths lead here, and an earlier one may have emptied the list already; then no
        // window opens.
        if (Grotto.Finds.Count == 0) return;
        CSBootyAwardItem[] finds = [.. Grotto.Finds];
        Grotto.Finds.Clear();
        UISys.Mgr.ShowWindowAsync<GetRewardUI>(window => window.Init(finds));
    }

    private static void OfferReset()
    {
        // Saved on each tap, before the count is checked and whatever the player answers.
        MysticalGrottoDataMgr.SaveLastMysticalGrottoReSet();
        if (Grotto.Data.ResetCnt == 0) UISys.Mgr.ShowTipMsg(TextDefine.LabelId21180294);
        else Question.Ask(TextDefine.ID_LABEL_COMM_TIP, G.R(TextDefine.LabelId21180295, Grotto.Data.ResetCnt), MysticalGrottoNetMgr.Instance.MysticalGrottoResetReq);
    }

    private static void OfferStamina()
    {
        // Purchases left today: a limit of 5 with 2 made leaves 3. The count already made also
        // picks the price on the next line.
        var left = Cfg.GetParam(MysticalGrottoParam.MYSTICAL_GROTTO_PARAM_DAY_BUY_STMA_NUM) - Grotto.Data.BuyStmaCnt;
        var price = Cfg.GetPrice(MysticalGrottoParam.MYSTICAL_GROTTO_PARAM_BUY_STMA_PRICEID, Grotto.Data.BuyStmaCnt);
        var offer = G.R(TextDefine.LabelId21180297, price.Need, UICommonCfg.GetCurrencyName(price.Currency), Cfg.GetParam(MysticalGrottoParam.MYSTICAL_GROTTO_PARAM_BUY_STMA), left);
        // The offer is built beforehand but shown only if at least one purchase is left.
        if (left < 1) UISys.Mgr.ShowTipMsg(TextDefine.LabelId21180296);
        else Question.Ask(TextDefine.LabelId21180150, offer, MysticalGrottoNetMgr.Instance.MysticalGrottoBuyStmaReq);
    }
}
