namespace Engine;

/// <summary>The current state of a layer. It follows the parameters, and plays the state's clip on every rig that has it.</summary>
internal sealed class AnimatorLayer
{
    /// <summary>Seconds of the cross-fade when no further state follows.</summary>
    private const float c_fadeOut = 0.1f;

    private readonly AnimatorLayerData m_data;
    private readonly AnimParameters m_parameters;
    private readonly List<Rig> m_rigs;

    /// <summary>The state that the parameters select. Another one may be playing.</summary>
    private AnimState? m_selected;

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

    /// <summary>The playing clips, one for each rig.</summary>
    public ClipRun[] Runs { get; }

    /// <summary>Starts the state that the parameters select, without a cross-fade.</summary>
    public void Restart()
    {
        m_selected = SelectState();
        Enter(m_selected, fade: 0);
    }

    /// <returns>False when there is no such state.</returns>
    public bool Play(string name, float time)
    {
        if (m_data.Find(name) is not { } state)
            return false;

        Enter(state, 0, time);
        return true;
    }

    /// <summary>Changes the state when the parameters select another one, and advances its clips.</summary>
    public void Advance(float seconds, List<int> events)
    {
        // A state that was started by code or by another state stays until the parameters select a new one.
        var selected = SelectState();
        if (!ReferenceEquals(selected, m_selected))
        {
            m_selected = selected;
            Enter(selected, selected?.Fade ?? c_fadeOut);
        }

        var time = seconds * (State?.SpeedFor(m_parameters) ?? 1);
        foreach (var run in Runs)
            run.Advance(time, events);

        if (State is { } state && Array.TrueForAll(Runs, static r => r.HasEnded))
            End(state);
    }

    /// <summary>Resets the triggers that started the state, and enters the one that follows it.</summary>
    private void End(AnimState state)
    {
        foreach (var condition in state.Conditions)
            m_parameters.ResetTrigger(condition.Parameter);

        if (state.Then is { } then && m_data.Find(then) is { } next)
            Enter(next, next.Fade);
    }

    /// <summary>Starts the clip of a state on every rig that has it.</summary>
    private void Enter(AnimState? state, float fade, float time = 0)
    {
        State = state;
        var playsOnce = state is not null && (state.Then is not null || Array.Exists(state.Conditions, c => m_parameters.IsTrigger(c.Parameter)));
        for (var i = 0; i < Runs.Length; i++)
            Runs[i].Start(state is null ? null : m_rigs[i].Clips.Find(state.ClipName), fade, time, loops: playsOnce ? false : null);
    }

    /// <summary>Returns the first state whose conditions hold, or else the first without any. States whose clip is missing are skipped.</summary>
    private AnimState? SelectState()
    {
        AnimState? otherwise = null;
        foreach (var state in m_data.States)
        {
            if (state.Conditions.Length == 0)
                otherwise ??= state;
            else if (HoldsFor(state) && HasClip(state.ClipName))
                return state;
        }

        return otherwise;
    }

    private bool HoldsFor(AnimState state)
    {
        foreach (var condition in state.Conditions)
        {
            if (!condition.IsMet(m_parameters))
                return false;
        }

        return true;
    }

    private bool HasClip(string name)
    {
        foreach (var rig in m_rigs)
        {
            if (rig.Clips.Find(name) is not null)
                return true;
        }

        return false;
    }
}
