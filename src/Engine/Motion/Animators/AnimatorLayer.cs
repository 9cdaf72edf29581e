namespace Engine;

/// <summary>The current state of a layer. It follows the parameters, and plays the state's clip on every rig that has it.</summary>
internal sealed class AnimatorLayer
{
    private readonly AnimatorLayerData m_data;
    private readonly AnimParameters m_parameters;
    private readonly List<Rig> m_rigs;
    private AnimState? m_asked;

    public AnimatorLayer(AnimatorLayerData data, AnimParameters parameters, List<Rig> rigs)
    {
        m_data = data;
        m_parameters = parameters;
        m_rigs = rigs;
        Weight = data.Weight;
        Runs = [.. rigs.Select(_ => new ClipRun())];
        Restart();
    }

    public float Weight { get; set; }

    public AnimState? State { get; private set; }

    /// <summary>One for each rig.</summary>
    public ClipRun[] Runs { get; }

    public void Restart()
    {
        m_asked = Choose();
        Enter(m_asked, 0);
    }

    /// <returns>False when there is no such state.</returns>
    public bool Play(string name, float time)
    {
        if (m_data.Find(name) is not { } state)
        {
            return false;
        }

        Enter(state, 0, time);
        return true;
    }

    public void Advance(float seconds, List<int> events)
    {
        // A state that code or another state called stays until the parameters ask for something new.
        var asked = Choose();
        if (!ReferenceEquals(asked, m_asked))
        {
            m_asked = asked;
            Enter(asked, asked?.Fade ?? 0.1f);
        }

        var time = seconds * (State?.SpeedFor(m_parameters) ?? 1);
        foreach (var run in Runs)
        {
            run.Advance(time, events);
        }

        if (State is { } state && Array.TrueForAll(Runs, static r => r.HasEnded))
        {
            End(state);
        }
    }

    private void End(AnimState state)
    {
        foreach (var condition in state.Conditions)
        {
            m_parameters.ResetTrigger(condition.Parameter);
        }

        if (state.Then is { } then && m_data.Find(then) is { } next)
        {
            Enter(next, next.Fade);
        }
    }

    private void Enter(AnimState? state, float fade, float time = 0)
    {
        State = state;
        var playsOnce = state is not null && (state.Then is not null || Array.Exists(state.Conditions, c => m_parameters.IsTrigger(c.Parameter)));
        for (var i = 0; i < Runs.Length; i++)
        {
            Runs[i].Start(state is null ? null : m_rigs[i].Clips.Find(state.ClipName), fade, time, playsOnce ? false : null);
        }
    }

    /// <summary>The first state whose conditions hold, or else the first without any. States whose clip is missing don't count.</summary>
    private AnimState? Choose()
    {
        AnimState? otherwise = null;
        foreach (var state in m_data.States)
        {
            if (state.Conditions.Length == 0)
            {
                otherwise ??= state;
            }
            else if (HoldsFor(state) && HasClip(state.ClipName))
            {
                return state;
            }
        }

        return otherwise;
    }

    private bool HoldsFor(AnimState state)
    {
        foreach (var condition in state.Conditions)
        {
            if (!condition.Holds(m_parameters))
            {
                return false;
            }
        }

        return true;
    }

    private bool HasClip(string name)
    {
        foreach (var rig in m_rigs)
        {
            if (rig.Clips.Find(name) is not null)
            {
                return true;
            }
        }

        return false;
    }
}
