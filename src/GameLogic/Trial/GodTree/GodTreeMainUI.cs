/*
 * Draws the god tree's main screen from GodTreeDataMgr and the config tables, and turns taps into
 * windows, ticket changes and the start of a battle. The screen's own state is the selected
 * difficulty, the chosen number of tickets and a flag for a ticket just bought; Refresh reads the
 * rest anew and redraws everything. Events that may follow a purchase pass through
 * RefreshBaseData, which either raises the ticket number or only redraws. Each change of that
 * number goes through SetTicketsToUse, which caps it, tells the server and redraws. On creation
 * the difficulties are set up first, because the first redraw already needs them.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Main screen of the god tree: its difficulties, the machines that it lends, the team, and the tickets that multiply the rewards.</summary>
public sealed partial class GodTreeMainUI : FullScreenUI
{
    [Child] private GodTreeDifficulties m_scrollDifficulty;
    [Child] private RowList<GodTreeTile> m_library;
    [Child] private TimeLeftLabel m_textTitleTime;
    private ZorText m_textTitleName, m_textRecommend, m_textFight, m_textTickets, m_textBuyNum, m_textMultipleInfo;
    private Button m_btnRank, m_btnAward, m_btnRule, m_btnAchievement, m_btnChat, m_btnFight, m_btnMoreTickets, m_btnFewerTickets, m_btnGodTreeItem;
    private SceneObject m_goUse, m_goShenJiLibrary, m_goNextShenJiLibrary;
    [Child("m_btnAchievement/m_goRedPoint")] private SceneObject m_goAchieveRed;
    /// <summary>
    /// Null while no difficulty is selected; the title and the advised power then stay blank and
    /// the fight button refuses.
    /// </summary>
    private GodTreeMapBaseConfig? m_selected;

    /// <summary>Number of tickets that the next battle uses.</summary>
    private uint m_nowAwardTicketCnt;

    /// <summary>A ticket was bought, and will be used as soon as it is in the bag.</summary>
    private bool m_needUpdatFromBuySuccess;

    private static GodTreeDataMgr Data => GodTreeDataMgr.Instance;

    private static IGodTreeUI UI => GameEvent.Get<IGodTreeUI>();

    private static ulong OwnFightVal => DataCenterSys.Instance.m_curPlayerData?.FightVal ?? 0;

    protected override void BindMemberProperty()
    {
        m_btnRank.Clicked.Add(static () =>
            GameEvent.Get<IPlayerRankUI>().ShowPlayerRankUI((int)CSRankIDCommonList.RANKID_PLAYER_GODTREE_ACHI_VAL, canChangeType: true));
        m_btnAward.Clicked.Add(static () => UI.ShowGodTreeAwardUI());
        m_btnRule.Clicked.Add(static () => UI.ShowGodTreeRuleUI());
        m_btnAchievement.Clicked.Add(static () => UI.ShowGodTreeAchieveUI());
        m_btnChat.Clicked.Add(static () => ChatUI.Open(new(CS_CHAT_TYPE.CS_CHAT_GLOBAL)));
        m_btnGodTreeItem.Clicked.Add(OfferTicketPurchase);
        m_btnMoreTickets.Clicked.Add(OnClickAddBtn);
        m_btnFewerTickets.Clicked.Add(() =>
        {
            // The count is unsigned, so 0 - 1 would wrap to 4294967295, which SetTicketsToUse
            // would cap to all tickets in the bag instead of none.
            if (m_nowAwardTicketCnt > 0)
                SetTicketsToUse(m_nowAwardTicketCnt - 1);
        });
        m_btnFight.Clicked.Add(OnClickFightBtn);
        CreateWidget<GodTreeMakeTeamUI>("m_itemMakeTeam");
        BindTeam();
    }

    protected override void RegisterEvent()
    {
        // These events lead to RefreshBaseData and not straight to Refresh, so that whichever
        // arrives once the bag has grown can complete a pending purchase.
        WatchUIEvents(RefreshBaseData,
        [
            IGodTreeUI_Event.UpdataGodTreeBaseData, IGodTreeUI_Event.UpdateGodTreeAchieveData, IGodTreeUI_Event.UpdateGodTreeAchieveLevelAward,
            IActorLogicEvent_Event.OnMainPlayerEquipChange, ITeamLogic_Event.OnTeamInfoChange, ICommUI_Event.OnActivityOpenChg,
        ]);
        WatchUIEvents(FollowTeamSelection, ILevelUI_Event.OnSelectGodTreeChapter, ILevelUI_Event.OnSelectChapter);
        AddUIEvent(IGodTreeUI_Event.UpdataGodTreeInfo, InitDifficulty);
        AddUIEvent(IGodTreeUI_Event.OnBuyAwardTicketSuccess, () =>
        {
            // Set before the refresh, which may use it at once. If the bag has not grown yet, the
            // flag stays set for a later event.
            m_needUpdatFromBuySuccess = true;
            RefreshBaseData();
        });
    }

    protected override void OnCreate()
    {
        InitDifficulty();
        SetTicketsToUse(1);
    }

    private static void OfferTicketPurchase() => UI.ShowGodTreeBuyTipUI(GodTreeBuyTipEnum.BuyAwardTicketTip, skillId: 0);

    private void RefreshBaseData()
    {
        // With 2 of 2 tickets chosen, a purchase only redraws until the bag holds 3; then the flag
        // is cleared and 3 are chosen. With 1 of 3 chosen, the number rises to 2 at once.
        if (m_needUpdatFromBuySuccess && m_nowAwardTicketCnt < GodTreeDataMgr.Tickets)
        {
            m_needUpdatFromBuySuccess = false;
            SetTicketsToUse(m_nowAwardTicketCnt + 1);
        }
        else
        {
            Refresh();
        }
    }

    private void Refresh()
    {
        var isOn = Data.GodTreeIsStart();
        // FindIndex gives -1 when the selected difficulty is not in the list. The third argument
        // marks the rows that have at least one power refusal, the same test that stops the fight
        // button.
        m_scrollDifficulty.ShowRows(
            Data.Difficulties, Data.Difficulties.FindIndex(row => row == m_selected), static row => GetPowerRefusals(row).Any(), OnClickDifficulty);
        m_textTitleName.Text = isOn ? m_selected?.LevelName ?? "" : G.R(TextDefine.ID_LABEL_GODTREE_ASLEEP);
        // The pattern fails only when nothing is selected. The comparison is strict, so a power
        // equal to the advised one takes the second text.
        m_textRecommend.Text = m_selected is { FightingNum: var advised }
            ? G.R(OwnFightVal > advised ? TextDefine.ID_LABEL_GODTREE_POWER : TextDefine.ID_LABEL_GODTREE_POWER_TOO_LOW, OwnFightVal, advised)
            : "";
        m_textFight.Text = G.R(isOn ? TextDefine.ID_BTN_MODE_FIGHT : TextDefine.ID_LABEL_MODE_NOT_OPEN);
        UISpriteHelper.Instance.SetGray(m_btnFight.SceneObject, !isOn);
        if (isOn)
        {
            m_textTitleTime.CountToEnd(GodTreeDataMgr.Activity, Refresh);
        }
        else
        {
            m_textTitleTime.CountTo(Data.NextOpenTime, static left =>
                left == 0 ? "" : TimeUtil.GetFormatTime(left, FormatTimeType.ChineseDayHourMinSecType, " : "));
        }

        m_goAchieveRed.SetActive(Data.IsQuickGetAward() || Data.HaveCanGetAchieveLevelAward());
        m_goUse.SetActive(isOn);
        m_goShenJiLibrary.SetActive(isOn);
        m_goNextShenJiLibrary.SetActive(!isOn);
        var loans = GodTreeConfigMgr.Instance.GetShenJiLibraryConfigsByLibraryID(Data.CurActShenJiLibraryId);
        // OfType drops the loans whose machine has no refit config, so they get no tile. An
        // ActiveItemID of 0 means that there is no item to show, and a tap on that tile does
        // nothing.
        m_library.SetItems(loans.Select(static row => ShenJiCfgMgr.Instance.GetRefitCfg(row.ShenJiID)).OfType<ShenJiRefitConfig>(), static (tile, refit) =>
        {
            Action? showItem = refit.ActiveItemID == 0 ? null : () => EquipItem.SimpleClickFunc(refit.ActiveItemID);
            tile.Init(refit.RefitIcon, refit.RefitQuality, showItem);
        });
        m_textTickets.Text = $"{GodTreeDataMgr.Tickets}";
        m_textBuyNum.Text = $"{m_nowAwardTicketCnt}";
        // Zero tickets are a valid choice: the text warns that there is no reward, but the fight
        // button does not check the number.
        m_textMultipleInfo.Text = m_nowAwardTicketCnt == 0
            ? G.R(TextDefine.ID_LABEL_GODTREE_NO_LEAF_NO_REWARD)
            : G.R(TextDefine.ID_LABEL_GODTREE_REWARDS_TIMES, m_nowAwardTicketCnt);
        RefreshTeam();
    }

    /// <summary>
    /// Caps the number at the bag's content, so the 1 asked for on creation becomes 0 when the bag
    /// is empty. The request goes out even if the number stays the same, and the redraw does not
    /// wait for the answer.
    /// </summary>
    private void SetTicketsToUse(uint count)
    {
        m_nowAwardTicketCnt = Math.Min(count, GodTreeDataMgr.Tickets);
        GodTreeNetMgr.Instance.EnterGodTreeLevelInfoReq(m_nowAwardTicketCnt);
        Refresh();
    }

    private void OnClickAddBtn()
    {
        if (m_nowAwardTicketCnt < GodTreeDataMgr.Tickets)
            SetTicketsToUse(m_nowAwardTicketCnt + 1);
        else
            OfferTicketPurchase();
    }

    private void OnClickFightBtn()
    {
        // The checks run from general to specific, and only the first refusal is shown. The row
        // must be known before its power refusals can be looked up, and the matching check comes
        // last because it is a call that may itself refuse.
        if (!Data.GodTreeIsStart() || m_selected is not { } row)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_GODTREE_NOT_OPEN_NOW);
        }
        else if (GetPowerRefusals(row).FirstOrDefault() is { } why)
        {
            UISys.Mgr.ShowTipMsg(why);
        }
        else if (!PvpSys.Instance.RefuseWhileMatching())
        {
            AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundClickBattleStart);
            LevelNetMsgMgr.Instance.StartLevelReq((int)row.LevelID, (int)row.Difficult);
        }
    }
}
