/*
 * Provokes exceptions in features, requests, pushes, letters and orders, and checks what the
 * players keep afterwards. The constructor collects the message of each fault that the server
 * reports, so the tests can compare the number and the origin of the faults. Two tests put a
 * feature of their own into the dispatcher's shared array through RunWithFeature, which restores
 * the former one at the end. The last test instead swaps damaged records into the save and logs in
 * with each.
 */
using net;
using ResDef;

namespace PracticeServer.Tests.Requests;

/// <summary>Checks that an exception in one handler or feature harms no other player and no other feature.</summary>
public sealed class FaultTests : ServerTest
{
    /// <summary>
    /// xUnit creates a new instance of the class for each test, so the list starts empty.
    /// </summary>
    private readonly List<string> m_reported = [];

    public FaultTests()
    {
        CausesFaults = true;
        // Only the message is kept, so a provoked fault needs a text that tells its source, as the
        // hook names in FailingFeature do.
        Server.Failed += fault => m_reported.Add(fault.Message);
    }

    /// <summary>
    /// Leads one hero through growth, payment, a gift, a battle, the shop, a new day and a
    /// heartbeat to reach the hooks. Whole lists are compared, so a hook that isn't called fails
    /// the test just like one that is reported twice.
    /// </summary>
    [Fact]
    public void Each_failing_hook_of_a_feature_is_reported_once_and_skipped()
    {
        RunWithFeature(new FailingFeature(), () =>
        {
            using var client = Enter("hero");
            OnServer(client, static player =>
            {
                player.GrowTo(30);
                player.Pay(CurrencyType.CURRENCY_GOLD, 10);
                player.Give(Prize.Goods(1021));
                player.StartBattle(Progress.Story[0].LevelID);
                // The level and the goods must arrive although hooks throw on the way.
                Assert.Equal((30, 4u), (player.Role.Base.Level, player.GetOrAddStack(1021).Count));
            });
            Assert.Equal(0, client.Call<CSQueryGoodsInfoReq, CSQueryGoodsInfoRes>().Result.Ret);
            // The heartbeat below then falls on a later day than the login, which OnNewDay needs.
            Server.Advance(ServerClock.DaySeconds);
            client.Call<CSHeatBeatReq, CSHeatBeatRes>();
        });

        string[] hooks =
        [
            "Attributes", "FillBattleData", "FillRoleData", "MailWhatIsDue", "OnCurrencyChanged", "OnDeed", "OnHeartbeat", "OnNewDay", "OnRoleLogin",
            "OnStrength", "Privileges", "TryGive", "Wares",
        ];
        // The messages are sorted before the comparison, so the expected names must stay in
        // alphabetical order. A hook added to FailingFeature needs its name there too.
        Assert.Equal(hooks, m_reported.Order());
    }

    [Fact]
    public void A_failing_request_is_rolled_back_for_all_players()
    {
        using var client = Enter("first");
        using var other = Enter("second");
        var heard = 0;
        // Reads what still waits from the login, so that the counter attached next hears only
        // later messages.
        other.CallAndReadAll(other.CreateRequest(Command<CSHeatBeatReq>.Id));
        other.MessageReceived = _ => heard++;
        var reply = new CSBuyBoxRes();
        OnServer(client, player => Assert.False(RequestDispatcher.RunOrRollBack(player, reply, () =>
        {
            var friend = Server.FindPlayer(other.RoleId)!;
            player.Give(CurrencyType.CURRENCY_GOLD, 5);
            friend.Give(CurrencyType.CURRENCY_GOLD, 5);
            friend.Role.Get<Circle>().Friends.Add(player.RoleId);
            Server.JoinTeam(new(player.RoleId, other.RoleId, (int)Progress.Story[0].LevelID, 1), other.RoleId);
            // This inner action succeeds, but its change must vanish too when the outer action
            // throws.
            RequestDispatcher.RunOrRollBack(player, (IReply?)null, () => player.Role.Get<Circle>().Friends.Add(other.RoleId));
            throw new InvalidOperationException("a fault");
        })));
        // Gives the server an occasion to send the friend anything left over from the failed
        // action. With one message allowed in all, a notice about gold or the team would raise the
        // count and fail the test.
        other.Call<CSHeatBeatReq, CSHeatBeatRes>();

        Assert.Equal(((int)RefusalReason.ServerFault, "a fault", 1), (reply.Result.Ret, Assert.Single(m_reported), heard));
        // Both heroes must be back at 1000 gold instead of 1005, without friends, and the team
        // must be gone although it belongs to the server and not to a role.
        foreach (var one in (TestConnection[])[client, other])
        {
            OnServer(one, static player => Assert.Equal((1000u, 0, null),
                (player.Role.Base.Gold, player.Role.Get<Circle>().Friends.Count, player.Server.TeamOf(player.RoleId))));
        }
    }

