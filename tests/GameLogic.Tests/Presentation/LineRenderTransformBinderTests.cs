/*
 * Checks that a LineRenderTransformBinder moves the end of a line smoothly to a target and leaves
 * its start alone. The constructor binds a line whose two ends are both at X = 1, and each test
 * then sets a target and steps time with RunFrame.
 */
using System.Numerics;
using Engine;
using GameLogic.Tests.Frame;
using Q9Game;

namespace GameLogic.Tests.Presentation;

public sealed class LineRenderTransformBinderTests : FrameTest
{
    private readonly LineRenderTransformBinder m_binder = new();
    private readonly LineRenderer m_line;

    public LineRenderTransformBinderTests()
    {
        var go = new SceneObject("beam");
        m_line = go.Add<LineRenderer>();
        go.Add<LineRenderController>();
        m_binder.Create(Vector3.UnitX, Vector3.UnitX, 0.2f);
        m_binder.AddTrans(go);
    }

    [Fact]
    public void A_lines_end_is_interpolated_to_its_target()
    {
        m_binder.SetTargetDestPos(new(5, 0, 0));
        RunFrame();
        // One frame of 0.1 s is half of the 0.2 s given to Create: 1 + (5 - 1) / 2 = 3.
        Assert.Equal(3, m_line[1].X, 0.001f);
        RunFrame();
        RunFrame();
        Assert.Equal(new Vector3(5, 0, 0), m_line[1]);
        Assert.Equal(Vector3.UnitX, m_line[0]);
    }

    [Fact]
    public void A_destroyed_line_binder_stops_moving_its_line()
    {
        m_binder.SetTargetDestPos(new(5, 0, 0));
        m_binder.Destroy();
        RunFrame();
        Assert.Equal(Vector3.UnitX, m_line[1]);
    }

    private static void RunFrame()
    {
        // Time has to advance before the pool moves its binders, and the test drives the pool
        // itself.
        Frame(0.1f);
        EntityTransformBinderPool.Update();
    }
}
