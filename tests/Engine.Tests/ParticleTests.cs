/*
 * Checks particle systems by counting living particles and by reading their places from the mesh
 * they build. Make parses a system from attributes, and Step moves the whole engine on by a chosen
 * time, so the expected counts follow from rate, bursts and lifetime. The engine loop and the
 * clock are shared, static state, so they are reset before and after each test.
 */
using System.Numerics;
using Engine;

namespace EngineTests;

public sealed class ParticleTests : IDisposable
{
    public ParticleTests() => EngineLoop.Reset();

    public void Dispose() => EngineLoop.Reset();

    [Fact]
    public void Particles_are_emitted_by_rate_and_bursts_and_have_a_lifetime()
    {
        var once = Make("""rate="10" life="0.55" bursts="0:5; 0.5:2..2" """);
        Step(0.25f);
        // After 0.25 seconds a rate of 10 has given two particles, on top of the burst of five.
        Assert.Equal(5 + 2, once.Count);
        Step(0.25f);
        // The burst due at 0.5 isn't part of the step that ends at 0.5. It comes with the next
        // one.
        Assert.Equal(5 + 5, once.Count);
        Step(0.1f);
        // At 0.6 the first burst has outlived its 0.55 seconds, which leaves the second burst of
        // two and six particles from the rate.
        Assert.Equal(2 + 6, once.Count);
        Step(0.5f);
        Assert.False(once.IsPlaying);
        Step(0.6f);
        // The system had stopped by 1.1 seconds, so its last particle is gone by 1.65, before this
        // check at 1.7.
        Assert.Equal(0, once.Count);
    }

    [Fact]
    public void A_particle_system_starts_stops_and_clears_with_its_children()
    {
        var effect = Template.Parse("effect", """
            <Object>
              <Particles name="a" loop="true" rate="10" life="10"><Particles name="b" loop="true" rate="10" life="10"/></Particles>
            </Object>
            """).Make(null);
        var (a, b) = (Find("a"), Find("a/b"));
        Step(1);
        // False leaves the children running, so b goes on to 20 while a keeps its ten living
        // particles.
        a.Stop(false);
        Step(1);
        Assert.Equal((10, 20), (a.Count, b.Count));
        // Clear and Play reach the child too: b falls from 20 to 0 and, with Emits off, stays
        // there.
        a.Clear();
        a.Play();
        b.Emits = false;
        Step(0.5f);
        Assert.Equal((5, 0), (a.Count, b.Count));
        effect.SetActive(false);
        // Switching the object off and on empties both systems and starts them again without a
        // call to Play.
        effect.SetActive(true);
        Assert.Equal((0, 0), (a.Count, b.Count));
        Assert.True(a.IsPlaying);

        ParticleSystem Find(string path) => effect.Transform.Find(path)!.Get<ParticleSystem>()!;
    }

    [Fact]
    public void Particle_time_can_be_set_manually_without_being_counted_twice()
    {
        var byHand = Make("""loop="true" rate="10" life="10" """);
        var unscaled = Make("""loop="true" rate="10" life="10" isUnscaled="true" """);
        Clock.TimeScale = 0;
        byHand.Simulate(0.5f);
        Step(1);
        Assert.Equal((5, 10), (byHand.Count, unscaled.Count));
        Clock.TimeScale = 1;
        byHand.Simulate(0.5f);
        Step(1);
        Step(1);
        // The frame right after Simulate must not add its own time: 5 + 5 by hand and 10 from the
        // second Step make 20, not 30.
        Assert.Equal(20, byHand.Count);
    }

    [Fact]
    public void Only_local_particles_move_with_their_object()
    {
        var local = Make("""bursts="0:1" life="10" speed="0" width="1" """);
        var free = Make("""bursts="0:1" life="10" speed="1" spread="0" direction="0" gravity="1" width="1" isLocal="false" """);
        free.Transform.LocalScale = new Vector3(100);
        Step(0.1f);
        local.Transform.Position = free.Transform.Position = new Vector3(7, 0, 0);
        Step(0.1f);
        Assert.Equal(7, Center(local).X, 0.001f);
        // The scale of 100 also applies to the speed: 1 * 100 * 0.2 seconds = 20. The move by 7
        // must not be added, since this particle was already free.
        Assert.Equal(20, Center(free).X, 0.001f);
        Assert.Equal(-1, Center(free).Y, 0.001f);

        var trail = Make("""loop="true" rate="10" life="10" speed="0" width="1" isLocal="false" """);
        Step(0.05f);
        trail.Transform.Position = new Vector3(10, 0, 0);
        Step(0.1f);
        // The particle is due at 0.1, halfway through the step from 0.05 to 0.15, in which the
        // object went from 0 to 10. It must start at the place in between, at 5.
        Assert.Equal(5, Center(trail).X, 0.01f);
    }

    [Fact]
    public void A_running_system_allocates_nothing()
    {
        var system = Make("""loop="true" prewarm="true" rate="50" life="0.5..1" sizeOverLife="0:1 1:0" colorOverLife="0:ffffff 1:000000" """);
        var mesh = new MeshBuilder();
        // Lets buffers grow first. The 1.5 simulated seconds exceed the longest life of 1, so
        // particles have already been replaced when measuring starts.
        Run(30);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Run(30);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());

        void Run(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                Step(0.05f);
                mesh.Clear();
                system.BuildMesh(mesh);
            }
        }
    }

    private static Vector3 Center(ParticleSystem system)
    {
        var mesh = new MeshBuilder();
        system.BuildMesh(mesh);
        // Vertices 0 and 2 are opposite corners of the first particle's quad, so their middle is
        // its centre at whatever width. At least one particle must be alive.
        return (mesh.Vertices[0].Position + mesh.Vertices[2].Position) / 2;
    }

    private static ParticleSystem Make(string attributes)
    {
        var template = Template.Parse("effect", $"<Particles {attributes}/>");
        // Fails at once on an attribute the parser complains about, which might otherwise just
        // yield odd counts.
        Assert.Empty(template.Problems);
        return template.Make(null).Get<ParticleSystem>()!;
    }

    private static void Step(float seconds) => EngineLoop.Step(seconds);
}
