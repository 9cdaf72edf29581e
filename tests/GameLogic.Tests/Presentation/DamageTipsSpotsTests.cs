/*
 * Places eight damage numbers in quick succession and checks that none overlaps an earlier one,
 * neither where it starts nor where its drift ends. Each result joins the list that the next
 * search must avoid.
 */
using System.Numerics;
using Engine;
using GameLogic.Tests.Session;
using Q9Game;

namespace GameLogic.Tests.Presentation;

public sealed class DamageTipsSpotsTests : SessionTest
{
    [Fact]
    public void Numbers_of_quick_blows_lie_beside_each_other()
    {
        List<(Rect Start, Rect End)> places = [];
        for (var blow = 0; blow < 8; blow++)
        {
            // The sideways drift cycles through -0.4, 0 and 0.4, the upward one from 0.5 to 1.1.
            // Blow 4, for example, drifts by (0, 0.5).
            var drift = new Vector2((blow % 3 * 0.4f) - 0.4f, 0.5f + (blow % 4 * 0.2f));
            var end = DamageTipsSpots.FindFree(new(3, 4), drift, new(0.8f, 0.34f), [.. places]).Place;
            var start = end with { Min = end.Min - drift };
            // The small tolerance allows for rounding at edges that touch.
            Assert.All(places, other => Assert.InRange(GetCommonArea(start, other.Start) + GetCommonArea(end, other.End), 0, 0.001f));
            places.Add((start, end));
        }
    }

    private static float GetCommonArea(Rect one, Rect other) => one.Intersect(other).Width * one.Intersect(other).Height;
}
