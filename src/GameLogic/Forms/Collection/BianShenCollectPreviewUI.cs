/*
 * Shows the transformations of one collection at a time, with its total of stars. Refresh does all
 * the drawing and is also the handler of the tabs, so a click on a tab calls it again with that
 * tab's type.
 */
using Engine;

namespace Q9Game;

/// <summary>Lists the transformations of each collection with their stars.</summary>
public sealed class BianShenCollectPreviewUI : UIWindow
{
    private readonly List<BianShenItem> m_bianShenItems = [];
    private RectTransform m_rectBianShenItem;
    private SceneObject m_goEmptyBg;
    private ZorText m_textStars;
    [Child] private BianShenRealmTabs m_tabs;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void OnCreate() => Refresh(BianShenConfigMgr.Instance.GetAllBianShenCollectType().FirstOrDefault());

    private void Refresh(uint collectType)
    {
        var infos = BianShenData.Current.GetBianShenInfosByCollectType(collectType);
        m_tabs.ShowTabs(collectType, Refresh);
        m_textStars.Text = $"{BianShenData.Current.GetCollectStarLevel(collectType)}";
        // The empty background replaces the list when the collection has no transformations.
        m_goEmptyBg.SetActive(infos.Count == 0);
        AdjustIconNum(m_bianShenItems, infos.Count, m_rectBianShenItem);
        foreach (var (item, info) in m_bianShenItems.Zip(infos))
        {
            item.Init(info, stars: info.GetBianShenUpStarLvConfig?.StarNum);
            // A click shows the item that activates the transformation, or passes 0 if there is no
            // base config.
            item.BindClickEvent(_ => EquipItem.SimpleClickFunc(info.GetBianShenBaseConfig?.ActivateItemID ?? 0));
        }
    }
}
