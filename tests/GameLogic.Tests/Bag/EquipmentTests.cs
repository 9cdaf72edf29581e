/*
 * Checks, against the practice server, that worn equipment changes the hero's attributes and power
 * as the slot rules and the tips promise. The tests enter the game, look up the gid of a piece by
 * its item id and put it on with Wear. Wear returns when the client's own data shows the piece as
 * worn, so the assertions after it read values that the server's answer has already updated.
 */
using GameLogic.Tests.Session;
using PracticeServer;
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
        // Taken before anything is worn, so that the gain of the sword is measured against the
        // bare hero.
        var (equips, bare) = (player.EquipData, (player.AttrData.Damage, player.FightVal));
        var (sword, better) = (Piece(10001), Piece(10002));
        Assert.True(equips.HasNewEquip && equips.CheckCanEquipByPos(EquipPosDefine.EquipWeapon));

        Wear(sword);
        Assert.Equal((bare.Damage + 20, bare.FightVal + 100), (player.AttrData.Damage, player.FightVal));
        Assert.False(equips.CheckCanEquipByPos(EquipPosDefine.EquipWeapon));
        Assert.Equal(player.AttrData.Damage, (int)player.AttrImpactMgr.listEffect.Single(static attr => attr.m_dataType == ActorAttrDataType.Damage).m_value);
        Assert.True(equips.CheckCanChangeEquippingEquip(equips.GetItemDataByGID(better)));

        Wear(better);
        // This lookup by slot yields the sword that is back in the bag; GetEquippedEquipDataByPos
        // below yields the worn piece.
        Assert.Equal(sword, equips.GetEquipItemDataByPos(EquipPosDefine.EquipWeapon)!.ItemGID);
        Assert.False(equips.CheckCanChangeEquippingEquip(equips.GetItemDataByGID(sword)));

        Wear(Piece(10012));
        // Two pieces are worn and both are asked off. A count of 1 with the weapon still in place
        // shows that just the robe went.
        EquipNetMgr.Instance.UnWearEquipReq(better);
        EquipNetMgr.Instance.UnWearEquipReq(equips.GetEquippedEquipDataByPos(EquipPosDefine.EquipCloth).ItemGID);
        Until(() => equips.GetEquippedCount() == 1, "the robe to be taken off; nobody goes without a weapon");
        Assert.Equal(better, equips.GetEquippedEquipDataByPos(EquipPosDefine.EquipWeapon).ItemGID);
    }

    /// <summary>Level, stars and stones of the worn piece pass to the next one.</summary>
    [Fact]
    public void Wearing_a_piece_adds_the_power_that_its_tips_showed()
    {
        Enter();
        var player = Center.m_curPlayerData!;
        var (worn, next) = (Piece(10001), Piece(10002));
        Wear(worn);
        OnServer(player => player.ChangePiece(worn, static piece => (piece.Level, piece.Stars, piece.Stones[1]) = (20, 12, 19001)));
        var (current, better) = (player.EquipData.GetItemDataByGID(worn, true)!, player.EquipData.GetItemDataByGID(next)!);
        Assert.True(player.EquipData.CheckCanChangeEquippingEquip(better));

        var tips = Mgr.ShowWindow<EquipPropertyTipsUI>()!;
        // Operands are evaluated from left to right, so the tips end on the better piece. Adding
        // the worn one for comparison must then leave the shown number unchanged.
        var (before, had, shown) = (player.FightVal, ShownPower(current), ShownPower(better));
        tips.SetOtherInfo(current);
        Assert.Equal(shown, ReadPower());
        Wear(next);
        // The old piece takes its power along, so the hero gains the difference: shown 300 after
        // 180 would mean 120 more.
        Assert.Equal(shown - had, (int)(player.FightVal - before));

        int ShownPower(GoodsInfo piece)
        {
            tips.Init(piece, new());
            return ReadPower();
        }

        int ReadPower() => int.Parse(tips.transform.FindActive("m_textSuitPower")!.Get<ZorText>()!.Text);
    }

    /// <summary>
    /// Single throws unless the bag holds exactly one piece with this item id.
    /// </summary>
    private static uint Piece(uint itemId) =>
        Center.m_curPlayerData!.EquipData.GetAllBagItemDatas().Single(item => item.ItemID == itemId).ItemGID;

    private void Wear(uint gid)
    {
        EquipNetMgr.Instance.WearEquipReq(gid);
        Until(() => GoodsInfo.IsWearing(Center.m_curPlayerData!.EquipData.GetItemDataByGID(gid, true)), "the piece to be worn");
    }
}
