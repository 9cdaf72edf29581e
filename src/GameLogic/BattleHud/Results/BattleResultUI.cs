using Engine;
using net;

namespace Q9Game;

/// <summary>What came of the battle. Closing it leads home.</summary>
public sealed class BattleResultUI : UIWindow
{
    private ZorText m_textTitle, m_textStage, m_textTime, m_textKillNum;
    private SceneObject m_goReward;
    private Button m_btnClose;
    [Child] private RewardRow m_rewards;

    public override bool IsSpecialAlphaUI() => true;

    public override bool IsFixedUI() => true;

    public void InitUI(CSFinLevelRes resData)
    {
        var isWin = resData.IsWin == 1;
        m_textTitle.Text = G.R(isWin ? TextDefine.ID_TITLE_BATTLE_WON : TextDefine.ID_TITLE_BATTLE_LOST);
        AudioSys.GameMgr.PlayUISoundEffect(isWin ? SysEffectSoundID.SysSoundBattleResultWin : SysEffectSoundID.SysSoundBattleResultFail);
        if (LevelCfgMgr.Instance.GetLevelCfg(resData.LevelID) is { } level && LevelCfgMgr.Instance.GetChapterCfg(level.ChapterID) is { } chapter)
            m_textStage.Text = G.R(TextDefine.ID_LABEL_LEVEL_OF_CHAPTER, chapter.ChapterNum, level.Sort, chapter.Name);
        m_textTime.Text = TimeSpan.FromSeconds(resData.BattleDurationTime).ToString(@"mm\:ss");
        var own = resData.PlayerStatDataList.AsSpan(0, resData.PlayerCount).ToArray().FirstOrDefault(data => data.RoleID == DataCenterSys.Instance.m_curPlayerData?.roleid);
        m_textKillNum.Text = $"{own?.KillMonsterNum ?? 0}";
        m_goReward.SetActive(resData.BootyList.AwardItemCnt > 0);
        m_rewards.ShowRewards(resData.BootyList);
    }

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(static () => BattleSys.Instance.LeaveBattle(true));

    protected override void OnCreate() => BattleSys.Instance.IsPause = true;

    protected override void OnDestroy() => BattleSys.Instance.IsPause = false;
}