    [Fact]
    public void Pushes_with_too_many_entries_are_reported_and_left_out()
    {
        using var client = Enter("hero");
        var isTold = false;
        // The flag stays set once the message has come, whatever follows it.
        client.MessageReceived = message => isTold |= message is CSNotifyPrivilegeData;
        OnServer(client, static player =>
        {
            // One entry above the limit is enough to make the push invalid. The entries themselves
            // are null.
            player.Push<CSNotifyGifData>(static push => push.GifList.AddRange(new CsMultiplayerGifEntry[CSNotifyGifData.GifListMax + 1]));
            player.Push<CSTitleDataNotify>(static push => push.TitleList.AddRange(new CSTitleEntry[CSTitleDataNotify.TitleListMax + 1]));
            PrivilegeRules.Push(player);
        });
        client.Call<CSHeatBeatReq, CSHeatBeatRes>();
        // The second heartbeat shows that the invalid pushes aren't kept and tried again: that
        // would raise the number of reports above two, one for each push.
        client.Call<CSHeatBeatReq, CSHeatBeatRes>();
        Assert.Equal((2, true), (m_reported.Count, isTold));
    }

    [Fact]
    public void A_letter_that_cannot_be_given_does_not_hold_up_the_others()
    {
        using var client = Enter("hero");
        ulong[] letters = [];
        OnServer(client, player =>
        {
            // An id that the tables are not expected to know, so that only the middle one of three
            // letters fails.
            const uint ofLaterVersion = 987_654;
            foreach (var prize in (Prize[])[Prize.Gold(1), new(BootyItemType.BOOTY_ITEM_TYPE_EQUIP, ofLaterVersion, 1), Prize.Gold(2)])
                player.Mail("gift", "", prize);

            // Takes the three newest letters, since the mailbox may already hold others.
            letters = [.. player.Role.Get<Mailbox>().Letters[^3..].Select(static letter => letter.Id)];
        });
        var reply = client.Call<CSMailGetAllAttachReq, CSMailGetAllAttachRes>(req => req.AllMailID.AddRange(letters));
        Assert.Equal([true, false, true], reply.MailGetAllAttach.Select(static entry => entry.Result.Ret == 0));
        // 1000 at the start, plus 1 and 2 from the outer letters, makes 1003.
        OnServer(client, static player => Assert.Equal(1003u, player.Role.Base.Gold));
    }

    [Fact]
    public void An_order_whose_delivery_fails_can_be_completed_later()
    {
        using var client = Enter("hero");
        Server.AllowsGmCommands = true;
        var shop = new FailingShop();
        RunWithFeature(shop, () =>
        {
            client.Call<CSChargeCheckReq, CSChargeCheckRes>(static req => req.GoodId = FailingShop.Ware);
            OnServer(client, player =>
            {
                var order = ChargeRules.CreateOrder(Server, player.Account.Uin, player.RoleId, FailingShop.Ware)!;
                // The shop throws during delivery, so the order must stay open and the gold
                // unchanged.
                Assert.False(ChargeRules.CompleteOrder(Server, order, 1));
                Assert.Equal(1000u, player.Role.Base.Gold);
                shop.IsFixed = true;
                Assert.True(ChargeRules.CompleteOrder(Server, order, 1));
                // A completed order is refused, so the prize comes once: 1001 gold, not 1002.
                Assert.False(ChargeRules.CompleteOrder(Server, order, 1));
                Assert.Equal(1001u, player.Role.Base.Gold);
            });
        });
    }

