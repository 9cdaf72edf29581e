/*
 * Checks how long coroutines of CoroutineMgr live: until they are stopped, or until their host
 * object is destroyed. Global ones run on a shared host that is replaced when it is gone. The
 * endless routine Count leaves one entry for each step it runs.
 */
using System.Collections;
using Engine;
using Q9Game;

namespace GameLogic.Tests.Frame;

public class CoroutineMgrTests : FrameTest
{
    private static CoroutineMgr Mgr => CoroutineMgr.Instance;

    [Fact]
    public void A_routine_runs_until_it_is_stopped_or_its_host_is_gone()
    {
        var host = new SceneObject("host");
        Mgr.StartCoroutine("bound", Count("bound"), host);
        var global = Mgr.StartGlobalCoroutine("global", Count("global"));
        // Without a host the routine is refused and doesn't run even its first step.
        Assert.Null(Mgr.StartCoroutine("nowhere", Count("nowhere"), null));
        // A routine runs up to its first yield as soon as it is started, before any frame.
        Assert.Equal(["bound", "global"], Calls);

        EngineObject.DestroyNow(host);
        Frame();
        Mgr.StopCoroutine(global);
        // Stopping a routine twice must do no harm.
        Mgr.StopCoroutine(global);
        Frame();

        Assert.Equal(["bound", "global", "global"], Calls);
    }

    [Fact]
    public void Global_routines_share_a_host_and_get_a_new_one_when_it_is_gone()
    {
        var shared = Mgr.GetDefaultBehaviour(null);
        Assert.Same(shared, Mgr.GetDefaultBehaviour(null));
        EngineObject.DestroyNow(shared.SceneObject);
        Assert.True(Mgr.GetDefaultBehaviour(null) != null);
    }

    private IEnumerator Count(string name)
    {
        while (true)
        {
            Calls.Add(name);
            yield return null;
        }
    }
}
