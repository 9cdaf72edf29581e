using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A level of a reward pass, with its free rewards and those for buyers. A tap collects the available ones.</summary>
public sealed class ElementTowerZhanLingRewardItemGroup : UILoopItemWidget
{
    private const string c_reachedColor = "5f3213", c_aheadColor = "f4e393", c_reachedBadge = "panel_row_on", c_aheadBadge = "panel_tip";

    [Child] private RewardRow m_free, m_extra;
    private ZorText m_textLv;
    private Image m_imgLv;
    private SceneObject m_goBar, m_goMask, m_imgLine;

    private static ElementTowerDataMgr Towers => ElementTowerDataMgr.Instance;

    /// <param name="isHighestReached">Whether it is the highest level that the player has reached.</param>
    public void Init(ElementTowerZLBootyConfig level, bool isHighestReached)
    {
        var isReached = Towers.IsReached(level);
        var isBought = Towers.HaveBuyZl(level.ZhanLingID);
        m_textLv.Text = G.R(TextDefine.ID_LABEL_TOWER_FLOOR_SHORT, level.Floors);
        m_textLv.Color = UICommonCfg.ParseColor(isReached ? c_reachedColor : c_aheadColor);
        UICommonCfg.SetSprite(m_imgLv, isReached ? c_reachedBadge : c_aheadBadge);
        m_goBar.SetActive(isReached);
        m_imgLine.SetActive(isHighestReached);

        // The rewards for the very first floor are never covered: they show everybody what a pass brings.
        m_goMask.SetActive(!isBought && level.Floors != 1);
        ShowTrack(level, ElementTowerAwardType.ELEMENT_TOWER_FREE_BOOTY, level.FreeBootyID, m_free);
        ShowTrack(level, ElementTowerAwardType.ELEMENT_TOWER_EXTRA_BOOTY, level.ExtraBootyID, m_extra);
    }

    private static void ShowTrack(ElementTowerZLBootyConfig level, ElementTowerAwardType track, uint bootyId, RewardRow rewards)
    {
        var isTaken = Towers.CheckHadGetAward(level, track);
        var isExtra = track == ElementTowerAwardType.ELEMENT_TOWER_EXTRA_BOOTY;
        Action? claim = Towers.CanGet(level, track) ? () => ElementTowerNetMgr.Instance.ReqZlGetAward(level, track) : null;
        rewards.SetSlots(LevelRewards.OfBooty(bootyId).Awards(), (slot, award) =>
        {
            slot.ShowAward(award, isTaken, isExtra && !Towers.HaveBuyZl(level.ZhanLingID), claim);
            slot.Twinkles = isExtra && !isTaken;
        });
    }
}
