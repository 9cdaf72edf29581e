/*
 * Stages the end of a battle in real time: the title, its sound and its effects come at once, then
 * timers bring the rewards, the buttons and the music. OnCreate holds the pause, stops the music,
 * hides the buttons and lays out the window for the kind of battle. InitUI then fills it from the
 * server's answer and starts the timers. OnDestroy ends whatever is still running and makes sure
 * that the music is back.
 */
using System.Numerics;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Result of a battle. Closing it leads to the home screen.</summary>
public sealed class BattleResultUI : UIWindow
{
    private const string c_won = "zd_board_jiesuan_tittle_gxtg", c_lost = "zd_board_jiesuan_tittle_tzjs";

    /// <summary>Seconds of real time until the rewards appear.</summary>
    private const float c_rewardDelay = 0.8f;

    /// <summary>Seconds of real time until the buttons appear.</summary>
    private const float c_buttonDelay = 2;

    /// <summary>Seconds of real time until the music continues.</summary>
    private const float c_musicDelay = 3;

    /// <summary>Scale from which the title shrinks, as if stamped onto the paper.</summary>
    private const float c_sealScale = 2;

    /// <summary>Duration of this animation in seconds.</summary>
    private const float c_sealTime = 0.35f;

    /// <summary>Number of rewards in a row.</summary>
    private const int c_rowLength = 5;

    /// <summary>Padding above the rewards if there is only one row.</summary>
    private const int c_singleRowPadding = 60;

    /// <summary>Effects on the title, on the number of kills, and on the title of a defeat.</summary>
    private const uint c_sealEffect = 62, c_killsEffect = 63, c_lostEffect = 64;
    /// <summary>
    /// A victory shows both of these at one node, along with the effects for the title and the
    /// kills. A defeat shows c_lostEffect alone.
    /// </summary>
    private static readonly uint[] s_winEffects = [60, 61];

    /// <summary>Position and size of the rewards in multiplayer, below the list of kills.</summary>
    private static readonly System.Numerics.Vector2 s_lowRewardsPos = new(0, -226), s_lowRewardsSize = new(620, 170);

    private readonly List<RewardItemEquip> m_rewardItemList = [];
    private Image m_imgResult;
    private ZorText m_textResult, m_textStage, m_textTime, m_textKillNum, m_textChallengeWave;
    private SceneObject m_goTextKill, m_itemReward;
    private RectTransform m_rectRewardNode, m_rectItemRoot, m_tfTongGuan1EffectNode, m_tfWenZiEffectNode, m_tfLiShiZuiGaoEffectNode, m_tfJieShuEffectNode;
    private Button m_btnClose, m_btnInjuryStatistics, m_btnXDSkillDetail;
    [Child("ExpNode")] private ResultExpBar m_exp;
    [Child("m_rectKillInfo")] private ResultKillList m_kills;
    [Child("ScrollRect")] private SceneObject m_killScroll;
    [Child] private BattleVideoShare m_share;
    private GameTimer? m_rewardTimer, m_closeTimer, m_bgmTimer;
    /// <summary>
    /// Kept so that OnDestroy can cut off the sound of victory or defeat if the window closes
    /// early.
    /// </summary>
    private uint m_soundId;
    private bool m_bgmFinish; // the music was resumed

    private static BattleSys Battle => BattleSys.Instance;

    /// <summary>Whether it was a boss on the world map. Its result has no close button: a touch beside the window leads back at any time.</summary>
    private static bool IsOnMap => (ChapterType)(Battle.m_curChapterCfg?.ChapterType ?? 0) == ChapterType.CHAPTER_TYPE_JIANGHU_BOSS;

    public override ModalType GetModalType() => IsOnMap ? ModalType.NormalHaveClose : ModalType.NormalType;

    public override bool IsSpecialAlphaUI() => true;

    public override bool IsFixedUI() => true;

    public override void Dismiss()
    {
        // Without a close button, this is the way out on the map, so it has to leave the battle
        // and not just close the window.
        if (IsOnMap)
            Leave();
        else
            base.Dismiss();
    }

    public void InitUI(CSFinLevelRes resData)
    {
        var timers = GameTimerMgr.Instance;
        timers.DestroyTimer(ref m_closeTimer);
        // Started before the checks below, so that the buttons appear even if the player's data or
        // his entry in the result is missing.
        m_closeTimer = timers.CreateUnscaleOnceTimer("BattleResultUICloseBtn", c_buttonDelay, () => ShowButtons(true));
        if (DataCenterSys.Instance.m_curPlayerData is not { } player)
            return;

        // The number of kills comes from this entry. Without it the title, the rewards and the
        // music timer are all skipped.
        if (resData.PlayerStatDataList.FirstOrDefault(static data => ActorHelper.IsSelfRoleId(data.RoleID)) is not { } own)
            return;

        ShowOutcome(resData.IsWin == 1);
        m_textKillNum.Text = $"{own.KillMonsterNum}";
        m_textTime.Text = TimeUtil.GetFormatTimeAuto(BattleCoreSys.Instance.GetBattleTime(), " : ");
        // The stage's text stays untouched if the level or its chapter is unknown.
        if (LevelCfgMgr.Instance.GetLevelCfg(resData.LevelID) is { } level && LevelCfgMgr.Instance.GetChapterCfg(level.ChapterID) is { } chapter)
            m_textStage.Text = GetStage(level, chapter);

        if (Battle.IsXianDaoXunDan())
            ShowStagesPassed(resData);

        m_exp.ShowGain(player, resData.BootyList);
        ShowRewards(resData.BootyList);
        m_kills.Init(resData);
        m_bgmTimer = timers.CreateUnscaleOnceTimer("BgmTimer", c_musicDelay, ResumeMusic);
    }

