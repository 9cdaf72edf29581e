using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Moves damage numbers aside that would cover each other, a hero, a boss or the HUD, or end behind it.</summary>
public static class DamageTipsSpots
{
    /// <summary>Rows of places above a number's own and below it, and columns to each side, as wide as the number.</summary>
    private const int c_rows = 5, c_rowsBelow = 4, c_columns = 3;

    /// <summary>Distance between two rows, in units.</summary>
    private const float c_rowHeight = 0.34f;

    /// <summary>Height of the digits with their outline in a line of text.</summary>
    private const float c_lineShare = 0.9f;

    /// <summary>Half a digit, which is left free between two numbers, as a share of their height.</summary>
    private const float c_gap = 0.3f;

    /// <summary>The covered area that counts as much as a shift by one unit. It grows with the square, so that no number strays.</summary>
    private const float c_costOfDistance = 0.005f;

    /// <summary>Cost of a shift downwards, onto the actor himself.</summary>
    private const float c_costBelow = 0.05f;

    /// <summary>Factor on the area that a number crosses while it drifts, which counts less than what it covers in the end.</summary>
    private const float c_costOfWay = 0.5f;

    /// <summary>Areas that numbers avoid, in shares of the screen: the HUD, the place of a team's bonus, and everything beside the screen.</summary>
    private static readonly Rect[] s_covered =
    [
        .. ScreenEdge.Hud, new(0, ScreenEdge.BonusBottom, ScreenEdge.BonusWidth, 0.05f),
        new(-1, 0, 1, 1), new(1, 0, 1, 1), new(-1, 1, 3, 1), new(-1, -1, 3, 1),
    ];

    private static readonly Rect[] s_coveredWithMachines = [.. s_covered, ScreenEdge.Machines];

    /// <summary>Finds the shift by which a number covers the least.</summary>
    /// <param name="head">The actor's head on the field, where the number starts.</param>
    /// <param name="drift">How far it drifts from there.</param>
    /// <param name="size">Size of the text.</param>
    /// <param name="others">Where each of the other numbers is now, and where it ends.</param>
    /// <returns>The place after the drift, and the shift of the text.</returns>
    public static (Rect Place, Vector2 Shift) FindFree(Vector2 head, Vector2 drift, Vector2 size, (Rect Now, Rect End)[] others)
    {
        size.Y *= c_lineShare;
        size.X += c_gap * size.Y;
        List<Rect> taken = [.. others.Select(static other => other.End), .. GetHeroes(), .. GetBosses(), .. GetCovered(head)];
        var best = Vector2.Zero;
        var place = default(Rect);
        var least = float.MaxValue;
        for (var row = -c_rowsBelow; row < c_rows; row++)
        {
            for (var column = -c_columns; column <= c_columns; column++)
            {
                // Of two equal places it takes the one on the side to which it drifts.
                var shift = new Vector2(drift.X < 0 ? column * size.X : -column * size.X, row * c_rowHeight);
                var area = new Rect(head + drift + shift - (size / 2), size);
                var way = new Rect(Vector2.Min(area.Min, area.Min - drift), size + Vector2.Abs(drift));
                var cost = (c_costOfDistance * shift.LengthSquared()) + (row < 0 ? c_costBelow : 0);
                foreach (var other in taken)
                    cost += GetCommonArea(area, other) + (c_costOfWay * GetCommonArea(way, other));

                // Numbers of one blow start at the same time and drift apart, so they must be apart at their start, too. The end of another number counts a
                // second time here: a horse is still recognized below a number, but a number below another one can't be read.
                var start = new Rect(area.Min - drift, size);
                foreach (var (now, end) in others)
                    cost += GetCommonArea(start, now) + GetCommonArea(area, end);

                if (cost >= least)
                    continue;

                least = cost;
                best = shift;
                place = area;
            }
        }

        return (place, best);
    }

    /// <summary>The players' heroes with their HP bars and names.</summary>
    private static IEnumerable<Rect> GetHeroes()
    {
        // In units: what is kept free beside the hero, above him, and below him for his HP bar and a teammate's name.
        const float walker = 0.5f, rider = 1, aboveHead = 0.4f, bar = 0.6f, name = 0.3f;
        List<GameActor> heroes = [];
        ActorManager.Instance.GetActorsByType(ActorType.eGamePlayer, heroes);
        foreach (var hero in heroes)
        {
            var top = EffectUtil.GetDummyPointPosition(hero, DummyPoint.DM_ACTOR_S_HEAD).Z + aboveHead;
            var bottom = hero.Position.Z - bar;
            if (!hero.IsCtrlActor)
                bottom -= name;

            var halfWidth = hero.Display.DisplayInfo.IsMount() ? rider : walker;
            yield return new(hero.Position.X - halfWidth, bottom, 2 * halfWidth, top - bottom);
        }
    }

    /// <summary>The bosses from head to tail, as they show there what they are about to do.</summary>
    private static IEnumerable<Rect> GetBosses()
    {
        List<GameActor> foes = [];
        ActorManager.Instance.GetActorsByType(ActorType.eMonster, foes);
        return foes.Where(static foe => foe.IsBoss()).Select(static boss => boss.Display.FindBodySkeleton()).OfType<SkeletonRenderer>().Select(GetPlace);
    }

    /// <summary>The area that a figure covers on the field in its present pose.</summary>
    private static Rect GetPlace(SkeletonRenderer figure)
    {
        var pose = figure.GetPoseBounds();
        var one = figure.Transform.LocalToWorld(new(pose.Min, 0));
        var other = figure.Transform.LocalToWorld(new(pose.Max, 0));
        var (min, max) = (Vector3.Min(one, other), Vector3.Max(one, other));
        return new(min.X, min.Z, max.X - min.X, max.Z - min.Z);
    }

    private static float GetCommonArea(Rect one, Rect other)
    {
        var common = one.Intersect(other);
        return common.Width * common.Height;
    }

    /// <summary>
    /// What the HUD covers, and what lies beside the screen. For an actor outside the screen it is the screen, as only a piece of his numbers would show at
    /// its edge.
    /// </summary>
    private static IEnumerable<Rect> GetCovered(Vector2 head)
    {
        if (BattleSys.Instance.CameraMgr.m_cam.OrNull() is not { } camera)
            yield break;

        var covered = BattleMainUI.HasMachines ? s_coveredWithMachines : s_covered;
        foreach (var area in BattleView.IsOutside(new(head.X, 0, head.Y)) ? [new(0, 0, 1, 1)] : covered)
        {
            var min = camera.ViewportToWorld(new(area.Min, 0));
            var max = camera.ViewportToWorld(new(area.Max, 0));
            yield return new(min.X, min.Z, max.X - min.X, max.Z - min.Z);
        }
    }
}
