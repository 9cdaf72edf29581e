/*
 * Looks up the hole's stone and shows either its picture and attributes or, without one, the
 * hole's name and a note that it is empty.
 */
using Engine;

namespace Q9Game;

/// <summary>Line in the tips for a hole: empty, or its stone with its attributes.</summary>
public sealed class EquipProStoneItem : UIWindowWidget
{
    private static readonly Color s_empty = UICommonCfg.ParseColor("9C9791");

    private Image m_imgBottom, m_imgStone;
    private ZorText m_textStone;

    public void Init(EquipHole hole)
    {
        var stone = ItemConfigMgr.Instance.GetStoneCfg(hole.StoneId);
        // Both pictures are switched on each call, so a line can be filled again for another hole
        // without keeping its old state.
        m_imgBottom.SceneObject.SetActive(stone is null);
        m_imgStone.SceneObject.SetActive(stone is not null);
        if (stone is null)
        {
            m_textStone.ShowName($"{hole.Name} · {G.R(TextDefine.ID_LABEL_EQUIP_NOT_INLAY)}", 1);
            m_textStone.Color = s_empty;
            return;
        }

        UICommonCfg.SetSprite(m_imgStone, ItemConfigDataMgr.Instance.GetItemConfig(stone.ItemID)?.IconName);
        m_textStone.ShowName(AttrWords.JoinPlain(stone.ImpactData, "  "), (int)stone.Quality);
    }
}
