/*
 * Searches for requests that can be repeated for profit, and checks what the wares cost in notes.
 * For the search, TryAll sends a command with many arguments, GivesUnlimited repeats each request,
 * and ListBelongings supplies the snapshots that it compares after each answer. Both tests move
 * the server's clock through the turns of the calendar, so that features of different seasons get
 * their chance. Fixed seeds make the random arguments repeatable.
 */
using System.Text;
using net;
using ResDef;

namespace PracticeServer.Tests.Requests;

/// <summary>No request gives a reward any number of times without a price, and nothing that silver notes pay for gives any back.</summary>
public sealed class GiftTests : ServerTest
{
    /// <summary>A request that has given something so many times counts as unlimited. No daily limit is higher.</summary>
    private const int c_unlimited = 150;

    /// <summary>Count of each deed with which every reward can be claimed.</summary>
    private const int c_deeds = 1000;

    /// <summary>Upper limit for the numbers of rewards within a row.</summary>
    private const int c_maxArgument = 32;

    /// <summary>
    /// Notes that the hero holds before each purchase. A ware that costs more can't be bought with
    /// them and is skipped.
    /// </summary>
    private const int c_notes = 1000;

    /// <summary>
    /// Commands that the search leaves out. A reward behind a command listed here isn't checked for
    /// repetition.
    /// </summary>
    private static readonly int[] s_excluded =
        [Command<CSActLoginReq>.Id, Command<CSActLogoutReq>.Id, Command<CSRoleCreateReq>.Id, Command<CSRoleLoginReq>.Id, Command<CSFinLevelReq>.Id];

    [Fact]
    public void No_request_gives_unlimited_rewards_for_free()
    {
        ServerRandom.Instance = new(Seed);
        var filler = new RequestFiller(new(Seed));
        using var client = EnterRich("hero", filler);
        var tries = Commands.Except(s_excluded).ToDictionary(static command => command, static _ => 0);
        for (var half = 0; half < 2 * Calendar.Turns; half++)
        {
            // Repeated in each half season, so that rewards for deeds stay within reach after the
            // clock has moved.
            OnServer(client, static player => Array.ForEach(Enum.GetValues<Deed>(), deed => player.CountDeed(deed, c_deeds)));

            // Twice, because some rewards depend on later requests.
            foreach (var command in tries.Keys.Where(command => tries[command] < 2))
            {
                // A command counts only when its feature was in season. Otherwise it keeps its
                // tries for a later half season.
                if (TryAll(client, command, filler))
                    tries[command]++;

                client.Call<CSHeatBeatReq, CSHeatBeatRes>();
            }

            // Each season has other festivals.
            Server.Advance(Season.Days * ServerClock.DaySeconds / 2);
        }
    }

    [Fact]
    public void Every_ware_costs_its_price_in_notes()
    {
        const uint note = 1003;
        // Holds ids, so a ware bought in several seasons counts once.
        var sold = new HashSet<uint>();
        using var client = EnterRich("hero", new(new(Seed)));
        for (var season = 0; season < Calendar.Turns; season++)
        {
            var wares = client.Call<CSQueryGoodsInfoReq, CSQueryGoodsInfoRes>();
            foreach (var ware in wares.GoodsList.Select(static ware => (ware.GoodsID, ware.Price)).ToArray())
            {
                // Sets the count afresh, so that earlier purchases don't affect the next one.
                OnServer(client, static player => player.GetOrAddStack(note).Count = c_notes);
                if (client.Call<CSUseCouponBuyGoodsReq, CSUseCouponBuyGoodsRes>(req => req.GoodsID = ware.GoodsID).Result.Ret != 0)
                    continue;

                sold.Add(ware.GoodsID);
                // A ware for 30 must leave exactly 970 notes. If it gave any back, more would
                // remain; a price of zero fails as well.
                OnServer(client, player => Assert.Equal((true, c_notes - ware.Price), (ware.Price > 0, (int)player.GetOrAddStack(note).Count)));
            }

            Server.Advance(Season.Days * ServerClock.DaySeconds);
        }

        // Refused wares are skipped above, so without this minimum the test would pass even if
        // nothing could be bought.
        Assert.True(sold.Count > 20, $"only {sold.Count} wares could be bought");
    }

