using System.Net;
using System.Net.Sockets;
using System.Text;
using net;
using ResDef;

namespace PracticeServer.Tests.Requests;

/// <summary>Single requests that would harm a server that trusts them, and what must still be true after them.</summary>
public sealed class AimedRequestTests : ServerTest
{
    private const int c_robe = 10012, c_tea = 25001, c_wine = 25002, c_packetOfTreats = 26004, c_chest = 33001, c_tenChests = 33003;

    [Fact]
    public void Role_details_need_a_login()
    {
        using var client = new TestConnection(Server);
        var reply = client.Call<CSRoleDetailReq, CSRoleDetailRes>(static req => req.RoleID = Bots.FirstId);
        Assert.Equal(((int)RefusalReason.NotLoggedIn, 0ul), (reply.Result.Ret, reply.RoleData.BaseData.RoleID));
    }

    [Theory]
    [InlineData(false, RefusalReason.OtherVersion)]
    [InlineData(true, RefusalReason.NotLoggedIn)]
    public void A_client_of_another_version_needs_a_server_that_accepts_it(bool acceptsAny, RefusalReason expected)
    {
        Server.AcceptsAnyVersion = acceptsAny;
        using var client = new TestConnection(Server);
        var reply = client.Call<CSActLoginReq, CSActLoginRes>(static req => req.BattleVersion = BattleVerifier.Version - 1);
        Assert.Equal((int)expected, reply.Result.Ret);
    }

    [Fact]
    public void NaN_is_refused_and_markup_is_removed_from_texts()
    {
        using var client = Enter("hero");
        var saved = client.Call<CSXianGuoSaveSceneReq, CSXianGuoSaveSceneRes>(static req =>
            req.FruitSceneData.FruitData.Add(new() { PosX = float.NaN }));
        Assert.Equal((int)RefusalReason.NoSuchThing, saved.Result.Ret);
        client.Call<CSSetPersonalSignReq, CSSetPersonalSignRes>(static req => req.Sign = "<b<size=900>>1 < 2</color>");
        OnServer(client, static player => Assert.Equal("1 < 2", player.Role.Base.Sign));
    }

    [Fact]
    public void A_second_login_on_a_connection_logs_the_first_hero_out()
    {
        using var client = Enter("first");
        var first = client.RoleId;
        client.LogIn("second");
        Server.RunLocked(() => Assert.Null(Server.FindPlayer(first)));
    }

    /// <summary>Only a developer's key opens her window, but any client could ask for her cheap goods.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_mysterious_pedlar_sells_only_to_developers(bool isForDeveloper)
    {
        Server.AllowsGmCommands = isForDeveloper;
        using var client = Enter("hero");
        OnServer(client, static player =>
        {
            player.Role.Money(CurrencyType.CURRENCY_DIAMOND) = 1000;
            player.StartBattle(Progress.Story[0].LevelID);
        });
        var reply = client.Call<CSBossBuyItemReq, CSBossBuyItemRes>(static req => req.BossEventID = 32);
        Assert.Equal(isForDeveloper, reply.Result.Ret == 0);
    }

    /// <summary>The rest of a delayed handler only applies to the player who has sent the request.</summary>
    [Fact]
    public void A_delayed_reply_never_applies_to_another_hero()
    {
        using var client = Enter("first");
        var (work, isPaid) = (new TaskCompletionSource(), false);
        OnServer(client, player => player.ReplyAfter(work.Task, () => isPaid = true));
        client.Send(client.CreateRequest(Command<CSGuideFuncOpenedReq>.Id));
        client.Enter("second");
        work.SetResult();
        client.CallAndReadAll(client.CreateRequest(Command<CSHeatBeatReq>.Id)); // Also waits for the end of the delayed handler.
        Server.RunLocked(() => Assert.False(isPaid));
    }

