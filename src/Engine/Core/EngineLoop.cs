using System.Collections.Concurrent;

namespace Engine;

/// <summary>The phases of a frame, in the order they run.</summary>
public enum Phase
{
    /// <summary>Input is read and handed to the controls.</summary>
    Input,

    /// <summary>Physics and falling bodies; runs once a fixed step.</summary>
    Fixed,
    Update,

    /// <summary>Tweens move, between the behaviours' updates and the animators.</summary>
    Tween,

    /// <summary>Animators and skeletons take their pose.</summary>
    Animate,
    LateUpdate,

    /// <summary>Layout groups place their children.</summary>
    Layout,
    Draw,
}

/// <summary>
/// Runs the game a frame at a time. The window calls <see cref="Step"/>, and so does a test with a clock of its own.
/// </summary>
public static class EngineLoop
{
    private const int c_maxFixedSteps = 20;

    private static readonly List<(int Order, Action Run)>[] s_systems =
        [.. Enum.GetValues<Phase>().Select(_ => new List<(int, Action)>())];

    private static readonly ConcurrentQueue<Action> s_posted = new();

    /// <summary>Frames a second that the window aims at; 0 leaves it to the display.</summary>
    public static int TargetFrameRate { get; set; } = 60;

    /// <summary>Incremented by <see cref="Reset"/>, so that objects from before the reset can be recognized.</summary>
    public static int RunNumber { get; private set; }

    /// <summary>Runs <paramref name="system"/> in every frame's phase, after the behaviours' own callbacks; a lower order runs earlier.</summary>
    public static void AddSystem(Phase phase, Action system, int order = 0)
    {
        var systems = s_systems[(int)phase];
        var at = systems.FindIndex(s => s.Order > order);
        systems.Insert(at < 0 ? systems.Count : at, (order, system));
    }

    public static void RemoveSystem(Phase phase, Action system) => s_systems[(int)phase].RemoveAll(s => s.Run == system);

    /// <summary>Runs the action on the main thread at the start of the next frame. May be called from any thread.</summary>
    public static void Post(Action action) => s_posted.Enqueue(action);

    /// <summary>Runs a frame.</summary>
    public static void Step(float seconds)
    {
        Clock.NextFrame(seconds);
        Arrival.EndFrame();
        RunPosted();
        RunSystems(Phase.Input);
        RunFixedSteps();
        Behaviours.Update();
        RunSystems(Phase.Update);
        DelayedCalls.Run();
        Routine.RunAll(WaitPoint.Frame);
        RunSystems(Phase.Tween);
        Behaviours.Animate();
        RunSystems(Phase.Animate);
        Behaviours.LateUpdate();
        RunSystems(Phase.LateUpdate);
        Behaviours.ShowGui();
        RunSystems(Phase.Layout);
        RunSystems(Phase.Draw);
        Routine.RunAll(WaitPoint.EndOfFrame);
        DestroyQueue.Run();
    }

    /// <summary>Calls OnPause on all components, when the application goes to the background or comes back.</summary>
    public static void Pause(bool paused) => Behaviours.Pause(paused);

    /// <summary>Destroys every scene object and resets the clocks, as if the program had just started. Systems stay.</summary>
    public static void Reset()
    {
        Scene.DestroyAll();
        InputRouter.Reset();
        DestroyQueue.Clear();
        DelayedCalls.Clear();
        Tweens.Clear();
        Routine.Clear();
        s_posted.Clear();
        Clock.Reset();
        App.Reset();
        RunNumber++;
    }

    private static void RunPosted()
    {
        for (var left = s_posted.Count; left > 0 && s_posted.TryDequeue(out var action); left--)
            Guard.Run(action);
    }

    private static void RunFixedSteps()
    {
        for (var i = 1; Clock.BeginFixedStep(); i++)
        {
            Behaviours.FixedUpdate();
            RunSystems(Phase.Fixed);
            Clock.EndFixedStep();
            if (i == c_maxFixedSteps)
            {
                Clock.DropFixedDebt();
                break;
            }
        }
    }

    private static void RunSystems(Phase phase)
    {
        var systems = s_systems[(int)phase];
        for (var i = 0; i < systems.Count; i++)
            Guard.Run(systems[i].Run);
    }
}
