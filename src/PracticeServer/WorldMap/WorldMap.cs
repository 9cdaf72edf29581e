using System.Numerics;
using net;
using ProtoBase;
using ResDef;

namespace PracticeServer;

/// <summary>The heroes on the world map, and the bots that walk about there while a player is on it. Not saved.</summary>
public sealed class WorldMap(GameServer server)
{
    /// <summary>Index of the weakest bot that walks on the map, and how many do: the next stronger ones.</summary>
    private const int c_firstBot = 4, c_botCount = 11;

    /// <summary>How many of the bots stay when a second player comes. With all of them, a client that shows few people wouldn't show him.</summary>
    private const int c_botsInCompany = 3;

    /// <summary>How far from the centre of his area a bot walks, and how likely he sets out at each update.</summary>
    private const float c_stroll = 320, c_walkChance = 0.12f;

    private static readonly TimeSpan s_updateInterval = TimeSpan.FromSeconds(0.5);

    private readonly Dictionary<ulong, Vector2> m_leftAt = [];
    private uint m_lastGid;
    private bool m_isAlive;

    public static JiangHuMapConfig Map => Tables<JiangHuMapConfig>.Get(static map => map.MapID == Param(JiangHuFuncID.JIANGHUMAPDEFAULTID));

    public List<Visitor> Visitors { get; } = [];

    private static Vector2 Floor => new(Map.FloorWidth, Map.FloorHeight);

    public static uint Param(JiangHuFuncID id) => (uint)Tables<JiangHuParamConfig>.Get(row => row.FuncID == (uint)id).FuncParam;

    public Visitor? FindVisitor(Player player) => Visitors.Find(visitor => visitor.Player == player);

    /// <summary>Sends a message to all players who have the map open.</summary>
    public void Push<T>(Action<T> fill, Visitor? except = null) where T : ProtoBaseMessage => Push<T>((_, push) => fill(push), except);

    /// <summary>Sends each player who has the map open a message of his own.</summary>
    public void Push<T>(Action<Player, T> fill, Visitor? except = null) where T : ProtoBaseMessage
    {
        foreach (var reader in Visitors.Where(visitor => visitor.IsSeen && visitor != except).Select(static visitor => visitor.Player).OfType<Player>())
            reader.Push<T>(push => fill(reader, push));
    }

    /// <summary>Adds the player to the map, at the place where he last left it. The others see him once his client has loaded the map.</summary>
    public Visitor AddPlayer(Player player)
    {
        foreach (var earlier in Visitors.FindAll(visitor => visitor.Hero == player.Role))
            RemoveVisitor(earlier);

        var place = m_leftAt.TryGetValue(player.RoleId, out var last) ? last : RandomPlaceNear(Map.PosX);
        var visitor = new Visitor(++m_lastGid, player.Role, player) { Place = Vector2.Clamp(place, Vector2.Zero, Floor) };
        var hasCompany = Visitors.Exists(static other => other.Player is not null);
        foreach (var stroller in Visitors.FindAll(other => hasCompany && other.Player is null).Skip(c_botsInCompany))
            RemoveVisitor(stroller);

        Visitors.Add(visitor);
        if (!m_isAlive)
            server.Watch(RunBots());

        return visitor;
    }

    /// <summary>Sends the player again to everybody on the map, after his appearance, name or title has changed.</summary>
    public void UpdateAppearance(Player player)
    {
        if (FindVisitor(player) is not { IsSeen: true } visitor)
            return;

        player.Push<CSMapNotifyPlayerActorData>(push => visitor.FillActorData(push.ActorData));
        PushLeave(visitor);
        ShowToOthers(visitor);
    }

    public void ShowToOthers(Visitor visitor)
    {
        visitor.IsSeen = true;
        Push<CSMapNotifyActorEnterViewMini>(push => visitor.FillActorData(push.ActorData.AddNew()), visitor);
    }

    public void RemoveVisitor(Visitor visitor)
    {
        Visitors.Remove(visitor);
        m_leftAt[visitor.Hero.Base.RoleID] = visitor.Place;
        PushLeave(visitor);
    }

    public void MoveVisitor(Visitor visitor, Vector2 target)
    {
        var from = visitor.Place;
        var to = visitor.Place = Vector2.Clamp(target, Vector2.Zero, Floor);
        Push<CSMapNotifyActorMoveRes>(
            push =>
            {
                push.ActorGID = visitor.Gid;
                push.MoveData.MoveType = 1;
                push.MoveData.CurrPos = Visitor.ToWire(from);
                push.MoveData.Forward = Visitor.ToWire(to - from);
                push.MoveData.MoveParam.PathParam = new() { PathWayPt = [Visitor.ToWire(to)] };
            },
            visitor);
    }

    public void ChangeForm(Visitor visitor, byte form, uint until)
    {
        visitor.Form = form;
        visitor.FormEnd = until;
        Push<CSNotifyMapBianShenBroadcast>(push => (push.ActorGID, push.BianShenType) = (visitor.Gid, form));
    }

    private static Vector2 RandomPlaceNear(float x) =>
        new(x + ((ServerRandom.Instance.NextSingle() - 0.5f) * 2 * c_stroll), ServerRandom.Instance.NextSingle() * Floor.Y);

    /// <summary>Horizontal centre of the area in which a bot walks. Bots that follow each other in the list are far apart.</summary>
    private static float HomeOf(int index) => (((index * 4 % c_botCount) + 0.8f) / (c_botCount + 0.6f)) * Floor.X;

    private void PushLeave(Visitor visitor) => Push<CSMapNotifyActorLeaveView>(push => push.ActorGID.Add(visitor.Gid), visitor);

    private async Task RunBots()
    {
        m_isAlive = true;
        var heroes = server.Bots.Skip(c_firstBot).Take(c_botCount);
        Visitor[] strollers = [.. heroes.Select(hero => new Visitor(++m_lastGid, hero, null) { IsSeen = true })];
        foreach (var (index, stroller) in strollers.Index())
        {
            stroller.Place = RandomPlaceNear(HomeOf(index));
            Visitors.Add(stroller);
        }

        for (var goesOn = true; goesOn;)
        {
            await Task.Delay(s_updateInterval, server.Clock);
            server.RunLocked(() => FeatureGuard.Run(() => goesOn = Update(strollers)));
        }
    }

    /// <returns>Whether to go on; false when the last player has left.</returns>
    private bool Update(Visitor[] strollers)
    {
        // Players who have logged out, or play another hero now.
        foreach (var gone in Visitors.FindAll(static visitor => visitor.Player is { } player && player.RoleId != visitor.Hero.Base.RoleID))
            RemoveVisitor(gone);

        foreach (var tired in Visitors.FindAll(static visitor => visitor.Form != 0 && visitor.FormEnd <= GameServer.Now))
            ChangeForm(tired, 0, 0);

        foreach (var (index, stroller) in strollers.Index())
        {
            if (Visitors.Contains(stroller) && ServerRandom.Instance.NextSingle() < c_walkChance)
                MoveVisitor(stroller, RandomPlaceNear(HomeOf(index)));
        }

        m_isAlive = Visitors.Exists(static visitor => visitor.Player is not null);
        if (!m_isAlive)
            Visitors.Clear();

        return m_isAlive;
    }
}