    /// <summary>The player disconnects during the check, comes back, and another one logs in before it has ended.</summary>
    [Fact]
    public async Task A_delayed_battle_check_never_applies_to_another_hero()
    {
        using var client = Enter("first");
        var check = new TaskCompletionSource<CSBattleCheckResult>();
        var handIn = new SubmittedBattle(new() { Level = Progress.FirstElite.LevelID }, null, new(), check.Task, 0);
        Server.RunLocked(() => Server.Arena.SubmittedBattles[client.RoleId] = handIn);
        client.Enter("first").Enter("second");
        await Task.Run(() => check.SetResult(CSBattleCheckResult.CS_BATTLE_CHECK_SYS_ERROR)); // Runs what waits for the check before it returns.
        Server.RunLocked(() => Assert.Null(handIn.Answer));
        client.Enter("first");
        Server.RunLocked(() => Assert.NotNull(handIn.Answer));
    }

    /// <summary>Otherwise the game would announce all that the hero has as new.</summary>
    [Fact]
    public void A_victory_that_is_rewarded_at_login_is_told_after_all_else()
    {
        var told = new List<(int IsAll, uint Sets)>();
        using var client = new TestConnection(Server)
        {
            MessageReceived = message => told.AddRange(message is CSSkillHandbookData skills ? [(skills.IsAll, skills.GroupSetCnt)] : []),
        }.Enter("hero");
        OnServer(client, player =>
        {
            var opener = Progress.Story.FindIndex(static level => Tables<GroupUnlockConfig>.Rows.Exists(set => set.UnlockPassLevelID == level.LevelID));
            player.Role.Get<Progress>().Won = Progress.Story.Take(opener).ToDictionary(static level => level.LevelID, static _ => 1);
            player.StartBattle(Progress.Story[opener].LevelID);
            var req = new CSFinLevelReq { IsWin = 1, ClientData = { PlayerRunCheckData = { PlayerRunData = [new() { RoleID = player.RoleId }] } } };
            Server.Arena.SubmittedBattles[player.RoleId] = new(player.OpenBattle(), null, req, Task.FromResult(CSBattleCheckResult.CS_BATTLE_CHECK_OK), 0);
        });
        client.Enter("hero").Call<CSHeatBeatReq, CSHeatBeatRes>();

        // The data of both logins, and then the news: the level unlocks a set.
        var known = told[0].Sets;
        Assert.Equal([(1, known), (1, known), (0, known + 1)], told);
    }

    [Fact]
    public void A_full_bag_refuses_purchases_mails_rewards_and_never_blocks_the_login()
    {
        using (var client = Enter("hero"))
        {
            OnServer(client, static player =>
            {
                for (var i = 0; i < Bag.MostRoom + 10; i++)
                    player.Role.Get<Bag>().Add(c_robe, 1);

                player.Give(CurrencyType.CURRENCY_DIAMOND, 100_000);
            });
        }

        using var again = Enter("hero");
        Assert.Equal((int)RefusalReason.BagFull, again.Call<CSBuyBoxReq, CSBuyBoxRes>(static req => req.BoxID = c_tenChests).Result.Ret);
        OnServer(again, static player =>
        {
            player.Give(Prize.RandomEquipment());
            Assert.Single(player.Role.Get<Mailbox>().Letters[^1].Enclosures);
            var gold = player.Role.Money(CurrencyType.CURRENCY_GOLD);
            player.Give(Prize.Gold(5));
            Assert.Equal(gold + 5, player.Role.Money(CurrencyType.CURRENCY_GOLD));
        });
    }

    [Fact]
    public void A_share_of_a_red_packet_can_be_drawn_after_making_room_in_a_full_bag()
    {
        using var client = Enter("hero");
        var packet = new RedPacket { Gid = 7, KindId = c_packetOfTreats, Sender = Bots.FirstId, SendTime = (uint)MachineClock.Seconds };
        packet.Shares.Enqueue(Prize.Goods(c_wine));
        packet.Shares.Enqueue(Prize.Goods(c_tea));
        OnServer(client, player =>
        {
            player.Server.Bots[0].Get<SentPackets>().Packets.Add(packet);
            for (var i = 0; i < Bag.MostRoom; i++)
                player.Role.Get<Bag>().Add(c_robe, 1);
        });
        Assert.Equal((int)RefusalReason.BagFull, Draw());
        OnServer(client, static player => player.Role.Get<Bag>().Pieces.Clear());
        Assert.Equal(0, Draw());
        Server.RunLocked(() => Assert.Single(Server.ListRedPackets().First().Draws));

        int Draw() => client.Call<CSDrawRedBagReq, CSDrawRedBagRes>(static req => req.RedBagGID = 7).Result.Ret;
    }

