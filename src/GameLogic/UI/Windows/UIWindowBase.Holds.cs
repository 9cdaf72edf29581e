using Engine;
using net;

namespace Q9Game;

/// <summary>What a window or widget holds belongs to its life, not to a button: it is let go however the window ends.</summary>
public abstract partial class UIWindowBase
{
    private List<Action>? m_holds;

    /// <summary>Runs <paramref name="letGo"/> once: when this ends, after its own hooks, or at once when it has ended already.</summary>
    /// <returns>Lets go sooner.</returns>
    public Action Hold(Action letGo)
    {
        var isHeld = true;
        if (m_freed) Release();
        else (m_holds ??= []).Add(Release);
        return Release;

        void Release()
        {
            if (!isHeld) return;
            isHeld = false;
            m_holds?.Remove(Release);
            letGo();
        }
    }

    /// <summary>The battle stands still until this ends.</summary>
    /// <inheritdoc cref="Hold"/>
    protected Action HoldPause()
    {
        BattleSys.Instance.IsPause = true;
        return Hold(static () => BattleSys.Instance.IsPause = false);
    }

    /// <summary>Delays the reward window until the returned action is called, at the latest until this window closes.</summary>
    /// <returns>Shows it.</returns>
    protected Action HoldRewards(Action show) => Hold(() => OwedWindowsProgress.Show(show));

    /// <inheritdoc cref="HoldRewards(Action)"/>
    protected Action HoldRewards(CSBootyAwardList rewards)
    {
        var kept = ProtoUtil.Copy(rewards)!;
        return HoldRewards(() => GameClient.ShowRewards(kept));
    }

    private void LetGo()
    {
        while (m_holds is [var first, ..]) Guard.Run(first);
    }
}
