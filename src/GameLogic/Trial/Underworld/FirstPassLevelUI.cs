/*
 * Init stores the level and runs Refresh, which fills the two award rows at once from
 * ExperiencHellDataMgr and then requests a rank board. The team appears later, when the answer
 * reaches ShowTeam. The first-pass event runs Refresh again for the stored level, so each step has
 * to overwrite what an earlier run left on the screen.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>Shows the first team that has beaten a boss of the underworld trial, and the awards for that team and for everybody.</summary>
public sealed class FirstPassLevelUI : UIWindow
{
    private readonly List<FirstPassActorPlayer> m_team = [];
    [Child] private FirstPassAwardRow m_first, m_personal;
    private ZorText m_textTitle, m_textPassTime;
    private Transform m_tfTeam;
    private SceneObject m_itemMember, m_goNobody;
    private int m_levelId;

    public override bool IsSpecialAlphaUI() => true;

    public void Init(int levelId)
    {
        m_levelId = levelId;
        m_textTitle.Text = G.R(TextDefine.ID_LABEL_HELL_FIRST_WIN, TeamLevel.ChapterOf((uint)levelId)?.Name ?? "");
        Refresh();
    }

    protected override void RegisterEvent() => AddUIEvent(ITeamLogic_Event.OnFirstPassDataChange, Refresh);

    private void Refresh()
    {
        // Comes before the check for a rank row, so the awards show even for a level that has no
        // board.
        ShowAward();
        if (RankConfigMgr.Instance.ByLevelGetMultiPlayerRankcfg((uint)m_levelId) is not { } rank)
            return;

        PlayerRankNetMgr.Instance.PlayerRankReq((CSRankIDCommonList)rank.RankID, RankPodium.Places, ShowTeam);
    }

    private void ShowAward()
    {
        m_first.ShowAward(m_levelId, TeamBossAward.FirstPass);
        m_personal.ShowAward(m_levelId, TeamBossAward.Personal);
    }

    private void ShowTeam(CSGetPlayerRankRes board)
    {
        // The answer arrives after the request, and the window may have been destroyed meanwhile;
        // its widgets must not be touched then.
        if (IsDestroyed)
            return;

        var team = ExperiencHellDataMgr.GetFirstTeam(board);
        m_goNobody.SetActive(team.Count == 0);
        // Cleared first, because an empty team returns below and would otherwise leave the time of
        // an earlier answer.
        m_textPassTime.Text = "";
        // Must come before the loop, which indexes m_team up to team.Count.
        AdjustIconNum(m_team, team.Count, m_tfTeam, m_itemMember);
        for (var i = 0; i < team.Count; i++)
            m_team[i].Init(team[i].BaseData, isTeamLeader: i == 0);

        if (team.Count == 0)
            return;

        // The time is the first special parameter of the leading entry; an entry without
        // parameters yields the default value instead of an exception.
        var time = TimeUtil.UTCToSvrLocalDateTime(team[0].SpecParam.FirstOrDefault());
        m_textPassTime.Text = $"{G.R(TextDefine.ID_TIPS_TEAM_FIRST_PASS_TIME)}  {time:yyyy'-'M'-'d HH':'mm':'ss}";
        var isSelf = team.Exists(static entry => ActorHelper.IsSelfRoleId(entry.BaseData.RoleID));
        // Reached only with a team on the board, so the data manager gets no notice for a boss
        // that nobody has beaten.
        ExperiencHellDataMgr.Instance.UpdateNotifyTeamBossLevelFirstPass(m_levelId, isSelf);
    }
}

/// <summary>A member of the first team.</summary>
public sealed class FirstPassActorPlayer : UIWindowWidget
{
    /// <summary>Units of the canvas for a unit of the model.</summary>
    private const float c_scale = 98;

    [Child("m_goFigure")] private UIActorWidget m_figure;
    private ZorText m_textName;
    private SceneObject m_goCaptain;

    public void Init(CSRoleBaseShowData role, bool isTeamLeader)
    {
        m_textName.Text = role.RoleName;
        m_goCaptain.SetActive(isTeamLeader);
        m_figure.UpdatePlayerModel(role, showFaBao: false);
        m_figure.ChangeScale(c_scale);
    }
}

/// <summary>An award of a level, and the button that collects it.</summary>
public sealed class FirstPassAwardRow : UIWindowWidget
{
    [Child] private RewardRow m_rewards;
    private Button m_btnReceive;
    private SceneObject m_goRedDot;
    private int m_levelId;
    private TeamBossAward m_award;

    public void ShowAward(int levelId, TeamBossAward award)
    {
        m_levelId = levelId;
        m_award = award;
        var trial = ExperiencHellDataMgr.Instance;
        m_rewards.ShowRewards(trial.GetRewards(levelId, award), trial.IsDrawn(levelId, award));
        // Three states result: a drawn award hides the button, a pending one shows it in colour
        // with the red dot, and one that is neither shows it gray without the dot.
        m_btnReceive.SceneObject.SetActive(!trial.IsDrawn(levelId, award));
        m_goRedDot.SetActive(trial.IsPending(levelId, award));
        UISpriteHelper.Instance.SetGray(m_btnReceive.SceneObject, !trial.IsPending(levelId, award));
    }

    /// <summary>
    /// Registered once; the handler reads the level and award at the time of the click, so it
    /// follows later calls of ShowAward.
    /// </summary>
    protected override void BindMemberProperty() => m_btnReceive.Clicked.Add(() => ExperiencHellNetMgr.Instance.TeamBossPassLevelAwardReq(m_levelId, m_award));
}
