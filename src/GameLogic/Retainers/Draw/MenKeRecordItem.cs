/*
 * Fills one row of the rare draws with the player's name and the item, and derives the stripe and
 * the separator from the row's index.
 */
using Engine;

namespace Q9Game;

/// <summary>A player with the rare card that he has drawn.</summary>
public sealed class MenKeRecordItem : UILoopItemWidget
{
    private SceneObject m_goBg, m_goLine;
    private ZorText m_textName, m_textValue;

    public void SetValue(net.CSMenKeDrawRecordEntry record, int index)
    {
        m_goBg.SetActive(index % 2 == 1);
        m_goLine.SetActive(index > 0);
        m_textName.Text = G.R(TextDefine.ID_LABEL_DRAW_FOUND_BY, record.RoleName);
        // Without a count or a known item the value stays empty, while the name still shows.
        m_textValue.Text = record.ItemCnt > 0 && ItemConfigDataMgr.Instance.GetItemConfig(record.ItemID) is { } item
            ? UICommonCfg.GetColorDesc($"{item.ItemName} *{record.ItemCnt}", item.Quality)
            : "";
    }
}
