using System.Numerics;
using BattleCore;

namespace PracticeServer;

/// <summary>Chooses where a bot walks in a battle: round the nearest player, and away from enemies that come too close.</summary>
public sealed class BotMovement(PlayerEntity self)
{
    /// <summary>Distances in map units.</summary>
    private const float c_circle = 2.5f, c_tooClose = 1.5f, c_closeEnough = 0.6f;

    /// <summary>Angular speed in radians per second.</summary>
    private const float c_pace = 0.7f;

    /// <returns>The direction in hundredths of a degree; null when the bot should stand still.</returns>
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
        var players = context.actorMgr.GetPlayerEntityList().OfType<PlayerEntity>().Where(static player => !Bots.IsBot(player.m_roleId));
        var (sin, cos) = MathF.SinCos((context.time.AsFloat() * c_pace) + (self.ActorID * MathF.PI));
        var way = (Nearest(players, place) ?? place) + (new Vector2(cos, sin) * c_circle) - place;
        var foe = Nearest(context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideDef), place);
        return foe is { } near && Vector2.Distance(near, place) < c_tooClose ? ((place - near) * c_circle) + (way / 2) : way;
    }
}