    [Fact]
    public void A_hero_is_thanked_for_thirty_friends_at_most()
    {
        using var client = Enter("hero");
        OnServer(client, static player => player.Role.Get<WechatInviteRules.Invited>().Heroes.AddRange(new ulong[31]));
        Assert.Equal([0, (int)RefusalReason.NotYet], ((uint[])[30, 31]).Select(Claim));

        int Claim(uint friends) => client.Call<CSWechatInviteInviteRewardReq, CSWechatInviteInviteRewardRes>(req => req.InviteCount = friends).Result.Ret;
    }

    [Fact]
    public void A_hero_who_has_submitted_his_battle_pays_for_no_revive()
    {
        using var client = Enter("hero");
        OnServer(client, static player =>
        {
            player.StartBattle(Progress.Story[0].LevelID);
            player.OpenBattle().Record = [1];
        });
        Assert.Equal((int)RefusalReason.BattleOver, client.Call<CSLevelReliveReq, CSLevelReliveRes>().Result.Ret);
    }

    [Fact]
    public void Many_private_messages_of_one_player_dont_displace_those_of_others()
    {
        const int many = 100;
        using TestConnection hero = Enter("hero"), friend = Enter("friend"), other = Enter("other");
        Whisper(friend);
        for (var i = 0; i < many; i++)
            Whisper(other);

        OnServer(hero, player => Assert.Single(player.Role.Get<Whispers>().Lines, message => message.From == friend.RoleId));

        void Whisper(TestConnection client) => client.Call<CSChatSpeakReq, CSChatSpeakRes>(req =>
        {
            req.ChatType = (byte)CS_CHAT_TYPE.CS_CHAT_PRIATE;
            req.ToRoleID = hero.RoleId;
            req.Text = "hey";
        });
    }

    [Fact]
    public void Stamina_regenerates_while_the_hero_is_online()
    {
        using var client = Enter("hero");
        OnServer(client, static player => player.Role.Base.Stma = 0);
        MachineClock.Seconds += 2 * Params.Of(FuncIdDef.StmaRecoveryInterval);
        client.Call<CSHeatBeatReq, CSHeatBeatRes>();
        OnServer(client, static player => Assert.Equal(2u, player.Role.Base.Stma));
    }

    [Fact]
    public void Huge_purchases_malformed_video_rewards_and_unknown_tasks_are_refused()
    {
        using var client = Enter("hero");
        var goods = Tables<ShopConfig>.Get(static row => row is { ShopType: (int)ShopTypeEnum.SHOP_TYPE_HOT, limitCnt: 0 });
        OnServer(client, player => player.GrowTo(goods.RequiredLevel));
        var bought = client.Call<CSQuickBuyReq, CSQuickBuyRes>(req => (req.ItemID, req.Cnt) = ((uint)goods.ItemID, int.MaxValue));
        Assert.Equal((int)RefusalReason.NotEnough, bought.Result.Ret);
        OnServer(client, static player => Assert.False(AdVideoRules.Reward(player, """{"Extra":1,"Extra":1}"""u8.ToArray())));
        Assert.Equal((int)RefusalReason.NoSuchThing, client.Call<CSFbActOpReq, CSFbActOpRes>(static req => req.TaskType = 77).Result.Ret);
    }

    [Fact]
    public void Timers_recover_after_the_clock_was_a_year_ahead()
    {
        const long year = 365 * ServerClock.DaySeconds;
        MachineClock.Seconds += year;
        using (var client = Enter("hero"))
        {
            client.Call<CSDrawHangTourBootyReq, CSDrawHangTourBootyRes>();
            Assert.Equal(0, client.Call<CSBuyBoxReq, CSBuyBoxRes>(static req => req.BoxID = c_chest).Result.Ret);
            OnServer(client, static player => player.Role.Base.Stma = 0);
        }

        MachineClock.Seconds -= year;
        using var again = Enter("hero");
        OnServer(again, static player => Assert.Equal(0u, player.Role.Base.Stma));
        MachineClock.Seconds += 2 * ServerClock.DaySeconds;
        Assert.Equal(0, again.Call<CSDrawHangTourBootyReq, CSDrawHangTourBootyRes>().Result.Ret);
        OnServer(again, static player => player.Role.Money(CurrencyType.CURRENCY_DIAMOND) = 0);
        Assert.Equal(0, again.Call<CSBuyBoxReq, CSBuyBoxRes>(static req => req.BoxID = c_chest).Result.Ret);
    }

