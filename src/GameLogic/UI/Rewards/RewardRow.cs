using Engine;
using net;

namespace Q9Game;

/// <summary>What something earns, item beside item; a touch tells about each. Lives on a <c>RewardRow</c> of the template.</summary>
public sealed class RewardRow : UIWindowWidget
{
    private const float c_takenShade = 0.6f;

    private readonly List<RewardItemEx> m_items = [];
    private SceneObject m_itemReward;

    /// <param name="rewards">Must stay as it is: a kept copy.</param>
    /// <param name="isTaken">Marks them as taken.</param>
    public void ShowRewards(CSBootyAwardList? rewards, bool isTaken = false)
    {
        var count = rewards?.AwardItemCnt ?? 0;
        AdjustIconNum(m_items, count, transform, m_itemReward);
        for (var i = 0; i < count; i++)
        {
            m_items[i].InitItem(rewards!.AwardItem[i]);
            m_items[i].SetDefalutCB(rewards.AwardItem[i]);
            m_items[i].SetShowHadGetState(isTaken, c_takenShade);
        }
    }
}
