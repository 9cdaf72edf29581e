/*
 * Shows one reward and whether the player already owns its fashion. After Init, ChooseBoxUI adds
 * the check mark through ShowCheck, while ChooseMultiBoxUI shows the Picker instead.
 */
using Engine;

namespace Q9Game;

/// <summary>Cell for a reward of a box, with a check mark or an amount.</summary>
public sealed class ChooseBoxItem : UIEventItem<ChooseBoxItem>
{
    [Child] private EquipItem m_goNode;
    [Child] private NumPicker m_goUse;
    private ZorText m_textName, m_textOwned;
    private SceneObject m_btnGou, m_imgGou, m_goChosen;

    public int ItemId { get; private set; }

    public NumPicker Picker => m_goUse;

    public void Init(BootyBaseShowData reward)
    {
        ItemId = reward.ItemId;
        m_goNode.RefreshData(reward, (uint)reward.Num);
        m_goNode.BindClickEvent(_ => EquipItem.SimpleClickBootyFunc(reward));
        m_textName.ShowName(reward.ItemName, (int)reward.Quality);
        var fashionId = ItemConfigMgr.Instance.GetGoodsConfig(ItemId)?.ActiveFashionID ?? 0;
        // Comparing with true also hides the label while there is no player data.
        m_textOwned.SetActive(DataCenterSys.Instance.m_curPlayerData?.FashionData.CheckFashionActive(fashionId) == true);
        // Hidden by default, so only a window that wants amounts has to show it.
        m_goUse.Show(false);
    }

    public void ShowCheck(bool isChosen)
    {
        m_btnGou.SetActive(true);
        m_imgGou.SetActive(isChosen);
        m_goChosen.SetActive(isChosen);
    }
}
