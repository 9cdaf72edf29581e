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
    public void The_end_of_a_line_glides_to_its_target_within_its_time()
    {
        m_binder.SetTargetDestPos(new(5, 0, 0));
        Glide();
        Assert.Equal(3, m_line[1].X, 0.001f);
        Glide();
        Glide();
        Assert.Equal(new Vector3(5, 0, 0), m_line[1]);
        Assert.Equal(Vector3.UnitX, m_line[0]);
    }

    [Fact]
    public void A_line_that_is_over_moves_no_more()
    {
        m_binder.SetTargetDestPos(new(5, 0, 0));
        m_binder.Destroy();
        Glide();
        Assert.Equal(Vector3.UnitX, m_line[1]);
    }

    private static void Glide()
    {
        Frame(0.1f);
        EntityTransformBinderPool.Update();
    }
}
