using Engine;
using net;

namespace Q9Game;

/// <summary>Clean-up actions that run when a window or widget closes, in whatever way that happens.</summary>
public abstract partial class UIWindowBase
{
    private List<Action>? m_closeActions;

    /// <summary>Registers an action that runs exactly once: when this closes, after its own hooks, or at once if it has closed already.</summary>
    /// <returns>An action that runs it earlier.</returns>
    public Action RunOnClose(Action action)
    {
        var isPending = true;
        if (m_freed)
            RunOnce();
        else
            (m_closeActions ??= []).Add(RunOnce);

        return RunOnce;

        void RunOnce()
        {
            if (!isPending)
                return;

            isPending = false;
            m_closeActions?.Remove(RunOnce);
            action();
        }
    }

    /// <summary>Pauses the battle until this closes.</summary>
    /// <inheritdoc cref="RunOnClose"/>
    protected Action HoldPause()
    {
        BattleSys.Instance.IsPause = true;
        return RunOnClose(static () => BattleSys.Instance.IsPause = false);
    }

    /// <summary>Delays the reward window until the returned action is called, at the latest until this window closes.</summary>
    /// <returns>An action that shows the reward window now.</returns>
    protected Action HoldRewards(Action show) => RunOnClose(() => UISys.Mgr.ShowNext(show));

    /// <inheritdoc cref="HoldRewards(Action)"/>
    protected Action HoldRewards(CSBootyAwardList rewards)
    {
        var kept = ProtoUtil.Copy(rewards)!;
        return HoldRewards(() => GameClient.ShowRewards(kept));
    }

    private void RunCloseActions()
    {
        while (m_closeActions is [var first, ..])
            Guard.Run(first);
    }
}
