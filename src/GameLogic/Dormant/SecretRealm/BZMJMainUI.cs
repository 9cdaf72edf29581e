using Engine;
using net;

namespace Q9Game;

/// <summary>Main window of the secret realm. Its map, lists and score are empty; only the buttons to its other windows work.</summary>
public sealed class BZMJMainUI : UIWindow
{
    /// <summary>Level and difficulty of the requested battle. The level is 0, because the server doesn't send one.</summary>
    private const int c_level = 0, c_difficulty = 1;

    private Button m_btnZhanLing, m_btnRank, m_btnAward, m_btnRule, m_btnNowRank, m_btnRandomSkill, m_btnChange;

    public override bool IsFullScreen => true;

    protected override void BindMemberProperty()
    {
        var events = GameEvent.Get<IBZMJUI>();
        m_btnZhanLing.Clicked.Add(events.ShowBZMJZhanLingMainUI);
        m_btnAward.Clicked.Add(events.ShowBZMJRankAwardUI);
        m_btnNowRank.Clicked.Add(events.ShowBZMJGroupRankUI);
        m_btnRandomSkill.Clicked.Add(events.ShowBZMJSkillSeletUI);
        m_btnRank.Clicked.Add(static () =>
            GameEvent.Get<ICrossServerAllRankUI>().ShowPlayerRankUI((int)CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_JIANGHU_BOSS, canChangeType: true));
        m_btnRule.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<CommonRuleUI>(static window => window.InitBZMJMainUIRule()));
        m_btnChange.Clicked.Add(static () => LevelNetMsgMgr.Instance.StartLevelReq(c_level, c_difficulty));
    }
}
