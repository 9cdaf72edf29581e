/*
 * Fills a window from the config of one floor: Init looks the floor up by id, sets the texts and
 * the icon itself, then hands the floor to the facts widget and its booty id to the row of
 * rewards.
 */
using Engine;

namespace Q9Game;

/// <summary>Details of a floor: the recommended power, the enemies and effects, and the rewards.</summary>
public sealed class ElementTowerLevelUI : UIWindow
{
    [Child] private ElementTowerFloorFacts m_facts;
    [Child] private RewardRow m_rewards;
    private Image m_imgLevelIcon;
    private ZorText m_textTitle, m_textPower;

    public void Init(uint floorId)
    {
        // An unknown id leaves the window's content as it was.
        if (ElementTowerConfigMgr.Instance.GetTowerFloorConfig(floorId) is not { } floor)
            return;

        m_textTitle.Text = ElementTowerConfigMgr.Instance.GetFloorName(floor);
        m_textTitle.Color = UICommonCfg.ParseColor(ElementTowerLook.Of(floor.ElementType).Name);
        UICommonCfg.SetSprite(m_imgLevelIcon, ElementTowerConfigMgr.Instance.GetTowerUiParamsConfig(floor.ElementType)?.BottomIcon);
        m_textPower.Text = G.R(TextDefine.ID_TRIAL_POWER_WANTED, floor.RecommendFightVal);
        m_facts.ShowFloor(floor);
        m_rewards.ShowRewards(LevelRewards.OfBooty(floor.PassLevelBootyID));
    }
}
