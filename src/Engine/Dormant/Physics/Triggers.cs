using System.Numerics;

namespace Engine;

/// <summary>Raises the signals of trigger colliders, once a fixed step.</summary>
internal static class Triggers
{
    private static readonly List<(Collider Trigger, Collider Other)> s_touching = [], s_found = [];

    public static void Run()
    {
        Find();
        for (var i = s_touching.Count - 1; i >= 0; i--)
        {
            if (!s_found.Contains(s_touching[i]))
                EndTouch(i);
        }

        foreach (var pair in s_found)
        {
            if (!pair.Trigger.IsLive || !pair.Other.IsLive)
            {
                // A handler has just switched it off.
                continue;
            }

            if (s_touching.Contains(pair))
            {
                pair.Trigger.Stayed.Raise(pair.Other);
            }
            else
            {
                s_touching.Add(pair);
                pair.Trigger.Entered.Raise(pair.Other);
            }
        }
    }

    /// <summary>Removes a collider that is switched off: it leaves all triggers, and all others leave it.</summary>
    public static void Remove(Collider gone)
    {
        // A handler may remove further entries meanwhile.
        for (var i = s_touching.Count - 1; i >= 0; i = Math.Min(i, s_touching.Count) - 1)
        {
            if (ReferenceEquals(s_touching[i].Trigger, gone) || ReferenceEquals(s_touching[i].Other, gone))
                EndTouch(i);
        }
    }

    private static void EndTouch(int index)
    {
        var (trigger, other) = s_touching[index];
        s_touching.RemoveAt(index);
        trigger.Exited.Raise(other);
    }

    private static void Find()
    {
        s_found.Clear();
        foreach (var trigger in Collider.Live)
        {
            if (!trigger.IsTrigger)
                continue;

            foreach (var other in Collider.Live)
            {
                if (!ReferenceEquals(trigger, other) && AreTouching(trigger, other))
                    s_found.Add((trigger, other));
            }
        }
    }

    /// <summary>Whether two convex colliders touch: goes from one to the nearest point of the other and back, until the two points meet.</summary>
    private static bool AreTouching(Collider a, Collider b)
    {
        const int steps = 32;
        const float touch = 0.001f;
        var point = a.Transform.Position;
        for (var i = 0; i < steps; i++)
        {
            var other = b.Nearest(point);
            point = a.Nearest(other);
            if (Vector3.DistanceSquared(point, other) < touch * touch)
                return true;
        }

        return false;
    }
}
