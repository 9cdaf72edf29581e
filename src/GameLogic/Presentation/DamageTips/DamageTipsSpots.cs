using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Finds places for damage numbers around an actor's head, where they don't cover each other, a hero or a boss and stay clear of the HUD.</summary>
public static class DamageTipsSpots
{
    /// <summary>Rows of places above the head and further ones below, and columns to each side, as wide as the number.</summary>
    private const int c_rows = 6, c_rowsBelow = 4, c_columns = 3;

    /// <summary>Height of the first row above the head, and distance between two rows, in units.</summary>
    private const float c_lowest = 0.5f, c_rowHeight = 0.34f;

    /// <summary>Height of the digits with their outline in a line of text.</summary>
    private const float c_lineShare = 0.9f;

    /// <summary>Half a digit, which is left free between two numbers, as a share of their height.</summary>
    private const float c_gap = 0.3f;

    /// <summary>The covered area that counts as much as a distance of one unit from the head. It grows with the square, so that no number strays.</summary>
    private const float c_costOfDistance = 0.02f;

    /// <summary>Cost of a place below the usual ones, on the actor himself.</summary>
    private const float c_costBelow = 0.05f;

    /// <summary>Factor on the area that a number crosses while it rises, which counts less than what it covers in the end.</summary>
    private const float c_costOfWay = 0.5f;

    /// <summary>The button for machines at the right edge, which only some battles have.</summary>
    private static readonly Rect s_machines = new(0.81f, 0.32f, 0.19f, 0.11f);

    /// <summary>Areas that numbers avoid, in shares of the screen: everything beside it, the place of a team's bonus, and the button for machines.</summary>
    private static readonly Rect[] s_alsoCovered =
    [
        new(0, ScreenEdge.BonusBottom, ScreenEdge.BonusWidth, 0.05f), s_machines,
        new(-1, 0, 1, 1), new(1, 0, 1, 1), new(-1, 1, 3, 1), new(-1, -1, 3, 1),
    ];

    /// <summary>Whether places on the left are preferred. It changes with each number, so that they spread to both sides.</summary>
    private static bool s_isMirrored;

    /// <summary>How far a number drifts from the head. Its text is shifted by the rest, so that simultaneous numbers rise side by side.</summary>
    public static Vector3 Drift => new(0, 0, c_lowest);

    /// <summary>Finds the place around an actor's head where a number covers the least.</summary>
    /// <param name="head">The actor's head on the field.</param>
    /// <param name="size">Size of the text.</param>
    /// <param name="others">Places of the other numbers.</param>
    /// <returns>The place after the drift, and the shift of the text.</returns>
    public static (Rect Place, Vector2 Shift) FindFree(Vector2 head, Vector2 size, IEnumerable<Rect> others)
    {
        s_isMirrored = !s_isMirrored;
        size.Y *= c_lineShare;
        size.X += c_gap * size.Y;
        List<Rect> taken = [.. others, .. GetHeroes(), .. GetBosses(), .. GetCovered(head)];
        var best = Vector2.Zero;
        var place = default(Rect);
        var least = float.MaxValue;
        for (var row = -c_rowsBelow; row < c_rows; row++)
        {
            for (var column = -c_columns; column < c_columns; column++)
            {
                var aside = (column + 0.5f) * size.X;
                var shift = new Vector2(s_isMirrored ? -aside : aside, row * c_rowHeight);
                var spot = head + shift + new Vector2(0, c_lowest);
                var area = new Rect(spot - (size / 2), size);
                var way = new Rect(area.XMin, area.YMin - c_lowest, size.X, c_lowest);
                var cost = (c_costOfDistance * shift.LengthSquared()) + (row < 0 ? c_costBelow : 0);
                foreach (var other in taken)
                    cost += GetCommonArea(area, other) + (c_costOfWay * GetCommonArea(way, other));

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
        const float halfWidth = 0.5f, aboveHead = 0.4f, bar = 0.6f, name = 0.3f;
        List<GameActor> heroes = [];
        ActorManager.Instance.GetActorsByType(ActorType.eGamePlayer, heroes);
        foreach (var hero in heroes)
        {
            var top = EffectUtil.GetDummyPointPosition(hero, DummyPoint.DM_ACTOR_S_HEAD).Z + aboveHead;
            var bottom = hero.Position.Z - bar;
            if (!hero.IsCtrlActor)
                bottom -= name;

            yield return new(hero.Position.X - halfWidth, bottom, 2 * halfWidth, top - bottom);
        }
    }

    /// <summary>The bodies of the bosses with their heads, as they show there what they are about to do.</summary>
    private static IEnumerable<Rect> GetBosses()
    {
        List<GameActor> foes = [];
        ActorManager.Instance.GetActorsByType(ActorType.eMonster, foes);
        foreach (var boss in foes.Where(static foe => foe.IsBoss()))
        {
            var body = BattleView.GetBody(boss);
            yield return body with { Size = body.Size with { Y = boss.Display.GetHpBarHeight() } };
        }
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

        foreach (var area in BattleView.IsOutside(new(head.X, 0, head.Y)) ? [new(0, 0, 1, 1)] : ScreenEdge.Hud.Concat(s_alsoCovered))
        {
            if (area == s_machines && !BattleMainUI.HasMachines)
                continue;

            var min = camera.ViewportToWorld(new(area.Min, 0));
            var max = camera.ViewportToWorld(new(area.Max, 0));
            yield return new(min.X, min.Z, max.X - min.X, max.Z - min.Z);
        }
    }
}
