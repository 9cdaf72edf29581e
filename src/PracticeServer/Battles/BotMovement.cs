using System.Numerics;
using BattleCore;

namespace PracticeServer;

/// <summary>
/// Chooses where a bot walks in a battle: around its post, and away from enemies that come too close. Its post is the escorted cart, a free stele or the
/// nearest player.
/// </summary>
public sealed class BotMovement(PlayerEntity self)
{
    /// <summary>
    /// Distances in map units: radius of the circle round its post, and round a stele, which must be held from nearby; distance at which it retreats from an
    /// enemy, and at which it has arrived.
    /// </summary>
    private const float c_circle = 2.5f, c_steleCircle = 1.2f, c_tooClose = 1.5f, c_closeEnough = 0.6f;

    /// <summary>How much the way from a close enemy counts; the way to its post then counts half.</summary>
    private const float c_fright = 2.5f;

    /// <summary>Angular speed in radians per second.</summary>
    private const float c_pace = 0.7f;

    /// <returns>The direction in hundredths of a degree; null when the bot should stand still.</returns>
    public ushort? FindWay()
    {
        var way = FindWay(self.Context, PlaceOf(self));
        var degrees = (float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) + 360) % 360;
        return way.Length() > c_closeEnough ? (ushort)(degrees * 100) : null;
    }

    private static Vector2 PlaceOf(ActorEntity actor) => PlaceOf(actor.transform.position2d);

    private static Vector2 PlaceOf(TSVector2 position) => new(position.x.AsFloat(), position.y.AsFloat());

    private static Vector2? Nearest(IEnumerable<ActorEntity> actors, Vector2 place) =>
        actors.Where(static actor => actor is { IsDied: false }).MinBy(actor => Vector2.DistanceSquared(PlaceOf(actor), place)) is { } found
            ? PlaceOf(found)
            : null;

    private Vector2 FindWay(BattleContext context, Vector2 place)
    {
        var (post, radius) = FindPost(context, place);
        var (sin, cos) = MathF.SinCos((context.time.AsFloat() * c_pace) + (self.ActorID * MathF.PI));
        var way = post + (new Vector2(cos, sin) * radius) - place;
        var foe = Nearest(context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideDef), place);
        return foe is { } near && Vector2.Distance(near, place) < c_tooClose ? ((place - near) * c_fright) + (way / 2) : way;
    }

    private (Vector2 Place, float Radius) FindPost(BattleContext context, Vector2 place)
    {
        var heroes = context.actorMgr.GetPlayerEntityList().OfType<PlayerEntity>().Where(static hero => !hero.IsDied)
            .ToLookup(static hero => Bots.IsBot(hero.m_roleId));
        if (self.EscortCarEntity is { IsDied: false } cart && heroes[true].FirstOrDefault() == self)
            return (PlaceOf(cart), c_circle);

        var post = Nearest(heroes[false], place) ?? place;
        if (context.logic is not BattleDemonLevelLogic level)
            return (post, c_circle);

        // Of two bots the nearer one takes a stele.
        var others = heroes.SelectMany(static hero => hero).Where(hero => hero != self).ToList();
        var free = level.DemonPoints.Where(stele => stele.m_occupyRuntimeInfo.m_state != OccupyState.OCCUPYSUCCESS)
            .Select(static stele => (Place: PlaceOf(stele.transform.position2d), Range: stele.GetArriveRange().AsFloat()))
            .Where(stele => !others.Exists(hero => Vector2.Distance(PlaceOf(hero), stele.Place) < stele.Range))
            .OrderBy(stele => heroes[true].MinBy(bot => Vector2.Distance(PlaceOf(bot), stele.Place)) != self)
            .ThenBy(stele => Vector2.Distance(place, stele.Place)).ToList();
        return free.Count > 0 ? (free[0].Place, c_steleCircle) : (post, c_circle);
    }
}
