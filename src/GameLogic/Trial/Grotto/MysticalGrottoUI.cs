/*
 * Draws the grotto from the state in MysticalGrottoDataMgr and draws it anew on each data event.
 * RefreshData is the centre: it switches between the gate and the board of a run, fills the cells,
 * and starts a coroutine that waits for the cells' effects. After that wait ShowGet works through
 * the lists of finds, where closing one window leads to the next kind. The static methods in that
 * chain reach the cells only through the tween event, which this window listens to itself. The
 * buttons open other windows or send requests, and leave the shown state alone.
 */
using System.Collections;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Main screen of the grotto: the board of the current tier with its boss, and the buttons for the grotto's other windows.</summary>
public sealed class MysticalGrottoUI : FullScreenUI
{
    /// <summary>Seconds between two checks whether all animations on the board are over.</summary>
    private const float c_checkInterval = 0.1f;

    /// <summary>Seconds that a stone takes to crumble.</summary>
    private const float c_crumbleTime = 0.6f;

    /// <summary>Level type with bosses from the sects.</summary>
    private const uint c_sectBosses = 2;

    /// <summary>Id of the NPC whose silhouette stands for a boss that isn't found yet.</summary>
    private const uint c_unknownNpc = 1051;

    /// <summary>
    /// Paired by position with the places of the grid's config. The list is empty until a run is
    /// first drawn, which RefreshGridItems uses to tell a first drawing from a later one.
    /// </summary>
    private readonly List<GrottoGridItem> m_grottoGridItems = [];
    [Child] private TimeLeftLabel m_time;
    [Child] private RewardRow m_rewards;
    [Child("m_btnGift/m_goRedPoint")] private SceneObject m_goGiftRed;
    [Child("m_btnReSet/m_goRedPoint")] private SceneObject m_goResetRed;
    [Child("m_btnFight/m_goRed")] private SceneObject m_goFightRed;
    private SceneObject m_goRun, m_goGate;
    private Transform m_tfGridNode;
    private Image m_imgBoss;
    private ZorText m_textTier, m_textBossName, m_textLeftCnt, m_textActivetips, m_textFight, m_textAttributeTitle;
    private Button m_btnGift, m_btnSkill, m_btnPack, m_btnRank, m_btnAward, m_btnRule, m_btnChange, m_btnFight, m_btnReSet, m_btnBuyChallengeCnt;
    /// <summary>
    /// The latest wait for the cells' effects, kept so that a refresh can stop it. It stays set
    /// after the wait has ended.
    /// </summary>
    private GameCoroutine? m_checkGridEffState;
    /// <summary>
    /// Created by the first call of SetBoss and reused from then on.
    /// </summary>
    private UIImageCucoloris? m_shade;
    /// <summary>
    /// Number of the board drawn last. It starts with the current number, so the first drawing
    /// after opening doesn't count as a new board and doesn't open the window for new skills.
    /// </summary>
    private int m_boardNumber = Grotto.BoardNumber;

    protected override TopDisplayItemType[] Money => [TopDisplayItemType.TOP_DIS_ITEM_TYPE_MYSTICALGROTTO];

    private static MysticalGrottoDataMgr Grotto => MysticalGrottoDataMgr.Instance;

    private static MysticalGrottoConfigMgr Cfg => MysticalGrottoConfigMgr.Instance;

