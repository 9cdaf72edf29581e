using System.Reflection;

namespace Engine;

/// <summary>Components of a lower order get their frame callbacks earlier; those of one order in the order they became live.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class RunOrderAttribute(int order) : Attribute
{
    public int Order { get; } = order;
}

/// <summary>Run orders of the engine's components. All that aren't listed have 0.</summary>
internal static class RunOrders
{
    /// <summary>After the scroll view, which moves the list.</summary>
    public const int List = 10;

    /// <summary>After the animators, whose clips the skeleton blends with its own.</summary>
    public const int Skeleton = 100;

    /// <summary>After the skeletons, whose bones are followed.</summary>
    public const int BoneFollower = 9000;

    /// <summary>After the bone followers, which rotate what hangs.</summary>
    public const int Hanging = 9100;

    /// <summary>After everything that may move the emitter.</summary>
    public const int Particles = 9500;

    /// <summary>After everything that may move the object with the trail.</summary>
    public const int Trail = 10000;
}

/// <summary>Calls the frame callbacks of all live components, each kind only on those that override it.</summary>
internal static class Behaviours
{
    private static readonly Dictionary<Type, Kind> s_kinds = [];
    private static readonly CallList s_start = new(nameof(Component.Start), static c => c.Start());
    private static readonly CallList s_fixed = new(nameof(Component.FixedUpdate), static c => c.FixedUpdate());
    private static readonly CallList s_update = new(nameof(Component.Update), static c => c.Update());
    private static readonly CallList s_animate = new(nameof(Component.Animate), static c => c.Animate());
    private static readonly CallList s_late = new(nameof(Component.LateUpdate), static c => c.LateUpdate());
    private static readonly CallList s_gui = new(nameof(Component.OnGui), Gui.Run);
    private static readonly CallList s_pause = new(nameof(Component.OnPause), static c => c.OnPause(s_paused));
    private static readonly CallList[] s_lists = [s_start, s_fixed, s_update, s_animate, s_late, s_gui, s_pause];
    private static bool s_paused;

    /// <summary>Registers a live component for the callbacks that it overrides.</summary>
    public static void Add(Component component)
    {
        var kind = KindOf(component.GetType());
        for (var i = 0; i < s_lists.Length; i++)
        {
            if (kind.Overrides[i] && (s_lists[i] != s_start || !component.IsStarted))
                s_lists[i].Add(component, kind.Order);
        }
    }

    public static void Remove(Component component)
    {
        var kind = KindOf(component.GetType());
        for (var i = 0; i < s_lists.Length; i++)
        {
            if (kind.Overrides[i])
                s_lists[i].Remove(component);
        }
    }

    public static void FixedUpdate() => RunStarted(s_fixed);

    public static void Update() => RunStarted(s_update);

    public static void Animate() => s_animate.Run();

    public static void LateUpdate() => RunStarted(s_late);

    public static void ShowGui()
    {
        s_gui.Run();
        Gui.End();
    }

    public static void Pause(bool paused)
    {
        s_paused = paused;
        s_pause.Run();
    }

    private static void RunStarted(CallList list)
    {
        s_start.RunOnce();
        list.Run();
    }

    private static Kind KindOf(Type type)
    {
        if (!s_kinds.TryGetValue(type, out var kind))
            s_kinds[type] = kind = MakeKind(type);

        return kind;
    }

    /// <summary>Finds out which callbacks a class overrides. A separate method, because its lambda would make each call of the look-up allocate.</summary>
    private static Kind MakeKind(Type type) => new(
        type.GetCustomAttribute<RunOrderAttribute>()?.Order ?? 0, [.. s_lists.Select(l => Overrides(type, l.Callback))]);

    private static bool Overrides(Type type, string callback) =>
        type.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .Any(m => m.Name == callback && m.GetBaseDefinition().DeclaringType == typeof(Component) && m.DeclaringType != typeof(Component));

    /// <summary>A type of component: its run order, and which of the callbacks it overrides.</summary>
    private sealed record Kind(int Order, bool[] Overrides);

    /// <summary>A sorted list that may change while it is iterated.</summary>
    private sealed class CallList(string callback, Action<Component> call)
    {
        private readonly List<(int Order, Component? Target)> m_targets = [];
        private readonly List<(int Order, Component Target)> m_added = [];
        private bool m_running, m_hasGaps;

        public string Callback { get; } = callback;

        public void Add(Component target, int order)
        {
            if (m_running)
            {
                m_added.Add((order, target));
                return;
            }

            var at = m_targets.Count;
            while (at > 0 && m_targets[at - 1].Order > order)
                at--;

            m_targets.Insert(at, (order, target));
        }

        public void Remove(Component target)
        {
            var at = m_targets.FindIndex(t => ReferenceEquals(t.Target, target));
            if (at >= 0)
            {
                m_targets[at] = (m_targets[at].Order, null);
                m_hasGaps = true;
            }

            m_added.RemoveAll(t => ReferenceEquals(t.Target, target));
        }

        public void Run()
        {
            m_running = true;
            for (var i = 0; i < m_targets.Count; i++)
            {
                if (m_targets[i].Target is { } target)
                    Guard.Run(target, call);
            }

            m_running = false;
            ApplyChanges();
        }

        /// <summary>Calls each target once and forgets it, those added meanwhile included.</summary>
        public void RunOnce()
        {
            for (ApplyChanges(); m_targets.Count > 0; ApplyChanges())
            {
                m_running = true;
                for (var i = 0; i < m_targets.Count; i++)
                {
                    if (m_targets[i].Target is { } target)
                    {
                        target.IsStarted = true;
                        Guard.Run(target, call);
                    }
                }

                m_running = false;
                m_targets.Clear();
            }
        }

        /// <summary>Removes and adds the components that have changed during the last run.</summary>
        private void ApplyChanges()
        {
            if (m_hasGaps)
            {
                m_hasGaps = false;
                m_targets.RemoveAll(static t => t.Target is null);
            }

            foreach (var (order, target) in m_added)
                Add(target, order);

            m_added.Clear();
        }
    }
}
