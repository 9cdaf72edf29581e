/*
 * Offers hampers whose boxes hold one fixed prize or several to choose from. The hero first sends
 * his choices; then the free hamper is claimed by request, while the others go through the shop as
 * wares, with Check before the sale and Paid to deliver. Both ways end in TakeContents, and the
 * client's view of purchases and choices comes from FillPurchases.
 */
using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>Your own box (Gifts/OwnBoxes). The packs with chosen contents that are free or cost notes.</summary>
public sealed class PersonalDiyRules : DiyRules
{
    /// <summary>
    /// Arguments are id, name, price in notes, limit and then the boxes. An id serves as both bag
    /// id and ware id, so a new hamper needs one that no other ware has.
    /// </summary>
    public PersonalDiyRules() : base(
        FuncType.FUNC_TYPE_PERSONAL_DIY,
        new(1, "一点心意|A taste", 0, 1, [Jade(20)], [Iron(15), Treats(5), Sand(5)]),
        new(34008, "双层食盒|Two tiers", 18, 3, [Jade(180)], [BronzeKeys(5), MovePages(8), Pills(4)], [Iron(60), Treats(20), Sand(20)]),
        new(34009, "八宝食盒|The banquet", 68, 2, [Jade(680)], [GoldenKeys(6), Tokens(6), Caskets(6)], [Brocade(30), MovePages(20), Gold(150000)]))
    {
        OnQuery<CSCustomBagDataReq, CSCustomBagDataRes>((player, _, res) => FillPurchases(player.Role, res));
        OnRequest<CSChangeCustomBagReq, CSChangeCustomBagRes>((player, req, _) => ChooseOffer(player.Role, req.BagID, req.ItemBoxID, req.BootyID));
        // The pattern fits only a hamper with price 0. An id that costs notes is refused here, or
        // its contents could be had without payment.
        OnClaim<CSGetCustomBagFreeAwardReq, CSGetCustomBagFreeAwardRes>((player, req) =>
            TakeContents(player.Role, Find(req.BagID) is { Price: 0 } free ? free : throw new Refusal(RefusalReason.NotEnough)));
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_CUSTOM_BAG];

    public override string SavedAs => "MoneyHamperRules";

    public override IEnumerable<Ware> Wares(Role role) => Hampers.Where(static hamper => hamper.Price > 0).Select(WareOf);

    /// <summary>
    /// Check also asks whether the hamper is ready, because Deliver takes its contents from the
    /// hero's choices.
    /// </summary>
    private Ware WareOf(Hamper hamper) => new(hamper.Id, ChargeGoods.Hamper, hamper.Name, (int)hamper.Price)
    {
        Check = player =>
        {
            CheckOpen(player);
            CheckReady(player.Role, hamper);
        },
        Paid = player => Deliver(player, hamper),
    };

    protected override void PushConfig(Player player) => player.Push<CSNotifyCustomBagConfig>(push =>
    {
        foreach (var hamper in Hampers)
        {
            var bag = push.BagData.AddNew();
            bag.BagID = hamper.Id;
            bag.GoodName = player.Localize(hamper.Name);
            bag.Price = hamper.Price;
            bag.LimitBuyCnt = hamper.Limit;
            foreach (var (number, offers) in Numbered(hamper.Boxes))
                FillBox(bag.ItemBoxList.AddNew(), (uint)number, offers);
        }
    });

    protected override void PushProgress(Player player) => player.Push<CSCustomBagDataRes>(push => FillPurchases(player.Role, push));

    private static void FillBox(CSItemBoxEntry box, uint number, Prize[] offers)
    {
        box.ItemBoxID = number;
        // A box with one offer needs no choice and gets no flag: in the hamper of two tiers, the
        // jade box is fixed and the other two are open to choice.
        box.ItemBoxType = Flag(offers.Length > 1);
        foreach (var (id, prize) in Numbered(offers))
        {
            var offer = box.BootyData.AddNew();
            offer.BootyID = (uint)id;
            offer.BootyList.AddPrizes(prize);
        }
    }

    /// <summary>
    /// The contents are taken once, and the same array is given and shown. Progress comes last, so
    /// that it reports the state after the delivery.
    /// </summary>
    private void Deliver(Player player, Hamper hamper)
    {
        var prizes = TakeContents(player.Role, hamper);
        player.Give(prizes);
        player.Push<CSNotifyCustomBagBuySuccAward>(push => push.BootyAwardList.AddPrizes(prizes));
        PushProgress(player);
    }

    /// <summary>
    /// Serves the reply to a query and the push alike, and lists hampers that were never bought,
    /// too, since their choices must also reach the client.
    /// </summary>
    private void FillPurchases(Role role, CSCustomBagDataRes data)
    {
        foreach (var hamper in Hampers)
        {
            var bag = data.BuyBagData.AddNew();
            bag.BagID = hamper.Id;
            bag.BuyCnt = CountPurchases(role, hamper);
            foreach (var (box, offer) in Choices(role, hamper))
                bag.OptBoxData.Add(new() { ItemBoxID = box, ItemID = offer });
        }
    }
}
