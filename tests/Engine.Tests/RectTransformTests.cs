/*
 * Checks how anchors, offsets, size and position of a rectangle depend on each other. The
 * constructor puts a child into a parent of 750 by 1334 units, and each test sets some of these
 * values and reads the others.
 */
using System.Numerics;
using Engine;

namespace EngineTests;

public class RectTransformTests
{
    private readonly RectTransform m_parent = (RectTransform)new SceneObject("p", isRect: true).Transform;
    private readonly RectTransform m_child;

    public RectTransformTests()
    {
        m_parent.Size = new Vector2(750, 1334);
        m_child = (RectTransform)new SceneObject("c", m_parent, true).Transform;
    }

    [Fact]
    public void Offsets_and_size_are_consistent()
    {
        m_child.AnchorMin = new Vector2(0.5f, 0);
        m_child.AnchorMax = new Vector2(0.5f, 1);
        m_child.SizeDelta = new Vector2(750, 0);
        m_child.OffsetMax = new Vector2(375, -60);
        // The top offset of -60 has already made the height 60 less than the parent's, so this
        // must change nothing: 1334 - 60 = 1274.
        m_child.SizeDelta = new Vector2(750, -60);
        Assert.Equal(new Vector2(750, 1274), m_child.Size);
        Assert.Equal(new Vector2(375, -60), m_child.OffsetMax);

        m_child.OffsetMin = m_child.OffsetMin with { Y = 158.5f };
        Assert.Equal(158.5f, m_child.OffsetMin.Y, 3);
        Assert.Equal(375, m_child.OffsetMax.X, 3);
    }

    [Fact]
    public void A_rectangle_follows_its_parent()
    {
        // The distances are left, bottom, right and top. In a parent of 1000 by 500 they leave
        // 1000 - 10 - 30 = 960 by 500 - 20 - 40 = 440, and the lower left corner is at -500 + 10
        // and -250 + 20.
        m_child.Stretch(10, 20, 30, 40);
        m_parent.Size = new Vector2(1000, 500);
        Assert.Equal(new Vector2(960, 440), m_child.Size);
        Span<Vector3> corners = stackalloc Vector3[4];
        m_child.GetWorldCorners(corners);
        Assert.Equal(new Vector3(-490, -230, 0), corners[0]);
        Assert.Equal(new Vector3(470, 210, 0), corners[2]);
    }

    [Fact]
    public void Setting_the_local_position_changes_the_anchored_one()
    {
        m_child.AnchorMin = m_child.AnchorMax = Vector2.Zero;
        m_child.LocalPosition = new Vector3(0, 0, 5);
        // The local position counts from the parent's middle, the anchored one from the anchor,
        // here the lower left corner. So zero becomes half the parent's size.
        Assert.Equal(new Vector2(375, 667), m_child.AnchoredPosition);
        Assert.Equal(5, m_child.LocalPosition.Z);
    }
}
