using net;
using ResDef;

namespace PracticeServer;

/// <summary>The red packets that a hero has sent, and those that a bot sent when he came, oldest first.</summary>
public sealed class SentPackets
{
    public List<RedPacket> Packets = [];
}

public static class RedPackets
{
    /// <summary>All red packets that the chat shows, oldest first.</summary>
    public static IEnumerable<RedPacket> ListRedPackets(this GameServer server) => server.Everybody()
        .SelectMany(static role => role.Get<SentPackets>().Packets).Where(static packet => !packet.IsForgotten).OrderBy(static packet => packet.Gid);
}

/// <summary>A red packet in the world chat: currency or items, divided among those who open it first.</summary>
public sealed class RedPacket
{
    /// <summary>How long a packet can be opened, and how long it is listed after that, in seconds.</summary>
    private const uint c_life = 2 * ServerClock.HourSeconds, c_remembered = ServerClock.DaySeconds;

    public uint Gid, SendTime;
    public int KindId;
    public ulong Sender;

    /// <summary>What is left, in the order in which it is drawn.</summary>
    public Queue<Prize> Shares = new();

    public List<DrawnShare> Draws = [];

    internal bool IsForgotten => GameServer.Now > SendTime + c_life + c_remembered;

    public bool IsOpenFor(ulong roleId) =>
        GameServer.Now <= SendTime + c_life && Shares.Count > 0 && !Draws.Exists(draw => draw.Role == roleId);

    public Prize Draw(ulong roleId)
    {
        var share = Shares.Dequeue();
        Draws.Add(new(roleId, GameServer.Now, share));
        return share;
    }

    public void FillEntry(GameServer server, CSGlobalRedBagEntry entry)
    {
        server.GetRole(Sender).FillProfile(entry.SendShowData);
        entry.RedBagGID = Gid;
        entry.RedBagID = KindId;
        entry.RedBagCnt = Draws.Count + Shares.Count;
        entry.SendTime = SendTime;
        entry.ExpireTime = SendTime + c_life;
        foreach (var (role, time, share) in Draws)
        {
            var draw = entry.DrawRedBagList.AddNew();
            server.GetRole(role).FillProfile(draw.ShowData);
            draw.DrawTime = time;
            draw.DrawItemID = share.Item;
            draw.DrawItemCnt = (int)share.Count;
            if (share.Currency is { } money)
                draw.DrawItemID = Tables<CurrencyTypeConfig>.Get(row => row.CurrencyType == (uint)money).ItemId;
        }
    }

    /// <summary>Removes a deleted hero's draws from the packet's list. His share isn't given back.</summary>
    public void Forget(ulong roleId) => Draws.RemoveAll(draw => draw.Role == roleId);

    public sealed record DrawnShare(ulong Role, uint Time, Prize Share);

    /// <param name="Id">Id of the kind, and of the item that shows its picture.</param>
    /// <param name="Contents">One amount of a currency, which is divided at random; or items, best first, which are drawn at random.</param>
    public sealed record Kind(int Id, string Blessing, params Prize[] Contents)
    {
        private const int c_shares = 5;

        public bool IsOfGoods => Contents.Length > 1;

        /// <summary>The shares in the order in which they are drawn.</summary>
        public IEnumerable<Prize> Divide()
        {
            if (IsOfGoods)
                return Contents.Shuffled();

            var shares = new Prize[c_shares];
            var left = (int)Contents[0].Count;
            for (var i = 0; i < c_shares; i++)
            {
                var fair = left / (c_shares - i);
                var amount = i == c_shares - 1 ? left : ServerRandom.Instance.Next(fair / 2, fair * 3 / 2);
                shares[i] = Contents[0] with { Count = (uint)amount };
                left -= amount;
            }

            return shares;
        }
    }
}
