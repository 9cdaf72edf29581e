/*
 * Fills one row of a reward list, for a band of ranks or for a phase of the boss. Both Init
 * overloads turn their config into a label, a booty ID and a flag for ShowRow, where an empty
 * label brings up the medal picture.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>What some ranks or a phase earn.</summary>
public sealed class JiangHuBossAwardItem : UILoopItemWidget
{
    private const uint c_medals = 3;

    [Child] private RewardRow m_rewards;
    private Image m_imgTop;
    private ZorText m_textLevel;
    private SceneObject m_goCurLevel;

    public void Init(JiangHuBossRankConfig band)
    {
        var hasMedal = band.RankingMin == band.RankingMax && band.RankingMin <= c_medals;
        // Ranks 1 to 1 give an empty label and so a medal, 4 to 4 give "4", and 5 to 10 give
        // "5-10". A band of 1 to 3 gets text too, since a medal needs a single rank.
        ShowRow(hasMedal ? "" : band.RankingMin == band.RankingMax ? $"{band.RankingMin}" : $"{band.RankingMin}-{band.RankingMax}", band.BootyID, false);
        if (hasMedal) UICommonCfg.SetSprite(m_imgTop, UICommonCfg.GetRankImg((int)band.RankingMin));
    }

    public void Init(JiangHuBossPhaseConfig phase) =>
        ShowRow(G.R(TextDefine.LabelId21180653, phase.Phase), phase.BootyID, JiangHuBossDataMgr.Instance.GetBossPlayerData()?.TodayMaxBossPhase == phase.Phase);

    private void ShowRow(string label, uint bootyId, bool isReached)
    {
        m_textLevel.Text = label;
        m_imgTop.SceneObject.SetActive(label.Length == 0);
        m_goCurLevel.SetActive(isReached);
        m_rewards.ShowRewards(LevelRewards.OfBooty(bootyId));
    }
}
