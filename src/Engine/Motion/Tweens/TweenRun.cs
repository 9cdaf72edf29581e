using System.Numerics;

namespace Engine;

/// <summary>How a tween reads and writes the animated value, as up to four numbers.</summary>
/// <param name="Read">Returns the current value; null when the start is given.</param>
internal sealed record TweenKind(Func<EngineObject, Vector4>? Read, Action<EngineObject, Vector4>? Write);

/// <summary>The state of one running tween. Reused after its end.</summary>
internal sealed class TweenRun
{
    /// <summary>Seconds since the tween was created, and its progress from 0 to 1.</summary>
    private float m_elapsed, m_part;

    private bool m_hasStarted;
    private int m_firstFrame;

    public int Id { get; private set; }

    /// <summary>The animated object, or the one with which the tween ends; null for none.</summary>
    public EngineObject? Target { get; private set; }

    public TweenKind Kind { get; private set; } = null!;

    public Vector4 From { get; private set; }

    public Vector4 To { get; private set; }

    public float Seconds { get; private set; }

    /// <summary>Receives the value, when a plain number is animated.</summary>
    public Action<float>? OnValue { get; private set; }

    public Ease Ease { get; set; }

    public float Delay { get; set; }

    /// <summary>Number of rounds; 0 for endless ones.</summary>
    public int Rounds { get; set; }

    /// <summary>Whether every second round runs backwards.</summary>
    public bool TurnsBack { get; set; }

    public bool IsUnscaled { get; set; }

    /// <summary>Receives the eased progress, from 0 to 1, after each step.</summary>
    public Action<float>? Stepped { get; set; }

    public Action? Completed { get; set; }

    /// <summary>Sets up the run for a new tween. Runs are reused.</summary>
    public void Begin(int id, EngineObject? target, TweenKind kind, Vector4 from, Vector4 to, float seconds, Action<float>? value)
    {
        Id = id;
        Target = target;
        Kind = kind;
        From = from;
        To = to;
        Seconds = seconds;
        OnValue = value;
        Ease = Ease.Linear;
        Delay = 0;
        Rounds = 1;
        TurnsBack = false;
        IsUnscaled = false;
        m_elapsed = 0;
        m_hasStarted = false;
        m_firstFrame = Clock.FrameCount;
    }

    /// <summary>Releases all references.</summary>
    public void Clear()
    {
        Id = 0;
        Target = null;
        OnValue = Stepped = null;
        Completed = null;
    }

    public bool IsOf(SceneObject owner) => Target switch
    {
        Component component => ReferenceEquals(component.SceneObject, owner),
        _ => ReferenceEquals(Target, owner),
    };

    /// <summary>Advances the tween, and applies its value.</summary>
    /// <returns>True when it has arrived.</returns>
    public bool Step()
    {
        // In the frame in which the tween was created, the delta time is from before its start.
        if (Clock.FrameCount != m_firstFrame)
            m_elapsed += IsUnscaled ? Clock.UnscaledDeltaTime : Clock.DeltaTime;

        var time = m_elapsed - Delay;
        if (time < 0)
            return false;

        if (!m_hasStarted)
        {
            m_hasStarted = true;
            From = Kind.Read?.Invoke(Target!) ?? From;
        }

        var rounds = Seconds > 0 ? time / Seconds : float.PositiveInfinity;
        var isDone = Rounds > 0 ? rounds >= Rounds : float.IsInfinity(rounds);
        m_part = isDone ? (TurnsBack && Rounds % 2 == 0 ? 0 : 1) : PartOf(rounds);
        if (!Guard.Run(this, static r => r.Show()))
        {
            // The tween goes on without its callbacks, so that code that waits for its end doesn't wait for ever.
            OnValue = Stepped = null;
        }

        return isDone;
    }

    public override string ToString() => $"a tween of {Target}";

    private float PartOf(float rounds)
    {
        var part = rounds - MathF.Floor(rounds);
        return TurnsBack && (long)rounds % 2 != 0 ? 1 - part : part;
    }

    /// <summary>Writes the current value to the target, and calls the callbacks.</summary>
    private void Show()
    {
        // A callback may cancel the tween, which clears it.
        var id = Id;
        var way = Ease.At(m_part);
        var value = From + ((To - From) * way);
        Kind.Write?.Invoke(Target!, value);
        OnValue?.Invoke(value.X);
        if (Id == id)
            Stepped?.Invoke(way);
    }
}
