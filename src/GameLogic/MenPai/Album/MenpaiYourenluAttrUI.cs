namespace Q9Game;

/// <summary>All levels of affinity with one person, and what each adds.</summary>
public sealed class MenpaiYourenluAttrUI : MenPaiWindow
{
    [Child] private UILoopListViewWidget<MenpaiYourenluAttrItem> m_list;

    public void Init(uint npcId)
    {
        var levels = Cfg.GetHaoGanCfgList(npcId);
        m_list.SetItems(levels.Count, (item, i) => item.Init(levels[i]));
    }
}