    [Fact]
    public void Testers_set_the_clock_and_set_it_back()
    {
        Server.AllowsGmCommands = true;
        using var line = Enter("hero");
        Assert.EndsWith("2030-01-07 09:00:00", Run("settime 2030-01-07 09:00:00"));
        Assert.EndsWith("2030-01-07 10:00:00", Run("nexthour"));
        Run("settime");
        Assert.Equal(MachineClock.Seconds, Server.Clock.Now);

        string Run(string command) => line.Call<CSGMReq, CSGMRes>(req => req.input = command).msg;
    }

    [Fact]
    public void A_second_server_keeps_its_own_time()
    {
        using var other = new Practice(new SaveFile(Path.Combine(Folder, "other", "save.json")) { IsTemporary = true }, clock: MachineClock);
        Server.Advance(ServerClock.DaySeconds);
        var days = new List<int>();
        foreach (var server in new[] { Server, other.Game })
            server.RunLocked(() => days.Add(Season.Today.DayNumber));

        Assert.Equal(days[1] + 1, days[0]);
    }

    /// <summary>Clock changes: some hours, into another season, and to before the server's first day.</summary>
    [Theory]
    [InlineData(3 * 3600)]
    [InlineData(8 * ServerClock.DaySeconds)]
    [InlineData(-10 * 365 * ServerClock.DaySeconds)]
    public void A_clock_change_during_play_loses_no_progress(long jump)
    {
        using var client = Enter("hero");
        var born = 0u;
        var rentedUntil = (uint)(MachineClock.Seconds + (9 * ServerClock.DaySeconds));
        OnServer(client, player =>
        {
            (player.Role.GetThisSeason<Deeds>().Counts[Deed.Recharge], born) = (5, player.Role.Base.CreateTime);
            player.Role.Get<Wardrobe>().Looks.Add(new() { EndTime = rentedUntil });
        });
        MachineClock.Seconds += jump;
        client.Call<CSBuyBoxReq, CSBuyBoxRes>(static req => req.BoxID = c_chest);
        MachineClock.Seconds -= jump;
        client.Call<CSHeatBeatReq, CSHeatBeatRes>();
        OnServer(client, player =>
        {
            Assert.Equal((5, born), (player.Role.GetThisSeason<Deeds>()[Deed.Recharge], player.Role.Base.CreateTime));
            Assert.Contains(player.Role.Get<Wardrobe>().Looks, look => look.EndTime == rentedUntil);
        });

        MachineClock.Seconds += Tables<BuyBoxConfig>.Get(static box => box.BoxID == c_chest).FreeRefreshInterval;
        OnServer(client, static player => player.Role.Money(CurrencyType.CURRENCY_DIAMOND) = 0);
        Assert.Equal(0, client.Call<CSBuyBoxReq, CSBuyBoxRes>(static req => req.BoxID = c_chest).Result.Ret);
    }

    [Fact]
    public void A_clock_set_back_over_midnight_restores_the_daily_counts()
    {
        var videos = new DailyCounts { [1] = 3 };
        using var client = Enter("hero");
        OnServer(client, static player => (player.Role.Get<MartialHallRecord>().UsedToday, player.Role.Get<EndlessRecords>().Tries) = (5, 2));
        foreach (var (days, used) in ((int, (int, int, int))[])[(1, (0, 0, 0)), (-1, (5, 2, 3))])
        {
            MachineClock.Seconds += days * ServerClock.DaySeconds;
            client.Call<CSHeatBeatReq, CSHeatBeatRes>();
            OnServer(client, player =>
                Assert.Equal(used, (player.Role.Get<MartialHallRecord>().UsedToday, player.Role.Get<EndlessRecords>().Tries, videos[1])));
        }
    }

