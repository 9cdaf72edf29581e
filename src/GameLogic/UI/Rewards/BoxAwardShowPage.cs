/*
 * Each call to ShowBootyList refills the page from the given rows, reusing the list of items, and
 * the button merely hides it until the next call.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Shows what a box may hold, until it is touched.</summary>
public sealed class BoxAwardShowPage : UIWindowWidget
{
    private readonly List<EquipItem> m_rewardList = [];
    private Button m_btnClickShowBox;
    private RectTransform m_tfContent;

    public void ShowBootyList(List<BootyConfig> bootyConfigList)
    {
        Show(true);
        // Must come before the loop, which indexes m_rewardList up to the same count.
        AdjustIconNum(m_rewardList, bootyConfigList.Count, m_tfContent);
        for (var i = 0; i < bootyConfigList.Count; i++)
        {
            // Declared inside the loop so that each click handler keeps its own row; capturing i
            // instead would leave them all with the final count.
            var row = bootyConfigList[i];
            m_rewardList[i].RefreshData(BootyHelper.GetBaseShowData(row), (uint)row.ItemCnt);
            m_rewardList[i].BindClickEvent(_ => EquipItem.ClickItemFunc(row, null));
            m_rewardList[i].SetTextNumState(true);
            m_rewardList[i].SetTextNumString($"{row.ItemCnt}");
        }
    }

    protected override void BindMemberProperty() => m_btnClickShowBox.Clicked.Add(() => Show(false));
}
