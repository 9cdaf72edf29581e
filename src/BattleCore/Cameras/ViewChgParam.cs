namespace BattleCore;

/// <summary>A zoom change: its factor, and how many seconds it takes, stays and takes to revert.</summary>
public record struct ViewChgParam(FP ViewChgValue, FP ChgTime, FP KeepTime, FP RevertTime)
{
    public ViewChgParam(ViewChangeConfig cfg)
        : this(cfg.ViewChgValue, cfg.ChgTime, cfg.KeepTime, cfg.RevertTime)
    {
    }

    public readonly bool CheckNeedChgView() => ViewChgValue > FP.Zero;
}
