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
        List<Rect> places = [];
        for (var blow = 0; blow < 8; blow++)
        {
            var drift = new Vector2((blow % 3 * 0.4f) - 0.4f, 0.5f + (blow % 4 * 0.2f));
            var place = DamageTipsSpots.FindFree(new(3, 4), drift, new(0.8f, 0.34f), places).Place;
            Assert.All(places, other => Assert.InRange(place.Intersect(other).Width * place.Intersect(other).Height, 0, 0.001f));
            places.Add(place);
        }
    }
}
