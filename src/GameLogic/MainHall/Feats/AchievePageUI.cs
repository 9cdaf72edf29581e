/*
 * Lists the feats of one type in the order that AchieveInfoMgr gives them. The number of the shown
 * page is the type itself, so one class serves every tab.
 */
using ResDef;

namespace Q9Game;

/// <summary>Page with the feats of one type.</summary>
public sealed class AchievePageUI : ChildPageBase
{
    [Child] private UILoopListViewWidget<AchieveUIItem> m_list;
    private ResAchieveClassType m_classType = ResAchieveClassType.ACHIEVE_CLASS_LEVEL;

    public override void OnPageShowed(int oldShowType, int newShowType)
    {
        m_classType = (ResAchieveClassType)newShowType;
        Refresh(fromTop: true);
    }

    public override void RefreshCurrentChildPage() => Refresh(fromTop: false);

    private void Refresh(bool fromTop)
    {
        // The callback captures this list, so its indexes fit the count that is passed.
        var infos = AchieveInfoMgr.Instance.AchieveInfos(m_classType);
        m_list.SetItems(infos.Count, (item, index) => item.Refresh(infos[index]), fromTop);
    }
}
