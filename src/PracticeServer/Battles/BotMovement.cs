using System.Numerics;
using BattleCore;

namespace PracticeServer;

/// <summary>Where one of the townsfolk walks in a battle: round the nearest player, and back from what comes too close.</summary>
public sealed class BotMovement(PlayerEntity self)
{
    /// <summary>In units of the map.</summary>
    private const float c_circle = 2.5f, c_tooClose = 1.5f, c_closeEnough = 0.6f;

    /// <summary>Radians a second.</summary>
    private const float c_pace = 0.7f;

    /// <returns>Hundredths of a degree; null when he is where he wants to be.</returns>
    public ushort? FindWay()
    {
        var way = FindWay(self.Context, PlaceOf(self));
        var degrees = (float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) + 360) % 360;
        return way.Length() > c_closeEnough ? (ushort)(degrees * 100) : null;
    }

    private static Vector2 PlaceOf(ActorEntity actor) => new(actor.Position.x.AsFloat(), actor.Position.z.AsFloat());

    private static Vector2? Nearest(IEnumerable<ActorEntity> actors, Vector2 place) =>
        actors.Where(static actor => actor is { IsDied: false }).MinBy(actor => Vector2.DistanceSquared(PlaceOf(actor), place)) is { } found
            ? PlaceOf(found)
            : null;

    private Vector2 FindWay(BattleContext context, Vector2 place)
    {
        var players = context.actorMgr.GetPlayerEntityList().OfType<PlayerEntity>().Where(static player => !Townsfolk.IsTownsfolk(player.m_roleId));
        var (sin, cos) = MathF.SinCos((context.time.AsFloat() * c_pace) + (self.ActorID * MathF.PI));
        var way = (Nearest(players, place) ?? place) + (new Vector2(cos, sin) * c_circle) - place;
        var foe = Nearest(context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideDef), place);
        return foe is { } near && Vector2.Distance(near, place) < c_tooClose ? ((place - near) * c_circle) + (way / 2) : way;
    }
}
