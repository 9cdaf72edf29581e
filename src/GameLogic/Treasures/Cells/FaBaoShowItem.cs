using net;

namespace Q9Game;

/// <summary>A treasure of another player. A touch opens its tips, with that player's stars.</summary>
public sealed class FaBaoShowItem : UIEventItem<FaBaoShowItem>
{
    [Child] private RewardItemNew m_item;

    public void Init(CSFaBaoShowData? info)
    {
        if (info is not { FaBaoID: var id, Star: var star })
            return;

        m_item.InitItem(id, 0);
        m_item.ActiveNum(false);
        BindClickEvent(_ => UISys.Mgr.ShowWindowAsync<FaBaoNewSuiPianTipsUI>(window =>
        {
            window.Init(id);
            window.SetStarsCount(star, FaBaoNewConfigMgr.Instance.GetMaxStar(id));
        }));
    }
}
