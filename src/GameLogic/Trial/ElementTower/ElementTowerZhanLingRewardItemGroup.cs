/*
 * Draws one level of a reward pass as two tracks, one free and one that needs the pass to be
 * bought. Init stores the level and draws both tracks through ShowTrack; the claim buttons send a
 * request for the level that was stored last. What is reached, bought or taken is asked of
 * ElementTowerDataMgr.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A level of a pass, with its free reward and its bought ones.</summary>
public sealed class ElementTowerZhanLingRewardItemGroup : UILoopItemWidget
{
    [Child] private RewardRow m_free, m_extra;
    private ZorText m_textLv;
    private Button m_btnFree, m_btnExtra;
    private SceneObject m_goReached, m_goLock;
    private ElementTowerZLBootyConfig m_level = new();

    private static ElementTowerDataMgr Towers => ElementTowerDataMgr.Instance;

    public void Init(ElementTowerZLBootyConfig level)
    {
        // Must come first, because ShowTrack reads the level from the field.
        m_level = level;
        m_textLv.Text = G.R(TextDefine.LabelId21180721, level.Floors);
        m_goReached.SetActive(Towers.IsReached(level));
        m_goLock.SetActive(!Towers.HaveBuyZl(level.ZhanLingID));
        ShowTrack(ElementTowerAwardType.ELEMENT_TOWER_FREE_BOOTY, level.FreeBootyID, m_free, m_btnFree);
        ShowTrack(ElementTowerAwardType.ELEMENT_TOWER_EXTRA_BOOTY, level.ExtraBootyID, m_extra, m_btnExtra);
    }

    protected override void BindMemberProperty()
    {
        // The field is read at the click, so one binding serves whichever level Init has set.
        m_btnFree.Clicked.Add(() => ElementTowerNetMgr.Instance.ReqZlGetAward(m_level, ElementTowerAwardType.ELEMENT_TOWER_FREE_BOOTY));
        m_btnExtra.Clicked.Add(() => ElementTowerNetMgr.Instance.ReqZlGetAward(m_level, ElementTowerAwardType.ELEMENT_TOWER_EXTRA_BOOTY));
    }

    /// <param name="claim">Lies over the rewards while they can be had.</param>
    private void ShowTrack(ElementTowerAwardType track, uint bootyId, RewardRow rewards, Button claim)
    {
        rewards.ShowRewards(LevelRewards.OfBooty(bootyId), Towers.CheckHadGetAward(m_level, track));
        // Hidden if the level is not reached or the reward is taken, and on the extra track also
        // while the pass is not bought.
        claim.SceneObject.SetActive(Towers.CanGet(m_level, track));
    }
}
