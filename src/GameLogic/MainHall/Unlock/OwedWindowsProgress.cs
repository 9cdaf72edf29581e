namespace Q9Game;

/// <summary>Shows at home what a battle's start has kept the player from seeing, such as a reward whose show was still running.</summary>
public sealed class OwedWindowsProgress : UnlockProgress
{
    private readonly Queue<Action> m_owed = new();

    /// <summary>At once, unless all windows are just closing: then when the hero is home again. A logout forgets it.</summary>
    public static void Show(Action open)
    {
        if (UISys.Mgr.IsClosingAll) Owe(open);
        else open();
    }

    /// <summary>Like <see cref="Show"/>, but never over a battle.</summary>
    public static void ShowAtHome(Action open)
    {
        if (UnlockUIController.IsAtHome) open();
        else Owe(open);
    }

    public override void OnRoleLogout() => m_owed.Clear();

    public override void StartProgress()
    {
        if (!m_owed.TryDequeue(out var open)) return;
        open();
        if (m_owed.Count > 0) RequestReCheck();
    }

    private static void Owe(Action open) => UnlockUIController.Instance.Steps.OfType<OwedWindowsProgress>().First().m_owed.Enqueue(open);
}
