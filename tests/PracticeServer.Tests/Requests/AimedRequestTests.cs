using net;
using ResDef;

namespace PracticeServer.Tests.Requests;

/// <summary>Single requests that would harm a server that trusts them, and what must still be true after them.</summary>
public sealed class AimedRequestTests : ServerTest
{
    [Fact]
    public void Nobody_is_shown_without_a_login()
    {
        using var line = new TestConnection(Server);
        var reply = line.Ask<CSRoleDetailReq, CSRoleDetailRes>(static req => req.RoleID = Bots.FirstId);
        Assert.Equal(((int)RefusalReason.NotLoggedIn, 0ul), (reply.Result.Ret, reply.RoleData.BaseData.RoleID));
    }

    [Fact]
    public void What_is_no_number_is_refused_and_marks_are_taken_out_of_texts()
    {
        using var line = Enter("hero");
        var saved = line.Ask<CSXianGuoSaveSceneReq, CSXianGuoSaveSceneRes>(static req =>
            (req.FruitSceneData.FruitCount, req.FruitSceneData.FruitData[0].PosX) = (1, float.NaN));
        Assert.Equal((int)RefusalReason.NoSuchThing, saved.Result.Ret);
        line.Ask<CSSetPersonalSignReq, CSSetPersonalSignRes>(static req => req.Sign = "<b<size=900>>1 < 2</color>");
        OnServer(line, static player => Assert.Equal("1 < 2", player.Role.Base.Sign));
    }

    [Fact]
    public void Another_account_on_the_same_line_sends_the_first_ones_hero_away()
    {
        using var line = Enter("first");
        var first = line.RoleId;
        line.LogIn("second");
        Server.RunLocked(() => Assert.Null(Server.FindPlayer(first)));
    }

    /// <summary>The rest of a delayed handler only applies to the player who has sent the request.</summary>
    [Fact]
    public void A_late_result_never_meets_another_hero()
    {
        using var line = Enter("first");
        var (work, isPaid) = (new TaskCompletionSource(), false);
        OnServer(line, player => player.ReplyAfter(work.Task, () => isPaid = true));
        line.Send(line.Make(Command<CSGuideFuncOpenedReq>.Id));
        line.Enter("second");
        work.SetResult();
        line.Ask<CSHeatBeatReq, CSHeatBeatRes>();
        Server.RunLocked(() => Assert.False(isPaid));
    }

    /// <summary>The player disconnects during the check, comes back, and another one logs in before it has ended.</summary>
    [Fact]
    public void A_battle_that_is_judged_late_never_meets_another_hero()
    {
        using var line = Enter("first");
        var check = new TaskCompletionSource<CSBattleCheckResult>();
        var handIn = new SubmittedBattle(new(), null, new(), check.Task, 0);
        Server.RunLocked(() => Server.Arena.SubmittedBattles[line.RoleId] = handIn);
        line.Enter("first").Enter("second");
        check.SetResult(CSBattleCheckResult.CS_BATTLE_CHECK_SYS_ERROR);
        Assert.False(SpinWait.SpinUntil(() => handIn.Answer is not null, TimeSpan.FromSeconds(0.3)));
        line.Enter("first");
        Server.RunLocked(() => Assert.NotNull(handIn.Answer));
    }

