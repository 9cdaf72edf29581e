/*
 * Shows a set with its members and a text line for each of its star configurations. RefreshView
 * does all the work and can be called again with another set, both by the list on the page of sets
 * and by the tips window. It takes texts and members from the configuration, and the star that
 * decides which lines are highlighted from the player's data.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A set of treasures, with its attributes at each star level.</summary>
public sealed class FaBaoNewSuitItem : UILoopItemWidget
{
    /// <summary>
    /// Number of attributes passed to each text of s_lines.
    /// </summary>
    private const int c_attrsInLine = 3;

    /// <summary>Only the lines for a number of stars can be active, not the outlook beyond them.</summary>
    private const int c_linesWithActiveState = 3;

    private static readonly TextDefine[] s_lines =
        [
            TextDefine.ID_LABEL_FABAO_SUIT_ALL, TextDefine.ID_LABEL_FABAO_SUIT_3_STARS, TextDefine.ID_LABEL_FABAO_SUIT_5_STARS,
            TextDefine.ID_LABEL_FABAO_SUIT_BEYOND,
        ];

    private readonly List<FaBaoNewItem> m_itemList = [];
    private RectTransform m_tfItemList;
    private ZorText m_textSuitName, m_textAttrs;

    /// <param name="isOpenClick">Whether a touch on a treasure opens its window. Only then do the treasures have red dots.</param>
    public void RefreshView(uint suitId, bool isOpenClick)
    {
        var data = FaBaoNewDataMgr.Instance;
        var configs = FaBaoNewConfigMgr.Instance;
        // An id without a configuration leaves the view as it was.
        if (data.GetCurFaBaoSuitConfig(suitId) is not { } suit)
            return;

        var members = configs.GetShownMembers(suit).ConvertAll(static cfg => cfg.FaBaoID);
        m_textSuitName.Text = suit.SuitName;
        var star = data.GetCurFaBaoSuitStar(suitId);
        // The star counts the lines reached: 2 highlights those at index 0 and 1, 3 also the one
        // at index 2. A line from index 3 on stays plain whatever the star.
        var lines = configs.GetFaBaoSuitConfigs(suitId).Select((cfg, index) => FormatLine(cfg, index, index < c_linesWithActiveState && star > index));
        m_textAttrs.Text = string.Join('\n', lines);
        AdjustIconNum(m_itemList, members.Count, m_tfItemList);
        // Without a handler, touches on a treasure don't lead to OpenTreasure.
        foreach (var (item, id) in m_itemList.Zip(members))
            item.Init(id, isOpenClick ? OpenTreasure : null, isOpenClick, inSuit: true);

        void OpenTreasure(uint faBaoId)
        {
            data.FaBaoNewDevelopUiList = members;
            GameEvent.Get<IFaBaoNewUI>().ShowFaBaoNewDevelopUI(faBaoId);
        }
    }

    private static string FormatLine(FaBaoNewSuitConfig cfg, int index, bool isActive)
    {
        var attrs = cfg.ImpactData.Where(static attr => attr.DataType != 0).Select(AttrHelper.GetAttrDisplayInfo).OfType<AttrDisplayInfo>()
            .Select(static attr => G.R(TextDefine.ID_LABEL_FABAO_SUIT_GAIN, attr.attrName, attr.strVal));
        // Pads or cuts to three arguments, so the text has a value for each: two attributes are
        // followed by an empty string, and a fourth is dropped. Lines past the last text reuse it,
        // so index 5 takes the one at index 3.
        var line = G.R(s_lines[Math.Min(index, s_lines.Length - 1)], [.. attrs.Concat(Enumerable.Repeat("", c_attrsInLine)).Take(c_attrsInLine)]);
        return isActive ? $"<color=#3d6b4b><b>{line}</b></color>" : line;
    }
}
