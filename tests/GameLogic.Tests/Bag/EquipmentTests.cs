using GameLogic.Tests.Session;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Bag;

public class EquipmentTests : SessionTest
{
    [Fact]
    public void Equipping_a_piece_changes_attributes_and_power()
    {
        Enter();
        var player = Center.m_curPlayerData!;
        var (equips, bare) = (player.EquipData, (player.AttrData.Damage, player.FightVal));
        var (sword, better) = (Piece(10001), Piece(10002));
        Assert.True(equips.HasNewEquip && equips.CheckCanEquipByPos(EquipPosDefine.EquipWeapon));

        Wear(sword);
        Assert.Equal((bare.Damage + 20, bare.FightVal + 100), (player.AttrData.Damage, player.FightVal));
        Assert.False(equips.CheckCanEquipByPos(EquipPosDefine.EquipWeapon));
        Assert.Equal(player.AttrData.Damage, (int)player.AttrImpactMgr.listEffect.Single(static attr => attr.m_dataType == ActorAttrDataType.Damage).m_value);
        Assert.True(equips.CheckCanChangeEquippingEquip(equips.GetItemDataByGID(better)));

        Wear(better);
        Assert.Equal(sword, equips.GetEquipItemDataByPos(EquipPosDefine.EquipWeapon)!.ItemGID);
        Assert.False(equips.CheckCanChangeEquippingEquip(equips.GetItemDataByGID(sword)));

        Wear(Piece(10012));
        EquipNetMgr.Instance.UnWearEquipReq(better);
        EquipNetMgr.Instance.UnWearEquipReq(equips.GetEquippedEquipDataByPos(EquipPosDefine.EquipCloth).ItemGID);
        Until(() => equips.GetEquippedCount() == 1, "the robe to be taken off; nobody goes without a weapon");
        Assert.Equal(better, equips.GetEquippedEquipDataByPos(EquipPosDefine.EquipWeapon).ItemGID);

        uint Piece(uint itemId) => equips.GetAllBagItemDatas().Single(item => item.ItemID == itemId).ItemGID;

        void Wear(uint gid)
        {
            EquipNetMgr.Instance.WearEquipReq(gid);
            Until(() => GoodsInfo.IsWearing(equips.GetItemDataByGID(gid, true)), "the piece to be worn");
        }
    }
}