    [Fact]
    public void A_full_bag_says_so_keeps_nobody_out_and_loses_nothing()
    {
        using (var line = Enter("hero"))
        {
            OnServer(line, static player =>
            {
                for (var i = 0; i < Bag.MostRoom + 10; i++) player.Role.Get<Bag>().Add(10012, 1);
                player.Give(CurrencyType.CURRENCY_DIAMOND, 100_000);
            });
        }

        using var again = Enter("hero");
        Assert.Equal((int)RefusalReason.BagFull, again.Ask<CSBuyBoxReq, CSBuyBoxRes>(static req => req.BoxID = 33003).Result.Ret);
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
    public void A_full_bag_leaves_a_red_packets_share_to_be_drawn_later()
    {
        using var line = Enter("hero");
        var packet = new RedPacket(7, new(26004, "", Prize.Goods(25002), Prize.Goods(25001)), Bots.FirstId);
        OnServer(line, player =>
        {
            player.Server.Town.Packets.Add(packet);
            for (var i = 0; i < Bag.MostRoom; i++) player.Role.Get<Bag>().Add(10012, 1);
        });
        Assert.Equal((int)RefusalReason.BagFull, Draw());
        OnServer(line, static player => player.Role.Get<Bag>().Pieces.Clear());
        Assert.Equal((0, 1), (Draw(), packet.Draws.Count));

        int Draw() => line.Ask<CSDrawRedBagReq, CSDrawRedBagRes>(static req => req.RedBagGID = 7).Result.Ret;
    }

    [Fact]
    public void Who_whispers_without_end_drowns_no_other_conversation()
    {
        const int many = 100;
        using TestConnection hero = Enter("hero"), friend = Enter("friend"), other = Enter("other");
        Whisper(friend);
        for (var i = 0; i < many; i++) Whisper(other);
        OnServer(hero, player => Assert.Single(player.Role.Get<Whispers>().Lines, line => line.From == friend.RoleId));

        void Whisper(TestConnection line) => line.Ask<CSChatSpeakReq, CSChatSpeakRes>(req =>
        {
            req.ChatType = (byte)CS_CHAT_TYPE.CS_CHAT_PRIATE;
            req.ToRoleID = hero.RoleId;
            req.Text = "hey";
        });
    }

    [Fact]
    public void Stamina_comes_back_while_he_plays()
    {
        using var line = Enter("hero");
        OnServer(line, static player => player.Role.Base.Stma = 0);
        MachineClock.Seconds += 2 * Params.Of(FuncIdDef.StmaRecoveryInterval);
        line.Ask<CSHeatBeatReq, CSHeatBeatRes>();
        OnServer(line, static player => Assert.Equal(2u, player.Role.Base.Stma));
    }

    [Fact]
    public void Who_asks_for_billions_or_tells_of_a_video_twice_is_refused()
    {
        using var line = Enter("hero");
        var goods = (uint)Tables<ShopConfig>.Get(static row => row is { ShopType: (int)ShopTypeEnum.SHOP_TYPE_HOT, limitCnt: 0 }).ItemID;
        var bought = line.Ask<CSQuickBuyReq, CSQuickBuyRes>(req => (req.ItemID, req.Cnt) = (goods, int.MaxValue));
        Assert.Equal((int)RefusalReason.NotEnough, bought.Result.Ret);
        OnServer(line, static player => Assert.False(AdVideoRules.Reward(player, """{"Extra":1,"Extra":1}"""u8.ToArray())));
        CheckFaults();
    }

    [Fact]
    public void A_clock_that_was_wrong_for_a_while_costs_nothing()
    {
        const long year = 365 * ServerClock.DaySeconds;
        MachineClock.Seconds += year;
        using (var line = Enter("hero"))
        {
            line.Ask<CSDrawHangTourBootyReq, CSDrawHangTourBootyRes>();
            Assert.Equal(0, line.Ask<CSBuyBoxReq, CSBuyBoxRes>(static req => req.BoxID = 33001).Result.Ret);
            OnServer(line, static player => player.Role.Base.Stma = 0);
        }

        MachineClock.Seconds -= year;
        using var again = Enter("hero");
        OnServer(again, static player => Assert.Equal(0u, player.Role.Base.Stma));
        MachineClock.Seconds += 2 * ServerClock.DaySeconds;
        Assert.Equal(0, again.Ask<CSDrawHangTourBootyReq, CSDrawHangTourBootyRes>().Result.Ret);
        OnServer(again, static player => player.Role.Money(CurrencyType.CURRENCY_DIAMOND) = 0);
        Assert.Equal(0, again.Ask<CSBuyBoxReq, CSBuyBoxRes>(static req => req.BoxID = 33001).Result.Ret);
    }

    [Fact]
    public void A_second_server_keeps_its_own_time()
    {
        using var other = new Practice(new SaveFile(Path.Combine(Folder, "other", "save.json")) { IsTemporary = true }, clock: MachineClock);
        Server.Advance(ServerClock.DaySeconds);
        var days = new List<int>();
        foreach (var server in new[] { Server, other.Game }) server.RunLocked(() => days.Add(Season.Today.DayNumber));
        Assert.Equal(days[1] + 1, days[0]);
    }

    /// <summary>Clock changes: some hours, into another season, and to before the server's first day.</summary>
    [Theory]
    [InlineData(3 * 3600)]
    [InlineData(8 * ServerClock.DaySeconds)]
    [InlineData(-10 * 365 * ServerClock.DaySeconds)]
    public void A_clock_that_jumps_while_he_plays_takes_nothing(long jump)
    {
        const int chest = 33001;
        using var line = Enter("hero");
        var born = 0u;
        OnServer(line, player => (player.Role.GetThisSeason<Deeds>().Counts[Deed.Recharge], born) = (5, player.Role.Base.CreateTime));
        MachineClock.Seconds += jump;
        line.Ask<CSBuyBoxReq, CSBuyBoxRes>(static req => req.BoxID = chest);
        MachineClock.Seconds -= jump;
        line.Ask<CSHeatBeatReq, CSHeatBeatRes>();
        OnServer(line, player => Assert.Equal((5, born), (player.Role.GetThisSeason<Deeds>()[Deed.Recharge], player.Role.Base.CreateTime)));
        MachineClock.Seconds += Tables<BuyBoxConfig>.Get(static box => box.BoxID == chest).FreeRefreshInterval;
        OnServer(line, static player => player.Role.Money(CurrencyType.CURRENCY_DIAMOND) = 0);
        Assert.Equal(0, line.Ask<CSBuyBoxReq, CSBuyBoxRes>(static req => req.BoxID = chest).Result.Ret);
    }

    [Fact]
    public void A_clock_that_steps_back_over_midnight_gives_no_tries_again()
    {
        var videos = new DailyCounts { [1] = 3 };
        using var line = Enter("hero");
        OnServer(line, static player => (player.Role.Get<MartialHallRecord>().UsedToday, player.Role.Get<EndlessRecords>().Tries) = (5, 2));
        foreach (var (days, used) in ((int, (int, int, int))[])[(1, (0, 0, 0)), (-1, (5, 2, 3))])
        {
            MachineClock.Seconds += days * ServerClock.DaySeconds;
            line.Ask<CSHeatBeatReq, CSHeatBeatRes>();
            OnServer(line, player => Assert.Equal(used, (player.Role.Get<MartialHallRecord>().UsedToday, player.Role.Get<EndlessRecords>().Tries, videos[1])));
        }
    }

    /// <summary>Server ids. The last server is only in maintenance.</summary>
    [Theory]
    [InlineData(11, 0)]
    [InlineData(4711, (int)RefusalReason.NoSuchThing)]
    [InlineData(Regions.ClosedWorld, (int)RefusalReason.NoSuchThing)]
    [InlineData(3, (int)RefusalReason.NoSuchThing)]
    public void Heroes_are_made_only_where_the_directory_leads(int world, int reason)
    {
        using var line = new TestConnection(Server);
        line.LogIn("many", world);
        Assert.Equal(reason, line.Ask<CSRoleCreateReq, CSRoleCreateRes>(static req => (req.RoleName, req.BodyType) = ("many", 1)).Result.Ret);
    }

    [Fact]
    public void Upgrades_of_a_gear_slot_pass_to_the_next_piece()
    {
        using var line = Enter("hero");
        OnServer(line, static player =>
        {
            var bag = player.Role.Get<Bag>();
            bag.Pieces.Clear();
            foreach (var i in (int[])[1, 2]) bag.Add(10012, i);
            bag.Pieces[0].IsWorn = true;
            bag.Pieces[0].Level = 7;
            bag.Pieces[0].Stars = 3;
        });
        uint[] gids = [];
        OnServer(line, player => gids = [.. player.Role.Get<Bag>().Pieces.Select(static piece => piece.Gid)]);
        line.Ask<CSUnWearEquipReq, CSUnWearEquipRes>(req => req.ItemGID = gids[0]);
        line.Ask<CSWearEquipReq, CSWearEquipRes>(req => req.ItemGID = gids[1]);
        OnServer(line, static player =>
            Assert.Equal([(1u, 0u), (7u, 3u)], player.Role.Get<Bag>().Pieces.Select(static piece => (piece.Level, piece.Stars))));
    }

    [Fact]
    public void Too_many_connections_without_a_login_close_the_oldest()
    {
        using var hero = Enter("hero");
        var silent = Enumerable.Range(0, 80).Select(_ => new TestConnection(Server)).ToArray();

        // They are accepted in any order. After one round all of them are.
        Assert.Contains(silent.Concat(silent), static line => Record.Exception(() => line.Ask<CSHeatBeatReq, CSHeatBeatRes>()) is not null);
        hero.Ask<CSHeatBeatReq, CSHeatBeatRes>();
        Array.ForEach(silent, static line => line.Dispose());
    }

    /// <summary>The folder is full of photos that heroes no longer use, except for one.</summary>
    [Fact]
    public async Task Photos_that_nobody_has_make_room_for_new_ones()
    {
        using var line = Enter("hero");
        line.Ask<CSUploadPhotoReq, CSUploadPhotoRes>(static req => req.URL = "/kept.png");
        Directory.CreateDirectory(Photos.FolderOf(Server.Save));
        foreach (var name in (string[])["kept.png", "old.png"])
        {
            using (var file = File.Create(PathOf(name))) file.SetLength(100 << 20);
            File.SetLastWriteTimeUtc(PathOf(name), DateTime.UtcNow.AddDays(-1));
        }

        using var web = new HttpClient(new HttpClientHandler { UseProxy = false }) { BaseAddress = new(Practice.Address) };
        var picture = Engine.PictureCodec.EncodePng(20, 20, new Engine.Color32[400]);
        var answer = await web.PostAsync("/upload", new MultipartFormDataContent { { new ByteArrayContent(picture), "upload_img", "new.png" } });
        Assert.Contains("\"ret\":0", await answer.Content.ReadAsStringAsync());
        Assert.Equal((true, false), (File.Exists(PathOf("kept.png")), File.Exists(PathOf("old.png"))));

        string PathOf(string name) => Path.Combine(Photos.FolderOf(Server.Save), name);
    }

    [Fact]
    public async Task Wrong_passwords_keep_nobody_else_waiting()
    {
        using var web = new HttpClient(new HttpClientHandler { UseProxy = false }) { BaseAddress = new(Practice.Address) };
        await web.GetStringAsync("/account?uuid=me&passwd=right");
        var guesses = Enumerable.Range(0, 8).Select(i => web.GetStringAsync($"/account?uuid=me&passwd={i}")).ToArray();
        Assert.Contains("loginkey", await web.GetStringAsync("/account?uuid=other&passwd=own"));
        Assert.False(Array.TrueForAll(guesses, static guess => guess.IsCompleted));
        Assert.All(await Task.WhenAll(guesses), static answer => Assert.DoesNotContain("loginkey", answer));
    }
}
