using ResDef;

namespace Q9Game;

/// <summary>The refits that the player knows of. A touch shows one in the workshop.</summary>
public sealed class ShenJiRefitPage : GrowthPage
{
    [Child] private UILoopListViewWidget<ShenJiRefitItem> m_list;
    private uint m_curSelectRefitId;

    protected override int[] Changes => [IShenJiUI_Event.UpdateShenJiData];

    private static ShenJiDataMgr Data => ShenJiDataMgr.Instance;

    private ShenJiData? Machine => (OwnerWindow as ShenJiMainUI)?.Chosen;

    /// <summary>The workshop itself shows the machine again after each change; the chosen refit stays marked.</summary>
    protected override void RefreshUI()
    {
        var refits = ShenJiCfgMgr.Instance.GetAllRefitCfg().Where(static refit => refit.ShowType == 0 || Readiness(refit) > 0)
            .OrderBy(static refit => (Data.GetRefitEntry(refit.RefitID)?.IsWear != 1, -Readiness(refit), refit.RefitQuality, refit.RefitID))
            .ToArray();
        m_list.SetItems(refits.Length, (row, i) =>
        {
            row.RefreshUI(refits[i], Machine, refits[i].RefitID == m_curSelectRefitId);
            row.BindClickEvent(_ => Choose(refits[i]));
        });
    }

    private static int Readiness(ShenJiRefitConfig refit)
    {
        if (Data.CheckCurRefitCanActive(refit)) return 2;
        return Data.CheckCurRefitIsActive(refit.RefitID) ? 1 : 0;
    }

    /// <summary>A second touch puts the machine itself back into the workshop.</summary>
    private void Choose(ShenJiRefitConfig refit)
    {
        m_curSelectRefitId = refit.RefitID == m_curSelectRefitId ? 0 : refit.RefitID;
        RefreshUI();
        GameEvent.Get<IShenJiUI>().HandelSelectRefitItemShowModel(m_curSelectRefitId == 0 ? Machine?.ModelID ?? 0 : refit.ModelID);
    }
}
