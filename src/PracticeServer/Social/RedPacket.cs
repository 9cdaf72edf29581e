using net;
using ResDef;

namespace PracticeServer;

/// <summary>A red packet in the world chat: currency or items, divided among those who open it first.</summary>
public sealed class RedPacket(uint gid, RedPacket.Kind kind, ulong sender)
{
    /// <summary>How long a packet can be opened, and how long it is listed after that, in seconds.</summary>
    private const uint c_life = 2 * ServerClock.HourSeconds, c_remembered = ServerClock.DaySeconds;

    private readonly uint m_time = GameServer.Now;
    private Queue<Prize> m_shares = new(kind.Divide());

    public uint Gid => gid;

    public ulong Sender => sender;

    public List<(ulong Role, uint Time, Prize Share)> Draws { get; } = [];

    /// <summary>The share that the next one gets.</summary>
    public Prize NextShare => m_shares.Peek();

    public bool IsForgotten => GameServer.Now > m_time + c_life + c_remembered;

    public bool IsEmpty => m_shares.Count == 0;

    public bool IsOpenFor(ulong roleId) => GameServer.Now <= m_time + c_life && !IsEmpty && !Draws.Exists(draw => draw.Role == roleId);

    public Prize Draw(ulong roleId)
    {
        var share = m_shares.Dequeue();
        Draws.Add((roleId, GameServer.Now, share));
        return share;
    }

    public void FillEntry(GameServer server, CSGlobalRedBagEntry entry)
    {
        server.GetRole(sender).FillProfile(entry.SendShowData);
        entry.RedBagGID = gid;
        entry.RedBagID = kind.Id;
        entry.RedBagCnt = Draws.Count + m_shares.Count;
        entry.SendTime = m_time;
        entry.ExpireTime = m_time + c_life;
        foreach (var (role, time, share) in Draws)
        {
            var draw = entry.DrawRedBagList[entry.DrawRedBagCnt++];
            server.GetRole(role).FillProfile(draw.ShowData);
            draw.DrawTime = time;
            draw.DrawItemID = share.Item;
            draw.DrawItemCnt = (int)share.Count;
            if (share.Currency is { } money)
                draw.DrawItemID = Tables<CurrencyTypeConfig>.Get(row => row.CurrencyType == (uint)money).ItemId;
        }
    }

    /// <returns>An action that restores the current shares and draws.</returns>
    internal Action TakeSnapshot()
    {
        var draws = Town.TakeSnapshot(Draws);
        var shares = new Queue<Prize>(m_shares);
        return () =>
        {
            draws();
            m_shares = shares;
        };
    }

    /// <summary>Removes a deleted hero's draws from the packet's list. His share isn't given back.</summary>
    public void Forget(ulong roleId) => Draws.RemoveAll(draw => draw.Role == roleId);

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
