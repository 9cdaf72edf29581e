/*
 * Drives forging, refining, salvage, choice boxes and fashions through the client's requests to
 * the practice server and compares the hero's data afterwards. RunAndSettle carries most steps: it
 * performs an action and then settles, so that the next line already sees the server's answer.
 * Give and OnServer prepare possessions in the server's data, InBag finds the client's copy of an
 * item by its id. The salvage tests also click through the window, whose cells are named after
 * item ids.
 */
using Engine;
using GameLogic.Tests.Session;
using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Bag;

public class ForgeTests : SessionTest
{
    private const uint c_sword = 10001, c_crossbow = 10002, c_stone = 19001, c_sureStar = 19033, c_smithBox = 19043, c_sand = 19031, c_iron = 19032;

    /// <summary>
    /// Read anew at each access, so that no test keeps player data from before a reconnection.
    /// </summary>
    private PlayerData Hero => Center.m_curPlayerData!;

    /// <summary>
    /// Follows the slot and not a piece: once the crossbow is worn, the same property yields the
    /// crossbow.
    /// </summary>
    private GoodsInfo Weapon => Hero.EquipData.GetEquippedEquipDataByPos(EquipPosDefine.EquipWeapon);

    [Fact]
    public void Upgrades_stay_with_the_slot_when_its_piece_is_replaced_and_salvaged()
    {
        Enter();
        RunAndSettle(() => OnServer(static player => player.Give(CurrencyType.CURRENCY_GOLD, 9999)));
        Give(c_stone, 1);
        Give(c_sureStar, 1);
        var net = EquipNetMgr.Instance;
        RunAndSettle(() => net.WearEquipReq(InBag(c_sword).ItemGID));
        RunAndSettle(() => net.RequestLevelUp(Weapon.ItemGID, true));
        RunAndSettle(() => net.EquipUpStarLvReq(Weapon.ItemGID, true, c_sureStar));
        // Hole 3 refuses the stone. It stays in the bag and no hole is filled, which leaves it for
        // hole 2 in the next request.
        RunAndSettle(() => net.EquipInlayReq(Weapon.ItemGID, InBag(c_stone).ItemGID, 3));
        Assert.Equal((0, 1u), (Weapon.StoneCnt, Hero.GetItemNum(c_stone)));
        RunAndSettle(() => net.EquipInlayReq(Weapon.ItemGID, InBag(c_stone).ItemGID, 2));

        RunAndSettle(() => net.WearEquipReq(InBag(c_crossbow).ItemGID));
        // Level 11, star 1 and the stone in hole 2 were gained with the sword; the crossbow shows
        // them without an upgrade of its own.
        Assert.Equal((c_crossbow, 11u, 1u, c_stone), (Weapon.ItemID, Weapon.Level, Weapon.EquipStarLv, Weapon.Holes.Single(hole => hole.Id == 2).StoneId));

        // The promise and the gold are noted before the request, because the sword is gone
        // afterwards.
        var (promised, gold) = (new DecomposeYield([InBag(c_sword)]), Hero.GetMoney(CurrencyType.CURRENCY_GOLD));
        var amounts = promised.Amounts.ToDictionary();
        RunAndSettle(() => promised.AskAndSend(""));
        // The salvaged sword doesn't return the stone to the bag, since the stone now belongs to
        // the crossbow.
        Assert.Equal((0u, 0u), (Hero.GetItemNum(c_sword), Hero.GetItemNum(c_stone)));
        Assert.Equal(gold + amounts[CurrencyType.CURRENCY_GOLD], Hero.GetMoney(CurrencyType.CURRENCY_GOLD));
        // Compared with the whole balance, so the hero must own none of this currency before the
        // salvage.
        Assert.Equal(amounts[CurrencyType.CURRENCY_EQUIP_CURRENCY], Hero.QiHun);
    }

