/*
 * Lets the player pick one of two modes, see its rewards and start its level. The choice lives in
 * m_mode while the window is open; clicks and data events lead to Refresh, which redraws
 * everything from m_mode and XDXDDataMgr. Starting a challenge writes the choice back to
 * XDXDDataMgr, and OnCreate reads it from there. Buying tries is handed to the common purchase
 * window, whose order XDXDUIController binds to the server request.
 */
using Engine;
using net;
using ResDef;
using static ResDef.XianDaoLevelType;

namespace Q9Game;

/// <summary>Main screen of the immortal path: its two modes, their rewards, and the tries left.</summary>
public sealed class XDXDMainUI : FullScreenUI
{
    [Child] private ModeItem m_itemEasyMode, m_itemHardMode;
    [Child] private RewardRow m_rewards;
    [Child] private TimeLeftLabel m_textAcitivityTime;
    private ZorText m_textDes, m_textChallenge, m_textChallengeCnt;
    private Button m_btnChallenge, m_btnAddFightCnt, m_btnRule, m_btnRank, m_btnRankReward, m_btnSkillPic;
    private XianDaoLevelType m_mode;

    private static XDXDDataMgr Data => XDXDDataMgr.Instance;

    protected override void BindMemberProperty()
    {
        m_btnRule.Clicked.Add(static () => GameEvent.Get<IXDXDUI>().ShowXDXDRuleUI());
        m_btnSkillPic.Clicked.Add(static () => GameEvent.Get<IXDXDUI>().ShowSkillPicUI());
        m_btnRank.Clicked.Add(static () =>
            GameEvent.Get<IPlayerRankUI>().ShowPlayerRankUI((int)CSRankIDCommonList.RANKID_PLAYER_XDXD_RANK, canChangeType: true));
        m_btnRankReward.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<XDXDAwardUI>());
        m_btnChallenge.Clicked.Add(OnClickChallengeBtn);
        m_btnAddFightCnt.Clicked.Add(OnClickAddFightCntBtn);
        m_itemEasyMode.BindClickEvent(_ => SelectMode(XIANDAO_TYPE_NORMAL));
        m_itemHardMode.BindClickEvent(_ => SelectMode(XIANDAO_TYPE_ADVANCE));
    }

    /// <summary>
    /// Both the activity's own data and its opening or closing change what Refresh shows, so either
    /// event redraws the whole screen.
    /// </summary>
    protected override void RegisterEvent() => WatchUIEvents(Refresh, IXDXDUI_Event.XianDaoDataUpdate, ICommUI_Event.OnActivityOpenChg);

    protected override void OnCreate()
    {
        Data.SaveOnClickBtnTime();
        // The stored mode counts only while the advanced one is open; otherwise the normal mode is
        // chosen, so the screen can't start on a mode that SelectMode would refuse.
        m_mode = Data.IsAdventureOpen ? Data.XianDaoLevelType : XIANDAO_TYPE_NORMAL;
        Refresh();
    }

    private static uint? GetParam(XianDaoFuncID id) => XianDaoConfigMgr.Instance.GetParamConfig(id)?.FuncParam;

    /// <summary>Returns whether the mode is open, and otherwise tells the player.</summary>
    private static bool CheckOpen()
    {
        if (!Data.IsActivityOpen)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_MODE_NOT_OPEN_NOW);

        return Data.IsActivityOpen;
    }

    private static void OnClickAddFightCntBtn()
    {
        // Price, currency and daily limit must all be configured. If one is missing, the click
        // does nothing.
        if (GetParam(XianDaoFuncID.BuyXianDaoCurrencyCnt) is not { } price)
            return;

        if (GetParam(XianDaoFuncID.BuyXianDaoCurrencyType) is not { } currency)
            return;

        if (GetParam(XianDaoFuncID.TodayCanBuyBattleCnt) is not { } most)
            return;

        // The limit is checked before the subtraction because that is unsigned: with a limit of 5
        // and 3 bought, 2 are offered, but 6 bought would wrap to a huge number.
        if (Data.TodayPurchasedCnt >= most)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_WORLD_BOSS_BUY_LIMIT);
        else
            GameEvent.Get<ICommUI>().ShowCommonBuyNumUI(FuncType.FUNC_TYPE_XIANDAO, most - (uint)Data.TodayPurchasedCnt, (int)price, (CurrencyType)currency);
    }

    private void Refresh()
    {
        UISpriteHelper.Instance.SetGray(m_btnChallenge.SceneObject, !Data.IsActivityOpen);
        m_textChallenge.Text = G.R(Data.IsActivityOpen ? TextDefine.ID_BTN_MODE_FIGHT : TextDefine.ID_LABEL_MODE_NOT_OPEN);
        m_textChallengeCnt.Text = G.R(TextDefine.ID_XIANDAO_TRIES, Data.TodayCanChallengeCnt, GetParam(XianDaoFuncID.TodayXianDaoBattleCnt) ?? 0);
        m_itemEasyMode.SetInfo(XIANDAO_TYPE_NORMAL, m_mode);
        m_itemHardMode.SetInfo(XIANDAO_TYPE_ADVANCE, m_mode);
        // While the activity is closed there is no rotation, which empties the description and
        // makes the rewards fall back to the preview from the activity's table.
        var rotation = Data.IsActivityOpen ? Data.Rotation : null;
        var isAdvanced = m_mode == XIANDAO_TYPE_ADVANCE;
        m_textDes.Text = isAdvanced ? rotation?.AdventureDes ?? "" : "";
        var preview = MainActivityConfigMgr.Instance.GetChallengeActivityCfg(FuncType.FUNC_TYPE_XIANDAO)?.PreviewRewardId ?? 0;
        m_rewards.ShowRewards(LevelRewards.OfBooty(rotation is null ? preview : isAdvanced ? rotation.AdventureRewardID : rotation.NormalRewardID));
        var end = ActivityDataMgr.Instance.GetActivityEntry(ActivityType.ACTIVITY_TYPE_XIANDAO)?.EndTime ?? 0;
        // Without an activity entry the end is 0. Refresh is handed over so that the screen can be
        // redrawn as closed when the time is up.
        m_textAcitivityTime.CountToLastSecond(end, FormatTimeLeft, Refresh);
    }

    private static string FormatTimeLeft(int left) => left > 0
        ? G.R(TextDefine.ID_LABEL_XIANDAO_ENDS_IN, TimeUtil.GetFormatTime(left, FormatTimeType.ChineseDayHourMinSecType, " : "))
        : G.R(TextDefine.ID_LABEL_WORLD_BOSS_UNLOCK);

    private void SelectMode(XianDaoLevelType mode)
    {
        if (!CheckOpen())
            return;

        // A refused choice leaves m_mode as it was. Refresh runs in both cases, so the two mode
        // items match m_mode again.
        if (mode == XIANDAO_TYPE_ADVANCE && !Data.IsAdventureOpen)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_XIANDAO_NORMAL_FIRST);
        else
            m_mode = mode;

        Refresh();
    }

    private void OnClickChallengeBtn()
    {
        if (!CheckOpen())
            return;

        // The level ID is taken for m_mode, and the same mode is stored so that the next visit can
        // start with it.
        Data.XianDaoLevelType = m_mode;
        LevelNetMsgMgr.Instance.StartLevelReq(Data.GetLevelId(m_mode), levelDiffclut: 1);
    }
}
