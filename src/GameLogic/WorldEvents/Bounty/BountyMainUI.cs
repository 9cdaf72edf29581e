/*
 * Draws whatever BountyDataMgr.OpenBounty returns, or an empty board if that is null. OnCreate,
 * the watched UI events and the check in OnUpdate all lead to Refresh, which redraws everything
 * and remembers the bounty in m_shown. The buttons don't change the state of the search
 * themselves: they send requests through BountyNetMgr, whose replies update BountyDataMgr and
 * raise the StartMatch and CancelMatch events that bring the window back to Refresh.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Shows the current bounty: its rewards, the skills that the player gets for the battle, and his best times.</summary>
public sealed class BountyMainUI : UIWindow
{
    private const int c_emptySkills = 6, c_highestDigit = 9;

    /// <summary>Widths of a skill's tile. An empty one has no name below it, and is narrower so that all fit side by side.</summary>
    private const float c_emptyWidth = 96, c_skillWidth = 122;

    [Child] private ActivityBanner m_banner;
    [Child] private RewardRow m_rewards;
    [Child] private RowList<SkillTile> m_skills;
    [Child] private TimeLeftLabel m_textCountDown;
    private ZorText m_textReward, m_textLeftRewardCnt, m_textHistoryRank, m_textTodayRank, m_textFight;
    private SceneObject m_goCountDown, m_goNoReward;
    private Button m_btnClose, m_btnFight, m_btnRank, m_btnAward, m_btnChange;
    /// <summary>
    /// The bounty as of the last Refresh; null if none was open then.
    /// </summary>
    private Bounty? m_shown;

    private static BountyDataMgr Data => BountyDataMgr.Instance;

    private static BountyConfigMgr Config => BountyConfigMgr.Instance;

    protected override void BindMemberProperty()
    {
        m_banner.Init(null, TextDefine.ID_LABEL_JIANGHU_BOUNTY_RULE);
        m_btnRank.Clicked.Add(static () =>
            GameEvent.Get<ICrossServerAllRankUI>().ShowPlayerRankUI((int)CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_JIANGHU_BIAO, canChangeType: true));
        m_btnAward.Clicked.Add(static () => GameEvent.Get<IBountyUI>().ShowBountyAwardUI());
        m_btnChange.Clicked.Add(static () => GameEvent.Get<IActivityExchangeUI>().ShowActivityExchangeUI(ExchangeShopType.EXCHANGE_SHOP_JIANGHU_REWARD));
        m_btnFight.Clicked.Add(static () =>
        {
            // A running search gives just a tip, so a second tap sends no second request. PvpSys
            // is asked last, and so only when there is a bounty to start.
            if (Data.IsMatching())
                ShowMatchingTip();
            else if (Data.OpenBounty is { } bounty && !PvpSys.Instance.RefuseWhileMatching())
                BountyNetMgr.Instance.StartMatchReq(bounty.LevelID);
        });
        m_btnClose.Clicked.Add(() =>
        {
            var question = G.R(TextDefine.ID_LABEL_BOUNTY_STOP_MATCHING);
            // While a search runs, the window closes only if the player agrees to withdraw. If he
            // declines, it stays open and the tip reminds him of the search.
            if (Data.IsMatching())
                Question.Ask(TextDefine.ID_LABEL_BOUNTY_MATCHING, question, Withdraw, onNo: ShowMatchingTip);
            else
                Close();
        });

        void Withdraw()
        {
            // The window closes without waiting for the reply. BountyDataMgr counts the search as
            // running until the reply calls its CancelMatch.
            BountyNetMgr.Instance.CancelMatchReq();
            Close();
        }
    }

    protected override void RegisterEvent() =>
        WatchUIEvents(Refresh, ICommUI_Event.OnActivityOpenChg, IJiangHuUI_Event.OnBountyDataChange, IJiangHuUI_Event.StartMatch, IJiangHuUI_Event.CancelMatch);

    protected override void OnCreate() => Refresh();

    /// <summary>Refreshes when a bounty opens or ends, which the server doesn't announce.</summary>
    protected override void OnUpdate()
    {
        // OpenBounty depends on the clock, so it can change without a push. A bounty with EndTime
        // 200 is still open at second 199; at 200 the property gives the other bounty or null,
        // which differs from m_shown and causes one refresh.
        if (Data.OpenBounty != m_shown)
            Refresh();
    }

    private static void ShowMatchingTip() => UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_BOUNTY_TEAM_BEING_FOUND);

    private static List<RandomSkillLibraryConfig?> GetSkills(Bounty bounty)
    {
        var skills = SkillConfigMgr.Instance;
        var lent = Config.GetStoreSkillConfigList(bounty.SkillStoreID).Select(row => skills.GetRandomSkillLibraryConfigById((uint)row.SkillID, row.SkillLevel));
        var weapon = skills.GetRandomSkillLibraryConfigById(DataCenterSys.Instance.m_curPlayerData?.GetWeaponSkillID() ?? 0, 1);
        // OfType drops the store's rows whose skill has no config. The weapon's skill keeps its
        // place even when it is null, and then shows as an empty tile.
        return JiangHuBossPage.SortSkills(weapon, lent.OfType<RandomSkillLibraryConfig>());
    }

    private void Refresh()
    {
        var bounty = m_shown = Data.OpenBounty;
        // Without a bounty, level 0 is looked up. If the table has no such row, the texts and the
        // picture of the empty board below apply.
        var task = Config.GetJiangHuRewardBaseConfig(bounty?.LevelID ?? 0);
        m_banner.Head = task?.TaskName ?? G.R(TextDefine.ID_LABEL_BOUNTY_NOTHING_POSTED);
        m_banner.Line = task?.TaskDesc ?? "";
        m_banner.Picture = task?.TaskIcon ?? "je_board";
        m_banner.TimeLeft.Show(bounty is not null);
        m_banner.CountTo(bounty?.EndTime ?? 0);
        m_rewards.ShowRewards(bounty?.Rewards.Awards().Take(1) ?? []);
        m_textReward.Text = bounty?.Rewards.Name() ?? "";
        m_goNoReward.SetActive(bounty is null);
        var daily = Config.GetEscortCarFuncParam(JiangHuRewardFuncID.EVERYDAYBOOTYCNT);
        m_textLeftRewardCnt.Text = bounty is null ? "" : G.R(TextDefine.ID_LABEL_BOUNTY_REWARDS_LEFT, bounty.RewardsLeft, daily);
        // Without a bounty, a list of six nulls gives six empty tiles of the narrow width, 6 * 96
        // = 576 together.
        var skills = bounty is null ? [.. new RandomSkillLibraryConfig?[c_emptySkills]] : GetSkills(bounty);
        m_skills.SetItems(skills, static (tile, skill) =>
        {
            tile.ShowSkill(skill, marksMastered: true);
            tile.transform.Width = skill is null ? c_emptyWidth : c_skillWidth;
        });
        ShowRecords(bounty);
        ShowButton(bounty is not null);
    }

    private void ShowRecords(Bounty? bounty)
    {
        // Comparing with the escort's data tells which kind of bounty is shown. The choice has no
        // effect without a bounty, because both lines below then use their texts for no time.
        var (best, today) = bounty == Data.EscortData
            ? (TextDefine.ID_LABEL_BOUNTY_BEST_ESCORT, TextDefine.ID_LABEL_BOUNTY_ESCORT_TODAY)
            : (TextDefine.ID_LABEL_BOUNTY_SEAL_BEST, TextDefine.ID_LABEL_BOUNTY_SEAL_TODAY);
        // A comparison of null with 0 is false, so a missing bounty and a time of 0 both end in
        // the text for no record.
        m_textHistoryRank.Text = bounty?.Best > 0 ? G.R(best, JiangHuAnswerDataMgr.FormatMinSec(bounty.Best)) : G.R(TextDefine.ID_LABEL_BOUNTY_NO_BEST_YET);
        m_textTodayRank.Text = bounty?.BestToday > 0
            ? G.R(today, JiangHuAnswerDataMgr.FormatMinSec(bounty.BestToday))
            : G.R(TextDefine.ID_LABEL_BOUNTY_NONE_TODAY);
    }

    private void ShowButton(bool isOpen)
    {
        m_btnFight.Enable(isOpen);
        var fight = Data.IsMatching() ? TextDefine.ID_BTN_BOUNTY_MATCHING : TextDefine.ID_BTN_BOUNTY_TAKE_ON;
        m_textFight.Text = G.R(isOpen ? fight : TextDefine.ID_TIPS_BOUNTY_NOT_OPEN);
        m_goCountDown.SetActive(isOpen && Data.IsMatching());
        
        // A single digit, which is 0 in the last second.
        m_textCountDown.CountTo(Data.MatchEnd, static left => $"{Math.Clamp(left - 1, 0, c_highestDigit)}");
    }
}
