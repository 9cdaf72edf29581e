/*
 * Puts each component on bare scene objects, drives it by its own methods or by frames, and reads
 * what it leaves behind: points of a line, active objects, sorting layers or the emission of
 * particles. Neither the effect system nor a battle is needed.
 */
using System.Numerics;
using BattleCore;
using Engine;
using GameLogic.Tests.Frame;
using Q9Game;

namespace GameLogic.Tests.Presentation;

/// <summary>Tests components of effects and scenes.</summary>
public sealed class EffectPartsTests : FrameTest
{
    [Fact]
    public void An_arc_connects_its_two_points()
    {
        var arc = new SceneObject("arc").Add<ComplexLineRenderController>();
        arc.BeginSetPoint();
        arc.AddPoint(Vector3.Zero);
        arc.AddPoint(new(4, 0, 0));
        // The points are given between the begin and end calls, and the line is read only after
        // the end.
        arc.EndSetPoint();
        var line = arc.Get<LineRenderer>()!;
        var points = Enumerable.Range(0, line.PointCount).Select(i => line[i]).ToList();
        Assert.Equal((0, 4), (points[0].X, points[^1].X));
        Assert.Equal(0, points[^1].Y, 0.001f);
        // Both ends lie at height 0, so a straight line would fail here; the arc must rise above
        // 0.9 on its length of 4.
        Assert.True(points.Max(static point => point.Y) > 0.9f);
    }

    [Fact]
    public void A_trail_follows_its_object_and_fades()
    {
        var blade = new SceneObject("blade").Transform;
        var trail = new SceneObject("trail").Add<LocalTrailRender>();
        var line = trail.SceneObject.Add<LineRenderer>();
        trail.objToFollow = blade;
        // Lets a frame pass with the blade at the origin before it starts to move.
        Frame(0.01f);
        for (var i = 1; i <= 5; i++)
        {
            blade.Position = new(i, 0, 0);
            Frame(0.01f);
        }

        // The newest point is the last one and lies exactly at the blade, without lag.
        Assert.Equal(new Vector3(5, 0, 0), line[line.PointCount - 1]);
        // The blade rests for five seconds, in which the trail must shrink to one point at most.
        for (var i = 0; i < 50; i++)
            Frame(0.1f);

        Assert.True(line.PointCount <= 1);
    }

    [Fact]
    public void Scene_parts_are_shown_by_level_of_detail()
    {
        var (plain, rich) = (new SceneObject("plain"), new SceneObject("rich"));
        var parts = new SceneObject("land").Add<LodBehaviourEx>();
        parts.m_lowGameObjects = [plain.Transform];
        parts.m_highObjects = [rich.Transform];
        // The second round also shows that the parts of the low level are hidden again. Setting
        // the level is enough, as no frame runs before the check.
        foreach (var level in new[] { LodLevel.LowLevel, LodLevel.HighLevel })
        {
            LodMgr.Instance.LodLevel = level;
            Assert.Equal((level == LodLevel.LowLevel, level == LodLevel.HighLevel), (plain.ActiveSelf, rich.ActiveSelf));
        }
    }

    [Fact]
    public void Ground_parts_of_an_effect_stay_behind_the_actors()
    {
        var effect = new SceneObject("effect");
        var (pool, drops) = (new SceneObject("pool", effect.Transform).Add<ParticleSystem>(), new SceneObject("drops", effect.Transform).Add<ParticleSystem>());
        pool.SortingLayer = SceneLayers.BehindActors;
        // The effect is first sent behind the actors and then before them. Only the drops may
        // follow the second change, because the pool was placed on the rear layer by itself.
        foreach (var place in new[] { SkillEffectSortlayer.SORTLAYER_ACTOR_BACK, SkillEffectSortlayer.SORTLAYER_ACTOR_TOP })
            ActorSortingHelper.RefreshEffectOrder(effect, place);

        Assert.Equal((SceneLayers.BehindActors, SceneLayers.BeforeActors), (pool.SortingLayer, drops.SortingLayer));
    }

    /// <summary>All parts are back when the effect is reused.</summary>
    [Fact]
    public void A_delayed_end_hides_some_parts_at_once_and_lets_particles_fade()
    {
        var effect = new SceneObject("effect");
        var (light, sparks) = (new SceneObject("light", effect.Transform), new SceneObject("sparks", effect.Transform).Add<ParticleSystem>());
        var end = effect.Add<EffectDestroyCtr>();
        (end.DestroyImmediatelyGameObjects, end.DestroyLateParticles) = ([light.Transform], [sparks]);
        Frame(0.1f);
        end.DelayDestroy();
        // Checked without a frame in between: the light is hidden at once, while the particle
        // system stays and only stops emitting.
        Assert.Equal((false, false), (light.ActiveSelf, sparks.Emits));
        // Switching the effect off and on stands for its reuse and must undo both changes.
        effect.SetActive(false);
        effect.SetActive(true);
        Assert.Equal((true, true), (light.ActiveSelf, sparks.Emits));
    }
}
