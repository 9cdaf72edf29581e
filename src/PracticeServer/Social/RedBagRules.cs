using net;

namespace PracticeServer;

/// <summary>
/// Red packets (Social/RedPackets). Each hero has a red packet of each kind a season, and more for what he pays. Bots send one a day, and draw from all.
/// </summary>
public sealed class RedBagRules : Feature
{
    /// <summary>What another packet of jade costs: in notes, and in the jade that these stand for.</summary>
    private const int c_paidForOne = 30, c_diamondsForOne = c_paidForOne * DeedCounter.DiamondsPerNote;

    /// <summary>Maximum number of bots that draw from a hero's packet at once.</summary>
    private const int c_botDraws = 3;

    private const uint c_tea = 25001, c_wine = 25002;

    private static readonly RedPacket.Kind[] s_kinds =
    [
        new(26003, "玉叶纷飞，好运同来|Jade leaves for all, and luck with them", Prize.Diamond(100)),
        new(26002, "恭喜发财，一路平安|Good fortune, and a safe road", Prize.Gold(5000)),
        new(26004, "小小心意，人人有份|A little something for everybody",
            [Prize.Goods(c_wine), .. Enumerable.Repeat(Prize.Goods(c_tea), 3), Prize.Goods(c_tea, 2)]),
    ];

    public RedBagRules()
    {
        On<CSSendRedBagReq, CSSendRedBagRes>(SendOwnPacket);
        On<CSDrawRedBagReq, CSDrawRedBagRes>(DrawFromPacket);
        On<CSQueryRedBagReq, CSQueryRedBagRes>(static (player, req, res) => Find(player, req.RedBagGID).FillEntry(player.Server, res.RedBagData));
        On<CSQueryAllRedBagReq, CSQueryAllRedBagRes>(static (player, _, res) =>
        {
            foreach (var packet in player.Server.ListRedPackets().TakeLast(CSQueryAllRedBagRes.RedBagListMax))
                packet.FillEntry(player.Server, res.RedBagList.AddNew());
        });
        On<CSSendGratitudeRedBagReq, CSSendGratitudeRedBagRes>(static (player, req, res) =>
        {
            Refusal.Unless(Find(player, req.RedBagGID).Draws.Exists(draw => draw.Role == player.RoleId), RefusalReason.NotYet);
            var role = player.Role;
            role.FillProfile(res.DrawShowData);
            foreach (var other in player.Server.Playing.Where(other => other != player))
                other.Push<CSSendGratitudeRedBagRes>(push => role.FillProfile(push.DrawShowData));
        });
    }

    public override void OnRoleLogin(Player player)
    {
        var server = player.Server;
        var season = Season.Of(player.Role);
        if (!player.Role.GetToday<TownPacket>().IsDrawn && !server.ListRedPackets().Any(IsFromBot))
            SendPacket(player, s_kinds[1], server.Bots[^1]);

        PushKinds(player);
        player.Push<CSNotifyActivityRedBagCfg>(push =>
            push.CfgList.Add(new() { RedBagID = s_kinds[0].Id, ActID = (uint)season.Number, CumuDiamond = c_diamondsForOne }));
        PushEarned(player);
        PushOwn(player);

        bool IsFromBot(RedPacket packet) => Bots.IsBot(packet.Sender) && packet.IsOpenFor(player.RoleId);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed != Deed.Recharge)
            return;

