/*
 * Draws holds all that changes: the money left, the shares left and who has drawn are worked out
 * from it. Callers ask IsOpenFor before Draw, and Tell copies the packet and its draws into a
 * message.
 */
using net;
using PracticeServer.Connections;
using PracticeServer.Items;
using PracticeServer.World;

namespace PracticeServer.Friend;

/// <summary>Money that a hero has thrown into the world's channel, in shares of unequal size.</summary>
public sealed class RedPacket(uint gid, RedPacket.Kind kind, ulong sender)
{
    private const uint c_life = 24 * 3600;

    private readonly uint m_time = GameServer.Now;

    public uint Gid => gid;

    public Kind Sort => kind;

    public ulong Sender => sender;

    public List<(ulong Role, uint Time, uint Amount)> Draws { get; } = [];

    public bool IsOver => GameServer.Now > m_time + c_life;

    public bool IsEmpty => Draws.Count == Kind.Shares;

    public bool IsOpenFor(ulong roleId) => !IsOver && !IsEmpty && !Draws.Exists(draw => draw.Role == roleId);

    /// <summary>
    /// Doesn't check IsOpenFor itself; without a share left, the division by zero would throw.
    /// </summary>
    public Prize Draw(ulong roleId)
    {
        var (left, shares) = (kind.Total - Draws.Sum(static draw => (int)draw.Amount), Kind.Shares - Draws.Count);
        // Bounds are half and one and a half times the even share: with 100 left for 5 they are 10
        // and 30. The last share takes the rest, so the draws add up to the total.
        var amount = (uint)(shares == 1 ? left : Luck.Dice.Next(left / shares / 2, left / shares * 3 / 2));
        Draws.Add((roleId, GameServer.Now, amount));
        return kind.Money with { Count = amount };
    }

    public void Tell(GameServer server, CSGlobalRedBagEntry entry)
    {
        server.Hero(sender).Tell(entry.SendShowData);
        (entry.RedBagGID, entry.RedBagID, entry.RedBagCnt, entry.SendTime, entry.ExpireTime) = (gid, kind.Id, Kind.Shares, m_time, m_time + c_life);
        foreach (var (role, time, amount) in Draws)
        {
            // The count doubles as the next free index, so the entry must come with a count of
            // zero.
            var draw = entry.DrawRedBagList[entry.DrawRedBagCnt++];
            server.Hero(role).Tell(draw.ShowData);
            (draw.DrawTime, draw.DrawItemID, draw.DrawItemCnt) = (time, kind.MoneyItem, (int)amount);
        }
    }

    /// <param name="Id">Also that of the item that pictures it.</param>
    /// <param name="Money">All that is in it.</param>
    public sealed record Kind(int Id, string Blessing, Prize Money, uint MoneyItem)
    {
        public const int Shares = 5;

        public int Total => (int)Money.Count;
    }
}
