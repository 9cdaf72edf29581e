/*
 * Refresh draws the screen from the data in BattleSys and WorldBossDataMgr, then requests the
 * player's skills and rank, whose answers come back as events to UpdateSkillShow and
 * UpdatePlayerSelfTopRank. A push of boss data repeats the whole Refresh, while changes of the
 * activity, tries or videos redraw only SetActivityData, and news only the text.
 * WorldBossDataMgr.HasBoss decides between the open and the closed look. The fight and buy buttons
 * hand over to WorldBossTries.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Main screen of the world boss: the current boss, the messages about it, and the player's rank and tries.</summary>
public sealed class WorldBossMainUI : FullScreenUI
{
    /// <summary>Units of the canvas for a unit of the boss's model.</summary>
    private const float c_modelScale = 270;
    private const CSRankIDCommonList c_board = CSRankIDCommonList.RANKID_WORLD_BOSS;

    private readonly List<SkillTile> m_skillItems = [];
    [Child("m_goModel")] private UIActorWidget m_topPlayerModel; // the boss
    [Child("head/m_textTime")] private TimeLeftLabel m_textTime;
    [Child("land")] private Image m_imgBg;
    private Image m_imgCurHP, m_imgNextHP;
    private ZorText m_textTitle, m_textHpCount, m_textFight, m_textLeftCnt, m_textNews, m_textNowRank, m_textRankDamage;
    private SceneObject m_goBossHp, m_goNoModel, m_goTries, m_goVideoDot, m_goSkillNode;
    private RectTransform m_tfSkillConet, m_tfSkillBtnIcon;
    private Button m_btnFight, m_btnBuyChallengeCnt, m_btnRank, m_btnAward, m_btnChange, m_btnRule, m_btnSkill;

    private static BattleSys Battle => BattleSys.Instance;

    protected override void BindMemberProperty()
    {
        m_btnRule.Clicked.Add(static () => GameEvent.Get<IBattleUI>().ShowWorldBossRuleUI());
        m_btnRank.Clicked.Add(static () => GameEvent.Get<IPlayerRankUI>().ShowPlayerRankUI((int)c_board, canChangeType: true));
        m_btnAward.Clicked.Add(static () => GameEvent.Get<IBattleUI>().ShowWorldBossAwardUI());
        m_btnChange.Clicked.Add(static () => GameEvent.Get<IMenPaiUI>().ShowMenPaiExchangeUI(ExchangeShopType.EXCHANGE_SHOP_WORLDBOSS));
        m_btnSkill.Clicked.Add(OnClickSkillBtn);
        m_btnFight.Clicked.Add(WorldBossTries.StartBattle);
        m_btnBuyChallengeCnt.Clicked.Add(WorldBossTries.OfferTries);
    }

    protected override void RegisterEvent()
    {
        // These events change only the title, tries, health and time, so they don't send the
        // requests for skills and rank again.
        WatchUIEvents(SetActivityData, ICommUI_Event.OnActivityOpenChg, IBattleUI_Event.RefreshBuyBossFightCnt, IADLogic_Event.OnADDataChange);
        AddUIEvent(IBattleUI_Event.UpdataWorldBossInfo, SetBattleInfo);
        AddUIEvent(IBattleUI_Event.RefreshWorldBossData, Refresh);

        // A player's details show his model, too, and the boss would be seen behind it.
        AddUIEvent(IChatUI_Event.OnShowPlayerDetail, () => m_topPlayerModel.Show(false));
        // Shows the model by the same rule as SetActivityData; a plain true would bring it up
        // while no boss is there.
        AddUIEvent(IChatUI_Event.OnClosePlayerDetail, () => m_topPlayerModel.Show(WorldBossDataMgr.HasBoss));
        AddUIEvent<CSWorldBossRandSkillData>(IBattleUI_Event.ShowWorldBossRoleSkill, UpdateSkillShow);
        AddUIEvent<CSGetPlayerSelfTopRankRes>(IPlayerRankUI_Event.UpdatePlayerSelfTopRank, UpdatePlayerSelfTopRank);
    }

    protected override void OnCreate() => Refresh();

    /// <summary>
    /// The remainder drops the date and keeps the time of day: 129600 local seconds are a day and a
    /// half, which leaves 43200, or noon.
    /// </summary>
    private static string FormatClock(int time) =>
        TimeUtil.GetFormatTime(TimeUtil.UTCToClientLocalSec((uint)time) % TimeUtil.DaySeconds, FormatTimeType.HourMinType, " : ");

    /// <summary>Shows the current boss, and requests the player's skills and rank.</summary>
    private void Refresh()
    {
        SetActivityData();
        SetBattleInfo();
        SetBoss();
        // The local parts above are drawn without player data; only the two requests depend on it.
        if (DataCenterSys.Instance.m_curPlayerData is null)
            return;

        LevelNetMsgMgr.Instance.ReqQueryWorldBossRankSkill();
        PlayerRankNetMgr.Instance.ReqGetPlayerRankSelfTopRank(c_board, num: 1);
    }

    private void SetActivityData()
    {
        var isOpen = WorldBossDataMgr.HasBoss;
        var own = Battle.PlayerWorldBossData;
        var boss = WorldBossCfgMgr.Instance.GetBossCfg(Battle.CurWorldBossID);
        // While closed the title is the unlock text. While open it is the boss's name with its
        // stage as the level, or empty if the boss has no row in the table.
        m_textTitle.Text = !isOpen ? G.R(TextDefine.ID_LABEL_WORLD_BOSS_UNLOCK) : boss is null ? "" : $"{boss.BossName} LV{Battle.CurWorldBossStage}";
        m_textFight.Text = G.R(isOpen ? TextDefine.ID_LABEL_WORLD_BOSS_FIGHT : TextDefine.ID_LABEL_WORLD_BOSS_UNLOCK);
        // The total is fought plus left, so it grows with added tries: 3 fought and 2 left show as
        // 2/5.
        var tries = $"<color=#258952>{own.LeftBattleCnt}/{own.BattleCount + own.LeftBattleCnt}</color>";
        m_textLeftCnt.Text = $"<color=#644e3b>{G.R(TextDefine.ID_LABEL_XY_LEFT_FIGHT_COUNT)}</color> {tries}";
        m_topPlayerModel.Show(isOpen);
        m_goNoModel.SetActive(!isOpen);
        m_goTries.SetActive(isOpen);
        m_goVideoDot.SetActive(AdDataMgr.Instance.CheckRedPoint(AdType.AD_TYPE_BOSS));
        m_goBossHp.SetActive(isOpen && Battle.CurWorldBossData is not null);
        if (Battle.CurWorldBossData is { } health)
            UpdateHpShow(health);

        // The countdown needs both an open event and its activity entry for the end time. Without
        // either, the opening hours are shown.
        if (!isOpen || ActivityDataMgr.Instance.GetActivityEntry(ActivityType.ACTIVITY_TYPE_WORLD_BOSS) is not { } entry)
        {
            SetTimeText();
        }
        else
        {
            m_textTime.CountTo(entry.EndTime, static left =>
                G.R(TextDefine.ID_LABEL_COMM_ACT_LEFT_TIME, TimeUtil.GetFormatTime(left, FormatTimeType.ChineseDayHourMinSecType, " : ")), SetTimeText);
        }
    }

    /// <summary>
    /// Serves as the closed state and is also handed to CountTo. It goes through Stop, so that a
    /// running countdown doesn't write over the hours.
    /// </summary>
    private void SetTimeText()
    {
        var time = WorldBossDataMgr.Instance.WorldBossActTime;
        m_textTime.Stop($"{G.R(TextDefine.ID_LABEL_WORLD_BOSS_TIME_TIP)}{FormatClock(time.OpenTime)} - {FormatClock(time.EndTime)}");
    }

    private void UpdateHpShow(CSWorldBossDataEntry boss)
    {
        // Health is drawn as stacked bars. With 5 bars at full health and 3 left, 2 are lost: the
        // front bar takes colour 2, the one behind it colour 3, and the text reads X3.
        var lostBars = boss.BossMaxHpMaxRecordCnt - boss.BossHpMaxRecordCnt;
        // The check avoids a division by zero, and the cast keeps the fraction, which an integer
        // division would cut to 0 below full health.
        m_imgCurHP.FillAmount = boss.BossMaxHp < 1 ? 0 : (float)boss.BossHp / boss.BossMaxHp;
        m_imgCurHP.Color = UICommonCfg.GetBosssHpImgSpriteColor(lostBars);
        m_imgNextHP.Color = UICommonCfg.GetBosssHpImgSpriteColor(lostBars + 1);
        // On the last bar nothing lies behind, so the second image is hidden.
        m_imgNextHP.SceneObject.SetActive(boss.BossHpMaxRecordCnt > 1);
        m_textHpCount.Text = $"X{boss.BossHpMaxRecordCnt}";
    }

    private void OnClickSkillBtn()
    {
        m_goSkillNode.SetActive(!m_goSkillNode.ActiveSelf);
        // Read after the toggle above, so the icon is upside down exactly while the skills are
        // shown.
        m_tfSkillBtnIcon.LocalScale = new(1, m_goSkillNode.ActiveSelf ? -1 : 1, 1);
    }

    /// <summary>Shows the news about the boss.</summary>
    private void SetBattleInfo() => m_textNews.Text = !WorldBossDataMgr.HasBoss
        ? G.R(TextDefine.ID_LABEL_WORLD_BOSS_WAIT)
        : string.Join('\n', WorldBossDataMgr.Instance.BossEventDatas.Select(GameWorldTip.GetText));

    private void SetBoss()
    {
        // Without a row for the current boss, the previous model and background stay as they are;
        // SetActivityData decides whether the model is visible.
        if (WorldBossCfgMgr.Instance.GetBossCfg(Battle.CurWorldBossID) is not { } boss)
            return;

        m_topPlayerModel.UpdateMonsterModel((uint)boss.ModelID, showIdle1: false);
        // The model's own scale multiplies the base: 1.2 gives 324, and a model without a config
        // counts as 1.
        m_topPlayerModel.ChangeScale(c_modelScale * (ModelConfigMgr.Instance.GetModelConfig((uint)boss.ModelID)?.UIScale ?? 1));
        UICommonCfg.SetSprite(m_imgBg, boss.BgName);
    }

    /// <summary>Shows the player's skills: attacks, then the weapon's skill, then the others.</summary>
    private void UpdateSkillShow(CSWorldBossRandSkillData data)
    {
        // An answer without skills leaves the tiles as they were.
        if (data.SkillCount <= 0)
            return;

        var library = SkillConfigMgr.Instance;
        var weaponSkillId = DataCenterSys.Instance.m_curPlayerData?.GetWeaponSkillID() ?? 0;
        // The weapon's skill is the fixed point around which the others are placed. Its row may be
        // null, for instance if the id isn't in the library, and still takes a tile.
        List<RandomSkillLibraryConfig?> rows = [library.GetRandomSkillLibraryConfigById(weaponSkillId, level: 1)];
        foreach (var skill in data.SkillList)
        {
            if (library.GetRandomSkillLibraryConfigById((uint)skill.SkillID, skill.Level) is not { } row)
                continue;

            // Attacks go to the front and others to the end. With weapon W, the skills A1, B, A2,
            // where A is an attack, give A1 W, then A1 W B, then A2 A1 W B; attacks thus end up in
            // reverse order of the list.
            rows.Insert(SkillTile.IsAttack(row) ? 0 : rows.Count, row);
        }

        // Brings the number of tiles in line with the rows before the loop indexes them.
        AdjustIconNum(m_skillItems, rows.Count, m_tfSkillConet);
        for (var i = 0; i < rows.Count; i++)
            m_skillItems[i].ShowSkill(rows[i], marksMastered: true);
    }

    private void UpdatePlayerSelfTopRank(CSGetPlayerSelfTopRankRes res)
    {
        // The event carries the rank type, and answers for other boards must not overwrite this
        // one.
        if (res.RankTypeID != (int)c_board)
            return;

        var own = res.SelfData;
        m_textNowRank.Text = own.Ranking > 0 ? G.R(TextDefine.ID_LABEL_WORLD_BOSS_OWN_RANK, own.Ranking) : G.R(TextDefine.ID_LABEL_WORLD_BOSS_NO_RANK);
        // The general text is set first and stays unless a gap to the leader can be worked out
        // below.
        m_textRankDamage.Text = G.R(TextDefine.ID_LABEL_WORLD_BOSS_DAMAGE_DECIDES);
        // A damage value is made of two parameters, so both the leader's entry and the player's
        // own need at least two before they are read.
        if (own.Ranking == 0 || res.RankCnt == 0 || res.RankList[0].SpecParamCnt < 2 || own.SpecParamCnt < 2)
            return;

        var bestDamage = BattleUIHelper.GetDamage(res.RankList[0].SpecParam[0], res.RankList[0].SpecParam[1]);
        var ownDamage = BattleUIHelper.GetDamage(own.SpecParam[0], own.SpecParam[1]);
        // The smaller value is subtracted so that the gap can't fall below 0: best 500 and own 200
        // leave 300, while best 500 and own 700 leave 0.
        var difference = bestDamage - Math.Min(bestDamage, ownDamage);
        m_textRankDamage.Text = G.R(TextDefine.ID_LABEL_WORLD_BOSS_TO_CATCH_UP, TextConfigMgr.Instance.GetMillionFormatStr(difference));
    }
}
