namespace Q9Game;

/// <summary>Lists an NPC's affinity levels with the attributes that each adds.</summary>
public sealed class MenpaiYourenluAttrUI : MenPaiWindow
{
    [Child] private UILoopListViewWidget<MenpaiYourenluAttrItem> m_list;

    public void Init(uint npcId)
    {
        var levels = Cfg.GetHaoGanCfgList(npcId);
        m_list.SetItems(levels.Count, (item, i) => item.Init(levels[i]));
    }
}
