/*
 * Checks how a spring bone chain swings, settles, avoids a collider and hangs. The constructor
 * nests head, hair, a middle bone and the tip, with the tip two units below the hair, which
 * carries the SpringBone. Two tests drive the spring by hand through Frame, while the one about
 * hanging runs a whole engine step so that its other components take part. The engine loop is
 * global, so it is reset before and after a test.
 */
using System.Numerics;
using Engine;

namespace EngineTests;

public sealed class SpringBoneTests : IDisposable
{
    private readonly Transform m_head, m_hair, m_tip;
    private readonly SpringBone m_spring;

    /// <summary>Creates a head with a chain of two bones, one unit each.</summary>
    public SpringBoneTests()
    {
        EngineLoop.Reset();
        m_head = new SceneObject("head").Transform;
        m_hair = Below(m_head, 0);
        m_tip = Below(Below(m_hair, -1), -1);
        m_spring = m_hair.SceneObject.Add<SpringBone>();
    }

    public void Dispose() => EngineLoop.Reset();

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void A_bone_chain_lags_behind_swings_and_comes_to_rest(float mirrored)
    {
        m_head.LocalScale = new Vector3(mirrored, 1, 1);
        // One step at the origin comes first, so that the spring has a settled state to lag behind
        // from.
        Frame(1);
        m_head.Position = new Vector3(0.5f, 0, 0);
        Frame(0);
        AssertNear(new Vector3(0.5f, -2, 0), m_tip.Position); // There was no step yet, so it has only moved with its parent.
        m_head.Position = new Vector3(1, 0, 0);
        Frame(1);
        // The tip was at 0.5 and its rest is now at 1, so it must have set out without having
        // arrived.
        Assert.InRange(m_tip.Position.X, 0.5f, 0.95f);
        // The bone turns about its parent and keeps its length of 1; it doesn't stretch.
        Assert.Equal(1, Vector3.Distance(m_tip.Parent!.Position, m_tip.Position), 0.001f);
        Frame(200);
        AssertNear(new Vector3(1, -2, 0), m_tip.Position);

        m_spring.Force = new Vector3(30, 0, 0);
        Frame(60);
        Assert.True(m_tip.Position.X > 1.2f);
        // No step follows, so the pose alone must bring the tip back under the head.
        m_spring.ResetPose();
        AssertNear(new Vector3(1, -2, 0), m_tip.Position);
    }

    [Fact]
    public void A_bone_chain_is_kept_out_of_colliders()
    {
        var ball = new SceneObject("ball").Add<SpringCollider>();
        ball.Transform.Position = new Vector3(0.2f, -2, 0);
        m_spring.Colliders.Add(ball);
        Frame(60);
        // At rest the tip would be 0.2 from the ball's centre, so this distance is reached only by
        // being pushed out.
        Assert.True(Vector3.Distance(ball.Transform.Position, m_tip.Position) > 0.45f);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(130, 1)]
    [InlineData(130, -1)]
    public void A_bone_chain_hangs_down_from_a_rotated_parent(float turned, float mirrored)
    {
        m_head.SceneObject.Add<SkeletonRenderer>();
        m_head.LocalScale = new Vector3(mirrored, 1, 1);
        m_hair.LocalEuler = new Vector3(0, 0, turned);
        m_hair.Children[0].SceneObject.Add<Hanging>();
        EngineLoop.Step(0.02f);
        // Down is meant in world space: one unit below the parent, even if the hair is turned by
        // 130 degrees or mirrored.
        AssertNear(m_hair.Children[0].Position - Vector3.UnitY, m_tip.Position);
    }

    [Fact]
    public void Bone_chains_raise_an_event_when_enabled_or_disabled()
    {
        var heard = new List<bool>();
        void Hear(SpringBone bone, bool isLive) => heard.Add(isLive);
        SpringBone.LiveChanged += Hear;
        m_spring.Enabled = false;
        m_spring.Enabled = true;
        // The event is static and would keep the handler after the test. It is removed before the
        // assertion, so that a failure doesn't leave it behind.
        SpringBone.LiveChanged -= Hear;
        Assert.Equal([false, true], heard);
    }

    private static Transform Below(Transform parent, float y)
    {
        var made = new SceneObject("bone", parent).Transform;
        made.LocalPosition = new Vector3(0, y, 0);
        return made;
    }

    private static void AssertNear(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.01f, $"{actual} instead of {expected}");

    private void Frame(int steps)
    {
        // The spring turns bones away from their rest pose, so that pose is restored before the
        // steps. With no steps the chain just follows its parent rigidly.
        m_spring.ResetPose();
        m_spring.Simulate(steps);
    }
}
