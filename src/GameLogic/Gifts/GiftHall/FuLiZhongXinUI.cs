using net;

namespace Q9Game;

/// <summary>Lists the functions of the welfare centre, with an item at the end that announces more to come.</summary>
public sealed class FuLiZhongXinUI : UIWindow
{
    [Child] private RowList<FuLiZhongXinItem> m_entries;

    private static FuLiZhongXinDataMgr Data => FuLiZhongXinDataMgr.Instance;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void RegisterEvent() => WatchUIEvents(Refresh, Data.DataEvents);

    protected override void OnCreate() => Refresh();

    private void Refresh()
    {
        List<CSWelfareCenterConfigEntry?> entries = [.. Data.GetCfgList()];
        if (Data.GetParamType(FuLiZhongXinParamType.IconPath).Length > 0)
            entries.Add(null);

        m_entries.SetItems(entries, static (item, entry) => item.Init(entry));
    }
}
