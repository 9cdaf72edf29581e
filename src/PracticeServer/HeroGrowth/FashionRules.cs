/*
 * Handles the requests for fashions and turns owned fashions and bonds into attributes. Ownership
 * and stars live in the role's looks, bond levels in the Wardrobe, while prices, demands and
 * effects come from config tables. Fashions are unlocked either by a direct request or by using an
 * item, and both ways charge through PayFor. Bonds act in two ways: some add attributes to the
 * hero, the others raise what fashions give. Raising a bond therefore also sends the hero's
 * strength anew.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Wardrobe (HeroGrowth/Wardrobe). Unlocks and puts on fashions of every kind, and upgrades their stars and bonds.</summary>
public sealed class FashionRules : Feature
{
    /// <summary>What a bond strengthens: the hero, or all fashions. Any other value stands for the fashions that it binds.</summary>
    private const byte c_forHero = 1, c_forAll = 3;

    public FashionRules()
    {
        On<CSActiveFashionReq, CSActiveFashionRes>(static (player, req, res) =>
        {
            Activate(player, (uint)req.FashionID);
            res.FashionID = req.FashionID;
        });
        On<CSWearFashionReq, CSWearFashionRes>(static (player, req, res) =>
        {
            player.WearFashion(req.FashionID);
            res.FashionID = req.FashionID;
        });
        On<CSUnWearFashionReq, CSUnWearFashionRes>(static (player, req, res) =>
        {
            player.WearFashion(req.FashionID, isWorn: false);
            res.FashionID = req.FashionID;
        });
        On<CSUpFashionQualityReq, CSUpFashionQualityRes>(static (player, req, res) =>
        {
            RaiseStar(player, req.FashionID);
            res.FashionID = req.FashionID;
        });
        On<CSUpFashionYuanfenLevelReq, CSUpFashionYuanfenLevelRes>(static (player, req, res) =>
        {
            RaiseBond(player, (uint)req.YuanfenID);
            res.YuanfenID = req.YuanfenID;
        });
    }

    /// <summary>The attributes that fashions of one kind give by themselves.</summary>
    public static IEnumerable<ResAttrImpactData> AttributesOf(Role role, FashionType type) =>
        role.OwnedFashions().Where(look => look.Config().FashionType == (int)type).SelectMany(static look => Attributes(look, []));

    public override void FillRoleData(Role role, CSRoleData data)
    {
        data.HaveFashionData = 1;
        role.FillFashionData(data.FashionData);
    }

    public override void OnRoleLogin(Player player) => PushBonds(player);

    public override IEnumerable<ResAttrImpactData> Attributes(Role role)
    {
        var levels = role.Get<Wardrobe>().Bonds;
        // Takes only the row of each bond's present level, so lower levels don't add up. A bond
        // that was never raised counts as level 0.
        var bonds = Tables<FashionYuanfenConfig>.Rows.FindAll(row => levels.GetValueOrDefault(row.YuanfenID) == row.YuanfenLevel);
        var forHero = bonds.Where(static bond => bond.ImpactType == c_forHero).SelectMany(static bond => bond.ImpactData);
        // Hero bonds are added once and unscaled, after the fashions, whose own attributes the
        // other bonds have raised already.
        return role.OwnedFashions().SelectMany(look => Attributes(look, bonds)).Concat(forHero);
    }

    public override bool TryGive(Player player, Prize prize)
    {
        if (prize.Type != BootyItemType.BOOTY_ITEM_TYPE_FASHION)
            return false;

        player.GiveFashion(prize.Item);
        return true;
    }

    /// <summary>
    /// Using an item that unlocks a fashion takes only the fashion's price. The rest stays in the bag, because it also pays for stars.
    /// </summary>
    public override Prize[]? Use(Player player, GoodsConfig goods, uint count)
    {
        if (goods.Func is { FuncValue: (byte)GoodsFuncType.GOODS_FUNCTYPE_FASHION_DEBRIS, ArrFuncParam: [var each, var whole, ..] })
        {
            // Fragments are used up in full sets only. If a set takes 10, using 30 gives 3 whole
            // items, and 25 is refused.
            Refusal.Unless(count % each == 0, RefusalReason.NotEnough);
            return [Prize.Goods((uint)whole, count / (uint)each)];
        }

        if (goods.ActiveFashionID == 0)
            return null;

        // Puts the used items into the bag first, since PayFor takes its price from there. In the
        // other order the price could be missing.
        player.Give(goods.ItemID, count);
        PayFor(player, goods.ActiveFashionID);
        // The fashion isn't given here but returned as a prize of the type that TryGive turns into
        // an owned fashion.
        return [new(BootyItemType.BOOTY_ITEM_TYPE_FASHION, goods.ActiveFashionID, 1, goods.Quality)];
    }

    /// <param name="ahead">Number of stars above the fashion's current ones.</param>
    private static FashionUpQualityConfig? StarOf(Wardrobe.Look look, int ahead = 0) =>
        Tables<FashionUpQualityConfig>.Rows.Find(row => row.FashionID == look.Id && row.FashionStar == look.Stars + ahead);

    /// <summary>The attributes of a fashion, including the percentage that bonds add to it.</summary>
    private static IEnumerable<ResAttrImpactData> Attributes(Wardrobe.Look look, List<FashionYuanfenConfig> bonds)
    {
        // Without bonds, as in AttributesOf, there are no shares, and each attribute is multiplied
        // by 1.
        var shares = bonds.Where(Strengthens).SelectMany(static bond => bond.ImpactData).ToArray();
        return (StarOf(look)?.ImpactData ?? []).Select(attr => attr.Times(1 + ShareFor(attr.DataType)));

        // Shares for the same attribute are added, not multiplied: 0.1 and 0.05 make a factor of
        // 1.15.
        float ShareFor(short attribute) => shares.Where(share => share.DataType == attribute).Sum(static share => share.Value);

        // A bond for the hero is left out even if it names this fashion; otherwise it would count
        // both here and in the hero's own attributes.
        bool Strengthens(FashionYuanfenConfig bond) =>
            bond.ImpactType == c_forAll || (bond.ImpactType != c_forHero && bond.UpNeedDemand.Any(demand => demand.FashionID == look.Id));
    }

    private static void Activate(Player player, uint id)
    {
        PayFor(player, id);
        player.GiveFashion(id);
    }

    /// <summary>Charges what a fashion costs. Refuses the request when the hero has it already, or when it can't be bought.</summary>
    private static void PayFor(Player player, uint id)
    {
        var active = Tables<FashionConfig>.Get(row => row.FashionID == id).ActiveData;
        // Comes before any payment, so that a fashion he already owns costs nothing.
        Refusal.Unless(player.Role.OwnedFashion(id) is null, RefusalReason.DoneAlready);
        switch ((FashionActiveType)active.ActiveType)
        {
            case FashionActiveType.MoneyActiveType:
                player.Pay((CurrencyType)active.ConditionParam1, (uint)active.ConditionParam2);
                break;
            case FashionActiveType.GoodActiveType:
                // The first parameter is read in two ways: as the fashion id of equipment in the
                // bag, and as the id of the item to pay. Enough unworn pieces make the fashion
                // free.
                if (!HasPattern(player, active.ConditionParam1, active.ConditionParam2))
                    player.Pay((uint)active.ConditionParam1, (uint)active.ConditionParam2);

                break;
            case FashionActiveType.UnrealActiveType:
                // Costs one item, plus an amount of currency if the third parameter is above 0.
                player.Pay((uint)active.ConditionParam1, 1);
                if (active.ConditionParam3 > 0)
                    player.Pay((CurrencyType)active.ConditionParam2, (uint)active.ConditionParam3);

                break;
            default:
                throw new Refusal(RefusalReason.NotYet);
        }
    }

    /// <summary>Whether the hero has equipment after which the fashion can be cut. It stays in his bag.</summary>
    private static bool HasPattern(Player player, int id, int count) =>
        player.Role.Get<Bag>().Pieces.Count(piece => !piece.IsWorn && piece.Config().FashionID == id) >= count;

    private static void RaiseStar(Player player, int id)
    {
        var look = player.Role.OwnedFashion(id) ?? throw new Refusal(RefusalReason.NotOwned);
        // The price of a step stands in the row of the current stars, but the next row must exist
        // too. From 2 stars, row 2 gives the price and row 3 proves that there is a third star. A
        // row without an item to pay also ends the climb.
        if (StarOf(look) is not { ConsumeItemID: not 0 } step || StarOf(look, 1) is null)
            throw new Refusal(RefusalReason.TooMany);

        // Paid before the star is added, so a refusal here leaves the stars as they were.
        player.PayEither((step.ConsumeItemID, step.ConsumeItemNum), (step.OtherConsumeItemID, step.OtherConsumeItemNum));
        look.Stars++;
        player.PushFashions(look);
    }

    private static void RaiseBond(Player player, uint id)
    {
        var levels = player.Role.Get<Wardrobe>().Bonds;
        // A bond that isn't in the dictionary yet starts from 0, so its first raise looks for
        // level 1.
        var next = Tables<FashionYuanfenConfig>.Get(row => row.YuanfenID == id && row.YuanfenLevel == levels.GetValueOrDefault(id) + 1);
        // A demand with fashion id 0 is an empty slot and counts as met. For a fashion he doesn't
        // own, the comparison with null is false, so it fails even if no stars are asked for.
        var isReady = next.UpNeedDemand.All(demand =>
            demand.FashionID == 0 || player.Role.OwnedFashion(demand.FashionID)?.Stars >= demand.FashionLevel);
        Refusal.Unless(isReady, RefusalReason.NotYet);
        // Raising a bond costs nothing; the stars are only checked, not used up.
        levels[id] = next.YuanfenLevel;
        PushBonds(player);
        player.PushStrength();
    }

    /// <summary>
    /// Sends all stored bonds, not just the changed one, both at login and after a raise.
    /// </summary>
    private static void PushBonds(Player player) => player.Push<CSFashionYuanfenData>(push =>
    {
        foreach (var (id, level) in player.Role.Get<Wardrobe>().Bonds)
            push.YuanfenList.Add(new() { YuanfenID = (int)id, Level = level });
    });
}
