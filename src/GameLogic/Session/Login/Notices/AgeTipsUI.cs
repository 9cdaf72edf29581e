namespace Q9Game;

/// <summary>For whom the game is made.</summary>
public sealed class AgeTipsUI : UIWindow
{
    public override ModalType GetModalType() => ModalType.NormalType;

    public override bool NeedBlur() => true;
}
