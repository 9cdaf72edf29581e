/*
 * Shows one EquipStoneItem per hole of the piece, without a candidate, so that each cell displays
 * the hole's own state and handles its clicks itself.
 */
using Engine;

namespace Q9Game;

/// <summary>Forge tab to set stones into a piece's holes.</summary>
public sealed class ForgeInlayPanel : ForgePanel
{
    private readonly List<EquipStoneItem> m_stoneList = [];
    private Transform m_rectStoneContent;

    public override TextDefine Title => TextDefine.ID_LABEL_EQUIP_INLAY;

    public override bool HasRedDot(GoodsInfo piece) => Player?.EquipData.CheckCanInlayByData(piece) == true;

    protected override void Refresh()
    {
        var holes = Piece.Holes.ToArray();
        // Adjusts the cells to the hole count before they are indexed.
        AdjustIconNum(m_stoneList, holes.Length, m_rectStoneContent);
        for (var i = 0; i < holes.Length; i++)
            m_stoneList[i].Init(Piece, holes[i]);
    }
}