    /// <summary>Server ids and names. The last server is only in maintenance, and the last name ends with an invisible letter.</summary>
    [Theory]
    [InlineData(11, "many", 0)]
    [InlineData(4711, "many", (int)RefusalReason.NoSuchThing)]
    [InlineData(Regions.ClosedWorld, "many", (int)RefusalReason.NoSuchThing)]
    [InlineData(3, "many", (int)RefusalReason.NoSuchThing)]
    [InlineData(11, "many\u3164", (int)RefusalReason.NameUnfit)]
    public void Heroes_can_only_be_created_on_open_servers_of_the_directory_and_with_readable_names(int world, string name, int reason)
    {
        using var client = new TestConnection(Server);
        client.LogIn("many", world);
        Assert.Equal(reason, client.Call<CSRoleCreateReq, CSRoleCreateRes>(req => (req.RoleName, req.BodyType) = (name, 1)).Result.Ret);
    }

    [Fact]
    public void Upgrades_of_a_gear_slot_pass_to_the_next_piece()
    {
        using var client = Enter("hero");
        OnServer(client, static player =>
        {
            var bag = player.Role.Get<Bag>();
            bag.Pieces.Clear();
            foreach (var i in (int[])[1, 2])
                bag.Add(c_robe, i);

            bag.Pieces[0].IsWorn = true;
            bag.Pieces[0].Level = 7;
            bag.Pieces[0].Stars = 3;
        });
        uint[] gids = [];
        OnServer(client, player => gids = [.. player.Role.Get<Bag>().Pieces.Select(static piece => piece.Gid)]);
        client.Call<CSUnWearEquipReq, CSUnWearEquipRes>(req => req.ItemGID = gids[0]);
        client.Call<CSWearEquipReq, CSWearEquipRes>(req => req.ItemGID = gids[1]);
        OnServer(client, static player =>
            Assert.Equal([(1u, 0u), (7u, 3u)], player.Role.Get<Bag>().Pieces.Select(static piece => (piece.Level, piece.Stars))));
    }

    /// <summary>Otherwise another user of the machine could keep the game out, or from opening its own files.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Too_many_connections_without_a_login_close_the_oldest(bool isWeb)
    {
        using var hero = Enter("hero");
        var page = new Uri(Practice.Address);
        var port = isWeb ? page.Port : Server.Port;

        // Only the game knows the path, so its own connection stays.
        using var own = new TcpClient("127.0.0.1", page.Port);
        own.Client.Send(Encoding.ASCII.GetBytes($"GET {page.AbsolutePath}/ HTTP/1.1\r\nHost: localhost\r\n\r\n"));
        own.Client.Receive(new byte[1000]);

        // On a busy machine the web server takes some of them later than those that follow.
        var silent = Enumerable.Range(0, 1100).Select(_ => new TcpClient("127.0.0.1", port)).ToArray();
        Assert.True(SpinWait.SpinUntil(() => Array.Exists(silent[..100], IsClosed), Timeouts.Default));
        Assert.False(IsClosed(silent[^900]));
        Assert.False(IsClosed(own));
        hero.Call<CSHeatBeatReq, CSHeatBeatRes>();
        Array.ForEach(silent, static client => client.Dispose());

        static bool IsClosed(TcpClient client) => client.Client.Poll(0, SelectMode.SelectRead);
    }

    /// <summary>Two silent clients are spared, as their games may be stopped in a debugger.</summary>
    [Fact]
    public void Clients_that_are_silent_for_two_minutes_are_disconnected()
    {
        using TestConnection first = Enter("first"), second = Enter("second"), third = Enter("third"), player = Enter("player");
        for (var seconds = 0; seconds <= 120; seconds += 10)
        {
            player.Call<CSHeatBeatReq, CSHeatBeatRes>();
            Server.CheckSilence();
        }

        Assert.ThrowsAny<Exception>(() => third.Call<CSHeatBeatReq, CSHeatBeatRes>());
        foreach (var client in (TestConnection[])[first, second, player])
            client.Call<CSHeatBeatReq, CSHeatBeatRes>();
    }

