/*
 * Checks the ids, lifetimes, delays and limits of effects, and the shape of line effects. The
 * constructor initializes the effect system and preloads the two effects used. The tests create
 * effects, let time pass with RunFor and look them up by id, where null means that the effect is
 * gone. The system is a shared instance, so ids are compared with each other and not with fixed
 * numbers.
 */
using System.Numerics;
using BattleCore;
using Engine;
using GameLogic.Tests.Frame;
using Q9Game;

namespace GameLogic.Tests.Presentation;

public sealed class EffectSysTests : FrameTest
{
    private const string c_hit = "Effect/Battle/eff_Hit", c_beam = "Effect/Battle/eff_Beam";

    public EffectSysTests()
    {
        Elements.Add(typeof(EffectSys).Assembly);
        EffectSys.Instance.OnInit();
        DResources.PreloadResourceAsset(c_hit);
        DResources.PreloadResourceAsset(c_beam);
        RunFor(0.1f);
    }

    [Fact]
    public void Effects_have_unique_ids_and_need_a_path()
    {
        // The id 0 means that no effect was created.
        Assert.Equal(0u, CreateEffect(null));
        var (first, second) = (CreateEffect(c_hit), CreateEffect(c_hit));
        Assert.Equal(first + 1, second);

        EffectSys.Instance.DestroyEffect(first, force: true);
        Assert.Null(EffectSys.Instance.GetEffectObject(first));
        // The id of the destroyed effect isn't given out again; counting goes on after the second.
        Assert.Equal(second + 1, CreateEffect(c_hit));
    }

    /// <summary>
    /// In the second case the delay of 1 is added to the duration of 2, so the effect still exists
    /// after 2.9 seconds and is gone after 3.3.
    /// </summary>
    [Theory]
    [InlineData(2, 0, 1.9f, 2.2f)]
    [InlineData(2, 1, 2.9f, 3.3f)] // Takes a second to fade.
    public void An_effect_ends_when_its_time_is_over(float duration, float delayDestroy, float alive, float over)
    {
        var id = CreateEffect(c_hit, duration, delayDestroy);
        RunFor(alive);
        Assert.NotNull(EffectSys.Instance.GetEffectObject(id));
        // Runs only the rest, so that the total is the time given by the last parameter.
        RunFor(over - alive);
        Assert.Null(EffectSys.Instance.GetEffectObject(id));
    }

    [Fact]
    public void Leaving_a_level_removes_only_effects_with_a_duration()
    {
        // The second effect has a duration of 0, which means that it has no end of its own.
        var (timed, lasting) = (CreateEffect(c_hit, 5), CreateEffect(c_hit));
        EffectSys.Instance.ClearDurEffect();
        RunFor(0.1f);
        Assert.Null(EffectSys.Instance.GetEffectObject(timed));
        Assert.NotNull(EffectSys.Instance.GetEffectObject(lasting));
    }

    [Fact]
    public void A_delayed_effect_is_hidden_until_its_time()
    {
        var id = CreateEffect(c_hit, delayShow: 0.5f);
        RunFor(0.4f);
        // The effect's object already exists during the delay and is merely inactive. The next run
        // brings the time to 0.6 seconds, past the delay of 0.5.
        Assert.False(EffectSys.Instance.GetEffectObject(id)!.m_effectGo!.ActiveSelf);
        RunFor(0.2f);
        Assert.True(EffectSys.Instance.GetEffectObject(id)!.m_effectGo!.ActiveSelf);
    }

    [Fact]
    public void Each_kind_of_effect_has_a_limit_that_only_forced_ones_exceed()
    {
        var born = new EffectNumLimitParam(EffectNumLimitType.BronEffect);
        var first = CreateEffect(c_hit, limit: born);
        CreateEffect(c_hit, limit: born);
        // Two effects of this kind exist, which is the limit, so the third is refused.
        Assert.Equal(0u, CreateEffect(c_hit, limit: born));
        var forced = CreateEffect(c_hit, limit: born with { ForceCreate = true });
        Assert.NotEqual(0u, forced);

        EffectSys.Instance.DestroyEffect(first, force: true);
        // The forced effect counts, too: of three effects two are left, so the kind is still full.
        // Only when the forced one is gone as well is there room for another.
        Assert.Equal(0u, CreateEffect(c_hit, limit: born));
        EffectSys.Instance.DestroyEffect(forced, force: true);
        Assert.NotEqual(0u, CreateEffect(c_hit, limit: born));
    }

    [Fact]
    public void A_line_effect_has_the_given_length()
    {
        var place = new EffectPos();
        place.Init(new Vector3(1, 0, 2));
        var id = EffectSys.Instance.CreateLineRenderEffect(
            c_beam, place, Angles.FromEuler(new(0, 90, 0)), 1, 0, 0, false, 0, 0, 7, SkillEffectSortlayer.SORTLAYER_ACTOR_TOP, default);
        RunFor(0.4f);
        var line = EffectSys.Instance.GetEffectObject(id)!.m_effectGo!.Get<LineRenderer>()!;
        Assert.Equal(2, line.PointCount);
        Assert.Equal(new Vector3(1, 0, 2), line[0]);
        // The rotation by 90 degrees turns the line along the X axis, so a length of 7 leads from
        // X = 1 to X = 8. The tolerance covers the rounding of the rotation.
        Assert.True(Vector3.Distance(new(8, 0, 2), line[1]) < 0.001f);

        // The effect keeps using this object after its creation, so clearing it here takes the
        // position from the running effect.
        place.Clear();
        RunFor(0.1f);
        Assert.False(line.SceneObject.ActiveSelf); // Its position is gone.
    }

    private static ulong CreateEffect(string? path, float duration = 0, float delayDestroy = 0, float delayShow = 0, EffectNumLimitParam limit = default) =>
        EffectSys.Instance.CreateWorldPosEffect(
            path, default, Vector3.UnitZ, 1, duration, SkillEffectSortlayer.SORTLAYER_ACTOR_TOP, delayDestroy, limit, delayShow);

    private static void RunFor(float seconds)
    {
        // Time passes in whole steps of 0.05 seconds, so 0.12 would take three steps. The expected
        // times in the tests leave room for that.
        for (var time = 0f; time < seconds; time += 0.05f)
        {
            Frame(0.05f);
            EffectSys.Instance.OnLateUpdate();
        }
    }
}
