/*
 * Lets round bodies fall in a frame of 650 by 900 units and checks where they come to rest. Add
 * puts each body into a cell of its own, which can be moved separately, so PlaceOf converts
 * positions to the frame before they are compared.
 */
using System.Numerics;
using Engine;

namespace EngineTests;

public sealed class FallingBodyTests : UiTest
{
    private const float c_radius = 35;

    private readonly BodyFrame m_frame;

    public FallingBodyTests()
    {
        m_frame = Make<BodyFrame>(Root, "frame", new Rect(50, 100, 650, 900));
        Clock.FixedStep = 1 / 60f;
    }

    [Fact]
    public void A_hundred_falling_bodies_come_to_rest_without_overlapping()
    {
        // The bodies start above the frame in four columns, with rows only 10 apart. Being 70
        // wide, they overlap at first and have to push each other away.
        var bodies = Enumerable.Range(0, 100).Select(i => Add((i % 4 * 150) + 100, 950 + (i / 4 * 10))).ToArray();
        for (var i = 0; i < 300 && !m_frame.IsResting; i++)
            Step();

        Assert.True(m_frame.IsResting);
        var places = bodies.Select(PlaceOf).ToArray();
        Assert.All(places, p => Assert.True(p.X > c_radius - 2 && p.X < 650 - c_radius + 2 && p.Y > c_radius - 2, $"{p} is outside"));
        var closest = places.SelectMany((a, i) => places.Skip(i + 1).Select(b => Vector2.Distance(a, b))).Min();
        // Touching bodies are 70 apart, and 4 units of overlap are tolerated.
        Assert.True(closest > (c_radius * 2) - 4, $"two are only {closest} apart");
    }

    [Fact]
    public void Bodies_stay_at_rest_if_only_their_parent_moves_and_fall_if_one_below_is_removed()
    {
        ((RectTransform)m_frame.Transform).Width = 150;
        Add(40, 50);
        // The lower two are at 40 and 110 and so just touch, filling the width of 150. The upper
        // one comes to rest in the dip between them.
        var (lower, upper) = (Add(110, 50), Add(70, 130));
        Step(90);
        Assert.True(m_frame.IsResting);
        var place = PlaceOf(upper);
        var root = upper.Transform.Parent!;
        // The cell moves to the body, and the body to the cell's origin, so its place in the frame
        // stays the same and nothing may wake up.
        root.Position = upper.Transform.Position;
        upper.Transform.LocalPosition = Vector3.Zero;
        Step();
        Assert.True(m_frame.IsResting);
        Assert.Equal(place, PlaceOf(upper));

        lower.SceneObject.SetActive(false);
        Step(60);
        Assert.Equal(c_radius, PlaceOf(upper).Y, 1f);
        Assert.True(place.Y > c_radius + 10);
        // This time the body is carried along to a new place, so it has to fall again.
        root.LocalPosition = new Vector3(50, 500, 0);
        Step();
        Assert.False(m_frame.IsResting);
    }

    [Fact]
    public void A_body_rolls_off_another_to_the_side_on_which_it_lies()
    {
        // The upper body is only 1.9 units to the right, which must be enough to decide the side.
        var (lower, upper) = (Add(300, 35), Add(301.9f, 110));
        Step(90);
        Assert.True(PlaceOf(upper).X > PlaceOf(lower).X + c_radius);
    }

    [Fact]
    public void A_body_rests_on_the_floor_regardless_of_its_pivot()
    {
        // The pivot is moved to the top edge, so a body on the floor has its position a whole
        // diameter above it, 70 instead of 35.
        var picture = Make<Image>(m_frame.Transform, "picture", new Rect(100, 300, 2 * c_radius, 2 * c_radius));
        ((RectTransform)picture.Transform).Pivot = new Vector2(0.5f, 1);
        var body = picture.SceneObject.Add<FallingBody>();
        Step(90);
        Assert.Equal(2 * c_radius, PlaceOf(body).Y, 1f);
    }

    private FallingBody Add(float x, float y)
    {
        var root = Make<EmptyGraphic>(m_frame.Transform, "cell", new Rect(x, y, 0, 0));
        var body = new SceneObject("body", root.Transform, true).Add<FallingBody>();
        body.Radius = c_radius;
        return body;
    }

    /// <summary>Returns the position relative to the frame's lower left corner.</summary>
    private Vector2 PlaceOf(FallingBody body) =>
        m_frame.Transform.WorldToLocal(body.Transform.Position).AsVector2() - ((RectTransform)m_frame.Transform).Rect.Min;
}
