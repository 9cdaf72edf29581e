using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Bottom bar of a page: the player's two upgrade materials, and the button that upgrades as much as they allow.</summary>
public sealed class StationStockBar : UIWindowWidget
{
    [Child] private RewardItemEx m_itemPlain, m_itemTuPo;
    private Button m_btnAutoUpgrade;

    public Signal Clicked => m_btnAutoUpgrade.Clicked;

    public void Init(MEN_KE_FUNC_PARAM_DEF plain, MEN_KE_FUNC_PARAM_DEF tuPo, bool hasStations)
    {
        ShowMaterial(m_itemPlain, plain);
        ShowMaterial(m_itemTuPo, tuPo);
        m_btnAutoUpgrade.SceneObject.SetActive(hasStations);
    }

    private static void ShowMaterial(RewardItemEx item, MEN_KE_FUNC_PARAM_DEF param)
    {
        var id = (uint)MenKeConfigMgr.Instance.GetParam(param);
        var count = ActorHelper.GetItemNum(id);
        item.InitItem(id, (int)count);
        item.ShowNum($"{count}", isActive: true);
        item.SetDefalutCB(id, count: count);
    }
}
