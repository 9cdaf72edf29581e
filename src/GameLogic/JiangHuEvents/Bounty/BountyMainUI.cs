/*
 * Shows the open bounty and starts or gives up the search for a team. OnCreate fills the whole
 * window from BountyDataMgr and runs again whenever the bounty data change or a search starts or
 * ends. The fight button sends the match request, and OnDestroy calls off a search that is still
 * running. Without an open bounty the window shows placeholders and the fight button is disabled.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The bounty that is posted: what it pays, the skills that it lends, and the player's best times.</summary>
public sealed class BountyMainUI : UIWindow
{
    private const int c_emptySkills = 4;

    [Child] private WelfareBanner m_banner;
    [Child] private RewardRow m_rewards;
    [Child] private RowList<SkillTile> m_skills;
    [Child] private TimeLeftLabel m_textFight;
    private ZorText m_textLeftRewardCnt, m_textRecords;
    private Button m_btnClose, m_btnFight, m_btnRank, m_btnAward, m_btnChange;

    private static BountyDataMgr Data => BountyDataMgr.Instance;

    private static BountyConfigMgr Config => BountyConfigMgr.Instance;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void BindMemberProperty()
    {
        m_banner.Init(null, TextDefine.ID_LABEL_JIANGHU_BOUNTY_RULE);
        m_btnRank.Clicked.Add(static () => GameEvent.Get<IPlayerRankUI>().ShowPlayerRankUI((int)CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_JIANGHU_BIAO, false));
        m_btnAward.Clicked.Add(static () => GameEvent.Get<IBountyUI>().ShowBountyAwardUI());
        m_btnChange.Clicked.Add(static () => ExchangeShopUI.Open(ExchangeShopType.EXCHANGE_SHOP_JIANGHU_REWARD));
        m_btnFight.Clicked.Add(static () =>
        {
            // Open is read again at the click, since a bounty can run out while the window still
            // shows it. In that case the click does nothing.
            if (Data.IsMatching()) UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_BOUNTY_MATCHING);
            else if (Data.Open is { } bounty && !PvpSys.Instance.RefuseWhileMatching()) BountyNetMgr.Instance.StartMatchReq(bounty.LevelID);
        });
        m_btnClose.Clicked.Add(() =>
        {
            // Giving up only closes the window; the request that cancels the search is sent by
            // OnDestroy.
            if (Data.IsMatching()) Question.Ask(TextDefine.ID_TITLE_BOUNTY, TextDefine.ID_LABEL_BOUNTY_GIVE_UP, Close);
            else Close();
        });
    }

    /// <summary>
    /// OnCreate doubles as the refresh, so it may only set values. A click handler added there
    /// would pile up with each event.
    /// </summary>
    protected override void RegisterEvent() => WatchUIEvents(OnCreate, IJiangHuUI_Event.OnBountyDataChange, IJiangHuUI_Event.StartMatch, IJiangHuUI_Event.CancelMatch);

    protected override void OnCreate()
    {
        var bounty = Data.Open;
        var task = Config.GetJiangHuRewardBaseConfig(bounty?.LevelID ?? 0);
        (m_banner.Head, m_banner.Line, m_banner.Picture) = (task?.TaskName ?? G.R(TextDefine.ID_LABEL_BOUNTY_NONE), task?.TaskDesc ?? "", task?.TaskIcon ?? "je_escort");
        m_banner.CountTo(bounty?.EndTime ?? 0);
        m_rewards.ShowRewards(bounty?.Rewards);
        m_textLeftRewardCnt.Text = G.R(TextDefine.ID_LABEL_BOUNTY_REWARDS_LEFT, bounty?.RewardsLeft ?? 0, Config.GetEscortCarFuncParam(JiangHuRewardFuncID.EVERYDAYBOOTYCNT));
        m_textRecords.Text = G.R(TextDefine.ID_LABEL_BOUNTY_RECORDS, Time(bounty?.Best), Time(bounty?.BestToday));
        // Without a bounty four empty tiles are shown; otherwise there is a tile for each skill
        // found.
        m_skills.SetItems(bounty is null ? new RandomSkillLibraryConfig?[c_emptySkills] : SkillsOf(bounty), static (tile, skill) => tile.ShowSkill(skill));
        m_btnFight.Interactable = bounty is not null;
        // MatchEnd is set before the StartMatch event is raised, so the refill that follows
        // already sees the search. Otherwise Stop replaces a countdown that may still run from the
        // last one.
        if (Data.IsMatching()) m_textFight.CountTo(Data.MatchEnd, static left => G.R(TextDefine.ID_BTN_BOUNTY_MATCHING, left));
        else m_textFight.Stop(G.R(TextDefine.ID_BTN_BOUNTY_TAKE));
    }

    /// <summary>
    /// Null and 0 both fail the test and give the text for no record, while 95 gives "01:35".
    /// </summary>
    private static string Time(int? seconds) => seconds > 0 ? JiangHuAnswerDataMgr.Clock(seconds.Value) : G.R(TextDefine.ID_LABEL_XY_NO_RANK);

    /// <summary>
    /// The player's weapon skill comes first, at level 1, then the store's rows in their order.
    /// Skills without a config are dropped: a known weapon skill and three rows, one of them
    /// unknown, make three tiles.
    /// </summary>
    private static IEnumerable<RandomSkillLibraryConfig?> SkillsOf(Bounty bounty) => Config.GetStoreSkillConfigList(bounty.SkillStoreID)
        .Select(static row => SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById((uint)row.SkillID, row.SkillLevel))
        .Prepend(SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById(DataCenterSys.Instance.m_curPlayerData?.GetWeaponSkillID() ?? 0, 1)).Where(static skill => skill is not null);

    /// <summary>No search goes on unseen.</summary>
    protected override void OnDestroy()
    {
        // Nothing is sent once a battle runs or the session is gone, even if MatchEnd is still
        // set.
        if (Data.IsMatching() && GameClient.Instance.IsEntered && !BattleSys.Instance.IsInBattle()) BountyNetMgr.Instance.CancelMatchReq();
    }
}