    [Fact]
    public void Heroes_can_log_in_with_invalid_numbers_in_their_records()
    {
        // A hero with many belongings and a season of play leaves records with numbers in them,
        // which the loop below can replace.
        using (EnterRich("hero", new(new(Seed))))
            Server.Advance(Season.Days * ServerClock.DaySeconds);

        using (Enter("hero"))
        {
        }

        var features = Server.Save.Accounts.LogInOrRegister("hero", "")!.Roles[1].Features;
        foreach (var name in features.Keys.Order().ToArray())
        {
            foreach (var number in (string[])["-1", "77"])
            {
                var record = System.Text.Json.JsonSerializer.Serialize(features[name], SaveFile.Options);
                // Replaces whole numbers that stand as values: {"a":3,"b":[1,2]} becomes
                // {"a":77,"b":[77,77]}. Keys in quotes, fractions and negative numbers don't match
                // and stay.
                var odd = System.Text.RegularExpressions.Regex.Replace(record, @"(?<=[:\[,])\d+(?=[,\]}])", number);
                var type = features[name].GetType();
                try
                {
                    // The record is read before it is assigned. When -1 doesn't fit an unsigned
                    // field, the exception therefore leaves the former record in place, and
                    // nothing has to be restored.
                    Server.RunLocked(() => features[name] = System.Text.Json.JsonSerializer.Deserialize(odd, type, SaveFile.Options)!);
                }
                catch (System.Text.Json.JsonException)
                {
                    // The reader of the save file removes it.
                    continue;
                }

                using (var client = new TestConnection(Server))
                    Assert.True(client.TryEnter("hero"), $"{name} {odd}");

                // Restores from the text, because the login may have changed the object. Each case
                // thus has a single damaged record.
                Server.RunLocked(() => features[name] = System.Text.Json.JsonSerializer.Deserialize(record, type, SaveFile.Options)!);
            }
        }
    }

    /// <summary>Runs the action with this feature in place of another.</summary>
    private static void RunWithFeature(Feature feature, Action action)
    {
        // Takes the middle of the array, so that features run both before and after the replaced
        // one and a fault could harm either side.
        var (features, place) = (RequestDispatcher.Features, RequestDispatcher.Features.Length / 2);
        var sound = features[place];
        features[place] = feature;
        try
        {
            action();
        }
        finally
        {
            // The array is static and outlives the test, so the former feature must return even
            // when the action throws.
            features[place] = sound;
        }
    }

    private sealed class FailingShop : Feature
    {
        public const uint Ware = 987_654;

        public bool IsFixed { get; set; }

        /// <summary>
        /// Paid reads IsFixed when it runs, not when the ware is created, so an order made earlier
        /// succeeds once the flag is set. The failed assertion serves as the exception.
        /// </summary>
        public override IEnumerable<Ware> Wares(Role role) =>
            [new(Ware, 0, "", 1, Prize.Gold(1)) { Paid = _ => Assert.True(IsFixed) }];
    }

    /// <summary>
    /// Each hook throws its own name, which becomes the message that the test looks for.
    /// </summary>
    private sealed class FailingFeature : Feature
    {
        public override void OnRoleLogin(Player player) => Fail("OnRoleLogin");

        public override void OnNewDay(Player player) => Fail("OnNewDay");

        public override void MailWhatIsDue(Player player) => Fail("MailWhatIsDue");

        public override void FillRoleData(Role role, CSRoleData data) => Fail("FillRoleData");

        /// <summary>
        /// The element is computed while the collection is built, so the exception comes from the
        /// call itself and not from a later enumeration.
        /// </summary>
        public override IEnumerable<ResAttrImpactData> Attributes(Role role) => [Fail<ResAttrImpactData>("Attributes")];

        public override void FillBattleData(Role role, CSActorBattleData fighter) => Fail("FillBattleData");

        public override bool TryGive(Player player, Prize prize) => Fail<bool>("TryGive");

        public override IEnumerable<Ware> Wares(Role role) => [Fail<Ware>("Wares")];

        public override IEnumerable<(PrivilegeType Type, float Value)> Privileges(Role role) => [Fail<(PrivilegeType, float)>("Privileges")];

        public override void OnCurrencyChanged(Player player, CurrencyType currency) => Fail("OnCurrencyChanged");

        public override void OnStrength(Player player) => Fail("OnStrength");

        public override void OnHeartbeat(Player player) => Fail("OnHeartbeat");

        public override void OnDeed(Player player, Deed deed, int amount) => Fail("OnDeed");

        private static void Fail(string hook) => throw new InvalidOperationException(hook);

        /// <summary>
        /// Has a return type only so that it can stand where a hook must return a value.
        /// </summary>
        private static T Fail<T>(string hook) => throw new InvalidOperationException(hook);
    }
}
