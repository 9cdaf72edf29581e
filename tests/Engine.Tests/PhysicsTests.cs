/*
 * Checks casts against colliders, the events of triggers, and rays across walkable ground. Make
 * places a collider of default size in a new scene object, and the queries then search the shared
 * scene, so Dispose resets the engine to keep one test's objects out of the next. Trigger events
 * depend on time and need Step, which advances the clock by one fixed step, while the casts here
 * are asked directly after the objects are placed.
 */
using System.Numerics;
using Engine;

namespace EngineTests;

public sealed class PhysicsTests : IDisposable
{
    public void Dispose() => EngineLoop.Reset();

    [Theory]
    [InlineData(0, 7)]
    [InlineData(1, 6)]
    public void A_cast_hits_the_nearest_collider_of_its_layers(float radius, float distance)
    {
        // The farther box is made first, so the order of creation can't be what picks the nearer
        // one.
        Make<BoxCollider>(new Vector3(20, 0, 0));
        var near = Make<BoxCollider>(new Vector3(10, 0, 0));
        // Scaled by 6, the unit box reaches 3 units from its centre, which puts its near face at x
        // = 7. A sphere of radius 1 touches it after 6.
        near.Transform.LocalScale = new Vector3(6, 50, 50);
        // The two spheres are closer but must be passed: this one by the layer mask, the next one
        // as a trigger. The capsule encloses the start of the cast and must not count either.
        Make<SphereCollider>(new Vector3(5, 0, 0)).SceneObject.Layer = 3;
        Make<SphereCollider>(new Vector3(4, 0, 0)).IsTrigger = true;
        Make<CapsuleCollider>(Vector3.Zero);

        // The direction has length 2, yet the distance is expected in world units, so it must not
        // be scaled by that length.
        Assert.True(Physics.SphereCast(Vector3.Zero, radius, new Vector3(2, 0, 0), out var hit, 100, ~(1 << 3), hitsTriggers: false));
        Assert.Same(near, hit.Collider);
        Assert.Equal(distance, hit.Distance, 0.001f);
        Assert.Equal(7, hit.Point.X, 0.001f);
        Assert.Equal(-1, hit.Normal.X, 0.001f);
        // A cast that ends 0.01 before the surface must miss.
        Assert.False(Physics.SphereCast(Vector3.Zero, radius, Vector3.UnitX, out _, distance - 0.01f, ~(1 << 3), hitsTriggers: false));
    }

    [Fact]
    public void Rotated_and_round_colliders_are_hit_at_their_surface()
    {
        Make<BoxCollider>(new Vector3(10, 0, 0)).Transform.LocalEuler = new Vector3(0, 45, 0);
        Make<CapsuleCollider>(new Vector3(0, 0, 10));

        Assert.True(Physics.Linecast(Vector3.Zero, new Vector3(20, 0, 0), out var corner));
        // Turned by 45 degrees, the box points an edge at the ray, half a diagonal or about 0.707
        // from its centre.
        Assert.Equal(10 - MathF.Sqrt(0.5f), corner.Distance, 0.001f);
        Assert.True(Physics.Raycast(new Vector3(0, 0.99f, 0), Vector3.UnitZ, out var top));
        // The capsule is 1 unit high above its centre. At 0.99 the ray grazes the round cap about
        // 0.1 before its axis, near 9.9, where a flat top would be hit at 9.5.
        Assert.InRange(top.Distance, 9.8f, 9.95f);
        Assert.False(Physics.Raycast(new Vector3(0, 1.01f, 0), Vector3.UnitZ, out _));
        Assert.True(Physics.Raycast(new Vector3(0.2f, 10001, 10), -Vector3.UnitY, out var ground));
        // At 0.2 beside the axis the cap is 0.5 + sqrt(0.25 - 0.04) = 0.958 high. The ray starts
        // 10,000 units away, where neighbouring float values are about 0.001 apart, hence the
        // wider tolerance.
        Assert.Equal(0.958f, ground.Point.Y, 0.002f);
    }

    [Fact]
    public void A_trigger_reports_entering_staying_and_leaving()
    {
        var heard = new List<string>();
        var zone = Make<BoxCollider>(Vector3.Zero);
        zone.IsTrigger = true;
        zone.Entered.Add(_ => heard.Add("entered"));
        zone.Stayed.Add(_ => heard.Add("stayed"));
        zone.Exited.Add(_ => heard.Add("left"));
        // Box and capsule both reach 0.5 to the side, so they are apart at 1.1 and overlap at 0.9.
        var walker = Make<CapsuleCollider>(new Vector3(1.1f, 0, 0));

        Step();
        Assert.Empty(heard);
        walker.Transform.Position = new Vector3(0.9f, 0, 0);
        Step();
        Step();
        walker.Transform.Position = new Vector3(3, 0, 0);
        Step();
        Assert.Equal(["entered", "stayed", "left"], heard);

        walker.Transform.Position = Vector3.Zero;
        Step();
        // Disabling a collider inside the zone must report leaving, just as walking out does.
        walker.Enabled = false;
        Step();
        Assert.Equal(["entered", "left"], heard[3..]);
    }

    [Fact]
    public void Connected_ground_is_walkable_up_to_its_edge()
    {
        // Without walkable ground nothing stops the ray. True means that it was blocked.
        Assert.False(WalkArea.Raycast(Vector3.Zero, new Vector3(50, 0, 0), out _));

        var ground = new SceneObject("Ground").Add<WalkArea>();
        ground.Corners = [new(-1, -1), new(-1, 1), new(1, 1), new(1, -1)];
        var next = new SceneObject("Next").Add<WalkArea>();
        // Shares the edge at x = 1 with the first area but lists its corners in the opposite
        // turning direction. Neither may matter to a ray that crosses over.
        next.Corners = [new(1, -1), new(3, -1), new(3, 1), new(1, 1)];
        new SceneObject("Without corners").Add<WalkArea>();

        Assert.False(WalkArea.Raycast(Vector3.Zero, new Vector3(2.5f, 0, 0.5f), out _));
        Assert.True(WalkArea.Raycast(Vector3.Zero, new Vector3(6, 7, 0), out var wall));
        // Height is ignored when looking for the edge and then interpolated: x = 3 is half of 6,
        // so y is half of 7. The normal points back into the area.
        Assert.Equal((new Vector3(3, 3.5f, 0), -Vector3.UnitX), wall);
        Assert.True(WalkArea.Raycast(new Vector3(3, 0, 0), new Vector3(4, 0, 1), out wall));
        // A ray that starts on the outer edge and leads outwards is stopped where it starts.
        Assert.Equal((new Vector3(3, 0, 0), -Vector3.UnitX), wall);
        // Neither area belongs to the requested kind, so the same ground blocks the ray.
        Assert.True(WalkArea.Raycast(Vector3.Zero, new Vector3(2, 0, 0), out _, kinds: 1 << 5));
    }

    private static T Make<T>(Vector3 position) where T : Collider
    {
        var made = new SceneObject(typeof(T).Name).Add<T>();
        made.Transform.Position = position;
        return made;
    }

    private static void Step() => EngineLoop.Step(Clock.FixedStep);
}
