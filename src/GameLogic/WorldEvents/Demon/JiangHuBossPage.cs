/*
 * Shows either the boss or one follower, as chosen by InitBoss or InitMonster, one of which must
 * be called to fill the window; OnCreate only prepares the skills. Both end in Refresh, which
 * first sets what depends on the event being open and then lets ShowBoss or ShowFollower fill in
 * names, tries and figures. Pushes and changes of the event come in through UpdateData. The skills
 * take a path of their own: a request in OnCreate, and an event with the reply.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Shows the boss of the world map or one of his followers, and starts the battle against him.</summary>
public sealed class JiangHuBossPage : UIWindow
{
    private const int c_emptySlots = 6;

    /// <summary>Values of <see cref="JiangHuBossMonsterConfig.MonsterType"/>.</summary>
    private const uint c_common = 1, c_elite = 2;
    private const float c_bossScale = 230, c_groupScale = 200;

    private readonly List<UIActorWidget> m_monsters = [];
    private readonly List<SkillTile> m_skills = [];
    [Child] private TimeLeftLabel m_textInvadeTime, m_textOpenTime;
    [Child] private RewardRow m_drop;
    private ZorText m_textBossName, m_textPinJie, m_textNowDamage, m_textRankStage, m_textBtnChallenge, m_textChallengeNum, m_textDrop;
    private Button m_btnRule, m_btnRank, m_btnAward, m_btnShop, m_btnChallenge;
    private SceneObject m_goRankInfo, m_goOpenStage, m_itemMonster, m_imgBoos;
    private Transform m_tfMonsterModel, m_tfSkills;

    /// <summary>The follower who is shown; null for the boss, and for a follower that the tables don't have.</summary>
    private JiangHuBossMonsterConfig? m_follower;
    /// <summary>
    /// Kept apart from m_follower, so that UpdateData can look the same monster up in another
    /// library even after a lookup that found nothing.
    /// </summary>
    private uint m_monsterId;
    /// <summary>
    /// Needed because m_follower is null both for the boss and for an unknown follower.
    /// </summary>
    private bool m_isBoss;

    private static JiangHuBossDataMgr Data => JiangHuBossDataMgr.Instance;

    public override bool IsSpecialAlphaUI() => true;

    /// <summary>Sorts skills for display: attacks in reverse order, then the weapon's skill, then the others.</summary>
    public static List<RandomSkillLibraryConfig?> SortSkills(RandomSkillLibraryConfig? weapon, IEnumerable<RandomSkillLibraryConfig> others)
    {
        var isAttack = others.ToLookup(SkillTile.IsAttack);
        // With attacks A and B and another skill C, given in the order A, C, B, the result is B,
        // A, weapon, C. A null weapon stays in the list as an empty place. BountyMainUI sorts its
        // skills here too.
        return [.. isAttack[true].Reverse(), weapon, .. isAttack[false]];
    }

    public void InitBoss()
    {
        m_isBoss = true;
        m_follower = null;
        Refresh();
    }

    public void InitMonster(uint monsterLibID, uint monsterID)
    {
        m_isBoss = false;
        m_monsterId = monsterID;
        m_follower = JiangHuBossConfigMgr.Instance.GetBossMonsterCfgs(monsterLibID, monsterID);
        Refresh();
    }

    protected override void BindMemberProperty()
    {
        // The progress bar sits on m_goOpenStage, so it is visible only while the event is open.
        CreateWidget<JiangHuBossCumuPage>(m_goOpenStage);
        m_btnRule.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_LABEL_DEMON_RULES));
        m_btnRank.Clicked.Add(static () =>
            GameEvent.Get<ICrossServerAllRankUI>().ShowPlayerRankUI((int)CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_JIANGHU_BOSS, canChangeType: true));
        m_btnAward.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<JiangHuBossAwardUI>());
        m_btnShop.Clicked.Add(static () => GameEvent.Get<IActivityExchangeUI>().ShowActivityExchangeUI(ExchangeShopType.EXCHANGE_SHOP_JIANGHU_REWARD));
        m_btnChallenge.Clicked.Add(OnClickChallenge);
    }

    protected override void RegisterEvent()
    {
        WatchUIEvents(UpdateData, IJiangHuUI_Event.UpdateShowMonsterData, ICommUI_Event.OnActivityOpenChg);
        AddUIEvent<CSJiangHuBossRandSkillData>(IJiangHuUI_Event.ShowJiangHuBossRoleSkill, ShowJiangHuBossRoleSkill);
    }

    protected override void OnCreate()
    {
        // A new message has no skills, so this fills the row with empty slots until the reply
        // arrives.
        ShowJiangHuBossRoleSkill(new());
        if (GameClient.Instance.IsEntered)
            JiangHuBossNetMgr.Instance.ReqQueryJiangHuBossRankSkill();
    }

    /// <summary>Refreshes the window. A follower's row is read again, because he may have another level and drop in a new stage.</summary>
    private void UpdateData()
    {
        // The push names the library now in use, and InitMonster reads the row from it and
        // refreshes. Without a push, the row that was found before is kept.
        if (!m_isBoss && Data.GetBossData() is { } boss)
            InitMonster((uint)boss.MonsterLibID, m_monsterId);
        else
            Refresh();
    }

    private void Refresh()
    {
        var isOpen = JiangHuBossDataMgr.IsOpen;
        // Without player data an empty message is used, so the counts read as 0.
        var counts = Data.GetBossPlayerData() ?? new();
        var follower = m_follower;
        // This must run before ShowBoss and ShowFollower: it clears the name while the event is
        // open, and they write it afterwards.
        ShowOpenState(isOpen);
        m_goRankInfo.SetActive(isOpen && m_isBoss);
        m_textDrop.SetActive(isOpen && follower is not null);
        m_drop.ShowRewards(isOpen && follower is not null ? LevelRewards.OfBooty(follower.BootyID) : null);
        m_textPinJie.Text = follower?.MonsterType switch
        {
            c_common => G.R(TextDefine.ID_LABEL_DEMON_NORMAL),
            c_elite => G.R(TextDefine.ID_LABEL_DEMON_ELITE),
            _ => "",
        };
        // A closed event and an unknown follower both end in an empty group, which leaves no
        // figures from an earlier state.
        if (isOpen && m_isBoss)
            ShowBoss(counts);
        else if (isOpen && follower is not null)
            ShowFollower(follower, counts);
        else
            ShowFigures(0, []);
    }

    private void ShowOpenState(bool isOpen)
    {
        m_goOpenStage.SetActive(isOpen);
        m_textChallengeNum.SetActive(isOpen);
        m_textOpenTime.Show(!isOpen);
        m_imgBoos.SetActive(!isOpen);
        // The boss can be challenged whenever the event is open, a follower only if his row was
        // found.
        m_btnChallenge.Enable(isOpen && (m_isBoss || m_follower is not null));
        m_textBtnChallenge.Text = G.R(isOpen ? TextDefine.ID_BTN_DEMON_FIGHT : TextDefine.ID_LABEL_DEMON_NOT_OPEN);
        m_textBossName.Text = isOpen ? "" : m_follower?.MonsterName ?? G.R(TextDefine.ID_LABEL_DEMON_SLEEPS);
        m_textOpenTime.CountTo(Data.NextOpenTime, static left => TimeUtil.GetFormatTime(left, FormatTimeType.ChineseDayHourMinSecType, " : "));
        // Despite its name, LastRefreshTime is used here as the moment to count down to.
        m_textInvadeTime.CountTo(Data.GetBossData()?.LastRefreshTime ?? 0, static left =>
            G.R(TextDefine.ID_LABEL_DEMON_NEXT_IN, TimeUtil.GetFormatTime(left, FormatTimeType.ChineseHourMinSecType, " : ")));
    }

    private void ShowBoss(CSNotifyJiangHuBossPlayerData counts)
    {
        // Tries added by items raise both the total and what is left: with 3 a day, 2 added and 4
        // fought, the text gets 1 and 5.
        var most = JiangHuBossDataMgr.DailyBossBattles + counts.ItemAddBossBattleCnt;
        var best = BattleUIHelper.GetDamage((int)counts.TodayMaxDamageCount, (int)counts.TodayMaxDamage);
        m_textChallengeNum.Text = G.R(TextDefine.ID_LABEL_DEMON_TRIES_LEFT, most - counts.TodayBattleBossCnt, most);
        m_textNowDamage.Text = G.R(TextDefine.ID_LABEL_DEMON_BEST_TODAY, TextConfigMgr.Instance.GetMillionFormatStr(best));
        m_textRankStage.Text = G.R(TextDefine.ID_LABEL_DEMON_PHASE, counts.TodayMaxBossPhase);
        if (Data.Boss is not { } boss)
            return;

        m_textBossName.Text = boss.MonsterName;
        var scale = ModelConfigMgr.Instance.GetModelConfig(boss.ModelID)?.UIScale ?? 1;
        // ShowFigures multiplies by c_groupScale, so it is divided out here. With a UIScale of 1,
        // 230 / 200 = 1.15 goes in, and the figure ends at a scale of 230.
        ShowFigures(boss.ModelID, [new() { ScaleSize = scale * c_bossScale / c_groupScale }]);
    }

    private void ShowFollower(JiangHuBossMonsterConfig follower, CSNotifyJiangHuBossPlayerData counts)
    {
        // The followers' daily limit comes with the player's push, whereas the boss's is read from
        // the parameter table.
        var most = counts.TodayBattleMaxCnt + counts.ItemAddMonsterBattleCnt;
        m_textBossName.Text = follower.MonsterName;
        m_textChallengeNum.Text = G.R(TextDefine.ID_LABEL_DEMON_HUNTS_LEFT, most - counts.TodayBattleCnt, most);
        var modelId = MonsterCfgMgr.Instance.GetMonsterCfg(follower.MonsterID)?.ModelID ?? 0;
        // The group has a row for each figure, so one kind of follower can appear several times,
        // each with its own place and size. An ID without rows shows no figure.
        ShowFigures(modelId, JiangHuBossConfigMgr.Instance.GetListJiangHuBossMonsterUICfg(follower.MonsterUIID));
    }

    private void ShowFigures(uint modelId, List<JiangHuBossMonsterUIConfig> group)
    {
        // The number of figures must be adjusted first: Zip stops at the shorter list, so rows
        // without a figure would be left out.
        AdjustIconNum(m_monsters, group.Count, m_tfMonsterModel, m_itemMonster);
        foreach (var (figure, place) in m_monsters.Zip(group))
        {
            figure.UpdateMonsterModel(modelId, showIdle1: false);
            figure.ChangeScale(place.ScaleSize * c_groupScale);
            figure.ChangeLocalPos(place.PosX, place.PosY, 0);
        }
    }

    private void ShowJiangHuBossRoleSkill(CSJiangHuBossRandSkillData data)
    {
        var configs = SkillConfigMgr.Instance;
        // Skills without a config are dropped here, so fewer tiles than the server's list has can
        // appear.
        var given = data.SkillList
            .Select(skill => configs.GetRandomSkillLibraryConfigById(skill.SkillID, skill.SkillLevel))
            .OfType<RandomSkillLibraryConfig>();
        // No skills or a closed event gives six empty slots. Otherwise the weapon's skill is added
        // at level 1, as it isn't taken from the server's list.
        var shown = data.SkillCount > 0 && JiangHuBossDataMgr.IsOpen
            ? SortSkills(configs.GetRandomSkillLibraryConfigById(DataCenterSys.Instance.m_curPlayerData?.GetWeaponSkillID() ?? 0, 1), given)
            : [.. new RandomSkillLibraryConfig?[c_emptySlots]];
        AdjustIconNum(m_skills, shown.Count, m_tfSkills);
        foreach (var (slot, skill) in m_skills.Zip(shown))
            slot.ShowSkill(skill, marksMastered: true);
    }

    /// <summary>Starts the battle. Only the limits for followers are checked here; the server checks that for the boss.</summary>
    private void OnClickChallenge()
    {
        // Without player data or a level nothing is sent, not even for the boss. The level comes
        // from the boss's row or from the follower's, depending on m_isBoss.
        if (Data.GetBossPlayerData() is not { } counts || (m_isBoss ? Data.Boss?.LevelID : m_follower?.LevelID) is not { } level)
            return;

        var most = counts.TodayBattleMaxCnt + counts.ItemAddMonsterBattleCnt;
        // For the boss m_follower is null, so both limits are skipped. The daily limit goes first
        // and decides the tip if both are used up. Items raise only the daily one: with a
        // ProgressBattleMaxCnt of 5, a sixth hunt is refused however many tries were added.
        if (m_follower is not null && counts.TodayBattleCnt >= most)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_DEMON_HUNTED_ENOUGH);
        else if (m_follower is not null && counts.ProgressBattleCnt >= counts.ProgressBattleMaxCnt)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_DEMON_NO_HUNTS_IN_PHASE);
        else
            LevelNetMsgMgr.Instance.StartLevelReq((int)level, levelDiffclut: 1);
    }
}
