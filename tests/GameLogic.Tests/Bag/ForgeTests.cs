using GameLogic.Tests.Session;
using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Bag;

public class ForgeTests : SessionTest
{
    private const uint c_sword = 10001, c_crossbow = 10002, c_stone = 19001, c_sureStar = 19033, c_smithBox = 19043, c_sand = 19031, c_iron = 19032;

    private PlayerData Hero => Center.m_curPlayerData!;

    private GoodsInfo Weapon => Hero.EquipData.GetEquippedEquipDataByPos(EquipPosDefine.EquipWeapon);

    [Fact]
    public void Level_stars_and_stones_stay_with_the_place_and_the_old_piece_is_salvaged_bare()
    {
        Enter();
        Give(c_stone, 1);
        Give(c_sureStar, 1);
        var net = EquipNetMgr.Instance;
        Do(() => net.WearEquipReq(InBag(c_sword).ItemGID));
        Do(() => net.RequestLevelUp(Weapon.ItemGID, true));
        Do(() => net.EquipUpStarLvReq(Weapon.ItemGID, true, c_sureStar));
        Do(() => net.EquipInlayReq(Weapon.ItemGID, InBag(c_stone).ItemGID, 3));
        Assert.Equal((0, 1u), (Weapon.StoneCnt, Hero.GetItemNum(c_stone)));
        Do(() => net.EquipInlayReq(Weapon.ItemGID, InBag(c_stone).ItemGID, 2));

        Do(() => net.WearEquipReq(InBag(c_crossbow).ItemGID));
        Assert.Equal((c_crossbow, 11u, 1u, c_stone), (Weapon.ItemID, Weapon.Level, Weapon.EquipStarLv, Weapon.Holes.Single(hole => hole.Id == 2).StoneId));

        var (promised, gold) = (new DecomposeYield([InBag(c_sword)]), Hero.GetMoney(CurrencyType.CURRENCY_GOLD));
        var amounts = promised.Amounts.ToDictionary();
        Do(() => promised.AskAndSend(""));
        Assert.Equal((0u, 0u), (Hero.GetItemNum(c_sword), Hero.GetItemNum(c_stone)));
        Assert.Equal(gold + amounts[CurrencyType.CURRENCY_GOLD], Hero.GetMoney(CurrencyType.CURRENCY_GOLD));
        Assert.Equal(amounts[CurrencyType.CURRENCY_EQUIP_CURRENCY], Hero.QiHun);
    }

    [Theory]
    [InlineData(3, 2, 6, 1)]
    [InlineData(3, 3, 0, 0)]
    [InlineData(3, -1, 0, 0)]
    public void Boxes_give_what_was_chosen_and_no_more_than_there_are(uint boxes, int forSand, uint sand, uint iron)
    {
        Enter();
        Give(c_smithBox, 3);
        Do(() => GoodsUse.Consume(InBag(c_smithBox), boxes, (int)c_sand, forSand, (int)c_iron, forSand < 0 ? 4 : 1));
        Assert.Equal((sand, iron, sand > 0 ? 0u : 3), (Hero.GetItemNum(c_sand), Hero.GetItemNum(c_iron), Hero.GetItemNum(c_smithBox)));
    }

    [Fact]
    public void Scraps_make_a_robe_whose_stars_either_material_pays_in_full()
    {
        const uint robe = 20502, silk = 20601, goods = 20602, scraps = 20603;
        Enter();
        Give(scraps, 20);
        Give(silk, 4);
        Do(() => GoodsUse.Consume(InBag(scraps), 20));
        Do(() => FashionNetMgr.Instance.ActiveFashionReq(robe));
        var fashion = Hero.FashionData.GetFashionInfoByFashionId(robe)!;
        Assert.True(fashion.IsCanUpStar());

        Do(() => FashionNetMgr.Instance.UpQualityFashionReq(robe));
        Assert.Equal((2u, 0u, 4u, false), (fashion.m_fashionStar, Hero.GetItemNum(goods), Hero.GetItemNum(silk), fashion.IsCanUpStar()));
    }

    [Fact]
    public void A_robe_is_made_over_only_when_it_is_neither_worn_nor_locked()
    {
        const uint nightGarb = 20504, pineWind = 19103;
        Enter();
        Do(() => OnServer(static player => player.Give(new Prize(BootyItemType.BOOTY_ITEM_TYPE_EQUIP, pineWind, 1, 3))));
        var (fashion, robe) = (Hero.FashionData.GetFashionInfoByFashionId(nightGarb)!, InBag(pineWind));
        Assert.True(fashion.IsListed);
        Do(() => EquipNetMgr.Instance.EquipLockReq(robe.ItemGID));
        Assert.False(fashion.IsListed);
    }

    private GoodsInfo InBag(uint itemId) => Hero.EquipData.BagItems.Single(item => item.ItemID == itemId);

    private void Give(uint itemId, uint count) => Do(() => OnServer(player => player.Give(itemId, count)));

    private void Do(Action action)
    {
        action();
        Settle();
    }
}
