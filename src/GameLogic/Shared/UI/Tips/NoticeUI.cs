namespace Q9Game;

/// <summary>A short notice above all windows, at a place of its own.</summary>
public abstract class NoticeUI : UIWindow
{
    public sealed override bool IsBanner => true;

    public sealed override bool AvoidsNotch => true;

    public sealed override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public sealed override ModalType GetModalType() => ModalType.NoneType;
}
