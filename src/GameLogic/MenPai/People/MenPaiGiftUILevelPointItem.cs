/*
 * Marks a point as selected by swapping its sprite; SetActive hides nothing.
 */
using Engine;

namespace Q9Game;

public sealed class MenPaiGiftUILevelPointItem : UIEventItem<MenPaiGiftUILevelPointItem>
{
    public void SetActive(bool isSelected) => UICommonCfg.SetSprite(gameObject.Get<Image>(), isSelected ? "bead" : "bead_off");
}
