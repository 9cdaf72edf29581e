/*
 * Keeps the living particles of one ParticleSystem in a reused array and reads the system's
 * settings on each call. In every simulation step the system first calls Move, which ages, shifts
 * and drops particles, and then Add for those that are due, so a new particle isn't moved again in
 * the step that emits it. Positions and velocities are in the object's space if IsLocal is set and
 * in world space otherwise; the system clears the swarm when that changes. Measure and Build
 * convert to world space for the visibility test and the mesh, where TileFrames picks the part of
 * the sprite to show.
 */
using System.Numerics;

namespace Engine;

/// <summary>The living particles of a system, in the space that it moves them in.</summary>
internal sealed class ParticleSwarm(ParticleSystem system)
{
    /// <summary>
    /// Living particles fill the slots from 0 to Count - 1; what lies behind them is stale and gets
    /// overwritten.
    /// </summary>
    private Particle[] m_particles = [];

    public int Count { get; private set; }

    public void Clear() => Count = 0;

    /// <summary>Emits a particle, unless there are as many as the system allows.</summary>
    /// <param name="age">Seconds since the particle was due: it starts with this age.</param>
    public void Add(float age)
    {
        if (Count >= system.MaxCount)
            return;

        // Grows by doubling up to the limit: with a MaxCount of 200 the lengths are 16, 32, 64,
        // 128 and 200.
        if (Count == m_particles.Length)
            Array.Resize(ref m_particles, Math.Min(system.MaxCount, Math.Max(16, Count * 2)));

        // Taken only after the resize, since a reference from before would point into the old
        // array.
        ref var particle = ref m_particles[Count];
        particle = Make(system.Time);
        // Makes up for the time since the particle was due. In world space the emitter has moved
        // on meanwhile: at 10 units per second and an age of 0.05, the start lies 0.5 units behind
        // it.
        particle.Position += (particle.Velocity - (system.IsLocal ? Vector3.Zero : system.EmitterVelocity)) * age;
        particle.Age = age;
        // A particle that would already be dead isn't counted, so the next one takes its slot.
        Count += age < particle.Life ? 1 : 0;
    }

    /// <summary>Moves all particles, and removes those whose life is over.</summary>
    public void Move(float seconds)
    {
        var pull = new Vector3(0, -system.Gravity * seconds, 0);
        pull = system.IsLocal ? pull : system.Transform.LocalToWorldVector(pull);
        var kept = 0;
        for (var i = 0; i < Count; i++)
        {
            var particle = m_particles[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Life)
                continue;

            particle.Velocity += pull;
            // The curve scales only this step's way; the stored velocity stays unscaled, so
            // factors don't build up from step to step.
            particle.Position += particle.Velocity * (seconds * GetFactor(system.SpeedOverLife, particle.Part));
            particle.Angle += particle.Spin * seconds * GetFactor(system.SpinOverLife, particle.Part);
            // Closes gaps in the same pass and keeps the order. This is possible because kept
            // never exceeds i.
            m_particles[kept++] = particle;
        }

        Count = kept;
    }

    /// <summary>The bounding sphere of all particles in world space, as long as none grows beyond twice its width.</summary>
    public (Vector3 Center, float Reach) Measure()
    {
        // Without particles these start values survive and the reach becomes infinite, so callers
        // must check Count before using the result.
        var low = new Vector3(float.MaxValue);
        var high = new Vector3(float.MinValue);
        var widest = 0f;
        for (var i = 0; i < Count; i++)
        {
            ref readonly var particle = ref m_particles[i];
            low = Vector3.Min(low, particle.Position);
            high = Vector3.Max(high, particle.Position);
            widest = Math.Max(widest, particle.Width);
        }

        var center = (low + high) / 2;
        var reach = ((high - low).Length() / 2) + (widest * 2);
        return system.IsLocal ? (system.Transform.LocalToWorld(center), reach * ScaleOf(system.Transform.ToWorld)) : (center, reach);
    }