    protected override void BindMemberProperty()
    {
        m_btnClose.Clicked.Add(Leave);
        m_btnInjuryStatistics.Clicked.Add(static () => GameEvent.Get<IBattleUI>().ShowInjuryStatisticsUI());
        m_btnXDSkillDetail.Clicked.Add(static () => GameEvent.Get<IXDXDUI>().ShowPlayerDetailSkillInfoUI(needCloseBtn: false));
    }

    protected override void OnCreate()
    {
        HoldPause();
        AudioSys.GameMgr.SetBgmPlay(AudioBgType.AudioBgUI, play: false);
        // Hides the buttons until the timer of InitUI shows them. On the map the statistics button
        // is visible from the start.
        ShowButtons(false);
        m_share.OfferVideo();
        // This mode has no number of kills. InitUI shows the stages passed instead, in the text
        // that is hidden below.
        m_goTextKill.SetActive(!Battle.IsXianDaoXunDan());
        m_textKillNum.SetActive(!Battle.IsXianDaoXunDan());
        m_textChallengeWave.SetActive(false);
        m_killScroll.SetActive(Battle.IsMulti());
        // The list of kills is shown only in multiplayer and needs room, so the rewards move down
        // and get a fixed size.
        if (Battle.IsMulti())
        {
            m_rectRewardNode.AnchoredPosition = s_lowRewardsPos;
            m_rectRewardNode.SizeDelta = s_lowRewardsSize;
        }
    }

    protected override void OnUpdate()
    {
        // The window holds the pause itself, so its object is given real time.
        DEngineUtil.UnscaleUpdate(gameObject, Clock.UnscaledDeltaTime);
        // Enter follows the close button: it does nothing before the button appears, nor on the
        // map, where the button stays hidden.
        if (m_btnClose.SceneObject.ActiveSelf && BattleKeys.WasPressed(this, Key.Enter))
            Leave();
    }

    protected override void OnDestroy()
    {
        // The timers' callbacks touch this window's nodes, so none of them may outlive it.
        GameTimerMgr.Instance.DestroyTimer(ref m_rewardTimer);
        GameTimerMgr.Instance.DestroyTimer(ref m_closeTimer);
        GameTimerMgr.Instance.DestroyTimer(ref m_bgmTimer);
        AudioSys.GameMgr.StopAudioClip(m_soundId);
        // Brings the music back if the window closes before the timer fires, or if InitUI returned
        // early and never started that timer.
        ResumeMusic();
    }

    /// <summary>
    /// The arms with a condition have to stand before the plain arm of the same chapter type, which
    /// is their fallback: an empty text if no map is known for CHAPTER_TYPE_GODTREE, and the easy
    /// label for any other level of CHAPTER_TYPE_XIANDAO. Types without an arm get the difficulty,
    /// the chapter's number and the level's place.
    /// </summary>
    private static string GetStage(LevelBaseConfig level, ChapterConfig chapter) => (ChapterType)chapter.ChapterType switch
    {
        ChapterType.CHAPTER_TYPE_TEAM_BOSS or ChapterType.CHAPTER_TYPE_JIANGHU_BOSS => chapter.Name,
        ChapterType.CHAPTER_TYPE_JIANGHU_BIAO or ChapterType.CHAPTER_TYPE_JIANGHU_ZHENYAO => chapter.Name,
        ChapterType.CHAPTER_TYPE_MYSTICAL_GROTTO => G.R(TextDefine.ID_LABEL_BATTLE_RESULT_GROTTO),
        ChapterType.CHAPTER_TYPE_GODTREE when GodTreeDataMgr.Instance.CurEnterMapCfg is { } map =>
            G.R(TextDefine.ID_LABEL_GODTREE_STAGE, map.LevelNameInside, map.Difficult),
        ChapterType.CHAPTER_TYPE_GODTREE => "",
        ChapterType.CHAPTER_TYPE_XIANDAO when level.LevelID == XDXDDataMgr.Instance.GetLevelId(XianDaoLevelType.XIANDAO_TYPE_ADVANCE) =>
            G.R(TextDefine.ID_LABEL_RANK_HARD_AND_LEVEL, chapter.Name),
        ChapterType.CHAPTER_TYPE_XIANDAO => G.R(TextDefine.ID_LABEL_RANK_EASY_AND_LEVEL, chapter.Name),
        _ => G.R(TextDefine.ID_LABEL_BATTLE_STAGE,
            UICommonCfg.GetLevelDifficultName((LevelDifficultType)chapter.Difficult) ?? "", chapter.ChapterNum, level.Sort),
    };

