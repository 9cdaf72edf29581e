/*
 * Fills one row of the reward list from a XianDaoRankBootyConfig: a medal or the rank as text,
 * then the rewards.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A rank or a range of them, and its rewards.</summary>
public sealed class XDXDAwardItem : UILoopItemWidget
{
    [Child] private RewardRow m_rewards;
    private Image m_imgTop;
    private ZorText m_textNormal;

    public void Init(XianDaoRankBootyConfig row)
    {
        // Only a single rank can have a medal, and the medal replaces the text: a row from 4 to 10
        // shows "4-10".
        var medal = row.RankMin == row.RankMax ? UICommonCfg.GetRankImg(row.RankMax) : "";
        m_imgTop.SceneObject.SetActive(medal.Length > 0);
        UICommonCfg.SetSprite(m_imgTop, medal);
        m_textNormal.Text = medal.Length > 0 ? "" : row.RankMin == row.RankMax ? $"{row.RankMin}" : $"{row.RankMin}-{row.RankMax}";
        m_rewards.ShowRewards(LevelRewards.OfBooty(row.BootyID));
    }
}
