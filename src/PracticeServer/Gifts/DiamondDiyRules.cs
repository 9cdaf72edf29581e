/*
 * Offers three packs whose boxes hold either one fixed prize or several offers to choose from. The
 * client asks for the configuration and the purchases, stores a choice for each box with several
 * offers, and then claims the pack. Choices and purchase counts live in the season's tally,
 * through the methods of DiyRules. The queries and the pushes share FillConfig and FillPurchases,
 * so both send the same content.
 */
using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>Jade boxes (Gifts/OwnBoxes). The packs with chosen contents that are free or cost diamonds.</summary>
public sealed class DiamondDiyRules : DiyRules
{
    /// <summary>
    /// Each pack lists its id, name, price, purchases per season and boxes. A box with a single
    /// offer needs no choice. Ids and positions form the tally keys: the choice for box 3 of pack 2
    /// is stored under -23, so renumbering or reordering would attach stored choices to other
    /// contents.
    /// </summary>
    public DiamondDiyRules() : base(
        FuncType.FUNC_TYPE_PERSONAL_DIAMOND_DIY,
        new(1, "随手礼|A sample", 0, 1, [Gold(5000)], [Coins(2), Pills(1), MovePages(1)]),
        new(2, "青玉匣|The small box", 180, 3, [Gold(20000)], [BronzeKeys(3), MovePages(5), Caskets(1)], [Iron(40), Treats(15), Sand(15)]),
        new(3, "白玉匣|The large box", 580, 2, [Gold(60000)], [GoldenKeys(3), Tokens(3), Caskets(4)], [Brocade(15), MovePages(12), IronCrates(3)]))
    {
        OnQuery<CSGetDiamondDiyCfgReq, CSNotifyDiamondDiyConfig>((player, _, res) => FillConfig(player, res));
        OnQuery<CSDiamondDiyDataReq, CSDiamondDiyDataRes>((player, _, res) => FillPurchases(player.Role, res));
        OnRequest<CSChangeDiamondDiyReq, CSChangeDiamondDiyRes>((player, req, _) => ChooseOffer(player.Role, req.BagID, req.ItemBoxID, req.BootyID));
        OnRequest<CSGetDiamondDiyAwardReq, CSGetDiamondDiyAwardRes>((player, req, res) =>
        {
            var hamper = Find(req.BagID);
            // Throws a Refusal when the pack is sold out or a choice is missing, so it comes
            // before Pay, and a request refused here charges no diamonds.
            var prizes = TakeContents(player.Role, hamper);
            player.Pay(CurrencyType.CURRENCY_DIAMOND, hamper.Price);
            player.Reward(res.BootyAwardList, prizes);
        });
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_PERSON_DIAMOND_DIY];

    public override string SavedAs => "JadeHamperRules";

    protected override void PushConfig(Player player) => player.Push<CSNotifyDiamondDiyConfig>(push => FillConfig(player, push));

    protected override void PushProgress(Player player) => player.Push<CSDiamondDiyDataRes>(push => FillPurchases(player.Role, push));

    private static void FillBox(CSDiamondItemBoxEntry box, uint number, Prize[] offers)
    {
        box.ItemBoxID = number;
        box.ItemBoxType = Flag(offers.Length > 1);
        foreach (var (id, prize) in Numbered(offers))
        {
            var offer = box.BootyData.AddNew();
            offer.BootyID = (uint)id;
            offer.BootyList.AddPrizes(prize);
        }
    }

    private void FillConfig(Player player, CSNotifyDiamondDiyConfig cfg)
    {
        foreach (var hamper in Hampers)
        {
            var bag = cfg.BagData.AddNew();
            bag.BagID = hamper.Id;
            bag.GoodName = player.Localize(hamper.Name);
            bag.LimitBuyCnt = hamper.Limit;
            bag.CurrencyType = (uint)CurrencyType.CURRENCY_DIAMOND;
            bag.CurrencyCnt = hamper.Price;
            foreach (var (number, offers) in Numbered(hamper.Boxes))
                FillBox(bag.ItemBoxList.AddNew(), (uint)number, offers);
        }
    }

    private void FillPurchases(Role role, CSDiamondDiyDataRes data)
    {
        foreach (var hamper in Hampers)
        {
            var bag = data.BuyBagData.AddNew();
            bag.BagID = hamper.Id;
            bag.BuyCnt = CountPurchases(role, hamper);
            // ItemID carries the number of the chosen offer, not the id of an item; it is 0 until
            // the hero chooses.
            foreach (var (box, offer) in Choices(role, hamper))
                bag.OptBoxData.Add(new() { ItemBoxID = box, ItemID = offer });
        }
    }
}
