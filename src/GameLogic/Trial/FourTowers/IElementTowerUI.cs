using ResDef;

namespace Q9Game;

/// <summary>Windows of the element towers, and changes of their data.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IElementTowerUI
{
    /// <param name="towerType">Below 1 opens the first tower that is open today.</param>
    void ShowElementTowerUI(int towerType);

    void ShowElementTowerZhanLingUI();

    void ShowElementTowerLevelUI(uint floorId);

    void ShowElementTowerBattlePrepareUI(uint floorId);

    void ElementTowerDataChange();

    void OnElementTowerZlConfigChange();

    void ShowElementBuffDetailsUI(ElementTowerEffectConfig effect);

    void ShowElementTowerBuyNumUI();
}
