/*
 * Checks the angle limits of the follow camera and how it gives way to walls. The constructor
 * hands the agent a camera and a target at the origin, sets the distance and resets the follow;
 * the tests then call LateUpdate, which moves the camera and returns its distance.
 */
using Engine;
using Q9Game;

namespace GameBase.Tests;

public sealed class CameraFollowAgentTests : IDisposable
{
    private readonly CameraFollowAgent m_agent = new()
    {
        m_distanceMin = 1, m_distanceMax = 10, m_mouseYMin = -10, m_mouseYMax = 60, m_camDistanceSpeed = 0.2f, m_cameraColliderLayer = Physics.AllLayers,
    };

    private readonly Transform m_camera;

    public CameraFollowAgentTests()
    {
        EngineLoop.Reset();
        var camera = new SceneObject("camera").Add<Camera>();
        camera.IsOrthographic = false;
        m_camera = camera.Transform;
        m_agent.SetCamera(m_camera, camera);
        m_agent.SetFollowActor(new SceneObject("hero").Transform);
        // The third argument changes the distance; the free camera is then between 7.5 and 8 away.
        m_agent.HandleInput(0, 0, -8, false);
        m_agent.ResetFollow();
    }

    public void Dispose() => EngineLoop.Reset();

    [Fact]
    public void The_camera_looks_at_its_target_within_a_maximum_angle()
    {
        m_agent.HandleInput(90, -80, 0, false);
        m_agent.LateUpdate();
        // The input of -80 would tilt the camera to 80 degrees, but m_mouseYMax stops it at 60.
        Assert.Equal(60, m_camera.Euler.X, 0.1f);
        Assert.Equal(90, m_camera.Euler.Y, 0.1f);
    }

    [Fact]
    public void A_wall_moves_the_camera_closer_at_once()
    {
        var free = m_agent.LateUpdate();
        var wall = new SceneObject("wall").Add<BoxCollider>();
        wall.Size = new(20, 20, 0.2f);
        // The wall stands between target and camera, its near face 3.9 from the target, so the
        // camera has to come closer than 4.
        wall.Transform.Position = new(0, 0, -4);
        var blocked = m_agent.LateUpdate();
        Assert.InRange(free, 7.5f, 8);
        Assert.InRange(blocked, 2.5f, 4);

        m_agent.AddColliderIgnorTag("glass");
        wall.SceneObject.Tag = "glass";
        // Starts the follow anew, so that the comparison doesn't depend on how fast the camera
        // moves back out.
        m_agent.ResetFollow();
        Assert.Equal(free, m_agent.LateUpdate(), 0.01f);
    }
}
