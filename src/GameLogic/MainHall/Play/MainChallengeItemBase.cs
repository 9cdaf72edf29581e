/*
 * Adds a reward preview, without counts, to what PlayModeItem shows, and lets the lock explain
 * itself when clicked.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A mode in the list, with its possible rewards.</summary>
public sealed class MainChallengeItemBase : PlayModeItem
{
    private ZorText m_textAward;
    private Button m_btnLock;
    [Child] private RewardRow m_rewards;

    public override void Init(ChallengeActivityCfg cfg)
    {
        base.Init(cfg);
        m_textAward.Text = cfg.PreviewRewardTitle;
        m_rewards.ShowsCounts = false;
        m_rewards.ShowRewards(LevelRewards.OfBooty(cfg.PreviewRewardId));
    }

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        // FuncCfg is read at the click, so a reused card explains its current mode; without a
        // config the tip is empty.
        m_btnLock.Clicked.Add(() => UISys.Mgr.ShowTipMsg(FuncCfg?.NotOpenTipsDesc ?? ""));
    }
}
