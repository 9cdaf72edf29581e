/*
 * Fills a result window from the server's answer: waves, experience, rewards and kills. OnCreate
 * holds the pause and offers the video, while InitUI needs the answer and fills in the rest. Both
 * buttons run Leave, which closes the window and then leaves the battle.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>Result of the endless mode with the number of waves. The close button and the list of rewards both lead to the home screen.</summary>
public sealed class BattleResultEndlessUI : UIWindow
{
    private ZorText m_textWave, m_textCurLevelCount;
    private SceneObject m_tfNewRecorde;
    private Button m_btnClose;
    [Child("m_scrollItem")] private Button m_btnRewards;
    [Child("ExpNode")] private ResultExpBar m_exp;
    [Child("m_rectItemRoot")] private RewardRow m_rewards;
    [Child("m_rectKillInfo")] private ResultKillList m_kills;
    [Child] private BattleVideoShare m_share;

    public override ModalType GetModalType() => ModalType.NormalType;

    public override bool IsSpecialAlphaUI() => true;

    public override bool IsFixedUI() => true;

    public void InitUI(CSFinLevelRes resData)
    {
        // Only the presence of the player's own entry matters here. Without it nothing is filled
        // in, but the buttons still lead out, as they are bound elsewhere.
        if (!resData.PlayerStatDataList.Any(static data => ActorHelper.IsSelfRoleId(data.RoleID)))
        {
            DLogger.EditorFatal("battle result data null");
            return;
        }

        var waves = resData.WuJingResult;
        var most = LevelCfgMgr.Instance.GetTongRenZhenParam(BattleCore.TongRenZhenParam.TONGREN_PARAM_SINGLE_BATTLE_MAX_WAVE);
        m_textWave.Text = $"{waves.Wave}";
        m_tfNewRecorde.SetActive(waves.IsWaveRecord == 1);
        // The line appears once this battle has reached the limit: with a limit of 50 it is hidden
        // at 49 waves and shown at 50.
        m_textCurLevelCount.SetActive(waves.CurBattleWaveCnt >= most);
        m_textCurLevelCount.Text = G.R(TextDefine.ID_LABEL_ENDLESS_WAVES_FOUGHT, waves.CurBattleWaveCnt, most);
        if (DataCenterSys.Instance.m_curPlayerData is { } player)
            m_exp.ShowGain(player, resData.BootyList);

        // Has to be set before ShowRewards to count for these rewards.
        m_rewards.PopsIn = false;
        // AwardsOfBattle gets a copy, so whatever it does to the list, m_kills still receives
        // resData as it came.
        m_rewards.ShowRewards(ProtoUtil.Copy(resData.BootyList).AwardsOfBattle());
        m_kills.Init(resData);
    }

    protected override void BindMemberProperty()
    {
        m_btnClose.Clicked.Add(Leave);
        m_btnRewards.AddTap(Leave);
    }

    protected override void OnCreate()
    {
        HoldPause();
        m_share.OfferVideo();
    }

    private void Leave()
    {
        Close();
        BattleSys.Instance.LeaveBattle(jumpMain: true);
    }
}