    protected override void BindMemberProperty()
    {
        m_btnGift.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<MysticalGrottoGiftUI>());
        m_btnSkill.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<MysticalGrottoSkillUI>(static window => window.Init()));
        m_btnPack.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<MysticalGrottoPackUI>());
        m_btnAward.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<MysticalGrottoAwardUI>());
        m_btnRule.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_LABEL_GROTTO_RULES));
        m_btnRank.Clicked.Add(static () =>
            GameEvent.Get<IPlayerRankUI>().ShowPlayerRankUI((int)CSRankIDCommonList.RANKID_PLAYER_MYSTICAL_GROTTO, canChangeType: true));
        m_btnChange.Clicked.Add(static () => GameEvent.Get<IMenPaiUI>().ShowMenPaiExchangeUI(ExchangeShopType.EXCHANGE_SHOP_MYSTICAL_GROTTO));
        m_btnFight.Clicked.Add(OnClickFight);
        m_btnReSet.Clicked.Add(AskToReset);
        m_btnBuyChallengeCnt.Clicked.Add(OfferStamina);
    }

    protected override void RegisterEvent()
    {
        WatchUIEvents(RefreshData, IMysticalGrottoUI_Event.OnRefreshMysticalGrottoData, ICommUI_Event.OnActivityOpenChg);
        AddUIEvent(IMysticalGrottoUI_Event.OnMysticalGrottoRed, RefreshRed);
        // ShowGet, ShowNext and the reward window's close action are static or outlive a single
        // call, so they raise this event in place of touching the list of cells.
        AddUIEvent(IMysticalGrottoUI_Event.OnTweenMysticalGrottoGrid, () => m_grottoGridItems.ForEach(static cell => cell.TweenGrid()));
    }

    protected override void OnCreate()
    {
        m_rewards.ShowsCounts = false;
        // Draws at once from the data already held, without waiting for an event.
        RefreshData();
        HoldRewards(ShowFinds);
    }

    /// <summary>The button or currency to which a find of this type flies.</summary>
    public Transform GetFlightTarget(MysticalGrottoGridType find) =>
        find == MysticalGrottoGridType.MYSTICAL_GROTTO_GRID_TYPE_BOOTY
            ? CurrencyBar.GetItemTsfByType(TopDisplayItemType.TOP_DIS_ITEM_TYPE_MYSTICALGROTTO)!
            : m_btnSkill.Transform;

    /// <summary>Plays the blast on all cells in a bomb's range. A range of an even size reaches further to the right and down.</summary>
    public void StartBoomRange(int x, int y, MysticalGrottoSpecialItemConfig bomb)
    {
        // With x = 5, a width of 3 gives left = 5 - 2 + 1 = 4, so columns 4 to 6. A width of 4
        // gives 5 - 2 + 1 = 4 as well, but columns 4 to 7. The height works the same way.
        var width = (int)bomb.Param1;
        var height = (int)bomb.Param2;
        var left = x - ((width + 1) / 2) + 1;
        var top = y - ((height + 1) / 2) + 1;
        foreach (var cell in m_grottoGridItems.Where(cell => cell.IsWithin(left, top, width, height)))
            cell.ShowBrokenBoomGridEff();
    }

    /// <param name="boss">Null shows a silhouette, until the boss is found.</param>
    public void SetBoss(MysticalGrottoCostConfig? boss)
    {
        // A tier without a config counts as one without sect bosses.
        var isOfSect = Cfg.GetGrottoBaseCfgByID(Grotto.Data.Tier)?.LevelType == c_sectBosses;

        // Parameters of a boss: text id of the name, unused, id of whose picture it has, text id of the attributes' title.
        var npcOrChapterId = boss is null ? 0 : (uint)boss.Param[2];
        // The same parameter is the id of an NPC in a tier with sect bosses and of a chapter in
        // the others, so the type of the tier has to be known first. Without a boss, the first
        // normal chapter stands in where there are no sects.
        var picture = isOfSect
            ? MenPaiCfgMgr.Instance.GetNpcCfg(boss is null ? c_unknownNpc : npcOrChapterId)?.HalfBodyIcon
            : GetPicture(boss is null ? GetFirstChapter() : LevelCfgMgr.Instance.GetChapterCfg((int)npcOrChapterId));
        m_textBossName.Text = boss is not null
            ? G.R(TextDefine.ID_LABEL_GROTTO_BOSS, TextConfigMgr.Instance.GetText(boss.Param[0]))
            : G.R(isOfSect ? TextDefine.ID_LABEL_GROTTO_SOMEBODY_LIVES_HERE : TextDefine.ID_LABEL_GROTTO_BOSS_HIDES);
        // The comparison is false for a null boss, so both a hidden boss and a text id of 0 leave
        // the title empty.
        m_textAttributeTitle.Text = boss?.Param[3] > 0 ? TextConfigMgr.Instance.GetText(boss.Param[3]) : "";
        UICommonCfg.SetSprite(m_imgBoss, picture);
        (m_shade ??= new(m_imgBoss)).ApplyChange(boss is null);
    }

    private static string? GetPicture(ChapterConfig? chapter) => chapter is null ? null : MapBlock.PickForPackage(chapter.IconName);

    private static ChapterConfig? GetFirstChapter() => LevelCfgMgr.Instance.GetChaptersByType((int)ChapterType.CHAPTER_TYPE_NORMAL).FirstOrDefault();

    /// <summary>
    /// Runs on creation and on the watched events, and is handed to the countdown as its callback.
    /// It must therefore stay safe to repeat at any moment, even while cells are still animating.
    /// </summary>
    private void RefreshData()
    {
        var isOpen = MysticalGrottoDataMgr.IsActivityOpen;
        // Whether a run exists decides between board and gate, independently of whether the
        // activity is open. A run therefore stays visible after closing time, and only the texts
        // and the countdown change.
        m_goRun.SetActive(Grotto.IsRunning);
        m_goGate.SetActive(!Grotto.IsRunning);
        m_textFight.Text = G.R(isOpen ? TextDefine.ID_BTN_GROTTO_GO_DOWN : TextDefine.ID_TIPS_GROTTO_NOT_OPEN);
        m_textActivetips.Text = G.R(isOpen ? TextDefine.ID_LABEL_GROTTO_INTRODUCTION : TextDefine.ID_TIPS_MODE_NOT_OPEN_NOW);
        if (isOpen)
            m_time.CountToEnd(ActivityType.ACTIVITY_TYPE_MYSTICAL_GROTTO, RefreshData);
        else
            m_time.Stop();

        RefreshRed();
        // Everything below reads the data of a run.
        if (!Grotto.IsRunning)
            return;

        m_textLeftCnt.Text = $"{Grotto.Data.Stma}";
        m_textTier.Text = G.R(TextDefine.ID_LABEL_GROTTO_DEPTH, Grotto.Data.Tier);
        m_rewards.ShowRewards(LevelRewards.OfBooty((uint)(Cfg.GetGrottoShowBootyByTier((int)Grotto.Data.Tier)?.BootyID ?? 0)));
        // Level 0 means that the boss isn't found. For any other level the picture is left alone
        // here, and SetBoss has to be called from outside with the boss's config.
        if (Grotto.Data.LevelID == 0)
            SetBoss(null);

        RefreshGridItems();
        // Without this, two refreshes in quick succession would leave two waits running, and each
        // would call ShowGet and open windows of its own.
        if (m_checkGridEffState is not null)
            StopCoroutine(m_checkGridEffState);

        m_checkGridEffState = StartCoroutine(nameof(CheckGridEffState), CheckGridEffState());
    }

    /// <summary>
    /// Also runs alone on the red dot event, so the dots can change without redrawing the board or
    /// restarting the wait.
    /// </summary>
    private void RefreshRed()
    {
        m_goFightRed.SetActive(MysticalGrottoDataMgr.IsActivityOpen && !Grotto.IsRunning);
        m_goGiftRed.SetActive(Grotto.IsGiftRed);
        m_goResetRed.SetActive(Grotto.IsResetRed);
    }

    private void RefreshGridItems()
    {
        var places = Cfg.GetGrottoGridContentCfgByID(Grotto.Data.GridID);
        // Both flags must be taken before the number is stored and the cells are adjusted. A first
        // drawing has the same number but 0 cells, so isDugFurther is false. A later refresh of
        // that board makes it true, and a changed number makes it false again.
        var isNewBoard = m_boardNumber != Grotto.BoardNumber;
        var isDugFurther = !isNewBoard && m_grottoGridItems.Count > 0;
        m_boardNumber = Grotto.BoardNumber;
        // Without a layout the grid keeps its previous number of columns.
        if (Cfg.GetGrottoGridWeightcfgByID(Grotto.Data.GridID) is { } layout)
            m_tfGridNode.SceneObject.Get<GridLayout>()!.Columns = (int)layout.GridNumX;

        // The count has to match before the pairing below, because Zip stops at the shorter of the
        // two lists.
        AdjustIconNum(m_grottoGridItems, places.Count, m_tfGridNode);
        foreach (var (cell, place) in m_grottoGridItems.Zip(places))
            cell.RefreshData(this, place, isDugFurther);

        // Needs both a board that changed while this window was open and a tier whose config has
        // the reset flag.
        if (isNewBoard && Cfg.GetGrottoBaseCfgByID(Grotto.Data.Tier) is { IsReset: not 0 })
            UISys.Mgr.ShowWindowAsync<MysticalGrottoGetSkillUI>();
    }

    /// <summary>Waits for the animations of all cells, then opens the windows with what was found.</summary>
    private IEnumerator CheckGridEffState()
    {
        // The fixed wait comes first, so nothing opens earlier than 0.6 seconds after a refresh,
        // even if no cell shows an effect.
        yield return Wait.Seconds(c_crumbleTime);
        while (m_grottoGridItems.Exists(static cell => cell.IsShowingEff))
            yield return Wait.Seconds(c_checkInterval);

        ShowGet();
    }

    /// <summary>Opens the windows with what was found, one after the other: buffs, then skills, then items.</summary>
    private static void ShowGet()
    {
        if (Grotto.TempShowBuff.Count > 0)
        {
            // The window's callback gets a copy, because the shared list is emptied before the
            // window is requested. Emptying it is also what lets the next call of ShowGet move on
            // to the skills.
            MysticalGrottoCostConfig[] buffs = [.. Grotto.TempShowBuff];
            Grotto.TempShowBuff.Clear();
            UISys.Mgr.ShowWindowAsync<MysticalGrottoBuffTip>(window =>
            {
                window.Init(buffs);
                // With buffs, skills and items all waiting, closing this window calls ShowGet
                // again, which now finds no buffs and shows the skills, and after those the items.
                window.SetCloseActionCall(ShowNext);
            });
        }
        else if (Grotto.TempShowSkill.Count > 0)
        {
            RandomSkillLibraryConfig[] skills = [.. Grotto.TempShowSkill];
            Grotto.TempShowSkill.Clear();
            UISys.Mgr.ShowWindowAsync<MysticalGrottoSkillUITip>(window => window.Init(skills, ShowNext));
        }
        else if (Grotto.Finds.Count > 0)
        {
            // Items end the chain: closing their window only raises the tween event.
            ShowFinds();
        }
        else
        {
            // The cells are told to tween even if nothing was found.
            GameEvent.Get<IMysticalGrottoUI>().OnTweenMysticalGrottoGrid();
        }
    }

    private static void ShowNext()
    {
        GameEvent.Get<IMysticalGrottoUI>().OnTweenMysticalGrottoGrid();
        UISys.Mgr.ShowNext(ShowGet);
    }

    /// <summary>
    /// Checks for an empty list itself, as it is also handed to HoldRewards, where the count check
    /// in ShowGet doesn't apply.
    /// </summary>
    private static void ShowFinds()
    {
        if (Grotto.Finds.Count == 0)
            return;

        CSBootyAwardItem[] finds = [.. Grotto.Finds];
        Grotto.Finds.Clear();
        UISys.Mgr.ShowWindowAsync<GetRewardUI>(window =>
        {
            window.Init(finds);
            window.SetCloseActionCall(GameEvent.Get<IMysticalGrottoUI>().OnTweenMysticalGrottoGrid);
        });
    }

    /// <summary>
    /// Does nothing while the activity is closed. RefreshData has put a text saying so on the
    /// button by then.
    /// </summary>
    private static void OnClickFight()
    {
        if (MysticalGrottoDataMgr.IsActivityOpen)
            MysticalGrottoNetMgr.Instance.MysticalGrottoStartReq();
    }

    private static void AskToReset()
    {
        // Saved on the tap itself, whether or not the player goes on to confirm.
        if (Grotto.IsResetRed)
            MysticalGrottoDataMgr.SaveLastMysticalGrottoReSet();

        var question = G.R(TextDefine.ID_LABEL_GROTTO_RESTART, Grotto.Data.ResetCnt);
        // Without resets left the player gets only a tip, and no request is sent.
        if (Grotto.Data.ResetCnt == 0)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_GROTTO_NO_RESTART_TODAY);
        else
            Question.Ask(TextDefine.ID_LABEL_COMM_TIP, question, MysticalGrottoNetMgr.Instance.MysticalGrottoResetReq);
    }

    private static void OfferStamina()
    {
        // With a daily limit of 3 and 3 purchases made, this is 0, so the tip appears in place of
        // the offer.
        var left = Cfg.GetParam(MysticalGrottoParam.MYSTICAL_GROTTO_PARAM_DAY_BUY_STMA_NUM) - Grotto.Data.BuyStmaCnt;
        // Looked up by the number of purchases made today, so each purchase can have its own
        // price.
        var price = Cfg.GetPrice(MysticalGrottoParam.MYSTICAL_GROTTO_PARAM_BUY_STMA_PRICEID, Grotto.Data.BuyStmaCnt);
        var offer = G.R(
            TextDefine.ID_LABEL_GROTTO_BUY_STAMINA,
            price.Need,
            UICommonCfg.GetCurrencyIconName(price.Currency, isRichText: true),
            Cfg.GetParam(MysticalGrottoParam.MYSTICAL_GROTTO_PARAM_BUY_STMA),
            left);
        if (left < 1)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_GROTTO_NO_STAMINA_TODAY);
        else
            Question.Ask(TextDefine.ID_LABEL_COMM_TIP, offer, MysticalGrottoNetMgr.Instance.MysticalGrottoBuyStmaReq);
    }
}
