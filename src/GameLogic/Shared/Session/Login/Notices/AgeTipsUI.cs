namespace Q9Game;

/// <summary>Shows the game's age rating.</summary>
public sealed class AgeTipsUI : UIWindow
{
    public override ModalType GetModalType() => ModalType.NormalType;

    public override bool NeedBlur() => true;
}
