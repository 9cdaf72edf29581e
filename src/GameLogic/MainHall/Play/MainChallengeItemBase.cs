using ResDef;

namespace Q9Game;

/// <summary>A mode as a card of the list, with what can be won in it.</summary>
public sealed class MainChallengeItemBase : PlayModeItem
{
    private const int c_mostRewards = 4;

    private ZorText m_textAward;
    [Child] private RewardRow m_rewards;

    public override void Init(ChallengeActivityCfg cfg)
    {
        base.Init(cfg);
        m_textAward.Text = cfg.PreviewRewardId == 0 ? cfg.ActivityOpenDesc : cfg.PreviewRewardTitle;
        var rewards = LevelRewards.OfBooty(cfg.PreviewRewardId);
        rewards.AwardItemCnt = Math.Min(rewards.AwardItemCnt, c_mostRewards);
        m_rewards.ShowRewards(rewards);
    }
}