        player.Role.GetThisSeason<OwnPackets>().Paid += amount;
        PushEarned(player);
        PushOwn(player);
    }

    /// <summary>Number of packets of this kind that the hero can still send this season.</summary>
    private static int CountLeft(Role role, RedPacket.Kind kind)
    {
        var own = role.GetThisSeason<OwnPackets>();
        return 1 + (kind == s_kinds[0] ? own.Paid / c_paidForOne : 0) - own.Sent.GetValueOrDefault(kind.Id);
    }

    private static RedPacket Find(Player player, uint gid) =>
        player.Server.ListRedPackets().FirstOrDefault(packet => packet.Gid == gid) ?? throw new Refusal(RefusalReason.NoSuchThing);

    /// <summary>Puts a packet into the town, announces it, and lets bots draw from it at once. One of a bot isn't announced.</summary>
    /// <param name="player">Whose hero it is saved with: the sender, or who sees it first when a bot has sent it, because bots aren't saved.</param>
    private static RedPacket SendPacket(Player player, RedPacket.Kind kind, Role sender)
    {
        var server = player.Server;
        var packet = new RedPacket
        {
            Gid = ++server.Save.Accounts.LastPacketId,
            SendTime = GameServer.Now,
            KindId = kind.Id,
            Sender = sender.Base.RoleID,
            Shares = new(kind.Divide()),
        };
        var kept = player.Role.Get<SentPackets>().Packets;
        kept.RemoveAll(static packet => packet.IsForgotten);
        kept.Add(packet);
        var notified = sender.IsBot() ? [] : server.Playing;
        foreach (var other in notified)
        {
            other.Push<CSNotifySendRedBagData>(push =>
            {
                sender.FillProfile(push.SendShowData);
                push.RedBagID = kind.Id;
                push.RedBagGID = packet.Gid;
                push.SendTime = GameServer.Now;
            });
        }

        // Each player who is online finds a share, the sender, too.
        var draws = sender.IsBot() ? 1 : Math.Min(c_botDraws, packet.Shares.Count - server.Playing.Count());
        foreach (var role in server.Bots.Skip(2).Take(draws))
            DrawShare(server, packet, role);

        return packet;
    }

    /// <summary>Gives a hero the packet's next share, and tells the sender.</summary>
    private static Prize DrawShare(GameServer server, RedPacket packet, Role role)
    {
        var prize = packet.Draw(role.Base.RoleID);
        var isLast = packet.Shares.Count == 0;
        if (role.Base.RoleID == packet.Sender)
            return prize;

        server.FindPlayer(packet.Sender)?.Push<CSNotifyDrawOtherPlayerRedBag>(push =>
        {
            role.FillProfile(push.DrawShowData);
            push.RedBagGID = packet.Gid;
            push.IsDrawFinish = (byte)(isLast ? 1 : 0);
        });
        return prize;
    }

    private static void SendOwnPacket(Player player, CSSendRedBagReq req, CSSendRedBagRes res)
    {
        var kind = Array.Find(s_kinds, kind => kind.Id == req.RedBagID);
        var sent = player.Role.GetThisSeason<OwnPackets>().Sent;
        Refusal.Unless(kind is not null && CountLeft(player.Role, kind) > 0, RefusalReason.NotEnough);
        sent[kind.Id] = sent.GetValueOrDefault(kind.Id) + 1;
        SendPacket(player, kind, player.Role).FillEntry(player.Server, res.RedBagData);
        PushOwn(player);
    }

    private static void DrawFromPacket(Player player, CSDrawRedBagReq req, CSDrawRedBagRes res)
    {
        var packet = Find(player, req.RedBagGID);
        if (packet.IsOpenFor(player.RoleId))
            player.Reward(res.BootyList, DrawShare(player.Server, packet, player.Role));

        if (Bots.IsBot(packet.Sender) && res.BootyList.AwardItemCnt > 0)
            player.Role.GetToday<TownPacket>().IsDrawn = true;

        // Bots leave a share for the sender, and take the last one after him, unless another player can draw it.
        var late = player.Server.Bots[0];
        var isWanted = player.Server.Playing.Any(other => packet.IsOpenFor(other.RoleId));
        if (packet.Sender == player.RoleId && !isWanted && packet.IsOpenFor(late.Base.RoleID))
            DrawShare(player.Server, packet, late);

        packet.FillEntry(player.Server, res.RedBagData);
    }

    private static void PushKinds(Player player)
    {
        player.Push<CSNotifyRedBagBaseCfg>(push =>
        {
            foreach (var kind in s_kinds)
            {
                push.CfgList.Add(new()
                {
                    RedBagID = kind.Id,
                    RedBagItemID = (uint)kind.Id,
                    Icon = "",
                    RedBagBenediction = player.Localize(kind.Blessing),
                });
            }
        });
        player.Push<CSNotifyRedBagContentCfg>(static push =>
        {
            foreach (var kind in s_kinds)
            {
                push.CfgList.Add(new()
                {
                    RedBagID = kind.Id,
                    RedBagBootyType = (byte)(kind.IsOfGoods ? 2 : 1),
                    BestLuck = kind.Contents[0].Item,
                });
            }
        });
    }

    private static void PushEarned(Player player) => player.Push<CSNotifyActivityRedBagData>(push =>
    {
        var season = Season.Of(player.Role);
        var earned = player.Role.GetThisSeason<OwnPackets>().Paid / c_paidForOne;
        push.ActivityID = (uint)season.Number;
        push.StartTime = season.Begin;
        push.CumuMoneyNum = earned * c_diamondsForOne;
    });

    private static void PushOwn(Player player) => player.Push<CSNotifyRedBagDataRes>(push =>
    {
        foreach (var kind in s_kinds)
            push.CanUseRedBagList.Add(new() { RedBagID = kind.Id, RedBagCnt = CountLeft(player.Role, kind) });
    });

    /// <summary>How many packets of each kind the hero has sent this season, and the notes that he has spent.</summary>
    private sealed class OwnPackets
    {
        public Dictionary<int, int> Sent = [];
        public int Paid;
    }

    /// <summary>Whether the hero has drawn from a bot's packet today.</summary>
    private sealed class TownPacket
    {
        public bool IsDrawn;
    }
}
