using System.Numerics;

namespace Engine;

/// <summary>
/// Emits small pictures that fly, change and vanish. Lengths are units of the object's own space. It restarts when it is switched off and on.
/// docs/motion.md describes how effects are written.
/// </summary>
[Element("Particles"), RunOrder(RunOrders.Particles)]
public sealed class ParticleSystem : Renderer, ITinted
{
    /// <summary>Length of a simulation step at most, in seconds.</summary>
    private const float c_longestStep = 0.1f;

    /// <summary>Sum of the emission rate at which the next particle is due. Slightly below 1, because of rounding errors.</summary>
    private const float c_dueSum = 0.9999f;

    /// <summary>Seconds that one call simulates at most.</summary>
    private const float c_maxSimulatedTime = 10;

    [Transient] private readonly ParticleSwarm m_swarm;

    /// <summary>Number of particles that are due, with the fraction of the next one.</summary>
    [Transient] private float m_pendingCount;

    [Transient] private Vector3? m_lastPlace;
    [Transient] private AnimationTime m_animationTime;
    private bool m_isLocal = true;

    public ParticleSystem() => m_swarm = new ParticleSwarm(this);

    public Sprite? Sprite { get; set; }

    /// <summary>Columns and rows of frames on the sprite, which a particle shows once in its life from the upper left on.</summary>
    public Vector2 Tiles { get; set; } = Vector2.One;

    /// <summary>Colour that all particles are multiplied by.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>Whether the particles add light to what is behind them.</summary>
    public bool Glows { get; set; }

    /// <summary>Seconds of an emission cycle.</summary>
    public float Duration { get; set; } = 1;

    public bool Loop { get; set; }

    /// <summary>Seconds before the first cycle.</summary>
    public float Delay { get; set; }

    /// <summary>Whether it starts as if one cycle had already passed.</summary>
    public bool Prewarm { get; set; }

    /// <summary>Whether the emission starts by itself when the object is switched on.</summary>
    public bool PlaysAtOnce { get; set; } = true;

    /// <summary>Whether it runs in real time, also while the game is paused.</summary>
    public bool IsUnscaled { get; set; }

    /// <summary>Whether new particles are emitted.</summary>
    public bool Emits { get; set; } = true;

    /// <summary>Particles a second.</summary>
    public ParticleValue Rate { get; set; }

    public ParticleBurst[] Bursts { get; set; } = [];

    public int MaxCount { get; set; } = 200;

    /// <summary>Radius of the disc in which particles start. They fly away from its middle, or towards it with a negative speed.</summary>
    public float Radius { get; set; }

    /// <summary>Whether particles start only on the edge of the disc.</summary>
    public bool Ring { get; set; }

    /// <summary>Width and height of a box that the starting points are spread over.</summary>
    public Vector2 Area { get; set; }

    /// <summary>Direction of the flight in degrees: 0 is right, 90 is up.</summary>
    public float Direction { get; set; } = 90;

    /// <summary>The opening angle around the direction.</summary>
    public float Spread { get; set; } = 360;

    /// <summary>Seconds that a particle lives.</summary>
    public ParticleValue Life { get; set; } = 1;

    public ParticleValue Speed { get; set; } = 1;

    /// <summary>Width of a particle. Its height follows from the sprite.</summary>
    public ParticleValue Width { get; set; } = 0.2f;

    /// <summary>Rotation at the start, in degrees.</summary>
    public ParticleValue Angle { get; set; }

    /// <summary>Rotation of a particle in degrees per second.</summary>
    public ParticleValue Spin { get; set; }

    /// <summary>Colours of which each particle gets a random one.</summary>
    public Color[] Colors { get; set; } = [];

    /// <summary>Acceleration downwards, in units per second squared.</summary>
    public float Gravity { get; set; }

    /// <summary>Factor on the initial size over a particle's life, which is 0 at its start and 1 at its end.</summary>
    public Curve? SizeOverLife { get; set; }

    /// <summary>Factor on the initial speed over a particle's life.</summary>
    public Curve? SpeedOverLife { get; set; }

    /// <summary>Factor on the initial spin over a particle's life.</summary>
    public Curve? SpinOverLife { get; set; }

    /// <summary>Colour that the initial one is multiplied by over a particle's life.</summary>
    public ColorCurve? ColorOverLife { get; set; }

    /// <summary>Rotates the pictures to the direction of their flight; drawn, they point to the right.</summary>
    public bool FacesMotion { get; set; }

    /// <summary>Whether the pictures are drawn in the object's own plane instead of facing the camera.</summary>
    public bool IsFlat { get; set; }

    /// <summary>Whether particles move along with the object.</summary>
    public bool IsLocal
    {
        get => m_isLocal;
        set
        {
            if (m_isLocal != value)
            {
                m_isLocal = value;
                m_swarm.Clear();
            }
        }
    }

