/*
 * Pairs the reward for a rank range or a level with the list row that draws it. Init sets each
 * part on or off again, so a row can be filled with another award at any time.
 */
using Engine;

namespace Q9Game;

/// <param name="Medal">Stands instead of the name.</param>
public sealed record ModeAward(string Name, long BootyId, string Medal = "")
{
    public bool IsMarked { get; init; }

    /// <summary>
    /// Ranks 1 to 1 give the name "1" and a rank picture; 4 to 10 give "4-10" without one, so the
    /// row shows the name.
    /// </summary>
    public static ModeAward OfRanks(int first, int last, long bootyId) => first == last ? new($"{first}", bootyId, UICommonCfg.GetRankImg(first)) : new($"{first}-{last}", bootyId);
}

/// <summary>Ranks or a level, and the rewards for them.</summary>
public sealed class ModeAwardRow : UILoopItemWidget
{
    [Child] private RewardRow m_rewards;
    private Image m_imgTop;
    private ZorText m_textName;
    private SceneObject m_goCurLevel;

    public void Init(ModeAward award)
    {
        var hasMedal = award.Medal.Length > 0;
        m_imgTop.SceneObject.SetActive(hasMedal);
        if (hasMedal) UICommonCfg.SetSprite(m_imgTop, award.Medal);
        m_textName.Text = hasMedal ? "" : award.Name;
        m_goCurLevel.SetActive(award.IsMarked);
        m_rewards.ShowRewards(LevelRewards.ForOwnLevel(award.BootyId));
    }
}