    [Fact]
    public void A_client_that_asks_and_never_reads_is_disconnected()
    {
        using var client = EnterRich("hero", new(new(Seed)));
        var request = client.CreateRequest(Command<CSQueryGoodsInfoReq>.Id);
        Record.Exception(() =>
        {
            for (var i = 0; i < 5000; i++)
                client.Send(request);
        });
        Assert.True(SpinWait.SpinUntil(() => Server.FindPlayer(client.RoleId) is null, Timeouts.Default));
    }

    [Fact]
    public void Nobody_owns_a_month_card_because_the_clock_has_begun_anew_in_1970()
    {
        MachineClock.Seconds = 2 * ServerClock.DaySeconds;
        using var client = Enter("hero");
        var reply = client.Call<CSRecvSuperMonthCardAwardReq, CSRecvSuperMonthCardAwardRes>(static req => req.MonthCardType = 1);
        Assert.Equal((int)RefusalReason.NotOwned, reply.Result.Ret);
    }

    [Fact]
    public void Logins_work_after_the_seconds_no_longer_fit_a_signed_number()
    {
        MachineClock.Seconds = int.MaxValue + 1L;
        using var client = Enter("hero");
    }

    /// <summary>
    /// The folder is full of photos that heroes no longer use, except for one. Clients name the files of their cache after a photo's address.
    /// </summary>
    [Fact]
    public async Task Photos_are_shrunk_and_unused_ones_make_room_for_them()
    {
        using var client = Enter("hero");
        Directory.CreateDirectory(Photos.FolderOf(Server.Save));
        foreach (var name in (string[])["kept.png", "old.png"])
        {
            using (var file = File.Create(PathOf(name)))
                file.SetLength(100 << 20);

            File.SetLastWriteTimeUtc(PathOf(name), DateTime.UtcNow.AddDays(-1));
        }

        Assert.Equal([0, (int)RefusalReason.NoSuchThing, (int)RefusalReason.NoSuchThing], new[] { "/kept.png", "/my/kept.png", "/other.png" }
            .Select(url => client.Call<CSUploadPhotoReq, CSUploadPhotoRes>(req => req.URL = url).Result.Ret));
        using var web = new HttpClient { BaseAddress = new(Practice.Address + "/") };
        var picture = Engine.PictureCodec.EncodePng(2000, 1000, new Engine.Color32[2_000_000]);
        var answer = await web.PostAsync("upload", new MultipartFormDataContent { { new ByteArrayContent(picture), "upload_img", "new.png" } });
        var address = (string)System.Text.Json.Nodes.JsonNode.Parse(await answer.Content.ReadAsStringAsync())!["data"]!["file"]!;
        Assert.True(Engine.PictureCodec.TryDecode(File.ReadAllBytes(PathOf(address[1..])), out var width, out var height, out _));
        Assert.Equal((512, 256), (width, height));
        Assert.Equal((true, false), (File.Exists(PathOf("kept.png")), File.Exists(PathOf("old.png"))));

        string PathOf(string name) => Path.Combine(Photos.FolderOf(Server.Save), name);
    }

    /// <summary>One is checked, and nine wait. Whoever comes then isn't told that his password is wrong.</summary>
    [Fact]
    public async Task Checking_wrong_passwords_delays_no_other_login()
    {
        using var web = new HttpClient { BaseAddress = new(Practice.Address + "/") };
        Server.RunLocked(() =>
        {
            Server.Save.Accounts.LogInOrRegister("me", "right");
            Server.Save.Accounts.LogInOrRegister("other", "own");
        });
        var guesses = Enumerable.Range(0, 11).Select(i => web.GetAsync($"account?uuid=me&passwd={i}")).ToArray();
        Assert.Equal(HttpStatusCode.TooManyRequests, (await await Task.WhenAny(guesses)).StatusCode);
        Assert.Contains("loginkey", await web.GetStringAsync("account?uuid=other&passwd=own"));
        Assert.False(Array.TrueForAll(guesses, static guess => guess.IsCompleted));
    }
}
