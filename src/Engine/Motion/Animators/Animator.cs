using System.Text;

namespace Engine;

/// <summary>Whether a figure is still posed while it is out of view.</summary>
public enum AnimatorCulling
{
    Always,

    /// <summary>A figure out of view keeps its last pose, while its states go on.</summary>
    PoseWhenSeen,
}

/// <summary>
/// Plays clips on a figure and the nodes below it, chosen by the controller's states and the parameters. It restarts when it is switched off and on.
/// </summary>
public sealed class Animator : Component
{
    [Transient] private readonly AnimParameters m_parameters = new();

    /// <summary>What the clips animate: the nodes below and the figure's skeleton.</summary>
    [Transient] private readonly List<Rig> m_rigs = [];

    /// <summary>Ids of the events that the clips have reached in this step.</summary>
    [Transient] private readonly List<int> m_events = [];

    [Transient] private AnimatorLayer[] m_layers = [];
    [Transient] private SkeletonRenderer? m_figure;

    /// <summary>The figure's skeleton, one of <see cref="m_rigs"/>.</summary>
    [Transient] private Rig? m_body;

    [Transient] private AnimationTime m_time;
    private AnimatorController? m_controller;

    public AnimatorController? Controller
    {
        get => m_controller;
        set
        {
            if (!ReferenceEquals(m_controller, value))
            {
                m_controller = value;
                if (IsLive)
                {
                    Bind();
                }
                else
                {
                    // The objects below may not exist yet.
                    m_layers = [];
                }
            }
        }
    }

    public float Speed { get; set; } = 1;

    public AnimatorCulling Culling { get; set; } = AnimatorCulling.PoseWhenSeen;

    /// <summary>Whether to log states that code requests and that don't exist.</summary>
    public bool Warns { get; set; } = true;

    public int LayerCount => m_layers.Length;

    /// <summary>The id of a parameter: the same for the same name in every run (FNV-1a).</summary>
    public static int Hash(string name)
    {
        var hash = 2166136261u;
        foreach (var part in Encoding.UTF8.GetBytes(name))
            hash = (hash ^ part) * 16777619;

        return (int)hash;
    }

    public bool GetBool(int id) => m_parameters.Get(id) != 0;

    public int GetInteger(int id) => (int)m_parameters.Get(id);

    public void SetBool(int id, bool value) => m_parameters.Set(id, value ? 1 : 0);

    public void SetInteger(int id, int value) => m_parameters.Set(id, value);

    public void SetFloat(int id, float value) => m_parameters.Set(id, value);

    /// <summary>Sets a flag that is cleared when the state that it started has ended.</summary>
    public void SetTrigger(int id) => m_parameters.SetTrigger(id);

    public void ResetTrigger(int id) => m_parameters.ResetTrigger(id);

    public void SetBool(string name, bool value) => SetBool(Hash(name), value);

    public void SetTrigger(string name) => SetTrigger(Hash(name));

    public float GetLayerWeight(int layer) => layer >= 0 && layer < m_layers.Length ? m_layers[layer].Weight : 0;

    public void SetLayerWeight(int layer, float weight)
    {
        if (layer >= 0 && layer < m_layers.Length)
            m_layers[layer].Weight = weight;
    }

    /// <summary>The name of the state that a layer is in; empty for none.</summary>
    public string StateOf(int layer = 0) => layer >= 0 && layer < m_layers.Length ? m_layers[layer].State?.Name ?? "" : "";

    /// <summary>
    /// Starts a state, whatever the parameters select. It plays until they select a different state than they do now.
    /// </summary>
    /// <param name="time">Where in its clip the state starts, in seconds.</param>
    public void Play(string state, int layer = 0, float time = 0)
    {
        if ((layer < 0 || layer >= m_layers.Length || !m_layers[layer].Play(state, time)) && Warns)
            Log.Warning($"{this}: there is no state {state}");
    }

    /// <summary>Finds the animated objects again, and resets all parameters and layer weights.</summary>
    public void Rebind()
    {
        m_parameters.Clear();
        Bind();
    }

    /// <summary>Advances the animation; the engine then adds no time of its own in this frame. More than ten seconds count as a jump to the end.</summary>
    public void Advance(float seconds)
    {
        m_time.MarkAdvanced();
        Move(seconds);
    }

    protected internal override void OnEnable()
    {
        m_parameters.ResetTriggers();
        if (m_layers.Length == 0)
            Bind();

        foreach (var layer in m_layers)
            layer.Restart();
    }

    protected internal override void Animate()
    {
        if (m_controller is null)
            return;

        if (!ReferenceEquals(m_figure?.Rig, m_body))
            Bind();

        Move(m_time.Next());
        for (var i = 0; i < m_rigs.Count; i++)
        {
            if (m_rigs[i] != m_body || Culling == AnimatorCulling.Always || m_figure!.IsSeen)
                Mix(i);
        }
    }

    /// <summary>Advances all layers, and sends the events of their clips.</summary>
    private void Move(float seconds)
    {
        foreach (var layer in m_layers)
            layer.Advance(seconds * Speed, m_events);

        AnimEvents.Send(SceneObject, m_events);
    }

    /// <summary>Blends the clips of all layers on one rig.</summary>
    private void Mix(int rig)
    {
        m_rigs[rig].Begin();
        foreach (var layer in m_layers)
            m_rigs[rig].Mix(layer.Runs[rig], layer.Weight);

        // The figure blends in the clips that it plays itself, and then applies both.
        if (m_rigs[rig] != m_body)
            m_rigs[rig].Show();
    }

    /// <summary>Returns the figure below, unless it has an animator of its own.</summary>
    private SkeletonRenderer? FindFigure() =>
        SceneObject.GetInChildren<SkeletonRenderer>(includeInactive: true) is { } figure && figure.SceneObject.GetInParents<Animator>() == this
            ? figure
            : null;

    /// <summary>Finds the animated objects, and creates the layers in their initial states.</summary>
    private void Bind()
    {
        foreach (var rig in m_rigs)
        {
            if (rig != m_body)
            {
                rig.Begin();
                rig.Show();
            }
        }

        m_rigs.Clear();
        m_figure = FindFigure();
        m_body = m_figure?.Rig;
        m_layers = [];
        if (m_controller is null)
            return;

        if (m_controller.Clips.Channels.Count > 0)
            m_rigs.Add(new NodeRig(m_controller.Clips, Transform));

        if (m_body is not null)
        {
            m_figure!.Animator = this;
            m_rigs.Add(m_body);
        }

        m_layers = [.. m_controller.Layers.Select(l => new AnimatorLayer(l, m_parameters, m_rigs))];
    }
}