    /// <summary>Writes the particles' mesh in world space, so that they can face the camera.</summary>
    public void Build(MeshBuilder mesh)
    {
        var facing = system.IsFlat ? system.Transform.Rotation : mesh.CameraRotation;
        var (right, up) = (Vector3.Transform(Vector3.UnitX, facing), Vector3.Transform(Vector3.UnitY, facing));
        var toWorld = system.IsLocal ? system.Transform.ToWorld : Matrix4x4.Identity;
        // World-space particles got the object's scale in Make, so it must not be applied twice.
        var scale = system.IsLocal ? ScaleOf(toWorld) : 1;
        var frames = new TileFrames(system.Sprite, system.Tiles);
        Vector4 tint = system.Color;
        for (var i = 0; i < Count; i++)
        {
            ref readonly var particle = ref m_particles[i];
            var part = particle.Part;
            var turn = Angles.ToRadians(particle.Angle);
            if (system.FacesMotion)
            {
                var flight = Vector3.TransformNormal(particle.Velocity, toWorld);
                // Angle of the flight as seen in the picture's plane: straight along up gives 90
                // degrees, which are added to the particle's own angle.
                turn += MathF.Atan2(Vector3.Dot(flight, up), Vector3.Dot(flight, right));
            }

            var (sin, cos) = MathF.SinCos(turn);
            var width = particle.Width * scale * GetFactor(system.SizeOverLife, part);
            var (x, y) = (((right * cos) + (up * sin)) * width, ((up * cos) - (right * sin)) * (width * frames.Aspect));
            // The position is the middle of the picture, while the quad starts at a corner and
            // spans x and y.
            var corner = Vector3.Transform(particle.Position, toWorld) - ((x + y) / 2);
            var color = particle.Color * tint * (system.ColorOverLife is { } colors ? colors.At(part) : Vector4.One);
            mesh.AddQuad(new Vector4(corner, 0), new Vector4(x, 0), new Vector4(y, 0), frames.At(part), new Color(color.X, color.Y, color.Z, color.W));
        }
    }

    private static float GetFactor(Curve? curve, float part) => curve is null ? 1 : curve.At(part);

    /// <summary>
    /// Length of the transformed X axis; scaling along Y and Z has no influence.
    /// </summary>
    private static float ScaleOf(in Matrix4x4 place) => new Vector3(place.M11, place.M12, place.M13).Length();

    /// <summary>Creates a particle with random start values.</summary>
    private Particle Make(float time)
    {
        // Spreads evenly to both sides: a direction of 90 with a spread of 60 gives 60 to 120
        // degrees.
        var (sin, cos) = MathF.SinCos(Angles.ToRadians(system.Direction + ((GameRandom.Particles.NextSingle() - 0.5f) * system.Spread)));
        var direction = new Vector3(cos, sin, 0);
        // The root spreads the starts evenly over the disc's area. The inner half of the radius
        // covers a quarter of the area, and a random 0.25 gives just that half.
        var reach = system.Radius * (system.Ring ? 1 : MathF.Sqrt(GameRandom.Particles.NextSingle()));
        var place = new Vector3(GameRandom.Particles.NextSingle() - 0.5f, GameRandom.Particles.NextSingle() - 0.5f, 0) * new Vector3(system.Area, 0);
        var particle = new Particle
        {
            Position = place + (direction * reach),
            Velocity = direction * system.Speed.Pick(time, GameRandom.Particles),
            Life = Math.Max(0.001f, system.Life.Pick(time, GameRandom.Particles)),
            Width = system.Width.Pick(time, GameRandom.Particles),
            Angle = system.Angle.Pick(time, GameRandom.Particles),
            Spin = system.Spin.Pick(time, GameRandom.Particles),
            Color = system.Colors.Length == 0 ? Vector4.One : system.Colors[GameRandom.Particles.Next(system.Colors.Length)],
        };
        if (!system.IsLocal)
        {
            particle.Position = system.Transform.LocalToWorld(particle.Position);
            particle.Velocity = system.Transform.LocalToWorldVector(particle.Velocity);
            particle.Width *= ScaleOf(system.Transform.ToWorld);
        }

        return particle;
    }
}

/// <summary>The frames on a sprite, from the upper left to the lower right.</summary>
internal readonly struct TileFrames
{
    private readonly Vector4 m_uv;
    private readonly int m_columns, m_count;
    private readonly Vector2 m_size;

    public TileFrames(Sprite? sprite, Vector2 tiles)
    {
        m_uv = sprite?.OuterUv ?? new Vector4(0, 0, 1, 1);
        (m_columns, var rows) = (Math.Max(1, (int)tiles.X), Math.Max(1, (int)tiles.Y));
        m_count = m_columns * rows;
        m_size = new Vector2((m_uv.Z - m_uv.X) / m_columns, (m_uv.W - m_uv.Y) / rows);
        // A sprite of 400 by 100 with 4 columns and 1 row has square frames: 100 / 400 * 4 / 1 =
        // 1.
        Aspect = sprite is { Size: { X: > 0 } size } ? size.Y / size.X * m_columns / rows : 1;
    }

    /// <summary>Height of a frame divided by its width.</summary>
    public float Aspect { get; }

    /// <summary>Returns the texture coordinates of a frame: left, bottom, right, top.</summary>
    /// <param name="part">Of all frames, from 0 to 1.</param>
    public Vector4 At(float part)
    {
        // With 4 columns and 2 rows, a part of 0.7 gives frame 5, which is row 1, column 1,
        // counted from 0. The limit keeps a part of 1 on the last frame.
        var (row, column) = Math.DivRem(Math.Min((int)(part * m_count), m_count - 1), m_columns);
        var (left, top) = (m_uv.X + (column * m_size.X), m_uv.W - (row * m_size.Y));
        return new Vector4(left, top - m_size.Y, left + m_size.X, top);
    }
}
