/*
 * Draws one club task and handles its two buttons. Init stores the task and the access flag, which
 * the click handlers read later, so it has to run before a click. Claiming goes to the server,
 * while the jump button opens the task's page or, without access, starts the permission request.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>A task of the game's club.</summary>
public sealed class GameClubItem : UIWindowWidget
{
    [Child] private RewardRow m_rewards;
    private ZorText m_textName, m_textJump;
    private SceneObject m_goGot;
    private Button m_btnGet, m_btnJump;
    private CSWXGameCircleTaskCfg? m_cfg;
    private bool m_isGranted;

    private static GameClubDataMgr Data => GameClubDataMgr.Instance;

    /// <param name="isGranted">Whether the game may read the player's club data.</param>
    public void Init(CSWXGameCircleTaskCfg cfg, bool isGranted)
    {
        m_cfg = cfg;
        m_isGranted = isGranted;
        var task = Data.GetGameClubTaskDataById(cfg.TaskID);
        var isComplete = Data.IsComplete(cfg);
        // A task without server data is neither claimed nor complete, so it shows progress 0 and
        // the jump button.
        var isClaimed = task is { IsRecvAward: not 0 };
        m_textName.Text = G.R(TextDefine.ID_LABEL_GAME_CLUB_PROGRESS, cfg.TaskDesc, task?.Progress ?? 0, cfg.Progress);
        m_textJump.Text = G.R(isGranted ? TextDefine.ID_LABEL_GAME_CLUB_JUMP : TextDefine.ID_LABEL_GAME_CLUB_AUTHORIZE);
        m_rewards.ShowRewards(cfg.BootyAwardList);
        // Only one of the three is active. With a goal of 5, progress 3 shows the jump button,
        // progress 5 the claim button, and a claimed task the mark.
        m_goGot.SetActive(isClaimed);
        m_btnGet.SceneObject.SetActive(isComplete);
        m_btnJump.SceneObject.SetActive(!isClaimed && !isComplete);
    }

    protected override void BindMemberProperty()
    {
        m_btnGet.Clicked.Add(() => GameClubNetMgr.Instance.WXGameClubTaskAwardReq(m_cfg!.TaskID));
        m_btnJump.Clicked.Add(OpenTaskPage);
    }

    private void OpenTaskPage()
    {
        if (!GameClubDataMgr.CheckWXSDKVersion())
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_GAME_CLUB_UNDERVERSION);
        else if (m_isGranted)
            MiniGameLib.OpenPage(Data.GetGameClubJumpLink(m_cfg!.JumpID));
        else
            Data.OpenSetting(ShowRefusal);
    }

    /// <summary>
    /// SettingsOpened needs no tip, so it passes both checks silently.
    /// </summary>
    private static void ShowRefusal(int answer)
    {
        if (answer == GameClubDataMgr.TermsRefused)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_GAME_CLUB_PRIVACY_FAIL);

        if (answer == GameClubDataMgr.SettingsClosed)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_GAME_CLUB_OPEN_SETTING_FAIL);
    }
}
