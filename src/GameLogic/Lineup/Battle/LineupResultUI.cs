/*
 * Shows the outcome that InitUI reads from the server's answer, while OnCreate holds the pause and
 * silences the music. InitUI takes one of two paths: a royal battle that goes on to the lord hides
 * the layout and soon starts that level, and otherwise ranks, kills and time are filled in at
 * once, with rewards and music following on timers. The timers run on unscaled time and are
 * collected in m_timers, so that OnDestroy can end them, stop the sound, restore the music and
 * leave the battle.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Result of a challenge: rank, kills and rewards. Closing it in any way leaves the battle.</summary>
public abstract class LineupResultUI(LineupMode mode) : UIWindow
{
    /// <summary>Seconds of real time until the rewards appear.</summary>
    private const float c_rewardDelay = 0.8f;

    /// <summary>Seconds of real time until the music continues.</summary>
    private const float c_musicDelay = 3;

    /// <summary>Seconds of real time until the royal battle's second level starts, against the opponent himself.</summary>
    private const float c_lordDelay = 0.5f;

    private readonly List<GameTimer> m_timers = [];
    [Child] private RewardRow m_rewards;
    [Child] private BattleVideoShare m_share;
    private SceneObject m_goLayout, m_goWon, m_goLost;
    private ZorText m_textTime, m_textKillNum, m_textRanks, m_textRankTips;
    private Button m_btnInjuryStatistics, m_btnClose;
    private uint m_soundId;

    public override ModalType GetModalType() => mode.IsRoyal ? ModalType.NormalType : ModalType.NormalHaveClose;

    public override bool IsSpecialAlphaUI() => true;

    public override bool IsFixedUI() => true;

    /// <summary>The martial hall's result has no close button: a touch beside the window closes it.</summary>
    public override void Dismiss()
    {
        if (mode.IsRoyal)
            base.Dismiss();
        else
            Close();
    }

    public void InitUI(CSFinLevelRes res)
    {
        var isWin = res.IsWin == 1;
        var royal = res.RoyalBattleResultData;
        // The ID is kept because OnDestroy stops this sound if the window closes early.
        m_soundId = AudioSys.GameMgr.PlayUISoundEffect(isWin ? SysEffectSoundID.SysSoundBattleResultWin : SysEffectSoundID.SysSoundBattleResultFail);
        // Returns before ranks and rewards are filled in, as the battle isn't decided yet. No
        // music timer is set on this path, so the music returns only in OnDestroy.
        if (mode.IsRoyal && royal.IsContinueChatelainLevel == 1)
        {
            m_goLayout.SetActive(false);
            RunAfter(c_lordDelay, ContinueChatelainLevel);
            return;
        }

        m_goWon.SetActive(isWin);
        m_goLost.SetActive(!isWin);
        // Null if the list has no entry for the player; the kill count is then left blank.
        var own = res.PlayerStatDataList.FirstOrDefault(static data => ActorHelper.IsSelfRoleId(data.RoleID));
        m_textKillNum.Text = $"{own?.KillMonsterNum}";
        m_textTime.Text = TimeUtil.GetFormatTimeAuto(BattleCoreSys.Instance.GetBattleTime(), " : ");
        if (mode.IsRoyal)
            ShowRanks(isWin, royal.Rank, royal.RivalRank, royal.IsTimeout == 1);
        else
            ShowRanks(isWin, res.WuGuanResult.Rank, res.WuGuanResult.RivalRank, res.WuGuanResult.IsTimeout == 1);

        var rewards = ProtoUtil.Copy(res.BootyList).AwardsOfBattle();
        RunAfter(c_rewardDelay, () => m_rewards.ShowRewards(rewards));
        RunAfter(c_musicDelay, static () => AudioSys.GameMgr.SetBgmPlay(AudioBgType.AudioBgUI, play: true));
    }

    protected override void BindMemberProperty()
    {
        m_share.OfferVideo();
        m_btnClose.SceneObject.SetActive(mode.IsRoyal);
        m_btnInjuryStatistics.Clicked.Add(static () => GameEvent.Get<IBattleUI>().ShowInjuryStatisticsUI());
    }

    protected override void RegisterEvent() => AddUIEvent(IBattleUI_Event.CloseBattleResultUI, Close);

    protected override void OnCreate()
    {
        HoldPause();
        AudioSys.GameMgr.SetBgmPlay(AudioBgType.AudioBgUI, play: false);
    }

    /// <summary>
    /// Passes on unscaled time, in keeping with the timers, so that the window doesn't depend on
    /// the game's time scale.
    /// </summary>
    protected override void OnUpdate() => DEngineUtil.UnscaleUpdate(gameObject, Clock.UnscaledDeltaTime);

    protected override void OnDestroy()
    {
        // A timer left running could call back into the closed window, or start the lord's level
        // after the player has left.
        m_timers.ForEach(static timer => GameTimerMgr.Instance.DoDestroy(timer));
        AudioSys.GameMgr.StopAudioClip(m_soundId);
        AudioSys.GameMgr.SetBgmPlay(AudioBgType.AudioBgUI, play: true);
        if (BattleSys.Instance.IsInBattle())
            BattleSys.Instance.LeaveBattle(jumpMain: true);
    }

    private void RunAfter(float seconds, Action action) => m_timers.Add(GameTimerMgr.Instance.CreateUnscaleOnceTimer(name, seconds, action));

    private void ShowRanks(bool isWin, int rank, int rivalRank, bool isTimeout)
    {
        // A smaller number is a better rank, and below 1 means unranked. Rank 8 beating rank 5
        // shows 8 → 5; rank 5 beating rank 8 changes nothing, while an unranked winner takes any
        // rival's rank. A timeout rules out a climb even if the result says won.
        var hasClimbed = isWin && !isTimeout && (rank < 1 || rivalRank < rank);
        var before = G.R(TextDefine.ID_LABEL_LINEUP_RANK, mode.GetRankStr(rank));
        m_textRanks.Text = hasClimbed ? $"{before}  →  <color=#3d6b4b>{rivalRank}</color>" : before;
        // A timeout is named first; a defeat and a win over a lower-placed rival share the other
        // text.
        m_textRankTips.Text = hasClimbed ? "" : G.R(isTimeout ? TextDefine.ID_LINEUP_TIMEOUT : TextDefine.ID_LINEUP_UNCHANGED);
    }

    private void ContinueChatelainLevel()
    {
        Close();
        LevelNetMsgMgr.Instance.StartLevelReq(mode.Tables[RoyalBattleFuncID.ChatelainLevelID], levelDiffclut: 1);
    }
}