    /// <summary>The number of living particles.</summary>
    public int Count => m_swarm.Count;

    /// <summary>Seconds in the cycle; below 0 during the delay.</summary>
    [field: Transient]
    public float Time { get; set; }

    [field: Transient]
    public bool IsPlaying { get; private set; }

    /// <summary>World velocity of the object, used to spread new particles along its way between two frames.</summary>
    [field: Transient]
    internal Vector3 EmitterVelocity { get; private set; }

    protected override Material DefaultMaterial => Glows ? Materials.Glow : Materials.Effect;

    protected internal override Texture? MainTexture => Sprite?.Texture;

    protected internal override bool IsInWorldSpace => true;

    /// <summary>Starts the emission, or continues the current cycle.</summary>
    public void Play(bool withChildren = true) => ForEach(Transform, withChildren, 0, static (p, _) => p.Begin());

    /// <summary>Ends the emission. Existing particles live on.</summary>
    public void Stop(bool withChildren = true) => ForEach(Transform, withChildren, 0, static (p, _) => p.IsPlaying = false);

    /// <summary>Removes all particles.</summary>
    public void Clear(bool withChildren = true) => ForEach(Transform, withChildren, 0, static (p, _) => p.m_swarm.Clear());

    /// <summary>Advances the simulation; the engine then adds no time of its own in this frame.</summary>
    public void Simulate(float seconds, bool withChildren = true) => ForEach(Transform, withChildren, seconds, static (p, seconds) =>
    {
        p.m_animationTime.MarkAdvanced();
        p.Move(seconds);
    });

    protected internal override void OnEnable()
    {
        m_swarm.Clear();
        Time = -Delay;
        m_pendingCount = 0;
        IsPlaying = false;
        m_lastPlace = null;
        if (!PlaysAtOnce)
            return;

        Begin();
        if (Prewarm)
            Move(Duration);
    }

    protected internal override void LateUpdate()
    {
        var seconds = m_animationTime.Next(IsUnscaled);
        var place = Transform.Position;
        EmitterVelocity = seconds > 0 && m_lastPlace is { } last ? (place - last) / seconds : Vector3.Zero;
        m_lastPlace = place;
        Move(seconds);
    }

    protected internal override void BuildMesh(MeshBuilder mesh) => m_swarm.Build(mesh);

    /// <summary>Tests a square that faces the camera, because the particles move in all three dimensions.</summary>
    private protected override bool MayBeSeen(Batches target, in Matrix4x4 place)
    {
        var (center, reach) = m_swarm.Measure();
        var facing = Matrix4x4.CreateFromQuaternion(target.Mesh.CameraRotation);
        facing.Translation = center;
        return Count > 0 && target.IsInView(new Rect(-reach, -reach, reach * 2, reach * 2), facing);
    }

    private static void ForEach(Transform at, bool withChildren, float value, Action<ParticleSystem, float> action)
    {
        if (at.SceneObject.Get<ParticleSystem>() is { } system)
            action(system, value);

        for (var i = 0; withChildren && i < at.ChildCount; i++)
            ForEach(at.Children[i], withChildren: true, value, action);
    }

    private void Begin()
    {
        Time = Time >= Duration ? 0 : Time;
        IsPlaying = true;
    }

    /// <summary>Simulates the particles and the emission in short steps.</summary>
    private void Move(float seconds)
    {
        for (var left = Math.Min(seconds, c_maxSimulatedTime); left > 0 && (IsPlaying || Count > 0); left -= c_longestStep)
        {
            var step = Math.Min(left, c_longestStep);
            m_swarm.Move(step);
            if (IsPlaying)
                AdvanceCycle(step);
        }
    }

    /// <summary>Advances the emission cycle and emits the particles that are due.</summary>
    private void AdvanceCycle(float seconds)
    {
        var from = Time;
        Time += seconds;
        while (true)
        {
            Emit(from, Math.Min(Time, Duration));
            if (Time < Duration)
                return;

            if (!Loop || Duration <= 0)
            {
                IsPlaying = false;
                return;
            }

            from = 0;
            Time -= Duration;
        }
    }

    /// <summary>Emits the particles that are due between two times of the cycle.</summary>
    private void Emit(float from, float to)
    {
        if (!Emits || to <= 0)
            return;

        foreach (var burst in Bursts)
        {
            if (burst.Time < from || burst.Time >= to)
                continue;

            for (var left = (int)burst.Count.Pick(Time, GameRandom.Particles); left > 0; left--)
                m_swarm.Add(to - burst.Time);
        }

        var rate = Rate.Pick(to, GameRandom.Particles);
        m_pendingCount += rate * (to - Math.Max(0, from));
        for (; m_pendingCount >= c_dueSum; m_pendingCount--)
            m_swarm.Add((m_pendingCount - 1) / rate);
    }
}
