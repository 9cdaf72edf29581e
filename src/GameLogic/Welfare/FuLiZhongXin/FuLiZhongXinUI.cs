using net;

namespace Q9Game;

/// <summary>A hanging picture for each function that the welfare centre gathers, and one for what is still to come.</summary>
public sealed class FuLiZhongXinUI : UIWindow
{
    [Child] private RowList<FuLiZhongXinItem> m_entries;

    private static FuLiZhongXinDataMgr Data => FuLiZhongXinDataMgr.Instance;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void RegisterEvent() => WatchUIEvents(Refresh, Data.Changes);

    protected override void OnCreate() => Refresh();

    private void Refresh()
    {
        List<CSWelfareCenterConfigEntry?> entries = [.. Data.GetCfgList()];
        if (Data.GetParamType(FuLiZhongXinParamType.IconPath).Length > 0) entries.Add(null);
        m_entries.SetItems(entries, static (item, entry) => item.Init(entry));
    }
}
