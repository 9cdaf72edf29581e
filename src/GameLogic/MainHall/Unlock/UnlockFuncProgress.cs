/*
 * OnFuncOpen queues a function and requests a check, after which the controller calls
 * StartProgress. Each run takes one function from the queue, and closing its window repeats the
 * step. An empty queue opens no window, which lets the controller move on.
 */
using ResDef;

namespace Q9Game;

/// <summary>Announces newly unlocked functions, one after another.</summary>
public sealed class UnlockFuncProgress : UnlockProgress
{
    private readonly Queue<FuncType> m_waitToShowQueue = new();

    public override void Init()
    {
        GameEvent.AddListener<FuncType>(IFuncOpenLogic_Event.OnFuncOpen, OnFuncOpen);
        GameEvent.AddListener(IFuncOpenUI_Event.OnFuncOpenUIClose, RepeatProgress);
    }

    public override void OnRoleLogout() => m_waitToShowQueue.Clear();

    public override void StartProgress()
    {
        if (m_waitToShowQueue.TryDequeue(out var type))
            GameEvent.Get<IFuncOpenUI>().ShowFuncOpenUI(type);
    }

    private void OnFuncOpen(FuncType type)
    {
        // A function without a table row is skipped too.
        if (FuncOpenCfgMgr.Instance.GetFuncOpenCfg((uint)type) is not { UseOpenHint: 1 } || WelfareDataMgr.IsShieldCharge)
            return;

        m_waitToShowQueue.Enqueue(type);
        RequestReCheck();
    }
}