    private void Leave()
    {
        Close();
        Battle.LeaveBattle(jumpMain: true);
    }

    /// <summary>
    /// Called with false on creation and with true by the timer. On the map the close button stays
    /// hidden even then, while the statistics button ignores the value and is always shown.
    /// </summary>
    private void ShowButtons(bool show)
    {
        m_btnClose.SceneObject.SetActive(show && !IsOnMap);
        m_btnInjuryStatistics.SceneObject.SetActive(show || IsOnMap);
        m_btnXDSkillDetail.SceneObject.SetActive(show && Battle.IsXianDaoXunDan());
    }

    private void ShowStagesPassed(CSFinLevelRes resData)
    {
        // The current stage counts only if it was won: StageID 7 gives 7 after a victory and 6
        // after a defeat. StageID 0 would give -1 after a defeat, so the result is held at 0.
        var passed = Math.Max(0, resData.XianDaoResult.StageID - (resData.IsWin == 1 ? 0 : 1));
        m_textChallengeWave.Text = G.R(TextDefine.ID_LABEL_XIANDAO_STAGES_PASSED, passed, LevelCfgMgr.Instance.GetMaxLevelStageByLevelId(resData.LevelID));
        m_textChallengeWave.SetActive(true);
    }

    private void ShowOutcome(bool isWin)
    {
        UICommonCfg.SetSprite(m_imgResult, isWin ? c_won : c_lost);
        m_textResult.Text = G.R(isWin ? TextDefine.ID_TITLE_BATTLE_WON : TextDefine.ID_TITLE_BATTLE_LOST);
        m_soundId = AudioSys.GameMgr.PlayUISoundEffect(isWin ? SysEffectSoundID.SysSoundBattleResultWin : SysEffectSoundID.SysSoundBattleResultFail);
        var seal = m_imgResult.SceneObject.Transform;
        // The tween is told only its target, so the larger scale has to be set first for the title
        // to shrink from 2 to 1.
        seal.LocalScale = new(c_sealScale);
        Tweens.Scale(seal, Vector3.One, c_sealTime).Eased(Ease.OutBack).Unscaled();
        if (!isWin)
        {
            ShowEffect(c_lostEffect, m_tfJieShuEffectNode);
            return;
        }

        foreach (var effect in s_winEffects)
            ShowEffect(effect, m_tfTongGuan1EffectNode);

        ShowEffect(c_sealEffect, m_tfWenZiEffectNode);
        ShowEffect(c_killsEffect, m_tfLiShiZuiGaoEffectNode);
    }

    /// <summary>
    /// The effects of a victory share a node. GetOrAdd gives the second one the sorting layer that
    /// the first has added.
    /// </summary>
    private void ShowEffect(uint effect, RectTransform place) => CreateUIEffect(effect, place, place.SceneObject.GetOrAdd<UIEffectSortingLayer>());

    private void ShowRewards(CSBootyAwardList rewards)
    {
        var shown = BootyHelper.GetBootyBaseShowDataList(rewards, isShowExp: true);
        // Up to five rewards fit in one row, which is moved down by 60. Six rewards need a second
        // row and get no padding, and neither does multiplayer, where the area is lower.
        var top = shown.Count <= c_rowLength && !Battle.IsMulti() ? c_singleRowPadding : 0;
        // Changes the top alone and keeps the padding of the other sides.
        if (m_rectItemRoot.SceneObject.Get<GridLayout>() is { } grid)
            grid.Padding = grid.Padding with { Top = top };

        // Has to come before the loop, which expects an item in the list for each reward.
        AdjustIconNum(m_rewardItemList, shown.Count, m_rectItemRoot, m_itemReward);
        for (var i = 0; i < shown.Count; i++)
        {
            // A variable of its own for each pass, as the callback runs later. If it used i
            // instead, every callback would see the value from after the loop.
            var reward = shown[i];
            m_rewardItemList[i].RefreshData(reward, (uint)reward.Num);
            m_rewardItemList[i].SetCallBack(_ => EquipItem.SimpleClickBootyFunc(reward));
            // A reward with the number 0 keeps its item in the list, but the item is hidden.
            m_rewardItemList[i].Show(reward.Num > 0);
        }

        // The items are complete by now, so the timer only has to switch on their root to make
        // them appear together.
        m_rectItemRoot.SceneObject.SetActive(false);
        m_rewardTimer = GameTimerMgr.Instance.CreateUnscaleOnceTimer(
            "BattleResultTongGuanReward", c_rewardDelay, () => m_rectItemRoot.SceneObject.SetActive(true));
    }

    /// <summary>
    /// Called by the timer and by OnDestroy, whichever comes first. m_bgmFinish turns the second
    /// call into a no-op, so the music isn't started twice.
    /// </summary>
    private void ResumeMusic()
    {
        if (!m_bgmFinish)
            AudioSys.GameMgr.SetBgmPlay(AudioBgType.AudioBgUI, play: true);

        m_bgmFinish = true;
    }
}
