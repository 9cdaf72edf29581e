/*
 * Shows one EquipStoneItem per fitting stone, passing its id as the candidate; a change of the
 * player's equipment runs Init again with the stored piece and hole.
 */
using Engine;

namespace Q9Game;

/// <summary>List of the stones in the bag that fit a hole.</summary>
public sealed class EquipChooseStoneUI : UIWindow
{
    private readonly List<EquipStoneItem> m_stoneList = [];
    private Transform m_rectContent;
    private GoodsInfo m_piece = new();
    private EquipHole m_hole;

    public void Init(GoodsInfo piece, EquipHole hole)
    {
        m_piece = piece;
        m_hole = hole;
        var stones = DataCenterSys.Instance.m_curPlayerData?.EquipData.GetStoneConfigsByStoneType(hole.StoneType).ToArray() ?? [];
        // The cell count must match first, as the loop indexes cells by stone.
        AdjustIconNum(m_stoneList, stones.Length, m_rectContent);
        for (var i = 0; i < stones.Length; i++)
            m_stoneList[i].Init(piece, hole, stones[i].ItemID);
    }

    protected override void RegisterEvent() => AddUIEvent(IActorLogicEvent_Event.OnMainPlayerEquipChange, () => Init(m_piece, m_hole));
}
