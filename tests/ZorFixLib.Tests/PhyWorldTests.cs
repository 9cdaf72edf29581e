/*
 * Checks ray casts against boxes, circles and the ground. Each test fills its own world, mostly
 * through Box, and asks it through Cast, which turns a hit into the collider's name so that
 * results are easy to compare. Casts in the plane use two coordinates; casts in space add a height
 * y, with the ground at 0.
 */
using BattleCore.Physics2D;

namespace ZorFixLib.Tests;

public class PhyWorldTests
{
    /// <summary>
    /// All bits are set, so the mask admits every layer.
    /// </summary>
    private const int c_any = -1;

    private readonly PhyWorld m_world = new(0);

    /// <summary>
    /// Width and depth are full sizes: a box at x = 5 has its near face at 4.
    /// </summary>
    private PhyGameObject Box(string name, int x, int y, int width = 2, int depth = 2, int layer = 1, int tag = 0) =>
        m_world.AddBoxCollider(name, new TSVector2(x, y), TSVector2.right, new TSVector2(width, depth), layer, BodyType.Dynamic, tag);

    private string? Cast(TSVector2 from, TSVector2 dir, int dist, out PhyHitInfo hit, int mask = c_any, int exceptTag = 0) =>
        m_world.Raycast(from, 0, dir, dist, mask, out hit, exceptTag) ? hit.go!.name : null;

    [Fact]
    public void Rays_hit_the_nearest_face_and_respect_layers_and_tags()
    {
        // Layer 33 answers to the mask 1 << 1, as layers wrap around at 32 bits: 33 - 32 = 1.
        Box("near", 5, 0, layer: 33, tag: 4);
        Box("far", 9, 0, layer: 2);
        Assert.Equal("near", Cast(TSVector2.zero, TSVector2.right, 10, out var hit));
        Assert.Equal("(4.0, 0.0, 0.0) (-1.0, 0.0, 0.0) 4", $"{hit.point} {hit.normal} {hit.distance}");

        Assert.Equal("near", Cast(TSVector2.zero, TSVector2.right, 10, out _, 1 << 1));
        Assert.Equal("far", Cast(TSVector2.zero, TSVector2.right, 10, out _, 1 << 2));
        Assert.Equal("far", Cast(TSVector2.zero, TSVector2.right, 10, out _, exceptTag: 4));
        // The ray ends at 3, before the face at 4.
        Assert.Null(Cast(TSVector2.zero, TSVector2.right, 3, out _));
        // A ray that starts inside a box doesn't hit it.
        Assert.Null(Cast(new TSVector2(5, 0), TSVector2.right, 2, out _));
    }

    [Fact]
    public void Rays_hit_circles_on_their_edge_even_with_zero_length()
    {
        m_world.AddCircleCollider("circle", new TSVector2(5, 0), TSVector2.right, 1, 1, BodyType.Dynamic, 0);
        Box("box", 5, 5);
        Assert.Equal("circle", Cast(TSVector2.zero, TSVector2.right, 10, out var hit));
        Assert.Equal("(-1.0, 0.0, 0.0) 4", $"{hit.normal} {hit.distance}");
        // The start lies exactly on the circle's edge, which counts as a hit even without
        // direction or length. The same query in the middle of the box finds nothing.
        Assert.Equal("circle", Cast(new TSVector2(5, 1), TSVector2.zero, 0, out _));
        Assert.Null(Cast(new TSVector2(5, 5), TSVector2.zero, 0, out _));
    }

    [Fact]
    public void A_downward_ray_hits_the_ground_or_a_nearer_collider()
    {
        var down = new TSVector(0, -1, 0);
        // The mask is 0, so the ground is hit whatever the mask says.
        Assert.True(m_world.Raycast(new TSVector(1, 3, 1), down, 5, 0, out var hit));
        Assert.Equal(("ground", 3, TSVector.up, new TSVector(1, 0, 1)), (hit.go!.name, hit.distance, hit.normal, hit.point));
        Assert.False(m_world.Raycast(new TSVector(1, 6, 1), down, 5, 0, out _));

        Box("box", 3, 0);
        // Falls by 1 for each unit of x. From height 4 it would land at x = 4, but meets the box
        // that begins at x = 2. From height 1 it lands at x = 1, before the box.
        var slanted = new TSVector(1, -1, 0);
        Assert.True(m_world.Raycast(new TSVector(0, 4, 0), slanted, 9, c_any, out hit));
        Assert.Equal("box", hit.go!.name);
        Assert.True(m_world.Raycast(new TSVector(0, 1, 0), slanted, 9, c_any, out hit));
        Assert.Equal("ground", hit.go!.name);
    }

    [Fact]
    public void Queries_follow_moved_and_removed_colliders()
    {
        var box = Box("box", 5, 0);
        // The next cast must already see the new position, with no simulation step between.
        box.Position = new TSVector2(0, 5);
        Assert.Null(Cast(TSVector2.zero, TSVector2.right, 10, out _));
        Assert.Equal("box", Cast(TSVector2.zero, TSVector2.up, 10, out _));
        m_world.RemoveGameObject(box);
        // Removing a collider again must do no harm.
        m_world.RemoveGameObject(box);
        Assert.Null(Cast(TSVector2.zero, TSVector2.up, 10, out _));
    }

    /// <summary>The tree's structure decides between equally near colliders, so a fixed sequence must always give the same results.</summary>
    [Fact]
    public void Ray_casts_among_changing_colliders_give_unchanged_results()
    {
        var random = new TSRandom(11);
        var boxes = new List<PhyGameObject>();
        var answers = 17;
        // The first 100 rounds add boxes. After that a round moves or removes one at random, and a
        // removal is followed by an addition.
        for (var i = 0; i < 400; i++)
        {
            if (boxes.Count < 100)
                boxes.Add(Box(i.ToString(), random.Next(-20, 20) * 2, random.Next(-20, 20) * 2));
            else if (random.Next(0, 2) == 0)
                boxes[random.Next(0, 100)].Position = new TSVector2(random.Next(-20, 20) * 2, random.Next(-20, 20) * 2);
            else
                RemoveAt(random.Next(0, 100));

            // Boxes touch each other, so that many rays hit two at once.
            var from = new TSVector2(random.Next(-20, 20) * 2 + 1, -50);
            // Starts below the lowest box and is long enough to pass the highest.
            var hit = Cast(from, TSVector2.up, 100, out _);
            // Box names are their round numbers. Multiplying by 31 makes the order of the answers
            // count, so one different hit changes the final number.
            answers = unchecked(answers * 31 + (hit is null ? -1 : int.Parse(hit)));
        }

        Assert.Equal(-112885267, answers);

        void RemoveAt(int index)
        {
            // World and list must lose the same box, or later rounds would move one that is gone.
            m_world.RemoveGameObject(boxes[index]);
            boxes.RemoveAt(index);
        }
    }
}
