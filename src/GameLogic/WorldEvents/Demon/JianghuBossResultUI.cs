/*
 * Fills the result window of a boss battle from the server's reply. ShowResult dismisses the
 * window when the reply counts no player. Otherwise it turns the damage counters into two
 * comparable values, this battle's damage and the day's best, and lists the awards without
 * experience.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Result of a battle against the boss of the world map: the damage, the day's best, and the rewards.</summary>
public sealed class JianghuBossResultUI : JiangHuResultWindow
{
    [Child] private RewardRow m_rewards;
    private ZorText m_textCurAtk, m_textTotalAtk, m_textPhaseNum;
    private SceneObject m_goNewJiLu;
    private Button m_btnRewards;

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        m_btnRewards.AddTap(Dismiss);
    }

    protected override void ShowResult(CSFinLevelRes resData)
    {
        if (resData.PlayerCount < 1)
        {
            Dismiss();
            return;
        }

        var result = resData.JiangHuBossResultData;
        var dealt = BattleUIHelper.GetDamage(result.DamageCount, (int)result.Damage);
        var best = BattleUIHelper.GetDamage((int)result.TodayMaxDamageCount, (int)result.TodayMaxDamage);
        // Only a battle that isn't won sets this title; a win leaves the verdict as it is.
        if (resData.IsWin != 1)
            SetVerdict(TextDefine.ID_TITLE_MAP_BOSS_OVER);

        m_textCurAtk.Text = $"{dealt}";
        m_textPhaseNum.Text = G.R(TextDefine.ID_LABEL_DEMON_PHASE, result.BossPhase);
        m_textTotalAtk.Text = G.R(TextDefine.ID_LABEL_DEMON_BEST_TODAY, Math.Max(dealt, best));
        // A tie counts as a record: with 500 dealt and a best of 500 the mark appears.
        m_goNewJiLu.SetActive(dealt >= best);
        m_rewards.ShowRewards(resData.BootyList.Awards().Where(static award => award.AwardItemType != (int)BootyItemType.BOOTY_ITEM_TYPE_EXP));
    }
}
