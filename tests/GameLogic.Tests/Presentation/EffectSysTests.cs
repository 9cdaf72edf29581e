using System.Numerics;
using BattleCore;
using Engine;
using GameLogic.Tests.Frame;
using Q9Game;

namespace GameLogic.Tests.Presentation;

public sealed class EffectSysTests : FrameTest
{
    private const string Hit = "Effect/Battle/eff_Hit", Beam = "Effect/Battle/eff_Beam";

    public EffectSysTests()
    {
        Elements.Add(typeof(EffectSys).Assembly);
        EffectSys.Instance.OnInit();
        DResources.PreloadResourceAsset(Hit);
        DResources.PreloadResourceAsset(Beam);
        Run(0.1f);
    }

    [Fact]
    public void Every_effect_has_an_id_of_its_own_and_none_comes_without_a_path()
    {
        Assert.Equal(0u, Show(null));
        var (first, second) = (Show(Hit), Show(Hit));
        Assert.Equal(first + 1, second);

        EffectSys.Instance.DestroyEffect(first, true);
        Assert.Null(EffectSys.Instance.GetEffectObject(first));
        Assert.Equal(second + 1, Show(Hit));
    }

    [Theory]
    [InlineData(2, 0, 1.9f, 2.2f)]
    [InlineData(2, 1, 2.9f, 3.3f)] // takes a second to go
    public void An_effect_ends_when_its_time_is_over(float duration, float delayDestroy, float alive, float over)
    {
        var id = Show(Hit, duration, delayDestroy);
        Run(alive);
        Assert.NotNull(EffectSys.Instance.GetEffectObject(id));
        Run(over - alive);
        Assert.Null(EffectSys.Instance.GetEffectObject(id));
    }

    [Fact]
    public void Leaving_a_level_ends_only_what_would_end_by_itself()
    {
        var (timed, lasting) = (Show(Hit, 5), Show(Hit));
        EffectSys.Instance.ClearDurEffect();
        Run(0.1f);
        Assert.Null(EffectSys.Instance.GetEffectObject(timed));
        Assert.NotNull(EffectSys.Instance.GetEffectObject(lasting));
    }

    [Fact]
    public void A_delayed_effect_is_hidden_until_its_time()
    {
        var id = Show(Hit, delayShow: 0.5f);
        Run(0.4f);
        Assert.False(EffectSys.Instance.GetEffectObject(id)!.m_effectGo!.ActiveSelf);
        Run(0.2f);
        Assert.True(EffectSys.Instance.GetEffectObject(id)!.m_effectGo!.ActiveSelf);
    }

    [Fact]
    public void Of_a_kind_only_so_many_live_at_once_unless_forced()
    {
        var born = new EffectNumLimitParam(EffectNumLimitType.BronEffect);
        var first = Show(Hit, limit: born);
        Show(Hit, limit: born);
        Assert.Equal(0u, Show(Hit, limit: born));
        var forced = Show(Hit, limit: born with { ForceCreate = true });
        Assert.NotEqual(0u, forced);

        EffectSys.Instance.DestroyEffect(first, true);
        Assert.Equal(0u, Show(Hit, limit: born));
        EffectSys.Instance.DestroyEffect(forced, true);
        Assert.NotEqual(0u, Show(Hit, limit: born));
    }

    [Fact]
    public void A_line_runs_from_its_place_as_far_as_told()
    {
        var place = new EffectPos();
        place.Init(new Vector3(1, 0, 2));
        var id = EffectSys.Instance.CreateLineRenderEffect(
            Beam, place, Angles.FromEuler(new(0, 90, 0)), 1, 0, 0, false, 0, 0, 7, SkillEffectSortlayer.SORTLAYER_ACTOR_TOP, default);
        Run(0.4f);
        var line = EffectSys.Instance.GetEffectObject(id)!.m_effectGo!.Get<LineRenderer>()!;
        Assert.Equal(2, line.PointCount);
        Assert.Equal(new Vector3(1, 0, 2), line[0]);
        Assert.True(Vector3.Distance(new(8, 0, 2), line[1]) < 0.001f);

        place.Clear();
        Run(0.1f);
        Assert.False(line.SceneObject.ActiveSelf); // it has no place any more
    }

    private static ulong Show(string? path, float duration = 0, float delayDestroy = 0, float delayShow = 0, EffectNumLimitParam limit = default) =>
        EffectSys.Instance.CreateWorldPosEffect(
            path, default, Vector3.UnitZ, 1, duration, SkillEffectSortlayer.SORTLAYER_ACTOR_TOP, delayDestroy, limit, delayShow);

    private static void Run(float seconds)
    {
        for (var time = 0f; time < seconds; time += 0.05f)
        {
            Frame(0.05f);
            EffectSys.Instance.OnLateUpdate();
        }
    }
}
