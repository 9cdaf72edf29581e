using Engine;

namespace Q9Game;

/// <summary>The reward for a rank, or a range of ranks.</summary>
/// <param name="Label">Shown instead of the ranks.</param>
public readonly record struct RankPrize(long First, long Last, long BootyId, string? Label = null, bool IsMarked = false, bool ShowsCounts = true);

/// <summary>A row with a <see cref="RankPrize"/>.</summary>
public sealed class RankPrizeItem : UILoopItemWidget
{
    [Child] private RewardRow m_rewards;
    private Image m_imgTop;
    private ZorText m_textNormal;
    private SceneObject m_goMark;

    public void Init(RankPrize prize)
    {
        var medal = prize.First == prize.Last && prize.Label is null ? UICommonCfg.GetRankImg((int)prize.First) : "";
        m_imgTop.SceneObject.SetActive(medal.Length > 0);
        UICommonCfg.SetSprite(m_imgTop, medal);
        m_textNormal.Text = medal.Length > 0 ? "" : prize.Label ?? (prize.First == prize.Last ? $"{prize.First}" : $"{prize.First}-{prize.Last}");
        m_goMark.SetActive(prize.IsMarked);
        m_rewards.ShowsCounts = prize.ShowsCounts;
        m_rewards.ShowRewards(LevelRewards.OfBooty(prize.BootyId));
    }
}
