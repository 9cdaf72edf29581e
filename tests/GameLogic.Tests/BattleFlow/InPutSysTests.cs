/*
 * Checks how the joystick and the camera together give the hero's direction. The test is itself
 * the joystick: the constructor registers it, and TryGetMoveDir hands out m_drag. A check changes
 * the drag or the camera, calls OnUpdate and reads MoveDir, which is null when the hero stands.
 */
using System.Diagnostics.CodeAnalysis;
using Engine;
using GameLogic.Tests.Frame;
using Q9Game;

namespace GameLogic.Tests.BattleFlow;

public class InPutSysTests : FrameTest, IUICtrlMove
{
    private static InPutSys m_input => InPutSys.Instance;
    private readonly Camera m_camera;
    /// <summary>
    /// Null means that the joystick isn't touched.
    /// </summary>
    private ZorVector2? m_drag;

    public InPutSysTests()
    {
        GameLogicMain.Init();
        m_camera = new SceneObject("camera").Add<Camera>();
        BattleSys.Instance.m_levelMgr.Status = LevelStatus.StatusLoaded;
        BattleSys.Instance.CameraMgr.Init(m_camera.SceneObject);
        m_input.MoveCtrlUI = this;
    }

    /// <summary>
    /// A drag of (3, 4) has length 5 and becomes (0.6, 0.8). At yaw 90, right turns into (0, -1),
    /// even if the camera looks steeply down.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 3, 4, "(0.6, 0.8)")]
    [InlineData(0, 90, 1, 0, "(0, -1)")]
    [InlineData(0, 180, 0, 2, "(0, -1)")]
    [InlineData(90, 90, 1, 0, "(0, -1)")]
    public void Movement_input_is_relative_to_the_camera(float pitch, float yaw, float x, float y, string expected)
    {
        m_camera.Transform.LocalEuler = new(pitch, yaw, 0);
        m_drag = new(x, y);

        m_input.OnUpdate();

        var direction = m_input.MoveDir!;
        // Rounding removes the error of the trigonometry, and adding 0 turns -0 into 0, which
        // would be printed differently.
        Assert.Equal(expected, new ZorVector2(MathF.Round(direction.x, 5) + 0f, MathF.Round(direction.y, 5) + 0f).ToString());
    }

    [Fact]
    public void Without_input_joystick_or_camera_the_hero_stands()
    {
        // The changes add up. The second step proves that the drag moves the hero, so the
        // standstill after the third comes from the lost camera.
        Assert.False(IsMovingAfter(() => m_drag = null));
        Assert.True(IsMovingAfter(() => m_drag = new(1, 0)));
        Assert.False(IsMovingAfter(() => EngineObject.DestroyNow(m_camera)));
        Assert.False(IsMovingAfter(() => m_input.MoveCtrlUI = null));

        bool IsMovingAfter(Action change)
        {
            change();
            m_input.OnUpdate();
            return m_input.MoveDir is not null;
        }
    }

    public bool TryGetMoveDir([NotNullWhen(true)] out ZorVector2? dir) => (dir = m_drag) is not null;
}
