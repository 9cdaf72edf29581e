using ResDef;

namespace Q9Game;

/// <summary>The refits that the player knows of. A touch shows one in the workshop.</summary>
public sealed class ShenJiRefitPage : GrowthPage
{
    [Child] private UILoopListViewWidget<ShenJiRefitItem> m_list;
    private uint m_curSelectRefitId, m_wornRefitId;

    protected override int[] Changes => [IShenJiUI_Event.UpdateShenJiData];

    private static ShenJiDataMgr Data => ShenJiDataMgr.Instance;

    private ShenJiData? Machine => (OwnerWindow as ShenJiMainUI)?.Chosen;

    /// <summary>A turn of the tabs puts the machine itself back into the workshop.</summary>
    public override void OnPageShowed(int oldShowType, int newShowType) => ShowRefits(0);

    /// <summary>A refit that was just built in takes the place of the one that was looked at.</summary>
    protected override void RefreshUI() => ShowRefits(Machine?.CurRefitId == m_wornRefitId ? m_curSelectRefitId : Machine?.CurRefitId ?? 0);

    private static int Readiness(ShenJiRefitConfig refit)
    {
        if (Data.CheckCurRefitCanActive(refit)) return 2;
        return Data.CheckCurRefitIsActive(refit.RefitID) ? 1 : 0;
    }

    private void ShowRefits(uint selectedId)
    {
        (m_curSelectRefitId, m_wornRefitId) = (selectedId, Machine?.CurRefitId ?? 0);
        var refits = ShenJiCfgMgr.Instance.GetAllRefitCfg().Where(static refit => refit.ShowType == 0 || Readiness(refit) > 0)
            .OrderBy(static refit => (Data.GetRefitEntry(refit.RefitID)?.IsWear != 1, -Readiness(refit), refit.RefitQuality, refit.RefitID))
            .ToArray();
        m_list.SetItems(refits.Length, (row, i) =>
        {
            row.RefreshUI(refits[i], Machine, refits[i].RefitID == selectedId);
            row.BindClickEvent(_ => ShowRefits(refits[i].RefitID == m_curSelectRefitId ? 0 : refits[i].RefitID));
        });
        GameEvent.Get<IShenJiUI>().HandelSelectRefitItemShowModel(ShenJiCfgMgr.Instance.GetRefitCfg(selectedId)?.ModelID ?? Machine?.ModelID ?? 0);
    }
}
