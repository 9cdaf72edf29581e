using ResDef;

namespace Q9Game;

/// <summary>A transformation of another player, shown as the item that activates it.</summary>
public sealed class HuaShenShowItem : UIEventItem<HuaShenShowItem>
{
    [Child] private RewardItemNew m_item;

    public void Init(BianShenBaseConfig cfg)
    {
        m_item.InitItem(cfg.ActivateItemID, 0);
        m_item.ActiveNum(false);
        BindClickEvent(_ => EquipItem.SimpleClickFunc(cfg.ActivateItemID));
    }
}
