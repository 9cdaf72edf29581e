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

    [Fact]
    public void A_piece_that_breaks_up_a_set_is_only_marked_as_better_if_it_outweighs_the_bonus()
    {
        const uint finerRobe = 19103;
        const int white = 1, green = 2, blue = 3;
        Enter();
        OnServer(static player =>
        {
            player.GrowTo(10);
            var bag = player.Role.Get<PracticeServer.Bag>();
            bag.Pieces.Clear();
            foreach (var item in new uint[] { 10001, 10011, 10012, 10013, 10014, 10015 })
                Add(bag, item, blue).IsWorn = true;

            var finer = Add(bag, finerRobe, green);
            bag.Pieces.ForEach(static piece => piece.Extras.Clear());
            player.Push(finer);
            player.ToggleWorn();
        });
        var equips = Center.m_curPlayerData!.EquipData;
        var finer = equips.BagItems.Single(static item => item.ItemID == finerRobe);
        Assert.True(equips.IsBetterThanWorn(finer));
        Assert.False(equips.CheckCanChangeEquippingEquip(finer));

        OnServer(static player => player.ChangePiece(player.Role.Wears(EquipPosDefine.EquipShoe)!.Gid, static piece => piece.Quality = white));
        Assert.True(equips.CheckCanChangeEquippingEquip(finer));
    }

    [Fact]
    public void Equipping_what_is_marked_as_better_never_lowers_the_power()
    {
        const int heroes = 20, spare = 12;
        var (luck, marked) = (new Random(1), 0);
        var rows = Tables<EquipConfig>.Rows.FindAll(static row => row.PinJie > 0);
        Enter();
        var hero = Center.m_curPlayerData!;
        for (var i = 0; i < heroes; i++)
        {
            OnServer(GiveRandomGear);
            while (hero.EquipData.BagItems.FirstOrDefault(hero.EquipData.CheckCanChangeEquippingEquip) is { } better)
            {
                var before = hero.FightVal;
                EquipNetMgr.Instance.WearEquipReq(better.ItemGID);
                Settle();
                Assert.True(hero.FightVal >= before, $"{better.FullName}: {before} -> {hero.FightVal}");
                marked++;
            }
        }

        Assert.True(marked > heroes);

        void GiveRandomGear(PracticeServer.Player player)
        {
            player.GrowTo(10);
            var bag = player.Role.Get<PracticeServer.Bag>();
            foreach (var old in bag.Pieces.ToArray())
                player.RemovePiece(old);

            var (quality, stars) = (luck.Next(1, 5), luck.Next(6));
            for (var slot = 1; slot <= (int)EquipPosDefine.EquipShoe; slot++)
                AddRandom(row => row.Type == slot).IsWorn = true;

            for (var j = 0; j < spare; j++)
                player.Push(AddRandom(static _ => true));

            player.ToggleWorn();

            Piece AddRandom(Predicate<EquipConfig> isWanted)
            {
                var piece = Add(bag, luck.GetItems(rows.FindAll(isWanted).ToArray(), 1)[0].ItemID, quality + luck.Next(3));
                (piece.Level, piece.Stars) = ((uint)luck.Next(1, 30), (uint)(stars + luck.Next(3)));
                return piece;
            }
        }
    }

    private static Piece Add(PracticeServer.Bag bag, uint itemId, int quality)
    {
        var piece = bag.Add(itemId, quality);
        piece.IsNew = false;
        return piece;
    }
}
