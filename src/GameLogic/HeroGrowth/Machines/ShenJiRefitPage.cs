using ResDef;

namespace Q9Game;

/// <summary>Page with the refits that aren't hidden. A click shows one as the window's model.</summary>
public sealed class ShenJiRefitPage : GrowthPage
{
    [Child] private UILoopListViewWidget<ShenJiRefitItem> m_list;
    private uint m_curSelectRefitId;

    protected override int[] Events => [IShenJiUI_Event.UpdateShenJiData];

    private static ShenJiDataMgr Data => ShenJiDataMgr.Instance;

    private ShenJiData? Machine => (OwnerWindow as ShenJiMainUI)?.Chosen;

    /// <summary>Refreshes the list. The selected refit stays marked, although the window shows the machine's own model again.</summary>
    protected override void RefreshUI()
    {
        var refits = ShenJiCfgMgr.Instance.GetAllRefitCfg().Where(static refit => refit.ShowType == 0 || GetReadiness(refit) > 0)
            .OrderBy(static refit => (Data.GetRefitEntry(refit.RefitID)?.IsWear != 1, -GetReadiness(refit), refit.RefitQuality, refit.RefitID))
            .ToArray();
        m_list.SetItems(refits.Length, (row, i) =>
        {
            row.RefreshUI(refits[i], Machine, refits[i].RefitID == m_curSelectRefitId);
            row.BindClickEvent(_ => SelectRefit(refits[i]));
        });
    }

    /// <returns>Sort key: 2 if the refit can be unlocked, 1 if the player owns it, 0 otherwise.</returns>
    private static int GetReadiness(ShenJiRefitConfig refit)
    {
        if (Data.CheckCurRefitCanActive(refit))
            return 2;

        return Data.CheckCurRefitIsActive(refit.RefitID) ? 1 : 0;
    }

    /// <summary>Selects a refit and shows its model. A second click shows the machine's own again.</summary>
    private void SelectRefit(ShenJiRefitConfig refit)
    {
        m_curSelectRefitId = refit.RefitID == m_curSelectRefitId ? 0 : refit.RefitID;
        RefreshUI();
        GameEvent.Get<IShenJiUI>().HandelSelectRefitItemShowModel(m_curSelectRefitId == 0 ? Machine?.ModelID ?? 0 : refit.ModelID);
    }
}
