/*
 * Draws one equipment slot for the player or for somebody else. Init and InitShow differ in where
 * the piece comes from, in the options for its tips and in the level-up mark; both leave the
 * drawing and the click to ShowPiece.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Equipment slot: shows the worn piece, or an icon of what belongs there.</summary>
public sealed class EquipPageEquipItem : UIEventItem<EquipPageEquipItem>
{
    [Child] private EquipItem m_itemEquip;
    private SceneObject m_goBg;
    private Image m_imgBg;
    [Child] private BobbingMark m_goCanLvUp;

    public void Init(GoodsInfo equipData, EquipPosDefine equipPosDefine)
    {
        ShowPiece(equipData, equipPosDefine, null, new(IsLockShown: true, HasButtons: true));
        // Without player data the comparison gives false and the mark stays hidden.
        m_goCanLvUp.ShowBobbing(DataCenterSys.Instance.m_curPlayerData?.EquipData.CheckCanLevelUpByData(equipData) == true);
    }

    /// <summary>Shows what another player wears in this slot.</summary>
    public void InitShow(EquipPosDefine pos, OtherPlayerData player)
    {
        ShowPiece(player.EquipData.GetEquippedEquipDataByPos(pos), pos, player, new(IsOtherPlayer: true, Wearer: player));
        // Cells may have shown the mark before, and levelling up concerns only the player's own
        // equipment.
        m_goCanLvUp.Show(false);
    }

    /// <summary>
    /// A position without an icon of its own gets the general one.
    /// </summary>
    public static string GetDefaultIcon(EquipPosDefine equipPosDefine) => equipPosDefine switch
    {
        EquipPosDefine.EquipWeapon => "js_icon_zbk_wuqi",
        EquipPosDefine.EquipRing => "js_icon_zbk_jiezhi",
        EquipPosDefine.EquipCloth => "js_icon_zbk_yifu",
        EquipPosDefine.EquipNecklace => "js_icon_zbk_peishi",
        EquipPosDefine.EquipTrousers => "js_icon_zbk_kuzi",
        EquipPosDefine.EquipShoe => "js_icon_zbk_xiezi",
        _ => "juese_gj",
    };

    private void ShowPiece(GoodsInfo piece, EquipPosDefine pos, OtherPlayerData? wearer, ItemTipsOptions options)
    {
        var isEmpty = GoodsInfo.IsNull(piece);
        // Also done for an empty place, so that the cell doesn't keep showing an earlier piece.
        m_itemEquip.RefreshData(piece, playerData: wearer);
        m_goBg.SetActive(isEmpty);
        if (isEmpty)
            UICommonCfg.SetSprite(m_imgBg, GetDefaultIcon(pos));
        else
            m_itemEquip.ShowType(EquipItemShowType.Equipped);

        // Bound anew with each piece, since the handler keeps the piece and options it was given.
        // An empty slot opens the tips with null for the item.
        BindClickEvent(_ => ItemTips.Open(GoodsInfo.IsEquip(piece) ? piece : null, options));
    }
}
