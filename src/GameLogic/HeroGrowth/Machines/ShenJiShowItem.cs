using ResDef;

namespace Q9Game;

/// <summary>Icon of a refit: the item that unlocks it.</summary>
public sealed class ShenJiShowItem : UIWindowWidget
{
    [Child] private RewardItemEx m_item;

    public void Init(ShenJiRefitConfig refit)
    {
        m_item.InitItem(refit.ActiveItemID, 0);
        m_item.ActiveNum(false);
        m_item.SetDefalutCB(refit.ActiveItemID);
    }
}
