/*
 * Fills the window once, when it is created, with the board's added-up booty, or shows a sign that
 * there is none.
 */
using Engine;

namespace Q9Game;

/// <summary>Lists all items that were found on the current board.</summary>
public sealed class MysticalGrottoPackUI : UIWindow
{
    [Child] private RewardRow m_rewards;
    private SceneObject m_goEmpty;

    protected override void OnCreate()
    {
        // The sort works on GoodsInfo, so the dictionary leads back from each to its award.
        var finds = MysticalGrottoDataMgr.Instance.GetGridAllAward().ToDictionary(static find => ItemTips.MakeInfo(null, find)!);
        List<GoodsInfo> order = [.. finds.Keys];
        PlayerEquipData.UltimateSort(order);
        m_rewards.ShowRewards(order.Select(find => finds[find]));
        m_goEmpty.SetActive(finds.Count == 0);
    }
}