    [Fact]
    public void Refined_attributes_whose_answer_was_lost_are_offered_again_at_no_price()
    {
        const uint robe = 19103;
        Enter();
        RunAndSettle(() => OnServer(static player =>
        {
            player.Give(new Prize(BootyItemType.BOOTY_ITEM_TYPE_EQUIP, robe, 1, 3));
            player.Give(CurrencyType.CURRENCY_GOLD, 9999);
        }));
        var gold = Hero.GetMoney(CurrencyType.CURRENCY_GOLD);
        // Set directly before the request, so that the fault hits the answer to the refinement.
        // Earlier it would hit another message.
        Server.SimulatedFaults.Drop = 1;
        EquipNetMgr.Instance.EquipXiLianReq(InBag(robe).ItemGID);
        Until(static () => !Client.IsEntered, "the loss");
        Until(static () => Client.IsEntered, "the return");
        Settle();
        // The gold has dropped although the answer was lost, so the first request was paid. The
        // second one must leave this amount as it is.
        var left = Hero.GetMoney(CurrencyType.CURRENCY_GOLD);
        RunAndSettle(() => EquipNetMgr.Instance.EquipXiLianReq(InBag(robe).ItemGID));
        Assert.Equal((true, left), (left < gold, Hero.GetMoney(CurrencyType.CURRENCY_GOLD)));
    }

    [Fact]
    public void New_attributes_wait_for_a_choice_and_gain_one_with_the_next_quality()
    {
        const uint robe = 19103;
        const int lastPrefix = 4, extrasOfNextQuality = 3;
        Enter();
        RunAndSettle(() => OnServer(static player =>
        {
            player.Give(new Prize(BootyItemType.BOOTY_ITEM_TYPE_EQUIP, robe, 1, 3));
            // The last entry is the robe just given, so this must follow the line above. From this
            // prefix the reforge below leads to the next quality, where three extra attributes are
            // expected.
            player.Role.Get<PracticeServer.Bag>().Pieces[^1].Prefix = lastPrefix;
            player.Give(CurrencyType.CURRENCY_GOLD, 9999);
            player.Give(CurrencyType.CURRENCY_EQUIP_CURRENCY, 9999);
        }));
        RunAndSettle(() => EquipNetMgr.Instance.EquipXiLianReq(InBag(robe).ItemGID));
        // Closing the window decides nothing. The new attributes stay open through the reforge,
        // which doesn't bring the window back either, until the request below accepts them.
        Mgr.GetWindow<EquipXiLianUI>()!.Dismiss();
        RunAndSettle(() => EquipNetMgr.Instance.EquipReforgeReq(InBag(robe).ItemGID));
        Assert.Equal((false, true), (Mgr.GetWindow<EquipXiLianUI>() is not null, InBag(robe).IsRerollOpen));

        RunAndSettle(() => EquipNetMgr.Instance.EquipDealXiLianReq(InBag(robe).ItemGID, agree: true));
        Assert.Equal((extrasOfNextQuality, false), (InBag(robe).ExtraAttrData!.ExtraAttrCount, InBag(robe).IsRerollOpen));
    }

    /// <summary>
    /// With 3 boxes, 2 for sand and 1 for iron add up and give 6 sand and 1 iron, thus 3 sand per
    /// box. With 3 for sand and 1 for iron, 4 items are chosen from 3 boxes, so nothing is given
    /// and the boxes stay.
    /// </summary>
    [Theory]
    [InlineData(3, 2, 6, 1)]
    [InlineData(3, 3, 0, 0)]
    [InlineData(3, -1, 0, 0)]
    public void Choice_boxes_give_the_chosen_items_and_refuse_invalid_choices(uint boxes, int forSand, uint sand, uint iron)
    {
        Enter();
        Give(c_smithBox, 3);
        // For -1 sand the iron is 4, so that the sum is still 3. The refusal must then come from
        // the negative number and not from a wrong sum.
        RunAndSettle(() => GoodsUse.Consume(InBag(c_smithBox), boxes, (int)c_sand, forSand, (int)c_iron, forSand < 0 ? 4 : 1));
        Assert.Equal((sand, iron, sand > 0 ? 0u : 3), (Hero.GetItemNum(c_sand), Hero.GetItemNum(c_iron), Hero.GetItemNum(c_smithBox)));
    }

