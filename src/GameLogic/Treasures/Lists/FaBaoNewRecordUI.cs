/*
 * Builds a line from each record in FaBaoNewDataMgr, with the player's name and the reward, and
 * builds them all again when FaBaoRecordChange is raised.
 */
using net;

namespace Q9Game;

/// <summary>Lists the latest rewards of the draw for treasures.</summary>
public sealed class FaBaoNewRecordUI : FaBaoListUI
{
    protected override void RegisterEvent() => AddUIEvent(IFaBaoNewUI_Event.FaBaoRecordChange, Refresh);

    protected override void OnCreate() => Refresh();

    /// <summary>
    /// A count of zero or an unknown item gives an empty value, so the line still shows the name.
    /// </summary>
    private static string FormatReward(CSFaBaoNewRecordEntry record) =>
        record.ItemCnt != 0 && ItemConfigDataMgr.Instance.GetItemConfig(record.ItemID) is { } item
            ? UICommonCfg.GetColorDesc($"{item.ItemName} *{record.ItemCnt}", item.Quality)
            : "";

    private void Refresh()
    {
        var records = FaBaoNewDataMgr.Instance.FaBaoNewRecordList;
        var lines = records.Select(static record => (G.R(TextDefine.ID_LABEL_DRAW_FOUND_BY, record.RoleName), FormatReward(record)));
        ShowLines(lines, TextDefine.ID_FABAO_NO_RECORDS);
    }
}
