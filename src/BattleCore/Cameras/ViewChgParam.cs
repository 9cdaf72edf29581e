namespace BattleCore;

/// <summary>How a view is widened: by how much, and for how many seconds it changes, stays and goes back.</summary>
public record struct ViewChgParam(FP ViewChgValue, FP ChgTime, FP KeepTime, FP RevertTime)
{
    public ViewChgParam(ViewChangeConfig cfg)
        : this(cfg.ViewChgValue, cfg.ChgTime, cfg.KeepTime, cfg.RevertTime)
    {
    }

    public readonly bool CheckNeedChgView() => ViewChgValue > FP.Zero;
}
