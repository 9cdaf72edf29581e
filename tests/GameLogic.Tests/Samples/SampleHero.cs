/*
 * Builds a rich hero with the practice server's own code and puts him into its save before a
 * client logs in. Create registers the account and the role, then FillHero adds progress, goods,
 * looks, retainers, friends and upgrades, all under the server's lock. Some parts are written
 * straight into the hero's data, and others go through the requests that a client would send. The
 * bag must be filled before UnlockUpgrades, which wears gear from it.
 */
using GameLogic.Tests.Session;
using net;
using PracticeServer;
using ProtoBase;
using Q9Game;
using ResDef;
using ServerBag = PracticeServer.Bag;
using ServerPlayer = PracticeServer.Player;

namespace GameLogic.Tests.UI;

/// <summary>
/// Creates the hero that windows show in tests and in the gallery. He has finished the story, owns some of everything, has many friends,
/// and the longest possible name.
/// </summary>
public static class SampleHero
{
    public const string Name = "WhiteCloudMonk";

    /// <summary>The only art that he hasn't learned.</summary>
    public const uint LastArt = 24023;

    /// <summary>
    /// Money is the amount of each currency but stamina and experience, and also of the gold and
    /// diamonds in each mail.
    /// </summary>
    private const uint c_money = 12_345_678, c_goods = 1500, c_stamina = 250;
    private const int c_pieces = 40, c_letters = 12;

    /// <summary>Row of the item table that stands for an empty slot.</summary>
    private const uint c_noGoods = 100;

    /// <summary>Creates the hero on a server, for the account that will log in.</summary>
    public static void Create(GameServer server, string account) => server.RunLocked(() =>
    {
        // The hero lives in the first world of the list.
        var (book, world) = (server.Save.Accounts, Worlds.All[0].Id);
        // The counter is raised before it is read, so the hero gets a fresh number and the save
        // remembers it as used.
        var hero = NewHero.Make(++book.LastRoleId, world, new CSRoleCreateReq { RoleName = Name, BodyType = 2 }, GameServer.Now);
        book.LogInOrRegister(account, GameSession.Password)!.Roles[world] = hero;

        // There is no client yet, so nothing is sent.
        var player = new ServerPlayer(null!, server);
        // Enter comes before FillHero, which works on player.Role.
        player.Enter(hero);
        FillHero(player);
    });

    private static void FillHero(ServerPlayer player)
    {
        var hero = player.Role;
        player.GrowTo(32);
        // TryAdd leaves a level that is already won as it is.
        foreach (var level in Progress.Story)
            hero.Get<Progress>().Won.TryAdd(level.LevelID, 1);

        FillBag(player);
        foreach (var look in Tables<FashionConfig>.Rows)
            player.GiveFashion(look.FashionID);

        // Wears the first look of each type. The loop above has given him all looks, so he owns
        // what he puts on.
        foreach (var look in Tables<FashionConfig>.Rows.DistinctBy(static look => look.FashionType))
            player.WearFashion(look.FashionID);

        hero.Get<Membership>().Join(1);
        AddRetainers(hero.Get<Retinue>());
        AddFriendsAndMails(player);
        UnlockUpgrades(player);
    }

    /// <summary>Wears equipment, and unlocks arts, companions and other upgrades.</summary>
    private static void UnlockUpgrades(ServerPlayer player)
    {
        // Wears the first piece of each type in the bag. If the random pieces include none of some
        // type, nothing of that type is worn.
        foreach (var piece in player.Role.Get<ServerBag>().Pieces.DistinctBy(static piece => piece.Config().Type))
            piece.IsWorn = true;

        var arts = player.Role.Get<PracticeServer.MartialArts>().Levels;
        // Learns each art at level 1 but LastArt, so that one art remains unlearned.
        foreach (var art in Tables<WuXueBaseConfig>.Rows.Where(static art => art.WuXueID != LastArt))
            arts.TryAdd((uint)art.WuXueID, 1);

        foreach (var bead in Tables<StarMapBeadConfig>.Rows)
            player.Give(new Prize(BootyItemType.BOOTY_ITEM_TYPE_ADD_STAR_MAP_BEAD, (uint)bead.BeadID, 1));

        // Activation comes before use: summon 22501 is activated and then worn, and so is
        // BianShenType 1.
        SendRequest<CSInstallWuXueReq>(player, static req => (req.WuXueID, req.Pos) = (24021, 1));
        SendRequest<CSActivateSummonReq>(player, static req => req.SummonID = 22501);
        SendRequest<CSWearSummonReq>(player, static req => req.SummonID = 22501);
        SendRequest<CSHorseRideOnReq>(player, static _ => { });
        SendRequest<CSHorseSkillActiveReq>(player, static req => req.SkillID = 22201);
        SendRequest<CSShenJiActiveRefitReq>(player, static req => req.RefitID = 20011);
        SendRequest<CSActivateBianShenReq>(player, static req => req.BianShenType = 1);
        SendRequest<CSWearBianShenReq>(player, static req => req.BianShenType = 1);
        SendRequest<CSPetBattleReq>(player, static req => req.PetID = 22001);
        SendRequest<CSFaBaoNewBattleReq>(player, static req => (req.FaBaoID, req.Slot) = (23101, 1));
        SendRequest<CSZhenFaActivateReq>(player, static req => req.ZhanFaID = 1);
    }

