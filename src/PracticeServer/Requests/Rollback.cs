namespace PracticeServer;

/// <summary>
/// Undoes what a request handler has changed when it fails: records of any hero, the shared state of <see cref="Town"/>, and the pushes to all
/// players. Each part is copied when a handler first asks for it.
/// </summary>
public sealed class Rollback
{
    [ThreadStatic] private static Rollback? s_current;

    private readonly Rollback? m_outer = s_current;
    private readonly HashSet<(object Owner, string Part)> m_copied = [];
    private readonly Stack<Action> m_steps = [];

    /// <summary>Runs the action. When it throws, its changes are rolled back and the exception is thrown on.</summary>
    public static void Run(GameServer server, Action action)
    {
        var rollback = new Rollback();
        foreach (var player in server.Players)
            rollback.m_steps.Push(player.CopyPushes());

        s_current = rollback;
        try
        {
            action();
            rollback.m_outer?.Include(rollback);
        }
        catch
        {
            s_current = null;
            foreach (var step in rollback.m_steps)
                step();

            throw;
        }
        finally
        {
            s_current = rollback.m_outer;
        }
    }

    /// <summary>Must be called before a part of the owner is changed: keeps a copy of it.</summary>
    /// <param name="copy">Copies the part and returns an action that restores it. Called once for each rollback.</param>
    public static void Copy<T>(T owner, string part, Func<T, string, Action> copy) where T : class
    {
        if (s_current?.m_copied.Add((owner, part)) == true)
            s_current.m_steps.Push(copy(owner, part));
    }

    /// <summary>Adds an action that undoes a change of any other kind.</summary>
    public static void Add(Action step) => s_current?.m_steps.Push(step);

    /// <summary>Hands the inner action's steps to the outer one, which can still fail and then undoes both.</summary>
    private void Include(Rollback inner)
    {
        m_copied.UnionWith(inner.m_copied);
        foreach (var step in inner.m_steps.Reverse())
            m_steps.Push(step);
    }
}
