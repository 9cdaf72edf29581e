using Engine;
using net;

namespace Q9Game;

/// <summary>Clean-up actions that run when a window or widget closes, in whatever way that happens.</summary>
public abstract partial class UIWindowBase
{
    /// <summary>Seconds in which a hand that was in use presses again before it has seen what opened.</summary>
    private const float c_hasteTime = 0.8f;

    /// <summary>Seconds until a hand that was in use can have seen what opened.</summary>
    private const float c_blindTime = 0.35f;

    /// <summary>Seconds after which the mouse or a finger no longer counts as in use.</summary>
    private const float c_restTime = 1;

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

    /// <summary>
    /// Takes no clicks for a moment if the mouse or a finger is in use, because this opens by itself: the hand still means what was there before.
    /// </summary>
    /// <param name="isFree">Whether nothing is paid here at a click. Then clicks count sooner, and a series that has begun needn't end first.</param>
    public void IgnoreFirstClicks(bool isFree = false)
    {
        if (m_isInLoading)
            AddOnLoadingOverAction(() => IgnoreFirstClicks(isFree));

        if (!m_destroyed)
            IgnoreFirstClicks(gameObject, isFree);
    }

    /// <inheritdoc cref="IgnoreFirstClicks(bool)"/>
    /// <param name="part">Part of a window that takes clicks later or earlier than the rest.</param>
    protected static void IgnoreFirstClicks(SceneObject part, bool isFree = false)
    {
        if (Input.RestTime > c_restTime)
            return;

        part.GetOrAdd<CanvasGroup>().IgnoreClicks(isFree ? c_blindTime : c_hasteTime, withSeries: !isFree);
    }

    /// <summary>Pauses the battle until this closes and the player has had a moment to look at the field.</summary>
    /// <inheritdoc cref="RunOnClose"/>
    protected Action HoldPause()
    {
        BattleSys.Instance.IsPause = true;
        return RunOnClose(BattleSys.Instance.ResumeAfterLook);
    }

    /// <summary>Delays the reward window until the returned action is called, at the latest until this window closes.</summary>
    /// <returns>An action that shows the reward window now.</returns>
    protected Action HoldRewards(Action show) => RunOnClose(() => UISys.Mgr.ShowOrDelay(show));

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