    /// <summary>
    /// Builds the message by the command number of T, fills its body and has the dispatcher answer
    /// it at once, without a network.
    /// </summary>
    private static void SendRequest<T>(ServerPlayer player, Action<T> fill) where T : ProtoBaseMessage
    {
        var request = ProtoUtil.BuildCSMsg(Command<T>.Id);
        fill((T)request.Body.Find(Command<T>.Id)!);
        // A refusal throws with the request and the reason, so a hero who lacks an upgrade is
        // noticed here and not in a window. No reply, or a reply that isn't an IReply, counts as
        // success.
        if (RequestDispatcher.Answer(player, request) is { } reply && reply.Body.Find(reply.Head.Cmd) is IReply { Result.Ret: not 0 and var reason })
            throw new InvalidOperationException($"{typeof(T).Name}: {(RefusalReason)reason}");
    }

    private static void FillBag(ServerPlayer player)
    {
        // The room is raised to its maximum before anything goes into the bag.
        player.Role.Get<ServerBag>().BoughtRoom = ServerBag.MostRoom;
        foreach (var type in Tables<CurrencyTypeConfig>.Rows.Select(static row => (CurrencyType)row.CurrencyType))
        {
            // Experience is left out, as the level comes from GrowTo(32). Stamina gets 250, and
            // the others 12,345,678.
            if (type != CurrencyType.CURRENCY_EXP)
                player.Give(type, type == CurrencyType.CURRENCY_STMA ? c_stamina : c_money);
        }

        foreach (var goods in Tables<GoodsConfig>.Rows.Where(static row => row.ItemID != c_noGoods).Select(static row => Prize.OfItem(row.ItemID)))
        {
            // Items that stand for a currency are skipped; the loop above has already given the
            // currencies.
            if (goods.Currency is not null)
                continue;

            player.Give(goods);
            player.Give(goods.Item, c_goods);
        }

        for (var i = 0; i < c_pieces; i++)
            player.Give(Prize.RandomEquipment());
    }

    private static void AddRetainers(Retinue retinue)
    {
        foreach (var row in Tables<MenKeBaseConfig>.Rows)
            retinue.Stars.TryAdd(row.MenKeID, 1);

        // Zip pairs in order and stops at the shorter side. With 3 stations and 10 retainers, the
        // first 3 retainers get a post; with more stations than retainers, the last stations get
        // no holder.
        foreach (var (station, holder) in retinue.Stations.Zip(retinue.Stars.Keys))
            station.Holder = holder;
    }

    private static void AddFriendsAndMails(ServerPlayer player)
    {
        // Shares out the server's bots without overlap: the first 12 are friends, the next 4
        // applicants, and the rest blocked. With 20 bots, 4 are blocked; with fewer than 16, the
        // ranges throw.
        var (circle, town) = (player.Role.Get<Circle>(), player.Server.Bots.Select(static role => role.Base.RoleID).ToArray());
        circle.Friends = [.. town[..12]];
        circle.Applicants = [.. town[12..16]];
        circle.Blocked = [.. town[16..]];
        circle.Gifts = town[..12].ToDictionary(static id => id, static _ => 1);
        Prize[] prizes = [Prize.Gold(c_money), Prize.Diamond(c_money), Prize.Goods(1003, c_goods)];
        // Each text holds Chinese before the bar and English after it.
        for (var i = 0; i < c_letters; i++)
            player.Mail("比武大会奖励|Reward of the great tournament", "多谢侠士。|Thank you, hero.", prizes);
    }
}