    /// <returns>False when the feature isn't in season.</returns>
    private bool TryAll(TestConnection client, int command, RequestFiller filler)
    {
        for (var small = 0; small < c_maxArgument; small++)
        {
            var request = client.CreateRequest(command);
            var message = request.Body.Find(command)!;
            filler.Fill(message);
            // Messages with several fields alternate between small numbers and random contents.
            // Those with a single field get each number from 0 to 31, since one number covers them
            // fully.
            if (small % 2 == 0 || message.GetType().GetFields() is [_])
                RequestFiller.FillWith(message, small);

            CurrentCase = message.GetType().Name;
            var (gives, reason) = (false, default(RefusalReason));
            OnServer(client, player => gives = GivesUnlimited(player, request, out reason));
            if (gives)
                AddFault(Describe(message));

            // A find ends the search for this command with true, a feature out of season with
            // false. After any other refusal the next arguments are tried.
            if (gives || reason == RefusalReason.EventOver)
                return gives;
        }

        return true;
    }

    /// <summary>
    /// True only if every repetition is accepted, adds or raises something and lowers nothing. The
    /// first answer that breaks this ends the loop.
    /// </summary>
    private static bool GivesUnlimited(Player player, CSPkg request, out RefusalReason reason)
    {
        var before = ListBelongings(player);
        for (var times = 0; times < c_unlimited; times++)
        {
            var reply = RequestDispatcher.Answer(player, request);
            // An answer without a result counts as accepted, and the belongings then decide.
            reason = (RefusalReason)((reply?.Body.Find(reply.Head.Cmd) as IReply)?.Result.Ret ?? 0);
            if (reason != 0)
                return false;

            var after = ListBelongings(player);
            // A missing entry counts as zero, so a used-up stack is a payment too. Gold from 100
            // to 90 with goods from 5 to 6 is a purchase, not a gift.
            var hasPaid = before.Any(had => after.GetValueOrDefault(had.Key) < had.Value);
            if (hasPaid || after.All(has => has.Value == before.GetValueOrDefault(has.Key)))
                return false;

            // Each round is compared with the one before it, so a gift in the first round can't
            // hide that later ones give nothing.
            before = after;
        }

        reason = 0;
        return true;
    }

    /// <summary>Everything that the hero owns: currencies, items, stamina, mails with items, and his upgrades.</summary>
    private static Dictionary<string, long> ListBelongings(Player player)
    {
        var (all, role, bag) = (new Dictionary<string, long>(), player.Role, player.Role.Get<Bag>());
        foreach (var currency in Enum.GetValues<CurrencyType>())
            all[$"{currency}"] = role.Money(currency);

        foreach (var stack in bag.Stacks)
            all[$"goods {stack.ItemId}"] = stack.Count;

        all["gear"] = bag.Pieces.Count;
        all["level"] = role.Base.Level;
        all["power"] = role.Base.FightVal;
        // Taking the items out of a letter lowers this count, so it is seen as a payment and not
        // as a free reward.
        all["letters"] = role.Get<Mailbox>().Letters.Count(static letter => letter is { Enclosures.Count: > 0, IsFetched: false });
        // Adds the experience of all lower levels, because the hero's own number starts again with
        // each level. If levels 1 and 2 need 100 and 200, level 2 with 190 makes 290, and 60 more
        // gives level 3 with 50, which makes 350. Without the sum, rising a level would look like
        // a payment.
        all["experience"] = role.Base.Exp + Tables<PlayerExpConfig>.Rows.Where(row => row.Level < role.Base.Level).Sum(static row => (long)row.Exp);
        return all;
    }

    /// <summary>
    /// Lists the public fields by reflection, so that a fault shows the arguments that caused it.
    /// </summary>
    private static string Describe(object message)
    {
        var text = new StringBuilder("gives without end:");
        foreach (var field in message.GetType().GetFields())
            text.Append($" {field.Name} {field.GetValue(message)}");

        return text.ToString();
    }
}
