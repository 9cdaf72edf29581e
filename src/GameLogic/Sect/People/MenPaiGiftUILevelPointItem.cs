using Engine;

namespace Q9Game;

/// <summary>One of the dots that select the affinity level whose rewards are shown.</summary>
public sealed class MenPaiGiftUILevelPointItem : UIEventItem<MenPaiGiftUILevelPointItem>
{
    public void SetActive(bool isSelected) => UICommonCfg.SetSprite(gameObject.Get<Image>(), isSelected ? "bead" : "bead_off");
}
