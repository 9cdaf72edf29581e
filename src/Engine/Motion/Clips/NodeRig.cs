/*
 * Binds each channel of a clip set to a value of a node and writes the blended pose there. The
 * constructor looks up the nodes once and makes a Slot for each channel that it can bind. Rig then
 * calls Apply with the finished pose, and a slot is written only when its number differs from the
 * one it applied last. Offsets, turns and factors work on a base value that the slot keeps, while
 * other channels replace the value and return to the one stored in Rest.
 */
namespace Engine;

/// <summary>Applies clips to an object and those below it. A change by code or a layout becomes the new base value.</summary>
internal sealed class NodeRig : Rig
{
    /// <summary>
    /// Parallel to the channels of the clip set and to the pose. Null marks a channel without a
    /// node or a usable property, which Apply skips.
    /// </summary>
    private readonly Slot?[] m_slots;

    public NodeRig(ClipSet clips, Transform root)
        : base(clips)
    {
        m_slots = new Slot?[clips.Channels.Count];
        for (var i = 0; i < m_slots.Length; i++)
        {
            var channel = clips.Channels[i];
            if (root.Find(channel.Target) is { } node && ValueOf(node, channel.Property) is { } value)
            {
                m_slots[i] = new Slot(channel.Effect, value);
                // Value and Choice channels have no neutral number, so what the node has now
                // becomes the rest value that shows when no clip animates them.
                Rest[i] = channel.Effect is ClipEffect.Value or ClipEffect.Choice ? value.Get() : channel.Rest;
                // Counts the rest value as already applied, so the node stays untouched until a
                // clip asks for something else.
                m_slots[i]!.Shown = Rest[i];
            }
            else if (clips.Missing.Add(channel))
            {
                Log.Warning($"{root.SceneObject}: a clip finds no {channel.Property} at \"{channel.Target}\"");
            }
        }
    }

    protected override void Apply(ReadOnlySpan<float> pose)
    {
        for (var i = 0; i < pose.Length; i++)
        {
            // While the number stays the same nothing is written, so a change by other code
            // remains visible. The slot takes it up as its base at the next different number.
            if (m_slots[i] is { } slot && slot.Shown != pose[i])
                slot.Show(pose[i]);
        }
    }

    /// <summary>
    /// Returns null for a property that the node can't provide, which the constructor treats as
    /// missing. The setters read the whole vector again, so that writing one axis keeps the current
    /// values of the others. Alpha goes to a CanvasGroup if there is one, and otherwise to the
    /// node's tint.
    /// </summary>
    private Value? ValueOf(Transform node, string property) => property switch
    {
        "x" => new(() => node.LocalPosition.X, v => node.LocalPosition = node.LocalPosition with { X = v }),
        "y" => new(() => node.LocalPosition.Y, v => node.LocalPosition = node.LocalPosition with { Y = v }),
        "z" => new(() => node.LocalPosition.Z, v => node.LocalPosition = node.LocalPosition with { Z = v }),
        "rotX" => new(() => node.LocalEuler.X, v => node.LocalEuler = node.LocalEuler with { X = v }),
        "rotY" => new(() => node.LocalEuler.Y, v => node.LocalEuler = node.LocalEuler with { Y = v }),
        "rot" => new(() => node.LocalEuler.Z, v => node.LocalEuler = node.LocalEuler with { Z = v }),
        "scaleX" => new(() => node.LocalScale.X, v => node.LocalScale = node.LocalScale with { X = v }),
        "scaleY" => new(() => node.LocalScale.Y, v => node.LocalScale = node.LocalScale with { Y = v }),
        "active" => new(() => node.SceneObject.ActiveSelf ? 1 : 0, v => node.SceneObject.SetActive(v >= 0.5f)),
        "sprite" => SpriteOf(node),
        "alpha" when node.SceneObject.Get<CanvasGroup>() is { } group => new(() => group.Alpha, v => group.Alpha = v),
        "red" or "green" or "blue" or "alpha" => ColorOf(node, property),
        ['_', ..] => ShaderValueOf(node, property),
        _ => null,
    };

    private static Value? ColorOf(Transform node, string part) => node.SceneObject.Get<ITinted>() is not { } tinted ? null : part switch
    {
        "red" => new(() => tinted.Color.R, v => tinted.Color = tinted.Color with { R = v }),
        "green" => new(() => tinted.Color.G, v => tinted.Color = tinted.Color with { G = v }),
        "blue" => new(() => tinted.Color.B, v => tinted.Color = tinted.Color with { B = v }),
        _ => new(() => tinted.Color.A, v => tinted.Color = tinted.Color with { A = v }),
    };

    /// <summary>The sprite as an index into those of the clips; -1 for the one that the node had before.</summary>
    private Value? SpriteOf(Transform node)
    {
        if (node.SceneObject.Get<Image>() is { } image)
        {
            // Remembered when the rig is built. The getter's constant -1 becomes the rest value,
            // so returning to rest puts this sprite back.
            var own = image.Sprite;
            return new(static () => -1, v => image.Sprite = v < 0 ? own : Clips.Sprites[(int)v]);
        }

        if (node.SceneObject.Get<SpriteRenderer>() is { } renderer)
        {
            var own = renderer.Sprite;
            return new(static () => -1, v => renderer.Sprite = v < 0 ? own : Clips.Sprites[(int)v]);
        }

        return null;
    }

    private static Value? ShaderValueOf(Transform node, string name)
    {
        if (node.SceneObject.Get<Renderer>() is { } renderer)
        {
            // Reads the renderer's own block first, then the shared material, and 0 without
            // either. Writes go only to the block, which is created when first needed, so the
            // shared material keeps its values.
            return new(
                () => renderer.Block is { } block && block.Has(name) ? block.GetFloat(name) : renderer.SharedMaterial?.Values.GetFloat(name) ?? 0,
                v => (renderer.Block ??= new ShaderValues()).Set(name, v));
        }

        if (node.SceneObject.Get<Graphic>() is { Material: { } shared } graphic)
        {
            var own = graphic.Material = new Material(shared);
            return new(() => own.Values.GetFloat(name), v => own.Values.Set(name, v));
        }

        return null;
    }

    /// <summary>Reads and writes a value of a node.</summary>
    private sealed record Value(Func<float> Get, Action<float> Set);

    /// <summary>An animated value of a node, and its base value, to which offsets and factors are applied.</summary>
    private sealed class Slot(ClipEffect effect, Value value)
    {
        /// <summary>The base value.</summary>
        private float m_own = value.Get();

        /// <summary>The value that was set last. If the node has another one, code has changed it.</summary>
        private float m_written = value.Get();

        /// <summary>The value from the clips that was applied last.</summary>
        public float Shown { get; set; }

        /// <summary>Applies a value from the clips to the node.</summary>
        public void Show(float number)
        {
            Shown = number;
            if (effect is ClipEffect.Value or ClipEffect.Choice)
            {
                value.Set(number);
                return;
            }

            var current = value.Get();
            // With a base of 10, an offset of 5 writes 15. If code then sets 20, that differs from
            // the 15, so 20 becomes the base and an offset of 3 gives 23.
            m_own = current == m_written ? m_own : current;
            value.Set(effect == ClipEffect.Factor ? m_own * number : m_own + number);
            // Read back rather than computed, because the node may return a slightly different
            // number than it was given. That difference would otherwise pass for a change by code
            // and shift the base.
            m_written = value.Get();
        }
    }
}