    [Fact]
    public void A_composed_robe_can_be_upgraded_with_either_of_its_materials()
    {
        const uint robe = 20502, silk = 20601, goods = 20602, scraps = 20603;
        Enter();
        Give(scraps, 20);
        Give(silk, 4);
        RunAndSettle(() => GoodsUse.Consume(InBag(scraps), 20));
        RunAndSettle(() => FashionNetMgr.Instance.ActiveFashionReq(robe));
        var fashion = Hero.FashionData.GetFashionInfoByFashionId(robe)!;
        Assert.True(fashion.IsCanUpStar());

        RunAndSettle(() => FashionNetMgr.Instance.UpQualityFashionReq(robe));
        // As many silk as were given are left, while the goods are used up. With this stock a
        // further star is not possible.
        Assert.Equal((2u, 0u, 4u, false), (fashion.m_fashionStar, Hero.GetItemNum(goods), Hero.GetItemNum(silk), fashion.IsCanUpStar()));
    }

    [Fact]
    public void A_fashion_leaves_the_hero_the_robe_after_which_it_is_cut()
    {
        const uint nightGarb = 20504, pineWind = 19103;
        Enter();
        // The piece is there before the activation and must still be in the bag after it: the
        // fashion doesn't use it up.
        RunAndSettle(() => OnServer(static player => player.Give(new Prize(BootyItemType.BOOTY_ITEM_TYPE_EQUIP, pineWind, 1, 3))));
        RunAndSettle(() => FashionNetMgr.Instance.ActiveFashionReq(nightGarb));
        Assert.True(Hero.FashionData.GetFashionInfoByFashionId(nightGarb)!.m_isActive);
        Assert.Contains(Hero.EquipData.BagItems, static item => item.ItemID == pineWind);
    }

    [Fact]
    public void After_a_refused_salvage_the_list_still_shows_new_pieces()
    {
        const uint robe = 19103;
        Enter();
        var salvage = Mgr.ShowWindow<EquipDecomposeUI>()!;
        var sword = new DecomposeYield([InBag(c_sword)]);
        // Locked in the server's data after the salvage was prepared from the client's, so that
        // the server refuses a request that the client still considers possible.
        OnServer(static player => player.Role.Get<PracticeServer.Bag>().Pieces.Find(static piece => piece.ItemId == c_sword)!.IsLocked = true);
        RunAndSettle(() => sword.AskAndSend(""));
        // The robe must be absent first; otherwise finding its cell below wouldn't prove that the
        // list was refreshed.
        Assert.Null(salvage.transform.FindDeep($"Item{robe}"));

        RunAndSettle(() => OnServer(static player => player.Give(new Prize(BootyItemType.BOOTY_ITEM_TYPE_EQUIP, robe, 1, 3))));
        Assert.NotNull(salvage.transform.FindDeep($"Item{robe}"));
    }

    [Fact]
    public void A_piece_that_the_player_deselects_is_kept_by_each_salvage_and_filter()
    {
        Enter();
        var salvage = Mgr.ShowWindow<EquipDecomposeUI>()!;
        Assert.True(IsSelected(c_sword));
        Cell(c_sword)!.Get<ZorButton>()!.onClick.Raise();
        salvage.transform.FindActive("m_btnDecompose")!.Get<Button>()!.Clicked.Raise();
        // The mask must be seen before its end is awaited. Waiting for its absence alone would
        // succeed before the animation has begun.
        Until(() => salvage.transform.FindActive("m_goMask") is not null, "the salvage");
        Until(() => salvage.transform.FindActive("m_goMask") is null, "the end of its animation");
        // Changing the filter selects anew. The crossbow must be chosen then, but the sword, which
        // was clicked off earlier, must not.
        salvage.transform.FindActive("m_ddQuality")!.Get<DropDown>()!.Value = (int)ColorQuality.COLOR_HONG;
        Assert.Equal((false, true), (IsSelected(c_sword), IsSelected(c_crossbow)));

        SceneObject? Cell(uint item) => salvage.transform.FindActive($"Item{item}");

        // False for a cell without the active mark and also for an item that has no active cell.
        bool IsSelected(uint item) => Cell(item)?.Transform.FindActive("m_goSelect") is not null;
    }

    /// <summary>
    /// Finds unworn items. Single throws if there is none or more than one entry with this id.
    /// </summary>
    private GoodsInfo InBag(uint itemId) => Hero.EquipData.BagItems.Single(item => item.ItemID == itemId);

    private void Give(uint itemId, uint count) => RunAndSettle(() => OnServer(player => player.Give(itemId, count)));

    /// <summary>
    /// The requests return before they are answered; without settling, the next line would read the
    /// old state.
    /// </summary>
    private void RunAndSettle(Action action)
    {
        action();
        Settle();
    }
}
