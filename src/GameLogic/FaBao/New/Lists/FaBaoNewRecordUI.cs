/*
 * Shows the hunt's records as lines of finder and find. It fills itself on creation and again at
 * each FaBaoRecordChange.
 */
using net;

namespace Q9Game;

/// <summary>What has been found on the hunt lately.</summary>
public sealed class FaBaoNewRecordUI : FaBaoListUI
{
    protected override void RegisterEvent() => AddUIEvent(IFaBaoNewUI_Event.FaBaoRecordChange, Refresh);

    protected override void OnCreate() => Refresh();

    /// <summary>
    /// A record with a count of 0 or an unknown item gives an empty text, so its line still shows
    /// the finder's name. Otherwise the item's name and count are coloured by its quality.
    /// </summary>
    private static string Find(CSFaBaoNewRecordEntry record) => record.ItemCnt != 0 && ItemConfigDataMgr.Instance.GetItemConfig(record.ItemID) is { } item
        ? UICommonCfg.GetColorDesc($"{item.ItemName} *{record.ItemCnt}", item.Quality)
        : "";

    private void Refresh()
    {
        var records = FaBaoNewDataMgr.Instance.FaBaoNewRecordList;
        ShowLines(records.Select(static record => (G.R(TextDefine.ID_LABEL_DRAW_FOUND_BY, record.RoleName), Find(record))), TextDefine.ID_FABAO_NO_RECORDS);
    }
}
