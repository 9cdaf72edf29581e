using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Tab of one of the towers.</summary>
public sealed class ElementTowerUITabItem : UIEventItem<ElementTowerUITabItem>
{
    /// <summary>Sizes of the icon. While the tower is closed, a line below the icon says so.</summary>
    private const float c_openIcon = 84, c_closedIcon = 60;

    private Image m_imgIcon;
    private ZorText m_textName, m_textOpenTime;
    private SceneObject m_goSelect, m_goLock, m_goRed;

    public void RefreshState(ElementTowerUiParamsConfig tower, bool isSelected)
    {
        var isOpen = ElementTowerDataMgr.Instance.TowerIsOpen(tower.ElementType);
        UICommonCfg.SetSprite(m_imgIcon, tower.BottomIcon);
        m_imgIcon.Rect.SizeDelta = new(isOpen ? c_openIcon : c_closedIcon);
        m_textName.Text = tower.Name;
        m_textOpenTime.Text = tower.NotOpenDes;
        m_textName.Color = UICommonCfg.ParseColor(isOpen ? tower.NameColor : G.R(TextDefine.ID_COLOR_TOWER_TAB));
        m_goSelect.SetActive(isSelected);
        m_goLock.SetActive(!isOpen);
        m_goRed.SetActive(isOpen && ElementTowerDataMgr.Instance.GetTodayRewardLeftTimes() > 0);
    }
}
